import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { controlAnswer } from './control/controlAnswer'
import { ConnectionDropped, PlannedAnswers } from './control/PlannedAnswers'
import { RequestLog } from './control/RequestLog'
import { allowLocalPages, isLocal } from './crossOrigin'
import { readRequest, sendResponse } from './httpMessages'
import { createServices } from './services'
import { webBuildAnswer } from './web/webBuildAnswer'

interface Options {
  port?: number
  host?: string
  webBuild?: string
}

/** Everything that the app talks to, and the app itself, under one address of this machine. */
export async function startServer({ port = 0, host = '127.0.0.1', webBuild }: Options = {}) {
  const services = createServices()
  const log = new RequestLog()
  const plannedAnswers = new PlannedAnswers()
  const reset = () => {
    for (const service of Object.values(services)) service.reset?.()
  }

  async function answer(request: Request, sender?: string) {
    if (request.method === 'OPTIONS') return new Response(null, { status: 204 })
    const name = new URL(request.url).pathname.split('/')[1] ?? ''
    if (name === 'control') {
      // Its log holds passwords and tokens.
      if (!isLocal(request, sender)) return new Response('Only for this machine', { status: 403 })
      return controlAnswer(request, { log, plannedAnswers, reset })
    }
    const service = Object.hasOwn(services, name) ? services[name] : undefined
    if (!service) return webBuildAnswer(request, webBuild)

    const call = (await service.describe?.(request.clone())) ?? { operation: name }
    const entry = log.add(name, call, request)
    const response = await plannedAnswers.answer(name, call, () => service.answer(request))
    entry.status = response.status
    return response
  }

  const server = createServer(async (incoming, outgoing) => {
    try {
      const request = await readRequest(incoming).catch(() => undefined)
      if (!request) return outgoing.writeHead(400).end()
      await sendResponse(
        allowLocalPages(request, await answer(request, incoming.socket.remoteAddress)),
        outgoing,
      )
    } catch (error) {
      if (error instanceof ConnectionDropped) return outgoing.destroy()
      // What cannot be parsed or decoded came with the request.
      if (['SyntaxError', 'URIError'].includes((error as Error).name)) return outgoing.writeHead(400).end()
      console.error(error)
      outgoing.writeHead(500).end()
    }
  })
  // An app that was busy for seconds would send its next request through a connection that has just been closed.
  server.keepAliveTimeout = 0
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, host, resolve)
  })

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    stop: async () => {
      server.closeAllConnections()
      await new Promise(resolve => server.close(resolve))
    },
  }
}

if (require.main === module) {
  const port = Number(process.env.PORT ?? 8080)
  startServer({ port, host: process.env.HOST })
    // While the app is being changed, the bundler serves it and says where.
    .then(({ url }) =>
      console.log(`${process.env.IS_DEV ? 'The local services run' : 'The app runs'} at ${url}`),
    )
    .catch(error => {
      console.error(
        error.code === 'EADDRINUSE'
          ? `Port ${port} is in use. Name another one: PORT=${port + 10} npm start`
          : error.message,
      )
      process.exitCode = 1
    })
}
