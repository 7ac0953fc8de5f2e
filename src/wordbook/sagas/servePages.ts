import type { PayloadOf } from "@/core/actions/ActionPayloads";
import type { ActionType } from "@/core/actions/ActionType";
import type { AnswerType } from "@/core/actions/getAnswerAction";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { type RequestLoop, serve } from "@/core/saga/serve";
import { CodedError } from "@/core/utils/CodedError";

interface PageActions<Prepare, Fetch> {
  prepare: Prepare;
  preparing?: ActionType;
  fetch: Fetch;
  fetching?: ActionType;
  clear?: ActionType;
}

/** Names a list and a place in it, maybe the size of the page; null asks for the next page of the prepared list. */
export type PageRequest<List> = { list: List; offset?: number; limit?: number } | null;

/**
 * Serves a list that a screen loads page by page. Preparing it says what to list and starts at the first page, also
 * when another list was under way: whoever still waits for a page of that one is answered as cancelled. A request
 * that names its list and place itself needs no preparation, and two screens can list at the same time.
 */
export function servePages<Prepare extends ActionType, Fetch extends ActionType>(
  { prepare, preparing, fetch, fetching, clear }: PageActions<Prepare, Fetch>,
  limit: number,
  readPage: NoInfer<
    (
      request: PayloadOf<Prepare>,
      page: { limit: number; offset: number },
    ) => Promise<PayloadOf<AnswerType<Fetch, "SUCCEEDED">>>
  >,
): RequestLoop[] {
  let list: { request: PayloadOf<Prepare>; offset: number } | undefined;
  // The signature checks the answers; `serve` cannot, for types that are still open.
  const loops = [
    serve<Prepare, never>({ request: prepare, progress: preparing }, (request) => {
      list = { request, offset: 0 };
    }),
    serve<Fetch, never>({ request: fetch, progress: fetching }, async (payload) => {
      const page = payload as PageRequest<PayloadOf<Prepare>>;
      if (page?.list) return readPage(page.list, { limit: page.limit ?? limit, offset: page.offset ?? 0 });
      const own = list;
      const found = own && (await readPage(own.request, { limit, offset: own.offset }));
      if (!own || own !== list) throw new CodedError(ErrorCode.GENERAL__CANCELLED);
      own.offset += limit;
      return found;
    }),
  ];
  if (clear) {
    loops.push(
      serve({ request: clear }, () => {
        list = undefined;
      }),
    );
  }
  return loops;
}
