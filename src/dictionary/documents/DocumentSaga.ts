import { ActionType } from "@/core/actions/ActionType";
import { postGraphQL } from "@/core/request/postGraphQL";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import type { DocumentModel } from "../offline/DocumentModel";
import type { DictionaryDocument, WordFamily } from "./DictionaryDocument";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.DICTIONARY__GET_DOCUMENT]: { text: string; isDownloaded: boolean };
    [ActionType.DICTIONARY__GET_DOCUMENT_SUCCEEDED]: { document: DictionaryDocument | null };
    [ActionType.DICTIONARY__GET_FAMILY]: { key: string };
    [ActionType.DICTIONARY__GET_FAMILY_SUCCEEDED]: { family: WordFamily | null };
  }
}

/** Brings what the dictionaries say of a word, and the family of the word. */
export class DocumentSaga extends PublicSaga {
  private readonly documents = new Map<string, DictionaryDocument>();
  private readonly families = new Map<string, Partial<WordFamily>>();

  constructor(private readonly documentModel: DocumentModel) {
    super();
  }

  run() {
    return [
      serve(
        {
          request: ActionType.DICTIONARY__GET_DOCUMENT,
          progress: ActionType.DICTIONARY__GETTING_DOCUMENT,
          policy: "parallel",
        },
        async ({ text, isDownloaded }) => ({
          document: await this.getDocument(text, isDownloaded),
        }),
      ),
      serve(
        {
          request: ActionType.DICTIONARY__GET_FAMILY,
          progress: ActionType.DICTIONARY__GETTING_FAMILY,
          policy: "parallel",
        },
        async ({ key }) => ({ family: key ? await this.getFamily(key) : null }),
      ),
    ];
  }

  private async getDocument(text: string, isDownloaded: boolean): Promise<DictionaryDocument | null> {
    const key = text.trim().toLowerCase();
    // A damaged download must not keep the learner from the online dictionary.
    const stored = isDownloaded ? await this.documentModel.getDocument(text).catch(() => null) : null;
    return (
      stored ??
      fetchOnce(this.documents, key, "query dictionary($text: String!) { found: dictionary(text: $text) }", {
        text,
      })
    );
  }

  private async getFamily(key: string): Promise<WordFamily | null> {
    const query = "query wordFamily($key: String!) { found: wordFamily(key: $key) }";
    const family = await fetchOnce<Partial<WordFamily>>(this.families, key, query, { key });
    // A word without relatives is answered by an empty record.
    return family?._id && family.members && family.groups ? (family as WordFamily) : null;
  }
}

async function fetchOnce<Found>(
  known: Map<string, Found>,
  key: string,
  query: string,
  variables: object,
): Promise<Found | null> {
  const earlier = known.get(key);
  if (earlier) return earlier;
  const { data } = await postGraphQL<{ data?: { found?: Found | null } }>(query, variables);
  const found = data.data?.found ?? null;
  if (found) known.set(key, found);
  return found;
}
