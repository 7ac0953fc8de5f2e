import { link } from "../media/link";
import { scenes } from "./Images";
import type { Drawing } from "./PictureSource";

const { books, notebook, city, map, talk, television, vinyl, saturn, plant, whale, noodles, plane } = scenes;

/** The app's own pictures for websites, by the alias with which a site chooses one. */
export const siteTemplates: ReadonlyMap<string, Drawing> = new Map(
  Object.entries({
    books,
    notebook,
    city,
    map,
    talk,
    television,
    vinyl,
    saturn,
    plant,
    whale,
    noodles,
    plane,
  }),
);

/** A site's own picture, else the one that its alias names. */
export const getSitePicture = (image?: string | null, alias = ""): Drawing | undefined =>
  image ? { uri: link(image) } : siteTemplates.get(alias);
