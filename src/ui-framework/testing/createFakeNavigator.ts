import type { ScreenName } from "@/core/enums/ScreenName";
import { createFake } from "@/core/testing/createFake";
import { NavigatorDelegate } from "../containers/NavigatorDelegate";

type Opener = "push" | "showModal" | "showLightBox" | "resetTo";

/** A method's type, so that a test may name the parameters of the one screen that it expects. */
type Open = { open(name: ScreenName, passedProps?: object): void }["open"];

type Behaviour = { [Name in keyof NavigatorDelegate]?: Name extends Opener ? Open : NavigatorDelegate[Name] };

/** For tests: notes where a screen wants to go. A light box is gone as soon as it is dismissed. */
export function createFakeNavigator({
  push,
  showModal,
  showLightBox,
  resetTo,
  ...behaviour
}: Behaviour = {}) {
  const navigator = createFake(NavigatorDelegate, { dismissLightBox: (then) => then?.(), ...behaviour });
  navigator.push.mockImplementation(push);
  navigator.showModal.mockImplementation(showModal);
  navigator.showLightBox.mockImplementation(showLightBox);
  navigator.resetTo.mockImplementation(resetTo);
  return navigator;
}
