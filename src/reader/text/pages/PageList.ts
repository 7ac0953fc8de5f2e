/** The list that shows the pages, as far as it is moved from outside. */
export interface PageList {
  scrollToOffset(target: { offset: number; animated?: boolean }): void;
}
