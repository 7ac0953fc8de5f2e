import type { OpenScreen } from "../../containers/OpenScreen";

/** What the frame of every light box takes: `<LightBoxFrame {...screen}>`. */
export type LightBoxViewProps = Pick<
  OpenScreen,
  "observableLightBox" | "observableScreen" | "navigatorDelegate"
>;
