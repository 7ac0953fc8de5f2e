/*
 * Resizes a layout from nothing to 400 by 800 and checks each position that an autorun records on
 * the way.
 */
import { autorun, observable } from "mobx";
import { ObservableScreenLayout } from "@/ui-framework/models/ObservableScreenLayout";
import { ObservableOrigin } from "./ObservableOrigin";

test("the nucleus follows the size of the screen", () => {
  const layout = new ObservableScreenLayout(0, 0);
  const origin = new ObservableOrigin(layout, {
    bottomOffset: 100,
    outerShellDiameter: 200,
    particleSize: 50,
  });
  const seen = observable.array<unknown>();
  const stop = autorun(() => seen.push(origin.position));
  // The radius is (200 + 50) / 2 = 125, so y becomes 800 - 100 - 125 = 575.
  layout.update(400, 800);
  stop();
  expect(seen).toEqual([
    { x: 0, y: 0 },
    { x: 200, y: 575 },
  ]);
});
