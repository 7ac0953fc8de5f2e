/*
 * Registers the top bar and the tab icons with the navigation under their names. The top bar
 * stands in a boundary outside its `Provider`, so a failure in either leaves a `BareTopBar` for
 * the same screen.
 */
import type { ComponentType } from "react";
import { CustomViewName } from "@/core/enums/CustomViewName";
import { Navigation } from "@/platform/navigation";
import { FailureBoundary } from "../containers/FailureBoundary";
import { Provider } from "../root/Provider";
import { tabIcons } from "../root/tabIcons";
import { BareTopBar } from "../top-bar/BareTopBar";
import { TopBar } from "../top-bar/TopBar";

// biome-ignore lint/suspicious/noExplicitAny: each view types what its options pass it
const CustomViews: Record<CustomViewName, ComponentType<any>> = {
  [CustomViewName.TOP_BAR]: TopBar,
};

export function registerCustomViews(): void {
  for (const [name, View] of Object.entries(CustomViews))
    Navigation.registerView(name, (props) => (
      <FailureBoundary name={name} fallback={() => <BareTopBar componentId={props.componentId} />}>
        <Provider>
          <View {...props} />
        </Provider>
      </FailureBoundary>
    ));
  // These are handed over as they are, with no boundary or `Provider` around them.
  for (const [name, icon] of Object.entries(tabIcons)) Navigation.registerView(name, icon);
}
