import { screens } from "./features";
import { galleryScreens } from "./ui-framework/gallery/galleryScreens";
import { ScreenContainers } from "./ui-framework/registration/ScreenContainers";

jest.mock("@expo/vector-icons/Feather", () => "Feather");

/** Features that are still to come. Whoever builds a screen takes its name away; none is ever added. */
const notYetBuilt = [
  "CHAT_BOX_SCREEN",
  "COURSE_OLD_SCREEN",
  "DOWNLOADED_COURSE_CONTAINER",
  "EXPLORE_SCREEN",
  "HOME_SCREEN",
  "LIGHT_BOX_ROLE_SETTING_SCREEN",
  "MATERIAL_FILTER_SCREEN",
  "ONBOARDING_STAR_LESSON_SCREEN",
  "ONBOARDING_SUGGEST_COURSE_SCREEN",
  "ONBOARDING_VIDEO_SCREEN",
  "PLAY_LIST_ADD_SCREEN",
  "QUICK_TUTORIAL_SCREEN",
  "ROLE_PLAY_VIDEO_GAME_SCREEN",
  "SETTING_ONBOARDING_SCREEN",
  "SPEAKING_VIDEO_GAME_SCREEN",
  "VIDEO_FILTER_SETTING_SCREEN",
  "VIDEO_MY_LIST_SCREEN",
  "VIDEO_OFFLINE_SCREEN",
  "VIDEO_PLAY_LIST_SETTING_SCREEN",
  "VIDEO_RECENTLY_SETTING_SCREEN",
  "VIDEO_RECOMMEND_SCREEN",
  "VIDEO_SEARCH_SETTING_SCREEN",
  "VIDEO_SUGGEST_SCREEN",
];

test("every screen name opens a screen, but for the features that are still to come", () => {
  const { missing } = new ScreenContainers(screens.table, galleryScreens);
  expect(missing.sort()).toEqual(notYetBuilt.sort());
});

test.each(Object.entries(screens.table))("%s loads, and is what it is registered as", async (name, load) => {
  expect(await load()).toHaveProperty("displayName", name);
});
