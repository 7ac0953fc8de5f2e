/*
 * Turns a description of sections into groups of rows, each tied to one field of the observable
 * settings. A row with choices opens a menu, any other is a switch, and both hand the new value to
 * the delegate, which writes it into the same observable. That makes the row redraw. Nothing is
 * stored here; saving is up to the delegate.
 */
import { observer } from "mobx-react-lite";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import type { Choices, GameSettingRow, SettingsSection } from "./GameSettingRow";
import type { OpenSettings } from "./GameSettingsScreenDelegate";
import { SettingNote } from "./SettingNote";

/**
 * The part of the open screen that a row needs: the settings to read from and the delegate to
 * change them with.
 */
type Look<Settings extends object> = Pick<OpenSettings<Settings>, "observableScreen" | "screenDelegate">;

interface Props<Settings extends object> extends Look<Settings> {
  testID: string;
  sections: readonly SettingsSection<Settings>[];
}

/** The table has checked which values a row offers. */
type AnySettings = Record<string, unknown>;
/**
 * Both extras are optional on every row, so that Row can look at them without first telling
 * switches from menus.
 */
type AnyRow = GameSettingRow<AnySettings> & { choices?: Choices<unknown>; staysOn?: boolean };

/** Groups of switches and menus, one for each setting. */
export function SettingsForm<Settings extends object>(props: Props<Settings>) {
  const { testID, observableScreen, screenDelegate, sections } = props;
  // The casts here and at the rows drop the tie between a field and the type of its value. They
  // belong together: Row looks up row.field in these settings, so both must come from the same
  // Settings type.
  const look = { observableScreen, screenDelegate } as unknown as Look<AnySettings>;
  return (
    <SettingsPage testID={testID} observableScreen={observableScreen}>
      {sections.map(({ header, intro, rows, children }, index) => (
        <SectionGroup
          // biome-ignore lint/suspicious/noArrayIndexKey: sections keep their places
          key={index}
          header={header}
          description={intro ? <SettingNote parts={[intro]} /> : undefined}
        >
          {rows.map((row) => (
            <Row {...look} key={row.testID} row={row as unknown as AnyRow} />
          ))}
          {children}
        </SectionGroup>
      ))}
    </SettingsPage>
  );
}

/**
 * Each row observes for itself, so a change to one field need not redraw the other rows.
 */
const Row = observer(function Row(props: Look<AnySettings> & { row: AnyRow }) {
  const { row, observableScreen, screenDelegate } = props;
  const { field, testID, text, description, below, choices, getChoiceId, menuTitle, onPress } = row;
  const stored = observableScreen.settings[field];
  // Where nothing was ever chosen, the first counts.
  const value = stored === "" && choices ? choices[0]?.[0] : stored;
  // Only switching off can be refused: with staysOn, false is ignored and true still passes. Menu
  // values come through here too; a chosen 0 is kept, because rows with choices have no staysOn.
  const change = (next: unknown) => {
    if (next || !row.staysOn) screenDelegate.change(field, next);
  };
  const shared = { testID, leftText: text, description };
  // A value that the menu does not offer is shown as it is: 12 among the limits 5, 10, 15, 20 and
  // 30 reads "12". A row's own onPress takes the place of the menu. A switch is on only for true
  // itself, so a missing value shows as off.
  return (
    <>
      {choices ? (
        <SectionRow
          {...shared}
          rightText={choices.find(([choice]) => choice === value)?.[1] ?? String(value)}
          showArrow
          onPress={
            onPress ??
            (() =>
              screenDelegate.showMenu({
                title: menuTitle,
                name: text,
                choices,
                selected: value,
                getChoiceId,
                onSelect: change,
              }))
          }
        />
      ) : (
        <SwitchRow {...shared} value={value === true} onChange={change} />
      )}
      {below}
    </>
  );
});
