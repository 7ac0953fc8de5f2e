/** One bubble of a chat. */
export interface ChatMessage {
  _id: string;
  text: string;
  isAnswer: boolean;
  /** ISO text. */
  createdAt: string;
  /** Where the device keeps what the learner has said. */
  audioPath?: string;
}
