/*
 * Lists the terms of a play with their grades, and lets the grade of the selected term be changed
 * in a bar at the bottom. The grades, the next review data and the selected id live in the
 * observable screen, and changes go through the delegate. A row asks the delegate to select a
 * grade, and the bar sets one; both then draw again from the same state. Leaving and saving also
 * belong to the delegate.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { columnWidths, getPageMargin } from "@/core/theme/measures";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ReviewGradeBar } from "../../review/card/ReviewGradeBar";
import { gradeStrings } from "../gradeStrings";
import { GradeItem } from "../sheet/GradeItem";
import {
  EditReviewGradeScreenDelegate,
  ObservableEditReviewGradeScreen,
} from "./EditReviewGradeScreenDelegate";

interface ItemProps {
  term: SavedTerm;
  screen: ObservableEditReviewGradeScreen;
  delegate: EditReviewGradeScreenDelegate;
}

/**
 * An observer of its own, so a row follows its grade and the selection without a change in the
 * list's data.
 */
const Item = observer(function Item({ term, screen, delegate }: ItemProps) {
  const { vocabularyId } = term;
  const grade = screen.gradeListState.gradeList.get(vocabularyId);
  const next = screen.allNextReviewData.get(vocabularyId);
  // A row needs both its grade and its next review data. If either is missing for the id, the row
  // is left out.
  if (!grade || !next) return null;
  const change = () => delegate.showGradeSelectionMenu(vocabularyId);
  return (
    <GradeItem
      term={term}
      grades={[{ grade, next, change }]}
      isSelected={screen.selectedVocabularyId.get() === vocabularyId}
      isArchived={delegate.isArchived(vocabularyId)}
    />
  );
});

/** The terms of a play, and for the selected one what each grade would do. */
export const EditReviewGradeScreenContainer = defineScreen({
  name: ScreenName.EDIT_REVIEW_GRADE_SCREEN,
  topBarID: "EDIT_REVIEW_FEEDBACK_TOP_BAR",
  model: ({ passedProps }) => new ObservableEditReviewGradeScreen(passedProps),
  delegate: (screen) => new EditReviewGradeScreenDelegate(screen),
  // These members are taken off the delegate and passed on bare, so they must work without being
  // called on it.
  topBar: ({ screenDelegate: { leave, saveResult, hasChanges } }) =>
    createSaveBar({ title: () => gradeStrings.editAll, hasChanges, onBack: leave, onSave: saveResult }),
  // Takes the same way out as the back button of the save bar, so both treat changes alike. It
  // returns true whatever `leave` does.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    const { hairline, note } = usePalette();
    const { screenLayout, vocabularyList, gradeListState, reviewGradeBarState } = observableScreen;
    const { gradeList } = gradeListState;
    // Undefined when nothing is selected or the id has no grade. The bar then gives way to a hint
    // to choose a term.
    const selected = gradeList.get(observableScreen.selectedVocabularyId.get());
    // The order is that of the grade list, and ids without a term are dropped: with keys a, b, c
    // and no term for b, the rows are a and c.
    const terms = [...gradeList.keys()].flatMap((id) => vocabularyList.get(id) ?? []);
    // Shared by the list and the bar, so that both keep the same margin to the edge of the screen.
    const paddingHorizontal = getPageMargin(screenLayout.width);
    return (
      <Screen testID="EDIT_REVIEW_FEEDBACK_SCREEN" observableScreen={observableScreen} useSafeAreaView>
        <PageFlatList
          data={terms}
          keyExtractor={(term: SavedTerm) => term.vocabularyId}
          contentContainerStyle={[styles.list, { paddingHorizontal }]}
          renderItem={({ item }) => <Item term={item} screen={observableScreen} delegate={screenDelegate} />}
        />
        <View style={[styles.bar, { paddingHorizontal, borderTopColor: hairline }]}>
          {selected ? (
            <ReviewGradeBar
              reviewGradeBarState={reviewGradeBarState}
              selectedGrade={selected}
              setGrade={screenDelegate.setGrade}
            />
          ) : (
            <DefaultText kind="note" style={[styles.hint, { color: note }]}>
              {gradeStrings.chooseTerm}
            </DefaultText>
          )}
        </View>
      </Screen>
    );
  },
});

/**
 * The list is held to a greatest width and centred, while the bar and its top line run across the
 * whole screen.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingVertical: 12, width: "100%", maxWidth: columnWidths.wide, alignSelf: "center" },
  bar: { borderTopWidth: StyleSheet.hairlineWidth, paddingVertical: 12 },
  hint: { textAlign: "center" },
});
