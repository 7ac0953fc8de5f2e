/*
 * Tests how a review start fetches terms, opens lessons and offers other ways when nothing is due.
 * The delegate runs on the learner from createLessonTools, while the navigator and the dialog are
 * faked. Lessons are therefore seen as the parameters pushed, and dialog choices are made by
 * calling the handlers that the dialog was given.
 */
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { whenIdle } from "@/core/testing/whenIdle";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import type { ReviewLessonParams } from "../lesson/ObservableReviewLesson";
import { createLessonTools } from "../testing/createLessonTools";
import {
  ObservableReviewStartScreen,
  ReviewStartDelegate,
  type ReviewStartParams,
} from "./ReviewStartDelegate";

/**
 * Must be awaited, since the learner is signed in first. The books and passedProps stand for what
 * the opener would choose.
 */
async function openStart(books: string[], passedProps: ReviewStartParams = {}) {
  const { bus, rootStore } = await createLessonTools();
  const screen = new ObservableReviewStartScreen(books);
  const lessons: ReviewLessonParams[] = [];
  // The delegate makes its own FetchVocabularyDelegate, so the spy sits on the prototype, where it
  // reaches that instance too.
  const showDialog = jest
    .spyOn(FetchVocabularyDelegate.prototype, "showNotEnoughTermsDialog")
    .mockResolvedValue();
  const navigatorDelegate = createFakeNavigator({
    push: (_, params) => lessons.push(params as ReviewLessonParams),
  });
  // A limit of 2 is less than the three fruits, so the priority decides which of them get into the
  // lesson.
  const settings = { limit: 2, reviewPriority: ReviewPriority.DUE_TERMS_FIRST };
  const delegate = new ReviewStartDelegate(
    createFakeScreen({ eventBus: bus, rootStore, observableScreen: screen, navigatorDelegate, passedProps }),
    {
      screenName: ScreenName.SPACED_REPETITION_SCREEN,
      lessonScreen: ScreenName.SPACED_REPETITION_LESSON_SCREEN,
      skill: TypeSkillGame.INPUT,
      game: "cards",
      SettingsDelegate: class {
        getCurrentSettings = () => settings;
      },
    },
  );
  return { screen, delegate, lessons, showDialog, navigatorDelegate };
}

// The second call returns at once, because the first sets isFetching before it awaits anything.
test("two starts at once open one lesson, and a lesson opens the next with another priority", async () => {
  const { delegate, lessons } = await openStart(["Fruit"]);
  delegate.startLesson();
  delegate.startLesson();
  await whenIdle();
  expect(lessons).toHaveLength(1);
  // The default is worked out at each call, so getIds() reads the newest lesson.
  const getIds = (lesson = lessons.at(-1)) => lesson?.vocabularyList.map(({ vocabularyId }) => vocabularyId);
  expect(getIds()?.sort()).toEqual(["apple", "pear"]);
  // Goes through the function that the lesson was given, as a lesson does when it asks for the
  // next one.
  lessons[0]?.startLesson(ReviewPriority.NEW_TERMS_FIRST);
  await whenIdle();
  expect(getIds()?.[0]).toBe("plum");
});

// The opener's priority has to win over DUE_TERMS_FIRST from the settings.
test("whoever comes to practise new words begins with them, whatever is due", async () => {
  const { delegate, lessons } = await openStart(["Fruit"], {
    reviewPriority: ReviewPriority.NEW_TERMS_FIRST,
  });
  delegate.startLesson();
  await whenIdle();
  expect(lessons[0]?.vocabularyList[0]?.vocabularyId).toBe("plum");
});

test("when nothing is due, the learner can play on for fun or with another word book", async () => {
  const { screen, delegate, lessons, showDialog } = await openStart(["Poems"]);
  delegate.startLesson();
  await whenIdle();
  // The first argument of the dialog call holds the handlers for the learner's choices.
  const [ways] = showDialog.mock.lastCall ?? [];
  ways?.onChooseWordBook(["Study"]);
  await whenIdle();
  // An array matches only at equal length, so this also shows that "Poems" opened no lesson.
  expect(lessons).toMatchObject([{ isPlayNotPoint: false, selectedCategoryNames: ["Study"] }]);
  ways?.onPlayNotPoint();
  await whenIdle();
  expect(screen.isPlayNotPoint).toBe(true);
  expect(lessons[1]).toMatchObject({ isPlayNotPoint: true, vocabularyList: { length: 2 } });

  // Choosing a book has to end playing for fun, which the step before switched on.
  ways?.onChooseWordBook(["Fruit"]);
  await whenIdle();
  expect(lessons[2]).toMatchObject({ isPlayNotPoint: false, selectedCategoryNames: ["Fruit"] });
});

// closeOpener must travel on to the new game, which can then still close the word book.
test("another game takes the place of one that was opened from a word book", async () => {
  const closeOpener = jest.fn();
  const { delegate, showDialog, navigatorDelegate } = await openStart(["Poems"], { closeOpener });
  delegate.startLesson();
  await whenIdle();
  showDialog.mock.lastCall?.[0].onPlayOtherGame(ScreenName.MATCH_SCREEN, ["Poems"]);
  expect(navigatorDelegate.replace).toHaveBeenCalledWith(
    ScreenName.MATCH_SCREEN,
    { selectedCategoryNames: ["Poems"], closeOpener },
    expect.anything(),
  );
});
