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
  session ??= await KeyValueStorage.getObject<AiSession>(KEY).catch(() => undefined);
  const now = Date.now();
  if (session && now - Number(session.timestamp) <= LIFETIME) {
    session = { ...session, timestamp: String(now) };
  } else {
    const time = new Date(now).toISOString().replace(/[TZ:.]/g, "");
    session = { session_id: `${userId}--${time}`, timestamp: String(now) };
    void KeyValueStorage.saveObj(KEY, session);
  }
  return session.session_id;
}
