import BlobUtil from 'react-native-blob-util'

export interface FileDownload {
  url: string
  /** One plain name, with its extension. */
  fileName: string
  mimeType: string
  /** Of the system's notification. */
  title: string
  description: string
}

/** Hands a file to Android's download manager, and settles when that has finished. */
export async function downloadFile({ url, fileName, mimeType, title, description }: FileDownload) {
  await BlobUtil.config({
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      title,
      description,
      mime: mimeType,
      // The app's own folder for downloads: the manager is another app and cannot write into the private ones.
      path: `${BlobUtil.fs.dirs.DownloadDir}/${fileName}`,
    },
  }).fetch('GET', url)
}
