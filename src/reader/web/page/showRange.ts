let visibleHeight = 0;

/** The app's own bars can hide a part of the page. */
export const setVisibleHeight = (height: number): void => {
  visibleHeight = height || visibleHeight;
};

/** Scrolls to a place that is out of sight. */
export function showRange(range: Range): void {
  const height = visibleHeight || innerHeight;
  const { top, bottom } = range.getBoundingClientRect();
  if (top < 0 || bottom > height) scrollBy({ top: top - height / 3 });
}
