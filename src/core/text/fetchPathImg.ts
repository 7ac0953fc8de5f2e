import { link } from "../media/link";
import { mirrors } from "../media/mediaStores";
import { httpClient } from "../request/httpClient";

const VIDEO_PICTURE = /^(https:\/\/i\.ytimg\.com\/vi\/[^/]+\/)/;

/** Other places that may have the picture. The video host makes its largest ones for some videos only. */
function getAlternatives(uri: string): string[] {
  if (/^ec[/_]/.test(uri)) return mirrors.map((mirror) => mirror + uri.slice(3));
  const videoPicture = VIDEO_PICTURE.exec(link(uri))?.[1];
  return videoPicture ? [`${videoPicture}hqdefault.jpg`] : [];
}

const isThere = (url: string): Promise<boolean> =>
  httpClient.request({ method: "head", url, responseType: "text", timeout: 5000 }).then(
    () => true,
    () => false,
  );

/** Finds another address for a picture that does not load; an empty text when there is none. */
export async function fetchPathImg(uri: string, onFound: (address: string) => void): Promise<void> {
  for (const address of getAlternatives(uri)) {
    if (await isThere(address)) return onFound(address);
  }
  onFound("");
}
