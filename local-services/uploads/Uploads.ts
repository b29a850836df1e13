import { randomUUID } from 'node:crypto'

/** Pictures that guests sent, by the last part of their address. */
export class Uploads {
  private pictures = new Map<string, Buffer>()

  /** Answers the picture's address. */
  add(base64: string) {
    const id = randomUUID()
    this.pictures.set(id, Buffer.from(base64, 'base64'))
    return `/uploads/${id}`
  }

  get(id: string) {
    return this.pictures.get(id)
  }
}
