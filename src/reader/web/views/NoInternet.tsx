import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { StateView } from "@/ui-framework/controls/StateView";

export function NoInternet({ theme, refresh }: { theme: Theme; refresh?(): void }) {
  return (
    <StateView
      testID="NO_INTERNET"
      theme={theme}
      kind="offline"
      text={strings.NoInternetConnection}
      note={strings.NoInternetConnectionDesc}
      actionText={strings.Refresh}
      onAction={refresh}
    />
  );
}
