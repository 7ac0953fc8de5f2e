/*
 * Draws a screen's children inside a full-size view, padded by the safe area insets where that
 * applies. The size is measured into the observable screen, and since the component observes it, a
 * new measurement draws it again. Children are left out until both width and height are above
 * zero.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { View, type ViewProps } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import * as remoteSettings from "@/core/config/remoteSettings";
import { display } from "@/platform/display";
import type { ObservableScreen } from "../models/ObservableScreen";
import { measureScreen } from "./measureScreen";

interface Props extends ViewProps {
  observableScreen: ObservableScreen;
  useSafeAreaView?: boolean;
  disableForceUseSafeAreaView?: boolean;
  children?: ReactNode;
}

/** The view inside which every screen draws. */
export const Screen = observer(function Screen(props: Props) {
  const { observableScreen, useSafeAreaView, disableForceUseSafeAreaView } = props;
  const { style, children, ...rest } = props;
  // The initializer runs once, during the first render, so the layout read further down is already
  // measured. An effect would come only after that render.
  useState(() => measureScreen(observableScreen));
  useEffect(() => display.subscribe(() => measureScreen(observableScreen)), [observableScreen]);

  const { top, right, bottom, left } = useSafeAreaInsets();
  const isForced = !disableForceUseSafeAreaView && !remoteSettings.get("disableUseSafeAreaView");
  // Forcing wins over the screen's own choice: `useSafeAreaView={false}` still gets the padding
  // unless the property or the remote setting turns forcing off.
  const isSafe = isForced || useSafeAreaView === true;
  const { width, height } = observableScreen.screenLayout;
  return (
    <View
      {...rest}
      style={[
        { flex: 1 },
        isSafe
          ? { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left }
          : undefined,
        style,
      ]}
    >
      {width > 0 && height > 0 ? children : null}
    </View>
  );
});
