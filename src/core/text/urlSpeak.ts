import { link } from "../media/link";

/** The address of a term's recording, or an empty text. Ogg files, which not every phone plays, come last. */
export function urlSpeak(female?: string | null, male?: string | null): string {
  const recordings = [female, male].filter((path) => path);
  return link(recordings.find((path) => !path?.endsWith("ogg")) ?? recordings[0]);
}
