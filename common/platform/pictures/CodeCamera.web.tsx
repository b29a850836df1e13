import { logInfo } from 'common/base/logger'
import { playableByConsole } from 'common/platform/windowDevice'
import { useEffect, useRef } from 'react'
import type { CodeCameraProps } from './CodeCamera'

const LOOK_INTERVAL = 200
/** Enough for a code that fills a third of the picture, and small enough to keep the page responsive. */
const LONGEST_SIDE = 640

const listeners = new Set<(text: string) => void>()

// `window.device.showCode('…')` holds a code in front of the open scanner.
playableByConsole({
  showCode: (text: string) => {
    for (const listener of listeners) listener(text)
  },
})

// The camera package would fetch its decoder from the web.
export function CodeCamera({ onCode }: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  const latestOnCode = useRef(onCode)
  latestOnCode.current = onCode

  useEffect(() => {
    const report = (text: string) => latestOnCode.current(text)
    listeners.add(report)

    const stream = Promise.resolve()
      .then(() => navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' }, audio: false }))
      .catch(error => logInfo(`No camera: ${error}`))
    stream.then(opened => {
      if (opened && video.current) video.current.srcObject = opened
    })

    const canvas = document.createElement('canvas')
    const timer = setInterval(() => {
      const text = video.current && readCode(video.current, canvas)
      if (text) report(text)
    }, LOOK_INTERVAL)

    return () => {
      listeners.delete(report)
      clearInterval(timer)
      stream.then(opened => {
        for (const track of opened?.getTracks() ?? []) track.stop()
      })
    }
  }, [])

  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  )
}

function readCode(video: HTMLVideoElement, canvas: HTMLCanvasElement) {
  const { videoWidth, videoHeight } = video
  const context = canvas.getContext('2d', { willReadFrequently: true })
  if (!context || !videoWidth) return undefined
  const scale = Math.min(1, LONGEST_SIDE / Math.max(videoWidth, videoHeight))
  canvas.width = videoWidth * scale
  canvas.height = videoHeight * scale
  context.drawImage(video, 0, 0, canvas.width, canvas.height)
  const { data, width, height } = context.getImageData(0, 0, canvas.width, canvas.height)
  // Every form imports the scanner, and few ever open it.
  const decodeQrCode: typeof import('jsqr').default = require('jsqr')
  return decodeQrCode(data, width, height, { inversionAttempts: 'dontInvert' })?.data
}
