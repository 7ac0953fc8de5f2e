import type { ExtraFieldDetail } from "@/database/extra-fields/ExtraFieldDetail";
import type { FieldValues } from "@/database/extra-fields/fieldValues";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import { ExtraFieldRow } from "./ExtraFieldRow";

interface Props<Key extends string> {
  details: ReadonlyMap<Key, ExtraFieldDetail>;
  values: FieldValues<Key>;
  /** `place` counts the values of one field. */
  update(name: Key, value: string, place: number): void;
  remove(name: Key, place: number): void;
  changeImage(place: number): void;
  /** Plays the recordings, which only terms have. */
  speaker?: TermSpeaker;
}

/** The fields that a term or a definition has, each to be changed or taken away. */
export function ExtraFieldEditor<Key extends string>(props: Props<Key>) {
  const { details, values, update, remove, changeImage, speaker } = props;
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
            speaker={speaker}
          />
        )),
  );
}
