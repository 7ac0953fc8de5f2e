import { StateView } from "@/ui-framework/controls/StateView";
import { gameViewStrings } from "./gameViewStrings";

/** Tells on a result page that the grades are not in the word book yet. */
export function GradesNotSaved({ onRetry }: { onRetry(): void }) {
  return <StateView kind="error" isLocal isCompact text={gameViewStrings.notSaved} onAction={onRetry} />;
}
