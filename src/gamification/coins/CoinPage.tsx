/*
 * Lays out a coin screen: a bar with title, back button and balance above a scrolling page that
 * holds the children. The screen's tools supply the user's coins, the layout width for the side
 * margins and the navigator for going back.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { getPageMargin } from "@/core/theme/measures";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { CoinAmount } from "./CoinAmount";

interface Props {
  /**
   * Just the three tools used here are asked for, so a screen with any props type can pass itself.
   */
  screen: Pick<
    OpenScreen<object, ObservableScreen, unknown>,
    "rootStore" | "observableScreen" | "navigatorDelegate"
  >;
  title: string;
  children: ReactNode;
}

/** A screen about coins: it has its own bar, which shows the balance. */
export const CoinPage = observer(function CoinPage({ screen, title, children }: Props) {
  const { rootStore, observableScreen, navigatorDelegate } = screen;
  const { page } = usePalette();
  const margin = getPageMargin(observableScreen.screenLayout.width);
  return (
    <Screen
      testID={observableScreen.screenName}
      observableScreen={observableScreen}
      style={{ backgroundColor: page }}
    >
      <ScreenBar
        title={title}
        left={<BackButton onPress={() => navigatorDelegate.dismissScreen()} />}
        right={
          <View style={styles.balance}>
            <CoinAmount testID="COIN_BALANCE" coin={rootStore.userStore.currentUser?.coin ?? 0} />
          </View>
        }
      />
      <PageScrollView contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}>
        {children}
      </PageScrollView>
    </Screen>
  );
});

const styles = StyleSheet.create({
  balance: { paddingRight: 10 },
  content: { paddingVertical: 24, gap: 16 },
});
