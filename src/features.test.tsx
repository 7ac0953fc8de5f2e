import { screens } from "./features";
import { galleryScreens } from "./ui-framework/gallery/galleryScreens";
import { ScreenContainers } from "./ui-framework/registration/ScreenContainers";

jest.mock("@expo/vector-icons/Feather", () => "Feather");

/** Features that are still to come. Whoever builds a screen takes its name away; none is ever added. */
const notYetBuilt = [
  "COURSE_OLD_SCREEN",
  "DOWNLOADED_COURSE_CONTAINER",
  "EXPLORE_SCREEN",
  "HOME_SCREEN",
  "SPEAKING_VIDEO_GAME_SCREEN",
  "VIDEO_OFFLINE_SCREEN",
];

test("every screen name opens a screen, but for the features that are still to come", () => {
  const { missing } = new ScreenContainers(screens.table, galleryScreens);
  expect(missing.sort()).toEqual(notYetBuilt.sort());
});

test.each(Object.entries(screens.table))("%s loads, and is what it is registered as", async (name, load) => {
  expect(await load()).toHaveProperty("displayName", name);
});
