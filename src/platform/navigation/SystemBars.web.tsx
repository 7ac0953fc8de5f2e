interface Props {
  style?: "light" | "dark";
  hidden: boolean;
}

/** The browser's own bars are not the app's to change. */
export const SystemBars = (_props: Props) => null;
