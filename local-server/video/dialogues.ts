import { ownVideos } from "./ownVideos";

/** What is said in our own videos, by their ids. */
export const dialogues = Object.fromEntries(
  ownVideos.flatMap(({ id, lines }) => (lines.length > 0 ? [[id, lines] as const] : [])),
);
