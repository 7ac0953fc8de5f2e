import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { CoinAmount } from "./CoinAmount";

interface Props {
  screen: Pick<
    OpenScreen<object, unknown, ObservableScreen, unknown>,
    "props" | "themeStore" | "observableScreen" | "navigatorDelegate"
  >;
  title: string;
  children: ReactNode;
}

/** A screen about coins: it has its own bar, which shows the balance. */
export const CoinPage = observer(function CoinPage({ screen, title, children }: Props) {
  const { props, themeStore, observableScreen, navigatorDelegate } = screen;
  const { theme } = themeStore;
  const { text, page, hairline } = getPalette(theme);
  const margin = getPageMargin(observableScreen.screenLayout.width);
  return (
    <Screen
      testID={observableScreen.screenName}
      observableScreen={observableScreen}
      style={{ backgroundColor: page }}
    >
      <View style={[styles.bar, { borderBottomColor: hairline }]}>
        <View style={styles.side}>
          <IconButton
            testID="BACK_BTN"
            theme={theme}
            icon="chevron-left"
            label={strings.back}
            onPress={() => navigatorDelegate.dismissScreen()}
          />
        </View>
        <DefaultText kind="heading" role="heading" numberOfLines={2} style={[styles.title, { color: text }]}>
          {title}
        </DefaultText>
        <View style={[styles.side, styles.end]}>
          <CoinAmount
            testID="COIN_BALANCE"
            theme={theme}
            coin={props.rootStore.userStore.currentUser?.coin ?? 0}
          />
        </View>
      </View>
      <ScrollView contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}>
        {children}
      </ScrollView>
    </Screen>
  );
});

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 6,
    paddingRight: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  side: { minWidth: 72 },
  end: { alignItems: "flex-end" },
  title: { flex: 1, textAlign: "center" },
  content: { paddingVertical: 24, gap: 16 },
});
