/** One bubble of a conversation. */
export interface CourseChatMessage {
  id: string;
  /** The turn to which it belongs. */
  index: number;
  text: string;
  isOwn: boolean;
  /** The address of a picture. */
  image?: string;
}
