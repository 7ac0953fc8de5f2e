import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { columnWidths, getPageMargin } from "@/core/theme/measures";
import { access } from "@/platform/access";
import type { Layout } from "@/ui-framework/styles/Layout";
import { ThemeProvider } from "@/ui-framework/styles/ThemeContext";
import { stage } from "./stage";

interface Props {
  layout: Layout;
  /** The row above the content is named after it. */
  screenName?: ScreenName;
  /** Of that row, where it is named otherwise. */
  topBarID?: string;
  /** The row above the content. */
  top: ReactNode;
  /** Names the question or panel that is shown. Each new one takes the focus. */
  step?: unknown;
  children?: ReactNode;
}

/** The night on which games are played, with a row above it: dark, whatever the theme of the app. */
export const GameStage = observer(function GameStage(props: Props) {
  const { layout, screenName, topBarID, top, step, children } = props;
  const content = access.useFocusTarget(step);
  const paddingHorizontal = layout.width > layout.height ? 16 : getPageMargin(layout.width);
  return (
    <ThemeProvider theme={Theme.DARK}>
      <View style={styles.stage}>
        <View testID={topBarID ?? screenName?.replace(/_(SCREEN|GAME)$/, "_TOP_BAR")} style={styles.top}>
          {top}
        </View>
        <View ref={content} collapsable={false} style={[styles.content, { paddingHorizontal }]}>
          {children}
        </View>
      </View>
    </ThemeProvider>
  );
});

const styles = StyleSheet.create({
  stage: { flex: 1, backgroundColor: stage.ground },
  top: { minHeight: 56, flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 8 },
  content: { flex: 1, width: "100%", maxWidth: columnWidths.wide, alignSelf: "center", paddingBottom: 16 },
});
