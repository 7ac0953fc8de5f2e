/*
 * Serves dictionary entries to signed-in accounts: the query is checked by the app's own request
 * rules, then handed to the lookup.
 */
import { GetDictionaryEntryRequestResolver } from "@/validation/requests";
import { route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import type { Service } from "../Service";
import { getEntries } from "./getEntries";

export const dictionaryService: Service = {
  routes: {
    "GET /api/get-dictionary-entry": route({
      access: "account",
      query: new GetDictionaryEntryRequestResolver().rules.query,
      handle: ({ query: { searchTerm, searchTermLanguageCode, translatedToLanguageCode } }) => {
        const entries = getEntries(searchTerm, searchTermLanguageCode, translatedToLanguageCode);
        // Only a missing result means unsupported languages; an unknown word still has an entry,
        // without definitions.
        if (entries) return entries;
        throw new ServerError("DICTIONARY__UNSUPPORTED", "There is no dictionary for these languages");
      },
    }),
  },
};
