import { observer } from "mobx-react-lite";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { Navigation } from "@/platform/navigation";
import { getPalette } from "../styles/getPalette";
import { BackButton } from "./BackButton";
import { ScreenBar } from "./ScreenBar";

/** What is left of a top bar that cannot be drawn: the way back. */
export const BareTopBar = observer(function BareTopBar({ componentId }: { componentId: string }) {
  const { theme } = ServiceRegistry.services.rootStore.themeStore;
  return (
    <ScreenBar
      theme={theme}
      style={{ backgroundColor: getPalette(theme).page }}
      left={
        Navigation.canDismiss(componentId) ? (
          <BackButton theme={theme} onPress={() => Navigation.goBack()} />
        ) : null
      }
    />
  );
});
