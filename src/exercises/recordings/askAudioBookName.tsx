/*
 * Opens a confirm dialog with a text field and hands the chosen name to the caller. The caller
 * owns the observable name: the field writes each change into it, and confirming reads it back, so
 * text that it holds beforehand is shown at the start.
 */
import { type IObservableValue, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { getSigns } from "@/core/strings/getSigns";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Naming {
  dialogDelegate: Pick<DialogDelegate, "confirm">;
  /** As the learner types it. */
  name: IObservableValue<string>;
  /** For a learner who leaves the field empty. */
  usualName: string;
  onNamed(name: string): void;
}

/** Asks under which name the library is to keep a recording. */
export function askAudioBookName({ dialogDelegate, name, usualName, onNamed }: Naming): void {
  dialogDelegate.confirm({
    title: strings.Save_audio,
    mainElem: <NameField name={name} />,
    answer: strings.save_audio_book,
    answerID: "SAVE_AUDIO_BOOK_BTN",
    // The name is read on confirming, not when the dialog opens, so it is the latest text. Blanks
    // alone trim to an empty string, which `||` replaces with the usual name; `??` would let it
    // through. The usual name itself is neither trimmed nor held to the field's 60 characters.
    onConfirm: () => onNamed(name.get().trim() || usualName),
  });
}

/**
 * The dialog gets this element only once, so the field has to observe the name itself; without
 * `observer` the typed text would not be rendered again.
 */
const NameField = observer(function NameField({ name }: Pick<Naming, "name">) {
  const { note, text: color } = usePalette();
  return (
    <View style={styles.form}>
      <TextField
        testID="NEW_CREATE_INPUT"
        label={strings.Enter_a_name}
        placeholder={strings.Max_60_letters}
        autoCapitalize="none"
        autoFocus
        maxLength={60}
        value={name.get()}
        onChangeText={(text) => runInAction(() => name.set(text))}
      />
      <DefaultText kind="note" style={{ color: note }}>
        {strings.desc_name_file + getSigns().space}
        <DefaultText kind="note" style={[styles.place, { color }]}>
          {strings.My_recordings}
        </DefaultText>
      </DefaultText>
    </View>
  );
});

const styles = StyleSheet.create({ form: { gap: 8 }, place: { fontWeight: "700" } });
