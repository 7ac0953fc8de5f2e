import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { columnWidths, getPageMargin } from "@/core/theme/measures";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { ObservableReviewGradeScreen } from "./ObservableReviewGradeScreen";
import { ReviewGradeItem } from "./ReviewGradeItem";
import type { ReviewGradeScreenDelegate } from "./ReviewGradeScreenDelegate";
import { ReviewGradeSummary } from "./ReviewGradeSummary";

interface Props {
  screen: ObservableReviewGradeScreen;
  delegate: ReviewGradeScreenDelegate;
  canPlayNext: boolean;
  canQuit: boolean;
}

/** The terms of a play with their grades, and the ways on. */
export const ReviewGradeScreen = observer(function ReviewGradeScreen(props: Props) {
  const { screen, delegate, canPlayNext, canQuit } = props;
  const { screenLayout, gradeListState } = screen;
  const paddingHorizontal = getPageMargin(screenLayout.width);
  const button = { size: ButtonSize.LARGE, style: styles.button } as const;
  return (
    <Screen testID="REVIEW_FEEDBACK_SCREEN" observableScreen={screen} useSafeAreaView style={styles.screen}>
      <FlatList
        data={delegate.terms}
        ListHeaderComponent={screen.isReview ? undefined : <ReviewGradeSummary state={gradeListState} />}
        keyExtractor={(term: SavedTerm) => term.vocabularyId}
        contentContainerStyle={[styles.list, { paddingHorizontal }]}
        renderItem={({ item }) => <ReviewGradeItem term={item} screen={screen} delegate={delegate} />}
      />
      <View style={[styles.buttons, { paddingHorizontal }]}>
        {delegate.isChanged ? (
          <Button {...button} testID="SAVE_BTN" text={strings.Save} onPress={() => delegate.save()} />
        ) : canPlayNext ? (
          <Button
            {...button}
            testID="PLAY_NEXT_BTN"
            text={gameViewStrings.playAgain}
            onPress={delegate.playNext}
          />
        ) : null}
        {canQuit ? (
          <Button {...button} testID="QUIT_BTN" kind="tinted" text={strings.Quit} onPress={delegate.quit} />
        ) : null}
      </View>
    </Screen>
  );
});

const styles = StyleSheet.create({
  screen: { backgroundColor: getPalette(Theme.DARK).page },
  list: { gap: 12, paddingVertical: 12, width: "100%", maxWidth: columnWidths.wide, alignSelf: "center" },
  buttons: {
    flexDirection: "row",
    gap: 12,
    paddingVertical: 12,
    width: "100%",
    maxWidth: columnWidths.wide,
    alignSelf: "center",
  },
  button: { flex: 1 },
});
