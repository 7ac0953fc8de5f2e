import { reportFailure } from "@/core/utils/reportFailure";
import { resolverOf } from "@/core/validator/AbstractResolver";
import { receiveReply } from "@/core/validator/receiveReply";
import { anyText, boolean, list, record, text } from "@/core/validator/rules";
import { files } from "@/platform/files";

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

/** A conversation that can be taken up again. */
export interface ChatHistory {
  conversationId: string;
  /** Empty until the first answer, unless the learner names it. */
  title: string;
  respid: string;
  /** ISO texts. */
  createAt: string;
  updateAt: string;
  messages: readonly ChatMessage[];
  idMessage: string;
  /** Which instruction the assistant gets. */
  promptPrefixId?: string;
}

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
      promptPrefixId: text.optional(),
    }),
  ),
) {})();

const getPath = (userId: string) => `documents/chats/${encodeURIComponent(userId)}.json`;

type Histories = readonly ChatHistory[];

const observers = new Set<{ userId: string; onChange(histories: Histories): void }>();
let last: Promise<void> = Promise.resolve();

/** The learner's chats with the AI, on this device. An answer can join them after its screen has closed. */
export const chatHistories = {
  /** Tells them once they are read, and after every change. */
  observe(userId: string, onChange: (histories: Histories) => void): () => void {
    const observer = { userId, onChange };
    observers.add(observer);
    void inTurn(async () => onChange(await read(userId)));
    return () => observers.delete(observer);
  },

  /** Changes the list as it is stored by then. What could not be read is not written over. */
  change(userId: string, change: (histories: Histories) => Histories): Promise<void> {
    return inTurn(async () => {
      const histories = change(await read(userId));
      await files.write(getPath(userId), JSON.stringify(histories));
      for (const observer of observers) if (observer.userId === userId) observer.onChange(histories);
    });
  },
};

function inTurn(work: () => Promise<void>): Promise<void> {
  last = last.then(work).catch((failure) => reportFailure(failure, "stored chats"));
  return last;
}

async function read(userId: string): Promise<Histories> {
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
}
