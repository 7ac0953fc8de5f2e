import type { Theme } from "@/core/enums/Theme";
import type { ExtraFieldDetail } from "@/database/extra-fields/ExtraFieldDetail";
import type { ExtraFields } from "@/database/extra-fields/ExtraFieldParser";
import type { TermSpeaker } from "../speech/TermSpeaker";
import { ExtraFieldRow } from "./ExtraFieldRow";

interface Props<Key extends string> {
  theme: Theme;
  details: ReadonlyMap<Key, ExtraFieldDetail>;
  /** Of the term or the definition, with its fields. */
  text: string;
  extraFields: ExtraFields<Key>;
  update(name: Key, value: string): void;
  remove(name: Key): void;
  changeImage(): void;
  play?(speaker: TermSpeaker, address: string): void;
  speaker: TermSpeaker | undefined;
}

/** The fields that a term or a definition has, each to be changed or taken away. */
export function ExtraFieldEditor<Key extends string>(props: Props<Key>) {
  const { theme, details, text, extraFields, update, remove, changeImage, play, speaker } = props;
  return [...details].map(([name, detail]) => {
    const isThere = extraFields[name].length > 0 || text.includes(`[${name}:`);
    if (detail.hideEdit || !isThere) return null;
    return (
      <ExtraFieldRow
        key={name}
        theme={theme}
        name={name}
        detail={detail}
        value={extraFields[name][0]?.[0] ?? ""}
        onChange={(value) => update(name, value)}
        onDelete={() => remove(name)}
        changeImage={changeImage}
        play={play}
        speaker={speaker}
      />
    );
  });
}
