import type { NavigatorDelegate } from "../../containers/NavigatorDelegate";
import type { ScreenProps } from "../../containers/ScreenProps";
import type { ObservableLightBox } from "../../models/ObservableLightBox";
import type { ObservableScreen } from "../../models/ObservableScreen";

/** What the view of every light box takes. */
export interface LightBoxViewProps {
  observableLightBox: ObservableLightBox;
  observableScreen: ObservableScreen;
  navigatorDelegate: NavigatorDelegate;
}

/** The same from what `defineLightBox` hands its view. */
export const toLightBoxViewProps = (
  screen: Omit<LightBoxViewProps, "observableLightBox"> & { props: Pick<ScreenProps, "observableLightBox"> },
): LightBoxViewProps => ({
  observableLightBox: screen.props.observableLightBox,
  observableScreen: screen.observableScreen,
  navigatorDelegate: screen.navigatorDelegate,
});
