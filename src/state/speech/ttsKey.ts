import { postGraphQL } from "@/core/request/postGraphQL";

const QUERY = "query tts($text: String!) { tts(text: $text) }";
const TIME_LIMIT = 2000;

/** The content service's recording of a text: null when it has none, nothing when it could not be asked. */
export async function ttsKey(text: string): Promise<string | null | undefined> {
  try {
    const { data } = await postGraphQL<{ data?: { tts?: string | null } }>(QUERY, { text }, TIME_LIMIT);
    return data.data?.tts ?? null;
  } catch {
    return undefined;
  }
}
