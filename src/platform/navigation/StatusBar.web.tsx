interface Props {
  animated?: boolean;
  style?: "light" | "dark";
  hidden?: boolean;
}

/** The browser's own bars are not the app's to change. */
export const StatusBar = (_props: Props) => null;
