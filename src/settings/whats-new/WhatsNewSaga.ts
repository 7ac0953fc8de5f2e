/*
 * Answers requests for the list of releases on the event bus. The saga hands the payload to
 * apiWhatsNewVersion, which takes address, sort order and place of the list in the answer from the
 * remote settings, and passes what it finds through a resolver. A missing address or a refusal is
 * thrown, so the asking side can tell it from an empty list.
 */
import { ActionType } from "@/core/actions/ActionType";
import { get } from "@/core/config/remoteSettings";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { httpClient } from "@/core/request/httpClient";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { serve } from "@/core/saga/serve";
import { CodedError } from "@/core/utils/CodedError";
import { resolverOf } from "@/core/validator/AbstractResolver";
import { receiveReply } from "@/core/validator/receiveReply";
import { anyText, list, record, text } from "@/core/validator/rules";
import type { VersionNote } from "@/state/whats-new/ObservableWhatsNewHistoryState";

/**
 * A note needs only its version; it is the key by which notes are marked as read.
 */
class VersionNotesResolver extends resolverOf({
  notes: list(
    record({
      version: text,
      title: anyText.optional(),
      type: anyText.optional(),
      desc: anyText.optional(),
      created_at: anyText.optional(),
      url: anyText.optional(),
      version_url: anyText.optional(),
      content_type: anyText.optional(),
      content: anyText.optional(),
    }),
  ),
}) {}

/** What each release brought, newest first. */
async function apiWhatsNewVersion(lang = "en", pos = 0, limit = 100): Promise<VersionNote[]> {
  const address = get("apiGetWhatsNewVersion");
  if (!address) throw new CodedError(ErrorCode.GENERAL__UNKNOWN_ERROR, "There is no list of releases.");
  const { data } = await httpClient.request<unknown>({
    method: "get",
    url: `${address}/`,
    params: { lang, _limit: limit, _sort: get("parseResultWhatsNewVersionSort"), _start: pos },
  });
  // A refusal can come in an answer with status 200, so the body is looked at before the list is.
  if ((data as { err?: unknown } | null)?.err === true)
    throw new CodedError(ErrorCode.GENERAL__UNKNOWN_ERROR, "The list of releases was refused.");
  // A dotted path such as "a.b" becomes the keys a and b; with no keys left, the body itself is
  // taken as the list.
  const path = get("parseResultWhatsNewVersion").split(".").filter(Boolean);
  // A step into null or undefined gives undefined instead of throwing, and the missing list then
  // becomes an empty one below.
  const notes = path.reduce<unknown>((part, key) => (part as Record<string, unknown> | null)?.[key], data);
  return receiveReply({ notes: notes ?? [] }, new VersionNotesResolver(), "Receiving the list of releases")
    .notes;
}

/**
 * Adds the request and its answer to the bus's own types, which lets callers destructure data
 * without a cast.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.GET_WHATS_NEW__FETCH]: { lang?: string; pos?: number; limit?: number };
    [ActionType.GET_WHATS_NEW__FETCH_SUCCEEDED]: { data: VersionNote[] };
  }
}

export class WhatsNewSaga extends ProtectedSaga {
  /**
   * Fields left out of the payload arrive as undefined, so the defaults of apiWhatsNewVersion
   * apply: "en", from 0, 100 notes.
   */
  run() {
    return [
      serve(
        { request: ActionType.GET_WHATS_NEW__FETCH, progress: ActionType.GET_WHATS_NEW__FETCHING },
        async ({ lang, pos, limit }) => ({ data: await apiWhatsNewVersion(lang, pos, limit) }),
      ),
    ];
  }
}
