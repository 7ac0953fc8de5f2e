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

  async start() {
    await this.press("LEARN_BTN");
  }

  /** Chooses a wrong answer, as soon as one can be chosen. */
  async answerWrong() {
    await this.screen.getByTestId("INCORRECT_BTN").first().click();
  }

  async leave() {
    await this.screen.getByTestId("QUIT_BTN").click();
  }
}
