import type { ActionType } from "@/core/actions/ActionType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { type RequestLoop, serve } from "@/core/saga/serve";
import { CodedError } from "@/core/utils/CodedError";

interface PageActions {
  prepare: ActionType;
  preparing?: ActionType;
  fetch: ActionType;
  fetching?: ActionType;
  clear?: ActionType;
}

interface NamedPage<Request> {
  list: Request;
  offset: number;
}

/**
 * Serves a list that a screen loads page by page. Preparing it says what to list and starts at the first page, also
 * when another list was under way: whoever still waits for a page of that one is answered as cancelled. A request
 * that names its list and place itself needs no preparation, and two screens can list at the same time.
 */
export function servePages<Request>(
  { prepare, preparing, fetch, fetching, clear }: PageActions,
  limit: number,
  readPage: (request: Request, page: { limit: number; offset: number }) => Promise<object>,
): RequestLoop[] {
  let list: { request: Request; offset: number } | undefined;
  const loops = [
    serve({ request: prepare, progress: preparing }, (request: Request) => {
      list = { request, offset: 0 };
    }),
    serve({ request: fetch, progress: fetching }, async (page: Partial<NamedPage<Request>> | null) => {
      if (page?.list) return readPage(page.list, { limit, offset: page.offset ?? 0 });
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
