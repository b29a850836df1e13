/*
 * Assembles an indexed PNG in memory: the rows are deflated together, and each part after the
 * signature goes through chunk, which adds its length and a CRC over type and data.
 */
import { deflateSync } from 'node:zlib'

/** A PNG of pixels that name a colour of the palette each. */
export function encodePng(width: number, pixels: Uint8Array, palette: string[]) {
  const height = pixels.length / width
  const header = Buffer.alloc(13)
  header.writeUInt32BE(width, 0)
  header.writeUInt32BE(height, 4)
  // Eight bits per pixel and colour type 3, a palette; the bytes left at 0 mean no interlacing.
  header.set([8, 3], 8)
  // PNG wants a filter byte before each row; 0 stands for unfiltered.
  const rows = Array.from({ length: height }, (_, row) => [
    Buffer.of(0),
    pixels.subarray(row * width, (row + 1) * width),
  ])
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.map(color => color.slice(1)).join(''), 'hex')),
    chunk('IDAT', deflateSync(Buffer.concat(rows.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

function chunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type), data])
  const framed = Buffer.alloc(content.length + 8)
  framed.writeUInt32BE(data.length, 0)
  framed.set(content, 4)
  framed.writeUInt32BE(checksum(content), content.length + 4)
  return framed
}

function checksum(bytes: Uint8Array) {
  let rest = 0xffffffff
  for (const byte of bytes) {
    rest ^= byte
    for (let bit = 0; bit < 8; bit++) rest = rest & 1 ? (rest >>> 1) ^ 0xedb88320 : rest >>> 1
  }
  // Without >>> 0 the result could be negative, which writeUInt32BE rejects.
  return ~rest >>> 0
}
