/**
 * Names three forms of content, each by a string equal to its key.
 */
export enum TypeChatBotQuestion {
  audio = "audio",
  image = "image",
  text = "text",
}
