import type { FontSource } from "expo-font";
import { files } from "../files";
import type { Fonts } from "./types";
import { webCuts } from "./webCuts.web";

let sources: Readonly<Record<string, FontSource>> = {};

// A browser fetches a face when it is told to, or when a text needs it.
const faces = webCuts.map(({ name, script, url, letters }) => ({
  script,
  isUpright: !name.endsWith("Italic"),
  face: new FontFace(name, `url("${url}")`, { unicodeRange: letters, display: "swap" }),
}));

async function fetchFaces(wanted: typeof faces): Promise<void> {
  await Promise.allSettled(wanted.map(({ face }) => face.load()));
}

/** The first screens have nothing in italics. */
const fetchUpright = (scripts: readonly string[]) =>
  fetchFaces(faces.filter(({ script, isUpright }) => isUpright && scripts.includes(script)));

export const fonts: Fonts = {
  load(fontFiles) {
    sources = fontFiles;
    for (const { face } of faces) document.fonts.add(face);
    void fetchUpright(["latin"]);
  },
  waitUntilLoaded: (language) => fetchUpright(language === "vi" ? ["latin", "vietnamese"] : ["latin"]),
  async loadRest() {
    // One at a time: a browser has six connections to a server, and the first screen is still using them.
    for (const face of faces) await fetchFaces([face]);
  },
  // The bundler names a font by its path on the server.
  readBase64: (name) => files.readBase64(new URL(String(sources[name]), location.href).href),
};
