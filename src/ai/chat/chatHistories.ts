import { reportFailure } from "@/core/utils/reportFailure";
import { resolverOf } from "@/core/validator/AbstractResolver";
import { receiveReply } from "@/core/validator/receiveReply";
import { anyText, boolean, list, record, text } from "@/core/validator/rules";
import { files } from "@/platform/files";
import type { ChatHistory } from "./ChatHistory";

const resolver = new (class extends resolverOf(
  list(
    record({
      conversationId: text,
      title: anyText,
      respid: anyText,
      createAt: text,
      updateAt: text,
      messages: list(
        record({
          _id: text,
          text: anyText,
          isAnswer: boolean,
          createdAt: text,
          audioPath: text.optional(),
        }),
      ),
      idMessage: anyText,
    }),
  ),
) {})();

const getPath = (userId: string) => `documents/chats/${encodeURIComponent(userId)}.json`;

let last: Promise<void> = Promise.resolve();

/** The learner's chats with the AI, on this device. */
export const chatHistories = {
  /** Rejects when the device cannot read them: they must not be taken for none, and written over. */
  async load(userId: string): Promise<readonly ChatHistory[]> {
    await last;
    const path = getPath(userId);
    if (!(await files.exists(path))) return [];
    const content = await files.readText(path);
    try {
      return receiveReply(JSON.parse(content), resolver, "stored chats");
    } catch (failure) {
      // Nothing will ever read it, but somebody may still mend it.
      reportFailure(failure, "stored chats");
      await files.move(path, `${path}.damaged`);
      return [];
    }
  },

  /** One after the other, so that the newest list is the one that stays. */
  save(userId: string, histories: readonly ChatHistory[]): void {
    last = last
      .then(() => files.write(getPath(userId), JSON.stringify(histories)))
      .catch((failure) => reportFailure(failure, "storage of chats"));
  },
};
