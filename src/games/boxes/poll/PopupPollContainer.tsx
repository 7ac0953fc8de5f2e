/*
 * Shows how a poll's answers were shared out, one PollItem for each number in the list. Position
 * links the data: it numbers the answers and is compared with indexSelect to mark the learner's
 * own. Both ways of closing in the view dismiss the box and then call the optional quit.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { boxStrings } from "../boxStrings";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";
import { PollItem } from "./PollItem";

interface PollParams {
  /** The share of each answer, in per cent. */
  dataAnswer?: readonly number[];
  /** The place of the learner's own answer, from 0. */
  indexSelect?: number;
  /**
   * Counts as false when left out, which brings up the offline note.
   */
  isConnected?: boolean;
  quit?(): void;
}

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
    // Missing params are allowed and lead to a single answer at 100 percent. An empty dataAnswer
    // is kept and gives no rows.
    const { dataAnswer = [100], indexSelect, isConnected = false, quit } = screen.passedProps ?? {};
    const close = () => {
      // Dismissal comes before the callback, so whatever quit opens is not what gets dismissed.
      screen.navigatorDelegate.dismissLightBox();
      quit?.();
    };
    // The fallback to 0 means that a missing indexSelect marks the first answer. With an
    // indexSelect of 1, the answer shown as number 2 is marked.
    return (
      <LightBoxContainerWithTitle
        {...toLightBoxViewProps(screen)}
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
