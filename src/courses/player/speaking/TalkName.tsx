/*
 * Draws the text field in which a talk is named. It takes the focus as soon as it appears, so
 * typing can begin at once, and accepts no more than 100 characters.
 */
import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import { TextField } from "@/ui-framework/controls/TextField";
import { playerStrings } from "../playerStrings";
import type { SaveTalkDelegate } from "./SaveTalkDelegate";

interface Props {
  theme: Theme;
  delegate: SaveTalkDelegate;
}

export const TalkName = observer(function TalkName({ theme, delegate }: Props) {
  return (
    <TextField
      testID="TALK_NAME_INPUT"
      theme={theme}
      label={playerStrings.talkName}
      autoFocus
      maxLength={100}
      value={delegate.textInput.get()}
      onChangeText={delegate.setName}
    />
  );
});
