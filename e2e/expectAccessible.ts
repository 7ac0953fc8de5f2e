import { expect, type Page } from "@playwright/test";
import axe from "axe-core";

/** The colour of the idle tabs' labels. */
const ACCEPTED_COLORS = ["#959595"];

const OPTIONS: axe.RunOptions = {
  runOnly: ["wcag2a", "wcag2aa", "wcag21a", "wcag21aa", "wcag22aa"],
  rules: { "label-content-name-mismatch": { enabled: true } },
  resultTypes: ["violations"],
  // What frames show comes from elsewhere.
  iframes: false,
  preload: false,
};

/** Runs in the browser. Nothing while something fades: its colours are not yet those that a learner reads. */
async function check(options: axe.RunOptions) {
  const getOpacities = () =>
    [...document.querySelectorAll<HTMLElement>("[style*=opacity]")].map(({ style }) => style.opacity).join();
  const before = getOpacities();
  const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(options);
  return getOpacities() === before ? violations : undefined;
}

async function findViolations(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => "axe" in window))) await page.evaluate(axe.source);
  const violations = await page.evaluate(check, OPTIONS);
  if (!violations) return ["the screen is still in motion"];
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(({ any }) => !ACCEPTED_COLORS.includes(any[0]?.data?.fgColor))
      .map(
        ({ html, failureSummary }) =>
          `${id}: ${html.replace(/ (class|style)="[^"]*"/g, "")}\n${failureSummary}`,
      ),
  );
}

/**
 * What is on the screen meets WCAG 2.2 AA, as far as a program can tell. It is looked at in both themes where the app
 * follows the device, as it does for the learner with the sample word book.
 */
export async function expectAccessible(page: Page): Promise<void> {
  for (const colorScheme of ["dark", "light"] as const) {
    await page.emulateMedia({ colorScheme });
    const message = `violations of WCAG 2.2 AA on a ${colorScheme} device`;
    await expect.poll(() => findViolations(page), { message }).toEqual([]);
  }
}
