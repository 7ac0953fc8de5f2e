import { observer } from "mobx-react-lite";
import { type ReactNode, useMemo } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { PageScrolling } from "../lists/pageScrolling";
import type { ObservableScreen } from "../models/ObservableScreen";
import { AnyTopBar } from "./AnyTopBar";
import { BarAndPage } from "./BarAndPage";

interface Props {
  observableScreen: ObservableScreen;
  topBarID: string | undefined;
  children: ReactNode;
}

/** Draws the top bar of a screen, if it has one, and the screen's view below it. */
export const BelowTopBar = observer(function BelowTopBar({ observableScreen, topBarID, children }: Props) {
  const { topBar } = observableScreen;
  const insets = useSafeAreaInsets();
  const { top, left, right } = insets;
  // What the bar covers already is no longer the view's to keep free.
  const innerInsets = useMemo(() => ({ ...insets, top: topBar ? 0 : insets.top }), [insets, topBar]);
  return (
    <PageScrolling>
      <BarAndPage
        top={top}
        bar={
          topBar ? (
            <View testID={topBarID} style={{ paddingTop: top, paddingLeft: left, paddingRight: right }}>
              <AnyTopBar topBar={topBar} />
            </View>
          ) : null
        }
      >
        <SafeAreaInsetsContext value={innerInsets}>{children}</SafeAreaInsetsContext>
      </BarAndPage>
    </PageScrolling>
  );
});
