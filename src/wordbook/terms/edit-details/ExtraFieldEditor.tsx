import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import type { ExtraFieldDetail } from "@/database/extra-fields/ExtraFieldDetail";
import type { FieldValues } from "@/database/extra-fields/fieldValues";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import { getWordClassName, readWordClassName } from "@/state/terms/getWordClassName";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { useCaret } from "../form/useCaret";
import { termStrings } from "../termStrings";
import { TermDetailPronunciation } from "../views/TermDetailPronunciation";
import { EditTermInput } from "./EditTermInput";

interface Props<Key extends string> {
  details: ReadonlyMap<Key, ExtraFieldDetail>;
  values: FieldValues<Key>;
  /** `place` counts the values of one field. */
  update(name: Key, value: string, place: number): void;
  remove(name: Key, place: number): void;
  changeImage(place: number): void;
  /** Whether the input of this field, with this value, is to take the focus. */
  takeFocus(name: Key, value: string): boolean;
  /** Plays the recordings, which only terms have. */
  speaker?: TermSpeaker;
}

/** The fields that a term or a definition has, each to be changed or taken away. */
export function ExtraFieldEditor<Key extends string>(props: Props<Key>) {
  const { details, values, update, remove, changeImage, takeFocus, speaker } = props;
  return [...details].flatMap(([name, detail]) =>
    detail.hideEdit
      ? []
      : values[name].map((value, place) => (
          <ExtraFieldRow
            // biome-ignore lint/suspicious/noArrayIndexKey: the value changes with every letter
            key={`${name} ${place}`}
            name={name}
            detail={detail}
            value={value}
            onChange={(next) => update(name, next, place)}
            onDelete={() => remove(name, place)}
            changeImage={() => changeImage(place)}
            takeFocus={() => takeFocus(name, value)}
            speaker={speaker}
          />
        )),
  );
}

interface ExtraFieldRowProps {
  name: string;
  detail: ExtraFieldDetail;
  value: string;
  onChange(value: string): void;
  onDelete(): void;
  changeImage(): void;
  takeFocus(): boolean;
  /** Plays the recordings, which only terms have. */
  speaker?: TermSpeaker;
}

/** One field: a picture, a recording, a choice or a text. */
function ExtraFieldRow(props: ExtraFieldRowProps) {
  const { name, detail, value, onChange, onDelete, changeImage, takeFocus, speaker } = props;
  const { ref } = useCaret({ takeFocus, takePosition: () => null });
  const { secondaryText } = usePalette();
  const [typed, setTyped] = useState<string>();
  const remove = (
    <IconButton
      testID={`DELETE_FIELD_BTN_BY_NAME_${name}`}
      icon="x"
      label={formatString(termStrings.deleteField, detail.name)}
      onPress={onDelete}
    />
  );
  const titled = (content: ReactNode) => (
    <View style={styles.row}>
      <View style={styles.titled}>
        <DefaultText style={[styles.title, { color: secondaryText }]}>{detail.name}</DefaultText>
        {content}
      </View>
      {remove}
    </View>
  );

  if (name === "image")
    return titled(
      <View style={styles.row}>
        {value ? <FallbackImage uri={value} style={styles.image} /> : null}
        <Chip icon="image" text={termStrings.changePicture} onPress={changeImage} />
      </View>,
    );
  if (speaker && name.startsWith("audio_"))
    return titled(
      <TermDetailPronunciation
        speaker={speaker}
        speakKey={name}
        onPress={() => speaker.playRecording(value, name)}
      />,
    );
  // A gender is one of a few: half a word would no longer be read as one.
  if (detail.templateName === undefined && detail.kind === "term")
    return titled(
      <View style={[styles.row, styles.choices]}>
        {detail.shortcodes.map(({ value: shortcode }) => {
          const choice = shortcode.slice(1, -1);
          return (
            <Chip key={choice} text={choice} isSelected={choice === value} onPress={() => onChange(choice)} />
          );
        })}
      </View>,
    );
  return (
    <EditTermInput
      ref={ref}
      testID={`FIELD_INPUT_BY_NAME_${name}`}
      label={detail.name}
      multiline={detail.kind === "definition" || name === "note"}
      // As everywhere else it says "noun" for "n", but not while that is being typed.
      value={name === "wordClass" && value !== typed ? getWordClassName(value) : value}
      onChange={(text) => {
        setTyped(text);
        onChange(name === "wordClass" ? readWordClassName(text) : text);
      }}
      right={remove}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  titled: { flex: 1, alignItems: "flex-start", gap: 4 },
  title: { fontSize: 13, lineHeight: 18, fontWeight: "600" },
  image: { width: 72, height: 72, borderRadius: 8 },
  choices: { flexWrap: "wrap" },
});
