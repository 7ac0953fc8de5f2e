/*
 * Finds the screen that shares this bar's componentId and hands its top-bar model to AnyTopBar. A
 * MobX autorun follows the registry and copies the mounted screen into React state, which triggers
 * the drawing. Until such a screen with a top bar is known, an empty view holds the place.
 */
import { autorun } from "mobx";
import { observer } from "mobx-react-lite";
import { useLayoutEffect, useState } from "react";
import { View } from "react-native";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ScreenState } from "@/core/enums/ScreenState";
import type { Services } from "@/core/store/ServiceRegistry";
import type { ObservableScreen } from "../models/ObservableScreen";
import { useTheme } from "../styles/ThemeContext";
import { AnyTopBar } from "./AnyTopBar";
import { type TopBarStyles, topBarStyles } from "./topBarStyles";

interface Props extends Services {
  componentId: string;
  passedProps: {
    screenName: ScreenName;
    styles?: { light?: Partial<TopBarStyles>; dark?: Partial<TopBarStyles> };
  };
}

/** Draws the top-bar model of the screen below it. */
export const TopBar = observer(function TopBar(props: Props) {
  const { componentId, observableScreenRegistry, passedProps } = props;
  const theme = useTheme();
  const [screen, setScreen] = useState<ObservableScreen>();
  // The screen is built after its bar, but before either is seen; after a failure it is built anew.
  useLayoutEffect(
    () =>
      autorun(() => {
        // The search runs from the end, so if two entries share a componentId the later one wins.
        const model = observableScreenRegistry.screenList.findLast(
          (open) => open.componentId === componentId,
        );
        // A screen that is not mounted yet leaves the state alone, so the former bar stays until
        // its successor is ready.
        if (model?.screenState === ScreenState.MOUNTED) setScreen(model);
      }),
    [observableScreenRegistry, componentId],
  );

  // The merge is shallow: an override of title replaces the whole default title style, its colour
  // included.
  const styles = { ...topBarStyles[theme], ...passedProps.styles?.[theme] };
  if (!screen?.topBar) return <View style={{ minHeight: 56 }} />;
  return <AnyTopBar topBar={screen.topBar} styles={styles} />;
});
