/*
 * Offers the row that opens the character keyboard light box, and renders nothing unless the
 * current set's learning language code starts with "zh".
 */
import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import type { OpenSettings } from "../form/OpenSettings";
import { gameSettingStrings } from "../gameSettingStrings";

type Props = Pick<OpenSettings<object>, "rootStore" | "navigatorDelegate">;

/** Only Chinese needs a keyboard that many learners don't have yet. */
export const KeyboardHelpRow = observer(function KeyboardHelpRow(props: Props) {
  const { rootStore, navigatorDelegate } = props;
  // A prefix test lets regional codes pass as well: "zh" and "zh-TW" show the row, "en" doesn't.
  if (!rootStore.setStore.existingCurrentSet.learningLanguageCode.startsWith("zh")) return null;
  return (
    <SectionRow
      testID="CHARACTER_KEYBOARD_BTN"
      leftText={gameSettingStrings.chineseKeyboard}
      showArrow
      onPress={() =>
        navigatorDelegate.showLightBox(
          ScreenName.LIGHT_BOX_CHARACTER_KEYBOARD_SCREEN,
          {}
        )
      }
    />
  );
});
