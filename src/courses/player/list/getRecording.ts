/** The path of a recording, or nothing: the text is then read out. Not every phone plays Ogg files. */
export const getRecording = (audio: unknown): string =>
  typeof audio === "string" && !audio.endsWith("ogg") ? audio : "";
