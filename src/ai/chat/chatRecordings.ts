import { reportFailure } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { random } from "@/platform/random";
import type { ChatMessage } from "./chatHistories";

const report = (failure: unknown): void => reportFailure(failure, "recordings of chats");

/** What the learner has said in chats: it stays on the device as long as the chat does. */
export const chatRecordings = {
  /** Takes a new recording, and tells where it is from now on. A message is sent without it if need be. */
  async keep(recording: string): Promise<string | undefined> {
    const path = `documents/chats/voice/${random.uuid()}`;
    try {
      await files.move(recording, path);
      return path;
    } catch (failure) {
      report(failure);
      return undefined;
    }
  },

  delete(messages: readonly ChatMessage[]): void {
    for (const { audioPath } of messages) if (audioPath) files.delete(audioPath).catch(report);
  },
};
