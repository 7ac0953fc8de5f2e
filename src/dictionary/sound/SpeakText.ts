/** Reads a text aloud; `isRecording`: the text is the address of a recording. `done` is always called. */
export type SpeakText = (
  text: string,
  languageCode: string,
  done?: () => void,
  isRecording?: boolean,
) => void;
