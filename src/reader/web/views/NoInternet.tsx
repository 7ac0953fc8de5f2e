/*
 * Shows the offline state with fixed texts and hands the optional refresh on as its action, also
 * when it is undefined.
 */
import { strings } from "@/core/strings/strings";
import { StateView } from "@/ui-framework/controls/StateView";

export function NoInternet({ refresh }: { refresh?(): void }) {
  return (
    <StateView
      testID="NO_INTERNET"
      kind="offline"
      text={strings.NoInternetConnection}
      note={strings.NoInternetConnectionDesc}
      actionText={strings.Refresh}
      onAction={refresh}
    />
  );
}
