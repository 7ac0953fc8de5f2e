/*
 * Centres a LightBoxCard in the window on top of LightBoxFrame. The props are split between the
 * two: the frame gets the models, the touch settings and the rest, and the card gets its title,
 * cross and content. The window's size decides the space around it.
 */
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { columnWidths, getPageMargin } from "@/core/theme/measures";
import { isLowScreen } from "../../styles/isLowScreen";
import { LightBoxCard } from "./LightBoxCard";
import { LightBoxFrame } from "./LightBoxFrame";
import type { LightBoxViewProps } from "./LightBoxViewProps";

type FrameProps = ComponentProps<typeof LightBoxFrame>;

interface Props
  extends LightBoxViewProps,
    Pick<FrameProps, "screenID" | "isTouchable" | "onBackgroundPress" | "rest">,
    ComponentProps<typeof LightBoxCard> {
  /** The least above and below it. */
  margin?: number;
}

/** A light box whose content stands in the middle of the window. */
export const BoxFrame = observer(function BoxFrame({ margin, ...props }: Props) {
  const { observableLightBox, observableScreen, navigatorDelegate } = props;
  // What isn't named here goes to the card, so a new frame prop has to be added both here and to
  // the frame below.
  const { screenID, isTouchable, onBackgroundPress, rest, ...box } = props;
  const { screenLayout } = observableScreen;
  // A given margin wins, even 0. Otherwise low windows keep 12 and others 48.
  const paddingVertical = margin ?? (isLowScreen(screenLayout) ? 12 : 48);
  const paddingHorizontal = getPageMargin(screenLayout.width);
  return (
    <LightBoxFrame
      {...{ observableLightBox, observableScreen, navigatorDelegate }}
      {...{ screenID, isTouchable, onBackgroundPress, rest }}
      containerStyle={[styles.container, { paddingVertical, paddingHorizontal }]}
      innerStyle={styles.inner}
    >
      <LightBoxCard {...box} />
    </LightBoxFrame>
  );
});

const styles = StyleSheet.create({
  container: { alignItems: "center", justifyContent: "center" },
  inner: { width: "100%", maxWidth: columnWidths.form },
});
