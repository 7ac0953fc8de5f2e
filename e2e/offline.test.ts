/*
 * The app is used with a connection that is cut, blocked or replaced by failing requests. Some
 * journeys first wait until the app or its dictionaries are stored, then cut the connection and
 * carry on; others fail the loading of code and check the way back. The order of storing and
 * cutting decides what each of them proves. Groups with other expected errors replace the file's
 * list with their own.
 */
import { CoursePage } from "./pages/CoursePage";
import { DocumentPage } from "./pages/DocumentPage";
import { LookupPage } from "./pages/LookupPage";
import { OfflinePage } from "./pages/OfflinePage";
import { PracticePage } from "./pages/PracticePage";
import { ReviewPage } from "./pages/ReviewPage";
import { VideoPage } from "./pages/VideoPage";
import { WelcomePage } from "./pages/WelcomePage";
import { expect, test } from "./test";

// The catalogue is asked, in vain, before what is on the device is shown.
test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED/] });

test.describe("once the app is on the device", () => {
  test.use({ offersBuild: true });

  test("a learner starts it without a connection, and uses what they have never opened", async ({
    page,
    signIn,
  }) => {
    test.slow();
    const offline = new OfflinePage(page);
    const documents = new DocumentPage(page);
    const review = new ReviewPage(page);
    await signIn();
    await new PracticePage(page).open();
    await expect(new PracticePage(page).wordBook).toContainText("11 due");
    await offline.saveVideo("an-umbrella-for-two");
    // The restart below has no connection to load from, so the app must be completely kept by
    // then.
    await offline.waitUntilKept();

    await offline.restartOffline();
    await offline.press("MANAGE_BTN");
    await expect(page.getByTestId("DOWNLOADED_LIST")).toContainText("An umbrella for two");
    await offline.openVideos();
    await offline.watch("an-umbrella-for-two");
    // A blob address means that the video is played from data held in the page and not from the
    // server.
    await expect(page.locator("video")).toHaveAttribute("src", /^blob:/);
    const { line } = new VideoPage(page);
    await expect(line).toContainText("it's raining!");
    await expect(line).toContainText("trời mưa rồi!");

    await offline.restartOffline();
    await new PracticePage(page).open();
    await review.start();
    await review.grade(1, "Good");
    await review.leave();
    await documents.open();
    await documents.add("River.pdf", ["It is a cold morning."]);
    await documents.read();
    await expect(page.getByTestId("DOCUMENT_VIEW")).toContainText("It is a cold morning.");
  });

  test.describe("with another build's file of the same name", () => {
    test.use({ expectedErrors: [/'integrity' attribute|integrity checks failed/] });

    test("a new build replaces the kept one", async ({ page }) => {
      const offline = new OfflinePage(page);
      await new WelcomePage(page).open();
      await offline.waitUntilKept();
      // The kept files are spoilt only after the first build has been stored; the reload then has
      // to fetch and keep a good one.
      await offline.keepOnlyWrongCode();
      await page.reload();
      await offline.waitUntilKept();
    });
  });
});

test.describe("before the app is on the device", () => {
  test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED|^(Opening a tab|SECURITY_SCREEN):/] });

  test("a tab or screen whose code does not come says so, and opens at the next try", async ({
    page,
    signIn,
    context,
  }) => {
    const offline = new OfflinePage(page);
    await signIn();
    for (const [button, screen] of [
      ["MORE_BTN", "MORE_SCREEN"],
      ["SECURITY_BTN", "SECURITY_SCREEN"],
    ] as const) {
      // Files of code fail from here on, so the button finds nothing to open. The rule is set anew
      // for each round because the round before removed it.
      await context.route("/_expo/**", (route) => route.abort("internetdisconnected"));
      await offline.press(button);
      await expect(page.getByRole("status").filter({ hasText: "couldn't be loaded" })).toBeVisible();
      // Code can load again before the message's own button makes the next try.
      await context.unrouteAll();
      await offline.press("SNACK_BAR_ACTION");
      await expect(page.getByTestId(screen)).toBeVisible();
    }
  });
});

test("a learner who has downloaded the dictionaries looks a word up and saves it without a connection", async ({
  page,
  signIn,
  context,
}) => {
  // The server makes the dictionaries when they are first asked for.
  test.slow();
  const lookup = new LookupPage(page);
  await signIn();
  await new OfflinePage(page).downloadDictionaries("vi", "general");
  // Three steps back lead out of the screens that the download went through, to where the tabs
  // are.
  for (let screens = 3; screens > 0; screens--) await lookup.goBack();
  await page.getByRole("tab", { name: "Course" }).click();
  await lookup.press("TRANSLATE_BTN");
  // The connection is cut only once the translation sheet has been opened.
  await context.setOffline(true);

  // A whole sentence needs the server, while the single words below are found in the downloaded
  // dictionaries.
  await lookup.translate("We went home.");
  await expect(page.getByTestId("TRANSLATE_SHEET")).toContainText("You're offline");
  await lookup.translate("points");
  await expect(page.getByTestId("TRANSLATE_SHEET")).toContainText("điểm");
  await lookup.translate("bread");
  // The tapped word is an inflected one: the card names "make" as its base and shows that word's
  // meaning.
  await lookup.tap("makes");
  await expect(lookup.card).toContainText("A form of “make”");
  await expect(lookup.meaning).toContainText("làm");
  await lookup.press("ADD_WORD_BTN");
  await expect(lookup.card.getByTestId("ADD_WORD_BTN")).toContainText("Added");
});

test("where a network lets nothing through the app goes offline, and comes back by itself", async ({
  page,
  signIn,
}) => {
  await signIn();
  // The start page and the app's own files still come through: "/" and "/assets/logo.png" are no
  // service, but "/api/change-password" is.
  const isService = ({ pathname }: URL) => !/^\/($|_expo|assets|favicon|theme)/.test(pathname);
  // Requests are neither answered nor refused, so the app has to notice by itself that nothing
  // arrives; hence the longer waits below.
  await page.route(isService, () => {});
  await page.reload();
  await expect(page.getByTestId("COURSE_OFFLINE_SCREEN")).toBeVisible({ timeout: 20_000 });
  // Only the same function that was given to route takes the rule away again.
  await page.unroute(isService);
  await expect(new CoursePage(page).list.getByTestId("COURSE_101").first()).toBeVisible({ timeout: 30_000 });
});
