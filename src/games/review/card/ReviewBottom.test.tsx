/*
 * Checks what the lower part of a card lesson offers as its state changes: first turning the card,
 * then either going on or grading. The real screen model is rendered with mocked handlers, and the
 * tests change that model directly, as a delegate would.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { Grade } from "@/core/enums/Grade";
import { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { GameTerm } from "../../framework/fetching/formatGameTerms";
import { ObservableSpacedRepetitionLessonScreen } from "./ObservableSpacedRepetitionLessonScreen";
import { ReviewBottom } from "./ReviewBottom";

// A plain string stands in for the icon component, so no icon font has to load.
jest.mock("@expo/vector-icons/Feather", () => "Feather");

async function renderLesson(isPlayNotPoint = false) {
  // Only the fields these tests need, hence the cast. The term starts out archived.
  const term = { vocabularyId: "apple", vocabularyText: "apple", definitions: [], level: 0 };
  const vocabularyList = [{ ...term, vocabularyStatus: VocabularyStatus.ARCHIVED } as unknown as GameTerm];
  const lesson = new ObservableSpacedRepetitionLessonScreen(
    { vocabularyList, isPlayNotPoint, startLesson: () => {}, closeStart: () => {} },
    ReviewStrategy.FORWARD,
  );
  // Filled by hand so that the labels are predictable: Superb with level 3 and "2 days" must read
  // "Superb: 2 days, Level 3".
  lesson.reviewGradeBarState.nextReviewByGrade.replace([
    [Grade.POOR, { nextLevel: 0, nextReviewTime: "now" }],
    [Grade.SUPERB, { nextLevel: 3, nextReviewTime: "2 days" }],
  ]);
  const handlers = { showAnswer: jest.fn(), next: jest.fn(), setGrade: jest.fn(), openToolTip: jest.fn() };
  await render(<ReviewBottom screen={lesson} {...handlers} />);
  // Redraws caused by the model have to finish inside `act` before anything is asserted.
  const update = (change: () => void) => act(async () => runInAction(change));
  // The spread copies references, so changes to `reviewState` reach the rendered lesson.
  return { ...lesson, handlers, update };
}

test("a card is turned before it is graded, and a term that was put away gets no grade until it is back", async () => {
  const { reviewState, gradeListState, handlers, update } = await renderLesson();
  await fireEvent.press(screen.getByText("Show answer"));
  expect(handlers.showAnswer).toHaveBeenCalled();

  await update(() => {
    reviewState.shouldShowAnswer = true;
  });
  await fireEvent.press(screen.getByText("Next"));
  expect(handlers.next).toHaveBeenCalled();
  expect(screen.queryByRole("radio")).toBeNull();

  // Back to ACTIVE, the same open card shows grades. The grade is stored under the term's id,
  // which must match "apple" for Poor to be checked.
  await update(() => {
    reviewState.vocabulary.vocabularyStatus = VocabularyStatus.ACTIVE;
    gradeListState.gradeList.set("apple", Grade.POOR);
  });
  expect(screen.getByRole("radio", { checked: true })).toHaveAccessibleName("Poor: now, Level 0");
  await fireEvent.press(screen.getByLabelText("Superb: 2 days, Level 3"));
  expect(handlers.setGrade).toHaveBeenCalledWith(Grade.SUPERB);
});

test("grades that are given for fun promise no level and no time", async () => {
  const { reviewState, update } = await renderLesson(true);
  await update(() => {
    reviewState.vocabulary.vocabularyStatus = VocabularyStatus.ACTIVE;
    reviewState.shouldShowAnswer = true;
  });
  // A string has to match the whole label, so "Poor: now, Level 0" would fail here.
  expect(screen.getByLabelText("Poor")).toBeOnTheScreen();
  expect(screen.getByLabelText("Superb")).toBeOnTheScreen();
  expect(screen.queryByText(/2 days|Level/)).toBeNull();
});
