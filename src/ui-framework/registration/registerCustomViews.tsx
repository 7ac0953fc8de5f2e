import type { ComponentType } from "react";
import { CustomViewName } from "@/core/enums/CustomViewName";
import { Navigation } from "@/platform/navigation";
import { Provider } from "../root/Provider";
import { tabIcons } from "../root/tabIcons";
import { TopBar } from "../topBar/TopBar";

// biome-ignore lint/suspicious/noExplicitAny: each view types what its options pass it
const CustomViews: Record<CustomViewName, ComponentType<any>> = {
  [CustomViewName.TOP_BAR]: TopBar,
};

export function registerCustomViews(): void {
  for (const [name, View] of Object.entries(CustomViews))
    Navigation.registerView(name, (props) => (
      <Provider>
        <View {...props} />
      </Provider>
    ));
  for (const [name, icon] of Object.entries(tabIcons)) Navigation.registerView(name, icon);
}
