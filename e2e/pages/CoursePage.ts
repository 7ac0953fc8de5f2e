import type { Page } from "@playwright/test";

/** The catalogue of courses, and the course that is open over it. */
export class CoursePage {
  readonly list;
  readonly learning;

  constructor(private readonly page: Page) {
    this.list = page.getByTestId("COURSE_LIST");
    this.learning = page.getByTestId("LEARNING_COURSES");
  }

  async search(text: string) {
    await this.page.getByTestId("SEARCH_COURSE_INPUT").fill(text);
  }

  async openCourse(title: string) {
    await this.list.getByRole("button", { name: title }).last().click();
  }

  getUnit(title: string) {
    return this.page.getByTestId("COURSE_ALL_SCREEN").getByText(title, { exact: true });
  }

  /** Opens the lesson that the path suggests. */
  async goOn() {
    await this.page.getByTestId("UNIT_LIST").getByTestId("LEARN_NOW_BTN").click();
  }

  /** Shows the words of the lesson that is about to start. */
  async showWords() {
    await this.page.getByTestId("LESSON_WORDS_BTN").click();
  }

  async saveWord(word: string) {
    await this.page.getByRole("button", { name: `Save ${word}`, exact: true }).click();
  }

  getSavedWord(word: string) {
    return this.page.getByRole("button", { name: `${word} is saved`, exact: true });
  }

  async leaveCourse() {
    await this.page.getByTestId("COURSE_ALL_SCREEN").getByTestId("BACK_BTN").click();
  }
}
