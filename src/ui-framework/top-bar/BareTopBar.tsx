import { Navigation } from "@/platform/navigation";
import { usePalette } from "../styles/ThemeContext";
import { BackButton } from "./BackButton";
import { ScreenBar } from "./ScreenBar";

/** What is left of a top bar that cannot be drawn: the way back. */
export function BareTopBar({ componentId }: { componentId: string }) {
  const { page } = usePalette();
  return (
    <ScreenBar
      style={{ backgroundColor: page }}
      left={Navigation.canDismiss(componentId) ? <BackButton onPress={() => Navigation.goBack()} /> : null}
    />
  );
}
