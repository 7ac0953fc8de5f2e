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

  async leaveCourse() {
    await this.page.getByTestId("COURSE_ALL_SCREEN").getByTestId("BACK_BTN").click();
  }
}
