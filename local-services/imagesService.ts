import { drawPicture, type PictureKind } from './images/drawPicture'
import type { Service } from './Service'

const LARGEST_SIDE = 4000
const KINDS: PictureKind[] = [
  'webcam',
  'portrait',
  'logo',
  'guest-card',
  'guest-card-disabled',
  'registration-slip',
  'slope-map',
]

/**
 * Draws a picture from its address alone: /images/<kind>/<id>, a landscape when it names no kind. The id may end in the
 * picture's size, as the CMS writes it ("…-1800x1200.jpg"). The query asks for a width `w`, a height `h`, a `category`,
 * the `day` whose season to show, and a `title` to be written on the picture.
 */
export const imagesService: Service = {
  answer(request) {
    const { pathname, searchParams } = new URL(request.url)
    const kind = KINDS.find(kind => pathname.startsWith(`/images/${kind}/`))
    const file = pathname.split('/').at(-1) ?? ''
    const [, id = file, fullWidth = 1500, fullHeight = 1000] = /^(.+)-(\d+)x(\d+)\.\w+$/.exec(file) ?? []
    const ratio = Number(fullWidth) / Number(fullHeight)
    const [w, h] = [searchParams.get('w'), searchParams.get('h')]
    const width = side(w ?? (h ? Number(h) * ratio : fullWidth))
    const height = side(h ?? width / ratio)
    // An asset of the CMS begins with the id of the category that it shows.
    const category = searchParams.get('category') ?? /^[0-9a-f]{12}(?=[0-9a-f]{28}$)/.exec(id)?.[0]
    const day = Date.parse(searchParams.get('day') ?? '')

    const picture = drawPicture({ id, width, height, category, kind, time: day ? new Date(day) : undefined })
    const title = searchParams.get('title')
    return new Response(title ? withTitle(picture, title, width, height) : picture, {
      headers: {
        'content-type': 'image/svg+xml',
        'cache-control': `max-age=${kind === 'webcam' ? 300 : 86_400}`,
      },
    })
  },
}

const side = (pixels: string | number) => Math.min(LARGEST_SIDE, Math.max(1, Math.round(Number(pixels)) || 1))

function withTitle(picture: string, title: string, width: number, height: number) {
  const text = title.replace(/[&<>]/g, character => `&#${character.charCodeAt(0)};`)
  const margin = width / 16
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${picture}
<text x="${margin}" y="${height - margin}" fill="#FFFFFF" font-family="system-ui, sans-serif" font-weight="700" font-size="${width / 15}">${text}</text>
</svg>`
}
