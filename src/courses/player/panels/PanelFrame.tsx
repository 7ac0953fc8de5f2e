/*
 * Draws the common frame of a panel: a picture, a title, an optional text and whatever the panel
 * nests, centred in a column, with its buttons handed to ResultPage. It holds no state; the only
 * thing it works out is the size of the picture, from the window. Panels built on it choose the
 * words and the handlers and pass them in.
 */
import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ResultPage } from "@/ui-framework/controls/ResultPage";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { CourseGameScreenDelegate } from "../CourseGameScreenDelegate";
import type { ObservableCourseGameScreen } from "../ObservableCourseGameScreen";

export interface PlayerPanelProps {
  screen: ObservableCourseGameScreen;
  delegate: CourseGameScreenDelegate;
  layout: Layout;
}

interface Props {
  testID: string;
  picture: PictureSource;
  title: string;
  text?: string;
  /** Below the text. */
  children?: ReactNode;
  /** The ways on. */
  buttons: ReactNode;
}

/** A moment before or after the questions: Tovi, what there is to say, and the ways on. */
export function PanelFrame({ testID, picture, title, text, children, buttons }: Props) {
  // Read from the window and not asked of the panel, so the frame is drawn again when the window
  // turns or is resized; a low screen gets a picture of 80 instead of 140.
  const layout = useWindowDimensions();
  return (
    <ResultPage testID={testID} layout={layout} buttons={buttons}>
      <View style={styles.main}>
        <Picture source={picture} width={isLowScreen(layout) ? 80 : 140} />
        <DefaultText kind="title" role="heading" style={styles.title}>
          {title}
        </DefaultText>
        {text ? <DefaultText style={styles.text}>{text}</DefaultText> : null}
        {children}
      </View>
    </ResultPage>
  );
}

const styles = StyleSheet.create({
  main: { alignItems: "center", gap: 16 },
  title: { color: stage.text, textAlign: "center" },
  text: { color: stage.secondaryText, textAlign: "center" },
});
