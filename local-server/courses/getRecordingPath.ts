/** Below /media/. A recording is named after what is said in it, so that it can't say anything else. */
export function getRecordingPath(text: string): string {
  const letters = text
    .normalize("NFD")
    .toLowerCase()
    .replace(/[\p{M}'’]/gu, "");
  return `speech/${letters.match(/[a-z\d]+/g)?.join("-")}.m4a`;
}
