/*
 * Checks the list of favourite sites on a test core that runs the database sagas, and the address
 * check by itself. The first test signs in, fetches the sets and selects one before it touches the
 * list, then reads the titles after its steps. Each step builds on the list that the one before it
 * left, so their order matters.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { databaseSagas } from "@/database/sagas/databaseSagas";
import { createLearner, ENGLISH } from "@/database/testing/createLearner";
import { stateStores } from "@/state/stateStores";
import { checkIsUrlCorrect } from "./checkIsUrlCorrect";
import type { FavoriteSite } from "./getFavoriteSites";
import { ManageFavoriteSiteDelegate } from "./ManageFavoriteSiteDelegate";

const times = { createdAt: new Date(0), updatedAt: new Date(0) };
/**
 * The alias is the same for each site made here, so only title and address tell them apart.
 */
const createSite = (title: string): FavoriteSite => ({
  alias: "a",
  title,
  url: `https://${title}.com`,
  image: "",
  ...times,
});

test("a learner's first site joins those that the app offers, and a list that was emptied stays empty", async () => {
  const core = createTestCore(
    { ...databaseSagas, stores: [...coreStores, ...stateStores] },
    { services: await createLearner(), config },
  );
  await core.signIn();
  // Awaited, so that the sets have been fetched before the next line selects one of them.
  await core.request(createAction(ActionType.SET__FETCH_ALL, {}));
  core.bus.publish(createAction(ActionType.SET__SELECT, { setId: ENGLISH }));
  const sites = new ManageFavoriteSiteDelegate({ eventBus: core.bus, rootStore: core.rootStore });
  // Asks for the list anew at each call, so it shows the state after the latest change.
  const getTitles = () => sites.getSavedFavoriteSiteList().map(({ title }) => title);
  const offered = getTitles();
  expect(offered.length).toBeGreaterThan(0);

  const [first, second] = [createSite("first"), createSite("second")];
  // Not awaited on purpose of the check: the second save starts without waiting for this one, and
  // neither may be lost. The later site comes first.
  void sites.save(first);
  await sites.save(second);
  expect(getTitles()).toEqual(["second", "first", ...offered]);

  // With another address it is still the same site.
  await sites.save({ ...createSite("moved"), image: "x" }, first);
  expect(getTitles()).toEqual(["second", "moved", ...offered]);

  // Leaves second as the whole list, so removing it makes the list empty; the offered sites must
  // not return then.
  await sites.saveAddAll([second]);
  await sites.remove(second);
  expect(getTitles()).toEqual([]);
});

// The accepted rows show that the scheme may be missing and that a path, a query, a port and
// letters beyond ASCII may be there. A space, a script scheme and a word without a dot are
// refused.
test.each([
  ["bbc.co.uk/news?a=1", true],
  ["https://báo.vn:8080", true],
  ["two words.com", false],
  ["javascript:alert(1)", false],
  ["apple", false],
])("%j can be the address of a site: %s", (address, expected) => {
  expect(checkIsUrlCorrect(address)).toBe(expected);
});
