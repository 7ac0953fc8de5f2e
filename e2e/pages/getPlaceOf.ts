import type { Locator } from "@playwright/test";

/** The middle of a word in a longer text, seen from the corner of the element that holds it. */
export const getPlaceOf = (word: string, text: Locator) =>
  text.evaluate((element, sought) => {
    const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    for (let node = walker.nextNode(); node; node = walker.nextNode()) {
      const start = node.textContent?.indexOf(sought) ?? -1;
      if (start < 0) continue;
      const range = document.createRange();
      range.setStart(node, start);
      range.setEnd(node, start + sought.length);
      const { x, y, width, height } = range.getBoundingClientRect();
      const origin = element.getBoundingClientRect();
      return { x: x + width / 2 - origin.x, y: y + height / 2 - origin.y };
    }
    throw new Error(`"${sought}" is not in the text.`);
  }, word);
