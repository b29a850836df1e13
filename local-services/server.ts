import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { controlAnswer } from './control/controlAnswer'
import { ConnectionDropped, PlannedAnswers } from './control/PlannedAnswers'
import { RequestLog } from './control/RequestLog'
import { allowLocalPages } from './crossOrigin'
import { readRequest, sendResponse } from './httpMessages'
import { createServices } from './services'
import { webBuildAnswer } from './web/webBuildAnswer'

/** Everything that the app talks to, and the app itself, under one address of this machine. */
export async function startServer({ port = 0, webBuild }: { port?: number; webBuild?: string } = {}) {
  const services = createServices()
  const log = new RequestLog()
  const plannedAnswers = new PlannedAnswers()
  const reset = () => {
    for (const service of Object.values(services)) service.reset?.()
  }

  async function answer(request: Request) {
    if (request.method === 'OPTIONS') return new Response(null, { status: 204 })
    const name = new URL(request.url).pathname.split('/')[1] ?? ''
    if (name === 'control') return controlAnswer(request, { log, plannedAnswers, reset })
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
      const request = await readRequest(incoming)
      await sendResponse(allowLocalPages(request, await answer(request)), outgoing)
    } catch (error) {
      if (error instanceof ConnectionDropped) return outgoing.destroy()
      console.error(error)
      outgoing.writeHead(500).end()
    }
  })
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, '127.0.0.1', resolve)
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
  startServer({ port: Number(process.env.PORT ?? 8080) })
    .then(({ url }) => console.log(`The app runs at ${url}`))
    .catch(error => {
      console.error(error.message)
      process.exitCode = 1
    })
}
