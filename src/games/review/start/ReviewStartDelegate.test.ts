import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { whenIdle } from "@/core/testing/whenIdle";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";
import { createLessonTools } from "../testing/createLessonTools";
import { ObservableReviewStartScreen } from "./ObservableReviewStartScreen";
import { ReviewStartDelegate } from "./ReviewStartDelegate";

async function openStart(books: string[]) {
  const { createTools } = await createLessonTools();
  const { fetchVocabularyDelegate } = createTools({ gradeListState: {} } as never);
  const screen = new ObservableReviewStartScreen(books);
  const lessons: ReviewLessonParams[] = [];
  const showDialog = jest.spyOn(fetchVocabularyDelegate, "showNotEnoughTermsDialog").mockResolvedValue();
  const delegate = new ReviewStartDelegate(
    screen,
    {
      requestDialogs: {
        showWaiting() {},
        showEnd: (show: () => void) => show(),
        dismiss: (then?: () => void) => then?.(),
      },
      navigatorDelegate: { push: (_: ScreenName, params: ReviewLessonParams) => lessons.push(params) },
      fetchVocabularyDelegate,
      settingsDelegate: {
        getCurrentSettings: () => ({
          initialInterval: 4,
          limit: 2,
          reviewPriority: ReviewPriority.DUE_TERMS_FIRST,
        }),
      },
    } as never,
    {
      screenName: ScreenName.SPACED_REPETITION_SCREEN,
      lessonScreen: ScreenName.SPACED_REPETITION_LESSON_SCREEN,
      skill: TypeSkillGame.INPUT,
      game: "cards",
    },
  );
  return { screen, delegate, lessons, showDialog };
}

test("two starts at once open one lesson, and a lesson opens the next with another priority", async () => {
  const { delegate, lessons } = await openStart(["Fruit"]);
  delegate.startLesson();
  delegate.startLesson();
  await whenIdle();
  expect(lessons).toHaveLength(1);
  const getIds = (lesson = lessons.at(-1)) => lesson?.vocabularyList.map(({ vocabularyId }) => vocabularyId);
  expect(getIds()?.sort()).toEqual(["apple", "pear"]);
  lessons[0]?.startLesson(ReviewPriority.NEW_TERMS_FIRST);
  await whenIdle();
  expect(getIds()?.[0]).toBe("plum");
});

test("when nothing is due, the learner can play on for fun or with another word book", async () => {
  const { screen, delegate, lessons, showDialog } = await openStart(["Poems"]);
  delegate.startLesson();
  await whenIdle();
  const [, , playForFun, , chooseBook] = showDialog.mock.lastCall ?? [];
  chooseBook?.(["Study"]);
  await whenIdle();
  expect(lessons).toMatchObject([{ isPlayNotPoint: false, selectedCategoryNames: ["Study"] }]);
  playForFun?.();
  await whenIdle();
  expect(screen.isPlayNotPoint).toBe(true);
  expect(lessons[1]).toMatchObject({ isPlayNotPoint: true, vocabularyList: { length: 2 } });

  chooseBook?.(["Fruit"]);
  await whenIdle();
  expect(lessons[2]).toMatchObject({ isPlayNotPoint: false, selectedCategoryNames: ["Fruit"] });
});
