import type { ReactNode } from "react";
import { Platform } from "react-native";
import { FullWindowOverlay } from "react-native-screens";

interface Props {
  /** With a new one, it rises above what has been opened since. */
  subject: string;
  children: ReactNode;
}

/** For what is drawn beside `NavigationRoot`: iOS presents modals and light boxes above the app's whole view. */
export function AboveScreens({ subject, children }: Props) {
  if (Platform.OS !== "ios") return children;
  return (
    // As a modal, it would hide the screen from screen readers.
    <FullWindowOverlay key={subject} unstable_accessibilityContainerViewIsModal={false}>
      {children}
    </FullWindowOverlay>
  );
}
