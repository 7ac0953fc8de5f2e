import { KeyValueStorage } from "@/core/storage/KeyValueStorage";

interface AiSession {
  session_id: string;
  /** Milliseconds, as text. */
  timestamp: string;
}

const KEY = "sessionAiData";
const LIFETIME = 30 * 60_000;

let session: AiSession | undefined;

/** Ties the questions of one sitting together for the AI service. A pause of half an hour ends it. */
export async function getOrCreateSessionId(userId: string): Promise<string> {
  const stored = session ?? (await KeyValueStorage.getObject<AiSession>(KEY).catch(() => undefined));
  // A question asked at the same time may have begun one.
  session ??= stored;
  const now = Date.now();
  if (session?.session_id?.startsWith(`${userId}--`) && now - Number(session.timestamp) <= LIFETIME) {
    session = { ...session, timestamp: String(now) };
  } else {
    const time = new Date(now).toISOString().replace(/[TZ:.]/g, "");
    session = { session_id: `${userId}--${time}`, timestamp: String(now) };
    void KeyValueStorage.saveObj(KEY, session);
  }
  return session.session_id;
}

/** The next learner on this device begins a sitting of their own. */
export function endAiSession(): Promise<void> {
  session = undefined;
  return KeyValueStorage.delete(KEY);
}
