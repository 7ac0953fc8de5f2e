/*
 * Drives the video player: subtitles in two languages, looking up and saving words, settings,
 * resuming, and the list of lines. The name of the play button tells the state, "Pause" while the
 * video runs and "Play" while it stands. Several tests open a video a second time, because what
 * was stored must take effect then.
 */
import { TermPage } from "./pages/TermPage";
import { VideoPage } from "./pages/VideoPage";
import { expect, test } from "./test";

test("a learner watches line by line in two languages, and looks up a word", async ({ page, signIn }) => {
  const video = new VideoPage(page);
  await signIn();
  await video.open("an-umbrella-for-two");

  await expect(video.line).toContainText("it's raining!");
  await expect(video.line).toContainText("trời mưa rồi!");
  await video.lookUp("umbrella");
  await expect(video.card).toContainText("noun");
  await expect(video.playButton).toHaveAccessibleName("Play");
  await video.closeCard();

  await video.pauseAfterEachLine();
  await video.playLine(3);
  await expect(video.line).toContainText("It comes at half past five.");
  // The order of the checks matters: "Pause" proves that the line is playing, "Play" that the
  // video then stopped by itself, and the unchanged text that it didn't run on into the next line.
  await expect(video.playButton).toHaveAccessibleName("Pause");
  // Behind the line, the video waits for the learner.
  await expect(video.playButton).toHaveAccessibleName("Play");
  await expect(video.line).toContainText("It comes at half past five.");

  // The next word can be looked up at once, and a touch beside the words closes the card.
  await video.lookUp("half");
  await expect(video.card).toHaveAccessibleName("half");
  await video.lookUp("five");
  await expect(video.card).toHaveAccessibleName("five");
  await video.line.getByText("Năm rưỡi xe đến.").click();
  await expect(video.card).toBeHidden();

  // Another video is opened to show that the setting belongs to the player and not to the one
  // video.
  await video.open("why-whales-sing");
  await video.press("VIDEO_SETTINGS_BTN");
  await expect(page.getByTestId("PAUSE_AFTER_LINE")).toBeChecked();
});

test("a video goes on at its place after a restart in the middle of playing", async ({ page, signIn }) => {
  const video = new VideoPage(page);
  await signIn();
  await video.open("why-whales-sing");
  await expect(video.playButton).toHaveAccessibleName("Pause");
  await video.playLine(3);
  // Accepts 0:20 to 0:49, which a video that has just begun at 0:00 can't show.
  await expect(page.getByTestId("PLAYED_TIME")).toHaveText(/0:[2-4]\d/);

  await video.open("why-whales-sing");
  await expect(video.playButton).toHaveAccessibleName("Pause");
  // Reads the time once, without the retries of `toHaveText`: the place must be right as soon as
  // the video runs, not reached a moment later.
  expect(await page.getByTestId("PLAYED_TIME").textContent()).toMatch(/0:[2-4]\d/);
});

test("a word saved from a subtitle leads back to where it was said", async ({ page, signIn }) => {
  const video = new VideoPage(page);
  const terms = new TermPage(page);
  await signIn();
  // Before the word books have arrived, the word would go into one of its own.
  await terms.press("LEARN_BTN");
  await expect(page.getByTestId("WORD_BOOK_LIST")).toContainText("At work");
  await video.open("an-umbrella-for-two");
  await video.pauseAt(0);
  await video.lookUp("umbrella");
  await expect(video.card).toContainText("noun");
  // Waits from before the click, so that the request can't slip by. `postData` is null for a
  // request without a body, and `?? false` passes over those.
  const upload = page.waitForRequest((request) => request.postData()?.includes("[sourceUrl: http") ?? false);
  await video.card.getByRole("button", { name: "Add word" }).click();
  // The fields must come in this order. `[^\]]*` can't cross a closing bracket, so "umbrella" has
  // to stand in the example itself and the name of the video in the source address.
  expect((await upload).postData()).toMatch(
    /\[example: [^\]]*umbrella.*\[sourceUrl: [^\]]*an-umbrella-for-two.*\[startTime: [\d.]+\].*\[endTime: [\d.]+\].*\[pos: noun\]/,
  );

  await page.goto("/");
  await terms.press("LEARN_BTN");
  await terms.openBook("At work");
  await terms.open("umbrella");
  await terms.press("ACTION_BTN");
  await terms.press("EDIT_BTN");
  // The source is shown as a link with the video's title, and following it must bring back the
  // line in which the word was said.
  await page.getByRole("link", { name: "An umbrella for two" }).click();
  await expect(video.line).toContainText("umbrella");
});

