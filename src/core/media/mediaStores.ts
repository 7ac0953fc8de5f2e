import { env } from "../config/env";

const media = env.MEDIA_URL;
const cdn = `${media}ec/`;

/**
 * Where the stores lie that two-letter codes at the start of a media path name, unless the build says otherwise.
 * There is none for "so", "im" and "up": "sounds/…", "images/…" and "uploads/…" are ordinary paths.
 */
let stores: Readonly<Record<string, string>> = {
  iq: media,
  au: media,
  un: media,
  gc: media,
  cp: media,
  gl: media,
  pc: `${media}pw/`,
  ws: `${media}pw/`,
  pw: `${media}pw/pw/`,
  rd: `${media}reader/`,
  ej: `${media}ej/`,
  ea: `${media}ea/`,
  wc: `${media}wc/`,
  ef: `${media}videos/`,
  ec: cdn,
  vm: "https://player.vimeo.com/",
  yt: "https://i.ytimg.com/",
};

const builtStores = env.MEDIA_STORES?.split(",").map((store) => store.trim()) ?? [];
updateUrlStores(Object.fromEntries(builtStores.map((store) => [store.slice(0, 2), store.slice(3)])));

/** Places that hold the same files as the store "ec", which is the first of them. */
export const mirrors = [
  stores.ec ?? cdn,
  ...(env.MEDIA_MIRRORS?.split(",").map((address) => address.trim()) ?? []),
];
let mirror = 0;

export const getStore = (code: string): string | undefined =>
  Object.hasOwn(stores, code) ? stores[code] : undefined;

export function updateUrlStores(changes?: Readonly<Record<string, string>>): void {
  stores = { ...stores, ...changes };
}

/** Takes the store "ec" from its next mirror: the first call from the first one. */
export function switchCDN(): void {
  updateUrlStores({ ec: mirrors[mirror] ?? cdn });
  mirror = (mirror + 1) % mirrors.length;
}

export const switchVCDN = (): void => updateUrlStores({ ec: cdn });
