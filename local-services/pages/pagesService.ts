/*
 * Serves stored HTML fragments by language and name, and wraps them into complete documents. The
 * wrapping is a function of its own because the payment page uses it as well.
 */
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Service } from '../Service'

/** Pages of the destination's website that the app opens: /pages/<language>/<name>. */
export const pagesService: Service = {
  async answer(request) {
    // The path begins with a slash, so /pages/en/imprint splits into '', 'pages', 'en' and
    // 'imprint'; the first two are skipped.
    const [, , language, name] = new URL(request.url).pathname.split('/')
    // Neither pattern admits a dot or a slash, so the path built below stays within this
    // directory.
    if (!/^[a-z]{2}$/.test(`${language}`) || !/^[a-z-]+$/.test(`${name}`)) return notFound()
    // Whatever makes the reading fail, the answer is a 404 and not an exception.
    const content = await readFile(join(__dirname, `${language}`, `${name}.html`), 'utf8').catch(
      () => undefined,
    )
    return content === undefined ? notFound() : htmlPage(`${language}`, content)
  },
}

const notFound = () => new Response('Not found', { status: 404 })

/** The first heading is the page's title. */
export function htmlPage(language: string, content: string) {
  // Matches only a heading without attributes that stands on one line, since the dot stops at a
  // line break.
  const title = /<h1>(.*?)<\/h1>/.exec(content)?.[1] ?? 'Talvero'
  return new Response(
    `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { max-width: 40rem; margin: 0 auto; padding: 1rem; font: 1rem/1.5 system-ui, sans-serif; color: #101820 }
  h1 { font-size: 1.6rem; line-height: 1.2 }
  h2 { margin-top: 2rem; font-size: 1.15rem }
  a { color: #0b5563 }
  label { display: block; margin-top: .75rem }
  input, textarea { box-sizing: border-box; width: 100%; padding: .7rem; border: 1px solid #8a969c; border-radius: .5rem; font: inherit }
  button { width: 100%; margin-top: .75rem; padding: .9rem; border: 1px solid #101820; border-radius: 2rem; background: #fff; font: inherit; font-weight: 700 }
  button.primary { border-color: #e2571e; background: #e2571e; color: #fff }
</style>
${content}
</html>`,
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  )
}
