import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { controlStrings } from "./controlStrings";

type StateKind = "empty" | "error" | "offline" | "loading";

export type StateSource = {
  /** One sentence, in place of the kind's own. With `state`, it is the one for a failure. */
  text?: string;
  /** No server is involved, so a missing connection is never the reason of a failure. */
  isLocal?: boolean;
} & (
  | { kind: StateKind; state?: undefined; emptyText?: undefined }
  | {
      kind?: undefined;
      /** How the fetching stands. */
      state: ActivityState;
      /** What to say once it has ended with nothing. Without it, the answer is still awaited. */
      emptyText?: string;
    }
);

function getKind({ kind, state, emptyText }: StateSource): StateKind {
  if (kind) return kind;
  if (state === ActivityState.ERROR) return "error";
  if (state === ActivityState.NOT_FOUND) return "empty";
  return state === ActivityState.INACTIVE && emptyText !== undefined ? "empty" : "loading";
}

/** What a `StateView` shows. The connection is asked for only where it matters. */
export function describeState(source: StateSource, isOffline: () => boolean) {
  const kind = getKind(source);
  if (kind === "error" && !source.isLocal && isOffline())
    return { kind: "offline" as const, text: strings.youOffline, canAct: true };
  const defaults = {
    empty: strings.noResultFound,
    error: controlStrings.couldntLoad,
    offline: strings.youOffline,
    loading: controlStrings.loading,
  };
  if (source.kind || kind === "error") return { kind, text: source.text ?? defaults[kind], canAct: true };
  // A fetch that has found nothing is not worth trying again.
  if (kind === "empty") return { kind, text: source.emptyText ?? defaults.empty, canAct: false };
  return { kind, text: defaults.loading, canAct: true };
}
