import { screens } from "./features";
import { galleryScreens } from "./ui-framework/gallery/galleryScreens";
import { ScreenContainers } from "./ui-framework/registration/ScreenContainers";

jest.mock("@expo/vector-icons/Feather", () => "Feather");

/** The two feeds of the Material tab: their names tell it which one to show, and open nothing themselves. */
const partsOfScreens = ["EXPLORE_SCREEN", "HOME_SCREEN"];

test("every screen name opens a screen, but for parts of others", () => {
  const { missing } = new ScreenContainers(screens.table, galleryScreens);
  expect(missing.sort()).toEqual(partsOfScreens);
});

test.each(Object.entries(screens.table))("%s loads, and is what it is registered as", async (name, load) => {
  expect(await load()).toHaveProperty("name", name);
});
