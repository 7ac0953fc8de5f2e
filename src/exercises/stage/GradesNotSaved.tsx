import { Theme } from "@/core/enums/Theme";
import { StateView } from "@/ui-framework/controls/StateView";
import { gameViewStrings } from "./gameViewStrings";

/** Tells on a result page that the grades are not in the word book yet. */
export function GradesNotSaved({ onRetry }: { onRetry(): void }) {
  return (
    <StateView
      theme={Theme.DARK}
      kind="error"
      isLocal
      isCompact
      text={gameViewStrings.notSaved}
      onAction={onRetry}
    />
  );
}
