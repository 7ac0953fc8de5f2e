import { observer } from "mobx-react-lite";
import { type ReactNode, useContext, useLayoutEffect } from "react";
import { Keyboard, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import type { Edge } from "react-native-safe-area-context";
import { LightBoxInView } from "@/platform/navigation";
import { Screen } from "../../containers/Screen";
import { TouchRest } from "../../controls/TouchRest";
import { LightBoxAnimatableView } from "./LightBoxAnimatableView";
import { LightBoxTouchableBackground } from "./LightBoxTouchableBackground";
import type { LightBoxViewProps } from "./LightBoxViewProps";

interface Props extends LightBoxViewProps {
  /** The test id of the whole, with its background. */
  screenID?: string;
  /** Lays the body out on the background. */
  containerStyle?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  safeEdges?: readonly Edge[];
  isTouchable?: boolean;
  /** Closes the light box when not given. */
  onBackgroundPress?(): void;
  entrance?: "near" | "rise";
  /** How long it takes no touch at first, in milliseconds. */
  rest?: number;
  children: ReactNode;
}

/** A keyboard left open would cover the answer. It stands before the body, whose own field may then take the focus. */
function KeyboardCloser() {
  useLayoutEffect(() => Keyboard.dismiss(), []);
  return null;
}

/** Draws a light box: the screen, its dimmed background, and the body that comes in on it. */
export const LightBoxFrame = observer(function LightBoxFrame(props: Props) {
  const { observableLightBox, observableScreen, navigatorDelegate, isTouchable = true, children } = props;
  const { screenLayout } = observableScreen;
  // It rests anew once it really comes into view, and when it draws another record.
  const appearance = `${useContext(LightBoxInView)} ${observableLightBox.renderCount}`;
  return (
    <Screen
      testID={props.screenID}
      observableScreen={observableScreen}
      disableForceUseSafeAreaView
      style={styles.screen}
    >
      <KeyboardCloser />
      <LightBoxTouchableBackground
        screenLayout={screenLayout}
        observableLightBox={observableLightBox}
        style={props.containerStyle}
        safeEdges={props.safeEdges}
        enabled={isTouchable}
        onPress={props.onBackgroundPress ?? (() => navigatorDelegate.dismissLightBox())}
      >
        <LightBoxAnimatableView
          observableLightBox={observableLightBox}
          entrance={props.entrance}
          style={[styles.inner, props.innerStyle]}
        >
          {children}
        </LightBoxAnimatableView>
      </LightBoxTouchableBackground>
      <TouchRest key={appearance} duration={props.rest} />
    </Screen>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1 }, inner: { flexShrink: 1 } });