test("every setting of the player is stored and obeyed", async ({ page, signIn }) => {
  const video = new VideoPage(page);
  const shown = (testID: string) => page.getByTestId(testID);
  const word = video.line.getByText("sound", { exact: true });
  const translation = video.line.getByText("âm thanh");
  const phonetic = video.line.getByTestId("LINE_PHONETIC");
  // Waits for the button that leaves full screen before it runs the check, so that the check can't
  // look at the small player by mistake. Afterwards it goes back, as the next steps need the
  // normal view.
  const inFullScreen = async (check: () => Promise<void>) => {
    await video.press("FULL_SCREEN_BTN");
    await expect(shown("LEAVE_FULL_SCREEN_BTN")).toBeVisible();
    await check();
    await video.press("LEAVE_FULL_SCREEN_BTN");
  };
  // Pairs the test ID of a choice with a check of its visible effect. The checks are functions, so
  // that they run only after the video has been opened anew. A size in an ID isn't the size in
  // pixels: `TEXT_SIZE_20` shows as 28px. Colours are the same value in another notation: in
  // `#3D53CC`, 3D is 61, 53 is 83 and CC is 204.
  const settings: [testID: string, isObeyed: () => Promise<void>][] = [
    ["MAIN_LANGUAGE_en_AUTO", () => expect(video.line).toContainText(/^[a-z]/)],
    ["TEXT_SIZE_20", () => expect(word).toHaveCSS("font-size", "28px")],
    ["TRANSLATION_SIZE_14", () => expect(translation).toHaveCSS("font-size", "15px")],
    ["TEXT_COLOR_#3D53CC", () => expect(word).toHaveCSS("color", "rgb(61, 83, 204)")],
    ["TRANSLATION_COLOR_#2B7A4B", () => expect(translation).toHaveCSS("color", "rgb(43, 122, 75)")],
    ["SHOW_PHONETIC", () => expect(phonetic).toContainText("aʊnd")],
    ["PHONETIC_SIZE_18", () => expect(phonetic).toHaveCSS("font-size", "19px")],
    ["PHONETIC_COLOR_#C62F35", () => expect(phonetic).toHaveCSS("color", "rgb(198, 47, 53)")],
    ["STEP_30", () => expect(shown("FORWARD_BTN")).toHaveAccessibleName("Forward 30 seconds")],
    ["PLACE_topBottom", () => inFullScreen(() => expect(shown("CAPTION_top")).toContainText("sound"))],
  ];
  await signIn();
  await video.open("why-whales-sing");
  // `topBottom` belongs to the last choice in the list. Opening the video again before this
  // request is out could lose that choice.
  const last = page.waitForRequest((request) => request.postData()?.includes("topBottom") ?? false);
  await video.choose(...settings.map(([testID]) => testID));
  await last;

  await video.open("why-whales-sing");
  await video.pauseAt(0);
  // The checks run one after another, because the last one goes through full screen and would
  // disturb the others.
  for (const [, isObeyed] of settings) await isObeyed();
  await video.press("FORWARD_BTN");
  // A step of 30 seconds from the first line must land between 0:30 and 0:39, so the button does
  // what its label says.
  await expect(shown("PLAYED_TIME")).toHaveText(/0:3\d/);

  await video.choose("VIEW_MODE_scroll", "SHOW_IN_FULL_SCREEN");
  await expect(video.line).toBeHidden();
  await expect(shown("LINE_LIST")).toBeVisible();
  await inFullScreen(() => expect(shown("CAPTION_top")).toBeHidden());
  await video.choose("SHOW_SUBTITLES");
  await expect(shown("LINE_LIST")).toBeHidden();
});

test("the lines of a long video follow a far jump, and those before it can be read", async ({
  page,
  signIn,
}) => {
  const video = new VideoPage(page);
  const list = page.getByTestId("LINE_LIST");
  const rows = list.getByTestId(/^LINE_TIME_/);
  // Finds the first row whose lower edge lies below the top of the list, which is the topmost one
  // at least partly in view. Its number is the end of the test ID: `LINE_TIME_1150` gives 1150.
  // Without such a row the result is NaN, which is greater than nothing, so a poll goes on.
  const getTopRow = () =>
    rows.evaluateAll((times) => {
      const edge = times[0]?.closest('[data-testid="LINE_LIST"]')?.getBoundingClientRect().top ?? 0;
      const top = times.find((time) => time.getBoundingClientRect().bottom > edge);
      return Number(top?.dataset.testid?.split("_").at(-1));
    });
  await signIn();
  await video.lengthenTracks(1500);
  await video.open("an-umbrella-for-two");
  // The locator matches only while the button is labelled "Pause", so the click waits until the
  // video plays and then stops it. A click at any moment could start it instead.
  await video.playButton.and(page.getByLabel("Pause")).click();

  await video.seek(0.8);
  // Measured against the 1500 given to `lengthenTracks`, 0.8 makes 1200, and the later jump to 0.5
  // makes 750. Both limits lie 100 lower to leave some room.
  await expect.poll(getTopRow).toBeGreaterThan(1100);
  // Fewer than 60 rows exist although their numbers go beyond 1100: the list draws only a part of
  // the lines at a time.
  expect(await rows.count()).toBeLessThan(60);

  await list.hover();
  await expect(async () => {
    await page.mouse.wheel(0, -200_000);
    await expect(list.getByTestId("LINE_TIME_0")).toBeInViewport({ timeout: 1000 });
  }).toPass();

  // Whoever lands far from there stays there, while the lines around are drawn.
  const drift = await list.evaluate(async (element) => {
    const wait = () => new Promise(requestAnimationFrame);
    const { top, bottom } = element.getBoundingClientRect();
    // Looks for a row whose upper edge lies inside the list. Right after the jump there may be
    // none, so the loop below waits frame by frame until one is drawn.
    const findRow = () =>
      [...element.querySelectorAll('[data-testid^="LINE_TIME_"]')].find((row) => {
        const place = row.getBoundingClientRect().top;
        return place > top && place < bottom;
      });
    element.scrollTop = element.scrollHeight / 3;
    while (!findRow()) await wait();
    const row = findRow();
    // The same element is measured again after 60 frames, about a second on a common screen. Rows
    // drawn above it with unexpected heights would push it away. If it were removed from the page,
    // its position would read as 0 and the difference would show that too.
    const before = row?.getBoundingClientRect().top ?? 0;
    for (let frame = 0; frame < 60; frame++) await wait();
    return (row?.getBoundingClientRect().top ?? 0) - before;
  });
  expect(Math.abs(drift)).toBeLessThan(2);

  // A jump ends the reading.
  await video.seek(0.5);
  await expect.poll(getTopRow).toBeGreaterThan(650);
});
