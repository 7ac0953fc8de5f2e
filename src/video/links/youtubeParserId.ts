const ID = /^[\w-]{11}$/;
const LINK =
  /(?:youtu\.be\/|youtube(?:-nocookie)?\.com\/(?:(?:embed|shorts|live|v|e)\/|watch\/?\?(?:[^#\s]*&)?v=))([\w-]{11})(?![\w-])/i;

/** Whether a video's id is one of its host, who alone knows more of it. */
export const isHostId = (videoId = ""): boolean => ID.test(videoId);

/** The id in a video's address, or the id itself; empty when the text holds neither. */
export function youtubeParserId(text: string): string {
  const trimmed = text.trim();
  return ID.test(trimmed) ? trimmed : (LINK.exec(trimmed)?.[1] ?? "");
}
