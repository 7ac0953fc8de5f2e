/*
 * Answers the app's requests for settings and small lists, all open to anyone. The handlers keep
 * no state: they take constants or build the answer from the request's origin and language, and
 * the lists pass through `getListPart`, which gets the query to choose the part.
 */
import { anyText, record } from "@/core/validator/rules";
import { getPromptChats } from "../ai/promptChats";
import { getOwn } from "../http/getOwn";
import { getListPart, listQuery } from "../http/listQuery";
import { route } from "../http/Route";
import type { Service } from "../Service";
import { favoriteSites, getWhatsNew, promptPrefixes } from "./lists";
import { remoteConfig } from "./remoteConfig";
import { remoteSettings } from "./remoteSettings";

/**
 * The paging fields plus a language, which is "en" when the request names none.
 */
const languageQuery = record({ ...listQuery, lang: anyText.default("en") });

/** What the app is told from afar: its settings, and the small lists of the content service. */
export const settingsService: Service = {
  routes: {
    "GET /health": route({ access: "anyone", handle: () => ({ ok: true }) }),
    "GET /settings": route({ access: "anyone", handle: ({ origin }) => remoteSettings(origin) }),
    "GET /api/get-remote-config": route({ access: "anyone", handle: () => ({ remoteConfig }) }),

    "GET /cms/prompt-chats": route({
      access: "anyone",
      query: record(listQuery),
      // The chats on offer depend on whether the server has a model.
      handle: ({ context, query }) => getListPart(getPromptChats(context.model !== undefined), query),
    }),

    "GET /cms/prompt-prefixes": route({
      access: "anyone",
      query: record(listQuery),
      handle: ({ query }) => getListPart(promptPrefixes, query),
    }),

    "GET /cms/favorite-sites": route({
      access: "anyone",
      query: languageQuery,
      // A language without sites gives an empty list, not an error.
      handle: ({ query }) => getListPart(getOwn(favoriteSites, query.lang) ?? [], query),
    }),

    // The app puts this slash between the address and its query.
    "GET /cms/whats-new/": route({
      access: "anyone",
      query: languageQuery,
      // Wrapped under "list", the key that `parseResultWhatsNewVersion` names in the remote
      // settings.
      handle: ({ query, origin }) => ({ list: getListPart(getWhatsNew(query.lang, origin), query) }),
    }),
  },
};
