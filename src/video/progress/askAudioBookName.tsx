/*
 * Opens a confirm dialog with a text field and hands the resulting name to the caller. The text
 * lives in an observable that the caller supplies: NameField writes each change to it, and the
 * confirm handler reads it, so whatever it holds beforehand is what the field shows first.
 */
import { type IObservableValue, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Naming {
  dialogDelegate: Pick<DialogDelegate, "confirm">;
  theme: Theme;
  /** As the learner types it. */
  name: IObservableValue<string>;
  /** For a learner who leaves the field empty. */
  usualName: string;
  /**
   * Called on confirming only, with the spaces around the name removed.
   */
  onNamed(name: string): void;
}

/** Asks under which name the library is to keep a recording. */
export function askAudioBookName({ dialogDelegate, theme, name, usualName, onNamed }: Naming): void {
  dialogDelegate.confirm({
    title: strings.Save_audio,
    mainElem: <NameField theme={theme} name={name} />,
    answer: strings.save_audio_book,
    answerID: "SAVE_AUDIO_BOOK_BTN",
    // Read at the moment of confirming. " Song " gives "Song", while a few spaces trim to nothing
    // and give `usualName`.
    onConfirm: () => onNamed(name.get().trim() || usualName),
  });
}

/**
 * Has to be an observer: the dialog receives this element once, and reading `name` while rendering
 * is what redraws the field as the learner types.
 */
const NameField = observer(function NameField({ theme, name }: Pick<Naming, "theme" | "name">) {
  const { note, text: color } = getPalette(theme);
  return (
    <View style={styles.form}>
      <TextField
        testID="NEW_CREATE_INPUT"
        theme={theme}
        label={strings.Enter_a_name}
        placeholder={strings.Max_60_letters}
        autoCapitalize="none"
        autoFocus
        maxLength={60}
        value={name.get()}
        onChangeText={(text) => runInAction(() => name.set(text))}
      />
      <DefaultText kind="note" style={{ color: note }}>
        {strings.desc_name_file}{" "}
        <DefaultText kind="note" style={[styles.place, { color }]}>
          {strings.My_recordings}
        </DefaultText>
      </DefaultText>
    </View>
  );
});

const styles = StyleSheet.create({ form: { gap: 8 }, place: { fontWeight: "700" } });
