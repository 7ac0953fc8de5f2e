import { AppPage } from "./AppPage";

/** The catalogue of courses, and the course that is open over it. */
export class CoursePage extends AppPage {
  readonly list = this.page.getByTestId("COURSE_LIST");
  readonly learning = this.page.getByTestId("LEARNING_COURSES");
  readonly certificate = this.page.getByTestId("UNIT_LIST").getByTestId("CERTIFICATE");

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

  /** From the screen that celebrates a finished unit. */
  async goToNextUnit() {
    await this.press("NEXT_UNIT_BTN");
  }

  async startUnit(title: string) {
    await this.page.getByTestId("LESSON_DETAIL_SCREEN_TOP_BAR").getByText(title).waitFor();
    await this.press("LEARN_NOW_BTN");
  }

  /** Out of the lessons of an open unit. */
  async openLesson(name: string) {
    await this.page
      .getByTestId(/^LESSON_\d+$/)
      .filter({ hasText: name, visible: true })
      .click();
  }

  /** Shows the words of the lesson that is about to start. */
  async showWords() {
    await this.press("LESSON_WORDS_BTN");
  }

  async saveWord(word: string) {
    await this.page.getByRole("button", { name: `Add ${word} to your word book`, exact: true }).click();
  }

  getSavedWord(word: string) {
    return this.page.getByRole("button", { name: `${word} is in your word book`, exact: true });
  }

  /** Opens the first unit of the open course and brings a lesson to the device. */
  async download(lesson: string) {
    await this.page
      .getByTestId("UNIT_LIST")
      .getByTestId(/^UNIT_/)
      .first()
      .click();
    await this.page.getByRole("button", { name: `Download ${lesson}` }).click();
    await this.getDeleteButton(lesson).waitFor();
  }

  async openDownloads() {
    await this.page.goto("/");
    for (const button of ["MORE_BTN", "SETTINGS_BTN", "DOWNLOAD_DATA_BTN", "OFFLINE_LESSON_BTN"])
      await this.press(button);
  }

  async deleteDownload(lesson: string) {
    await this.getDeleteButton(lesson).click();
    await this.page.getByRole("button", { name: "Delete", exact: true }).click();
  }

  private getDeleteButton(lesson: string) {
    return this.page.getByRole("button", { name: `Delete ${lesson} from your device` });
  }
}
