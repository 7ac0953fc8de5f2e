/*
 * Checks how `Picture` presents itself to screen readers, and that the pictures named by the
 * badge, favorite and goal tables can be found.
 */
import { render, screen } from "@testing-library/react-native";
import { badges } from "../tables/badges";
import { favorite } from "../tables/favorite";
import { GOAL_SETTING } from "../tables/goals";
import { getImage } from "./getImage";
import { Images } from "./Images";
import { Picture } from "./Picture";

it("draws drawings and icons, and names only those that tell something", async () => {
  await render(
    <>
      <Picture source={Images.WONDER} width={96} label="Tovi looks at you" />
      <Picture source={Images.SEARCH_GREY_14X14} testID="icon" />
    </>,
  );
  expect(screen.getByLabelText("Tovi looks at you")).toBeOnTheScreen();
  // Without a label the frame is `aria-hidden`, so the default query misses the icon although it
  // is drawn.
  expect(screen.queryByTestId("icon")).toBeNull();
  expect(screen.getByTestId("icon", { includeHiddenElements: true })).toBeOnTheScreen();
});

it("has a picture for everything that the tables name", () => {
  const names = [...badges.map(({ key }) => key), ...favorite.map(({ image }) => image)];
  // Spaces and capitals are added because `getImage` ignores both. A missing name gives "", which
  // is falsy, so a failure lists the names at fault.
  expect(names.filter((name) => !getImage(` ${name.toUpperCase()} `))).toEqual([]);
  expect(getImage("nobody")).toBe("");
  expect(GOAL_SETTING.filter(({ icon, image }) => !Images[icon] || !Images[image])).toEqual([]);
});
