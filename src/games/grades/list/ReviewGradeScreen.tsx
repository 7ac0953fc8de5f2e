/*
 * Shows the terms of a play with their grades, and the ways on from there. The model copies the
 * opener's grades, the delegate creates a sheet for each trained skill, and the view reads both.
 * Choosing a grade goes through the delegate to one sheet, and whether any sheet has changed
 * decides which buttons stand below the list. Going back, continuing and playing again all store
 * changed grades first, and go on only if that worked.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { columnWidths, getPageMargin } from "@/core/theme/measures";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { gradeStrings } from "../gradeStrings";
import { GradeItem } from "../sheet/GradeItem";
import { ObservableReviewGradeScreen, ReviewGradeScreenDelegate } from "./ReviewGradeScreenDelegate";
import { ReviewGradeSummary } from "./ReviewGradeSummary";

interface ItemProps {
  term: SavedTerm;
  delegate: ReviewGradeScreenDelegate;
  isReview: boolean;
}

/**
 * An observer of its own, so that a corrected grade renders this row again even though the list
 * passes it the same props.
 */
const ReviewGradeItem = observer(function ReviewGradeItem({ term, delegate, isReview }: ItemProps) {
  const { vocabularyId } = term;
  // Sheets without a grade for the term are left out: in a play of three skills, a term graded
  // only in writing gets one entry.
  const grades = delegate.sheets.flatMap(({ skill, sheet }) => {
    const grade = sheet.grades.get(vocabularyId);
    if (!grade) return [];
    // Bound to this sheet, because the same term can have a different grade in each skill.
    const change = () => delegate.showGradeSelectionMenu(vocabularyId, sheet);
    const next = sheet.nextReviews.get(vocabularyId);
    return [{ skill, grade, next, change: isReview ? undefined : change }];
  });
  return (
    <GradeItem
      term={term}
      grades={grades}
      isArchived={term.vocabularyStatus === VocabularyStatus.ARCHIVED}
      editVocab={delegate.editVocab}
    />
  );
});

/** The terms of a play with their grades, and the ways on. */
export const ReviewGradeScreenContainer = defineScreen({
  name: ScreenName.REVIEW_GRADE_SCREEN,
  topBarID: "REVIEW_FEEDBACK_TOP_BAR",
  // Copies the grades from the params, so corrections do not reach the opener's maps before they
  // are stored.
  model: ({ passedProps }) => new ObservableReviewGradeScreen(passedProps),
  delegate: (screen) => new ReviewGradeScreenDelegate(screen),
  topBar: ({ passedProps, screenDelegate }) => {
    const compare = new ObservableTopBarButton({
      testID: "COMPARE_GRADES_BTN",
      icon: "bar-chart-2",
      label: gradeStrings.editAll,
      onPress: screenDelegate.compareGrades,
    });
    const { isReview, originalGradeList } = passedProps;
    // The comparing screen handles a single list of grades. The button is therefore hidden when
    // the play has more than one sheet, and also when there is no grade to compare or the grades
    // cannot be changed.
    compare.inVisible = isReview || originalGradeList.size === 0 || screenDelegate.sheets.length > 1;
    const title = passedProps.title ?? gradeStrings.title;
    return new ObservableTitleTopBar({ title, left: createBackButton(screenDelegate.leave), right: compare });
  },
  onMount: ({ screenDelegate }) => {
    // Needs no fetched terms, as it reads the next levels that the sheets already hold. Opening
    // the list again for the same term objects logs nothing twice.
    screenDelegate.logExcellentTerms();
    // Not awaited: the list shows the terms the play knew until the stored ones arrive, and keeps
    // them if the request fails.
    void screenDelegate.refreshTerms();
  },
  onBack: ({ screenDelegate }) => {
    // Leaving waits for the save and dismisses the screen only after a success, while the back
    // action is answered at once.
    void screenDelegate.leave();
    return true;
  },
  view: ({ observableScreen, screenDelegate, passedProps }) => {
    const { screenLayout, gradeListState, isReview } = observableScreen;
    const paddingHorizontal = getPageMargin(screenLayout.width);
    // The shared style has flex 1, so one, two or three buttons divide the row evenly.
    const button = { size: ButtonSize.LARGE, style: styles.button } as const;
    // A changed grade brings up Save, takes away the button for the next play and turns Continue
    // from solid to tinted, so that Save stands out. Once the grades are stored, isChanged is
    // false and the row goes back. Continue and the next play also need their callbacks from the
    // opener.
    return (
      <Screen testID="REVIEW_FEEDBACK_SCREEN" observableScreen={observableScreen} useSafeAreaView>
        <PageFlatList
          data={screenDelegate.terms}
          ListHeaderComponent={isReview ? undefined : <ReviewGradeSummary state={gradeListState} />}
          keyExtractor={(term: SavedTerm) => term.vocabularyId}
          contentContainerStyle={[styles.list, { paddingHorizontal }]}
          renderItem={({ item }) => (
            <ReviewGradeItem term={item} delegate={screenDelegate} isReview={isReview} />
          )}
        />
        <View style={[styles.buttons, { paddingHorizontal }]}>
          {screenDelegate.isChanged ? (
            <Button {...button} testID="SAVE_BTN" text={strings.Save} onPress={screenDelegate.save} />
          ) : null}
          {passedProps.quit ? (
            <Button
              {...button}
              testID="QUIT_BTN"
              kind={screenDelegate.isChanged ? "tinted" : "solid"}
              text={strings.Continue}
              onPress={screenDelegate.quit}
            />
          ) : null}
          {passedProps.playNext && !screenDelegate.isChanged ? (
            <Button
              {...button}
              testID="PLAY_NEXT_BTN"
              kind="tinted"
              text={gameViewStrings.playAgain}
              onPress={screenDelegate.playNext}
            />
          ) : null}
        </View>
      </Screen>
    );
  },
});

/**
 * The list and the button row have the same maximum width, both are centred and both get the same
 * page margin, so their edges line up on a wide screen.
 */
const styles = StyleSheet.create({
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
