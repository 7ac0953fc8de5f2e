/*
 * Lays out a card lesson from three slots that the caller fills: the card, its controls and the
 * answers. The window's shape decides where the answers go: into a box beside the card when it is
 * wider than high, otherwise onto a sheet below the stage. Progress comes from the review state,
 * and as an observer the component redraws when the card index or the layout changes.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { columnWidths, corners } from "@/core/theme/measures";
import { GameProgress } from "@/exercises/stage/GameProgress";
import { GameStage } from "@/exercises/stage/GameStage";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { Screen } from "@/ui-framework/containers/Screen";
import { getCardPalette } from "@/ui-framework/styles/getPalette";
import { ThemeProvider, usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import type { ObservableSpacedRepetitionLessonScreen } from "./ObservableSpacedRepetitionLessonScreen";

interface Props {
  screen: ObservableSpacedRepetitionLessonScreen;
  quit(): void;
  /** On the night, below the card or beside it. */
  controls: ReactNode;
  /** On the sheet at the lower edge. */
  bottom: ReactNode;
  children: ReactNode;
}

/** Where cards are reviewed: the card above, answers below; or side by side on a wide screen. */
export const CardStage = observer(function CardStage(props: Props) {
  const { screen, quit, controls, bottom, children } = props;
  // Theme and palette are read here, outside GameStage. The box inside the stage is given this
  // same theme again through ThemeProvider, so the answers keep to it in both layouts.
  const theme = useTheme();
  const { screenLayout, reviewState } = screen;
  const { top, right, bottom: lower, left } = useSafeAreaInsets();
  const { surface, page, hairline } = usePalette();
  // A square window counts as upright: 800 by 800 gets the sheet, 801 by 800 the side by side
  // layout.
  const isLying = screenLayout.width > screenLayout.height;
  const ground = { backgroundColor: theme === Theme.LIGHT ? surface : page, borderColor: hairline };
  // The safe area is applied by hand: top, left and right on the screen, the lower inset on
  // whatever touches the lower edge, which is the row when lying and the sheet when upright. The
  // sheet keeps at least 24 points free: an inset of 0 gives max(0, 16) + 8 = 24, one of 34 gives
  // 42.
  return (
    <Screen
      testID={screen.screenName}
      observableScreen={screen}
      disableForceUseSafeAreaView
      style={[styles.screen, { paddingTop: top, paddingLeft: left, paddingRight: right }]}
    >
      <GameStage
        step={reviewState.currentIndex}
        topBarID={screen.screenName.replace("_LESSON_SCREEN", "_TOP_BAR")}
        layout={screenLayout}
        top={
          <>
            <StageButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={quit} />
            <GameProgress done={reviewState.currentIndex} total={reviewState.total} />
          </>
        }
      >
        <View style={[styles.content, isLying ? [styles.lying, { paddingBottom: lower }] : undefined]}>
          <View style={styles.card}>{children}</View>
          <View style={isLying ? styles.side : undefined}>
            {controls}
            {isLying ? (
              <View style={[styles.box, { backgroundColor: getCardPalette(theme).surface }]}>
                <ThemeProvider theme={theme} isCard>
                  {bottom}
                </ThemeProvider>
              </View>
            ) : null}
          </View>
        </View>
      </GameStage>
      {isLying ? null : (
        <View style={[styles.sheet, ground, { paddingBottom: Math.max(lower, 16) + 8 }]}>
          <View style={styles.inner}>{bottom}</View>
        </View>
      )}
    </Screen>
  );
});

const styles = StyleSheet.create({
  screen: { backgroundColor: stage.ground },
  content: { flex: 1, gap: 16 },
  lying: { flexDirection: "row", gap: 24 },
  card: { flex: 1, width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", height: "100%" },
  side: { flex: 1, maxWidth: columnWidths.form, justifyContent: "center", gap: 16 },
  box: { borderRadius: corners.card, padding: 16 },
  sheet: { borderTopWidth: StyleSheet.hairlineWidth, paddingHorizontal: 16, paddingTop: 12 },
  inner: { width: "100%", maxWidth: columnWidths.reading, alignSelf: "center" },
});
