import type { ReactNode } from "react";

/** The values of a menu with their names, in its order. */
export type Choices<Value> = readonly (readonly [value: Value, name: string])[];

interface RowTexts {
  testID: string;
  text: string;
  description?: ReactNode;
  /** Below the row, for what can be pressed itself. */
  below?: ReactNode;
}

interface SwitchSetting {
  /** A touch doesn't switch it off: it is the last one of several. */
  staysOn?: boolean;
}

interface ChoiceRow<Value> {
  choices: Choices<Value>;
  getChoiceId(value: Value): string;
  menuTitle?: string;
  /** Opens something else than the menu. */
  onPress?(): void;
}

/** How a setting is shown and changed: a switch for one that is on or off, else a menu. */
export type GameSettingRow<Settings> = {
  [Field in keyof Settings]-?: RowTexts & { field: Field } & (Settings[Field] extends boolean
      ? SwitchSetting
      : ChoiceRow<Settings[Field]>);
}[keyof Settings];

export interface SettingsSection<Settings> {
  header?: string;
  /** Above the header. */
  intro?: string;
  rows: readonly GameSettingRow<Settings>[];
  /** Rows for what is kept elsewhere. */
  children?: ReactNode;
}
