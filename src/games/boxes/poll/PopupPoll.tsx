/*
 * Shows the shares of a poll's answers in a light box, with the learner's own answer marked. The
 * params give the shares as a list, whose order sets the numbers of the answers, and each share
 * goes to a PollItem that draws its text and bar. The close of the container and the continue
 * button run the same function, which dismisses the box and then tells the caller.
 */
import { useEffect } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { formatPercent } from "@/core/text/formatPercent";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { boxStrings } from "../boxStrings";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";

interface Props {
  /** The answer's number, from 1. */
  index: number;
  /**
   * The bar's right inset is 100 minus this value, limited to 0 to 100: 25 gives 75%, and -5 gives
   * 100%, an empty bar. The percentage in the text is not limited.
   */
  percent: number;
  /** The learner's own answer. */
  isActive: boolean;
}

/** One answer of a poll, with its share. */
function PollItem({ index, percent, isActive }: Props) {
  const { text, secondaryText, quiet } = usePalette();
  // The empty dependency list makes this run once for each mounted answer. Dismissing a keyboard
  // that is already gone does nothing, so the repetition does no harm.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <View accessible style={styles.item}>
      <View style={styles.row}>
        <DefaultText style={[styles.label, { color: text }]}>
          {`${strings.Answer} ${index} `}
          {isActive ? (
            <DefaultText style={{ color: secondaryText }}>{strings.Your_choice}</DefaultText>
          ) : null}
        </DefaultText>
        <DefaultText style={{ color: text }}>{formatPercent(percent)}</DefaultText>
      </View>
      <View style={[styles.track, { backgroundColor: quiet }]}>
        <View
          style={[
            styles.bar,
            {
              right: `${Math.min(Math.max(100 - percent, 0), 100)}%`,
              backgroundColor: isActive ? paint.right : paint.marker,
            },
          ]}
        />
      </View>
    </View>
  );
}

interface PollParams {
  /** The share of each answer, in per cent. */
  dataAnswer?: readonly number[];
  /** The place of the learner's own answer, from 0. */
  indexSelect?: number;
  /**
   * Unless this is true, the offline note appears below the answers.
   */
  isConnected?: boolean;
  /**
   * Called after the dismissal, by whichever way the box is closed; it may be left out.
   */
  quit?(): void;
}

/**
 * Merging into the shared interface gives passedProps its type for this screen name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SHOW_POPUP_POLL]: PollParams;
  }
}

/** How everybody answered a question without a right answer. */
export const PopupPollContainer = defineLightBox({
  name: ScreenName.SHOW_POPUP_POLL,
  view: (screen) => {
    const { note } = usePalette();
    // The box can be opened without params: it then shows one answer with 100 percent and the
    // offline note. The default list only replaces undefined, so an empty list shows no answers.
    const { dataAnswer = [100], indexSelect, isConnected = false, quit } = screen.passedProps ?? {};
    // The box is dismissed first, so quit can open something else without this box being dismissed
    // after it.
    const close = () => {
      screen.navigatorDelegate.dismissLightBox();
      quit?.();
    };
    // Answers are shown from 1 but compared from 0: an indexSelect of 2 marks the answer numbered
    // 3. Without an indexSelect the first answer is marked.
    return (
      <LightBoxContainerWithTitle
        {...screen}
        testID="POPUP_POLL_CONTAINER"
        screenID="POPUP_POLL_SCREEN"
        title={boxStrings.pollTitle}
        onClose={close}
      >
        {dataAnswer.map((percent, index) => (
          <PollItem
            // biome-ignore lint/suspicious/noArrayIndexKey: answers are known by their place
            key={index}
            index={index + 1}
            percent={percent}
            isActive={index === (indexSelect || 0)}
          />
        ))}
        {isConnected ? null : (
          <DefaultText kind="note" style={{ color: note }}>
            {boxStrings.pollOffline}
          </DefaultText>
        )}
        <Button testID="CONTINUE_BTN" size={ButtonSize.LARGE} text={strings.Continue} onPress={close} />
      </LightBoxContainerWithTitle>
    );
  },
});

/**
 * The track hides what overflows and is the frame the absolutely placed bar is measured against,
 * so the bar's percentage refers to the track's width.
 */
const styles = StyleSheet.create({
  item: { gap: 6, marginVertical: 12 },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  label: { flexShrink: 1, fontWeight: "700" },
  track: { width: "90%", height: 8, borderRadius: 4, overflow: "hidden" },
  bar: { position: "absolute", top: 0, bottom: 0, left: 0, borderRadius: 4 },
});
