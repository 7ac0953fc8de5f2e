import { AppPage } from "./AppPage";

/** The lesson player. */
export class LessonPage extends AppPage {
  readonly screen = this.page.getByTestId("MIX_GAME_SCREEN");

  /** Up to the first question of the next chapter's test. */
  async takeShortcut() {
    await this.page.getByTestId("SHORTCUT_BTN").first().click();
    await this.screen.getByTestId("START_BTN").click();
  }

  /** Before a lesson is opened: it keeps only its questions of this kind. */
  async shortenTo(game: string) {
    await this.page.route(/\/course\/lesson/, async (route) => {
      const response = await route.fetch();
      const lesson = await response.json();
      const questions = lesson.questions.filter((question: { game: string }) => question.game === game);
      await route.fulfill({ response, json: { ...lesson, questions } });
    });
  }

  /** Before a course is opened: its lessons ask one question of choice, and its tests so many. */
  async shortenCourse(testLength: number) {
    const getChoices = (played: { questions: { game: string }[] }) =>
      played.questions.filter(({ game }) => game === "multichoice");
    // Not every lesson has one of its own.
    let question: object | undefined;
    await this.page.route(/\/course\/(lesson|take-short-cut)/, async (route) => {
      const response = await route.fetch();
      const { group, ...lesson } = await response.json();
      question ??= getChoices(lesson)[0];
      const json = group
        ? { group: { ...group, questions: getChoices(group).slice(0, testLength) } }
        : { ...lesson, questions: [question] };
      await route.fulfill({ response, json });
    });
  }

  /** Before a lesson is opened: it asks these questions in place of its own. */
  async playOnly(questions: readonly object[]) {
    await this.page.route(/\/course\/lesson/, async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, json: { ...(await response.json()), questions } });
    });
  }

  async start() {
    await this.press("LEARN_BTN");
  }

  /** Chooses a wrong answer, as soon as one can be chosen. */
  async answerWrong() {
    await this.screen.getByTestId("INCORRECT_BTN").first().click();
  }

  async answerRight() {
    await this.screen.getByTestId("CORRECT_BTN").filter({ visible: true }).click();
  }

  /** Plays a shortened lesson from its start screen, and goes on from its result. */
  async finish(name: string) {
    await this.page.getByTestId("LESSON_START_SCREEN").getByRole("heading", { name }).waitFor();
    await this.start();
    await this.answerRight();
    await this.page.getByTestId("LESSON_RESULT").getByTestId("QUIT_BTN").click();
  }

  /** From the milestone after the last lesson. */
  async takeFinalExam() {
    await this.page.getByTestId("COURSE_MILESTONE").getByTestId("FINAL_EXAM_BTN").click();
    await this.press("START_BTN");
  }

  async claimCertificate(name: string) {
    await this.press("CERTIFICATE_BTN");
    await this.page.getByTestId("CERTIFICATE_NAME").fill(name);
    await this.page.getByTestId("COURSE_CERTIFICATE_EDIT").getByText(name).waitFor();
    await this.press("GET_CERTIFICATE_BTN");
  }

  async leave() {
    await this.screen.getByTestId("QUIT_BTN").click();
  }
}
