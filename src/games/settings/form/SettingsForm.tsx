import { observer } from "mobx-react-lite";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import type { Choices, GameSettingRow, SettingsSection } from "./GameSettingRow";
import type { OpenSettings } from "./OpenSettings";
import { SettingNote } from "./SettingNote";

type Look<Settings extends object> = Pick<OpenSettings<Settings>, "screen" | "delegate">;

interface Props<Settings extends object> extends Look<Settings> {
  testID: string;
  sections: readonly SettingsSection<Settings>[];
}

/** The table has checked which values a row offers. */
type AnySettings = Record<string, unknown>;
type AnyRow = GameSettingRow<AnySettings> & { choices?: Choices<unknown>; staysOn?: boolean };

/** Groups of switches and menus, one for each setting. */
export function SettingsForm<Settings extends object>(props: Props<Settings>) {
  const { testID, screen, delegate, sections } = props;
  const rowProps = { screen, delegate } as unknown as Look<AnySettings>;
  return (
    <SettingsPage testID={testID} observableScreen={screen}>
      {sections.map(({ header, intro, rows, children }, index) => (
        <SectionGroup
          // biome-ignore lint/suspicious/noArrayIndexKey: sections keep their places
          key={index}
          header={header}
          description={intro ? <SettingNote parts={[intro]} /> : undefined}
        >
          {rows.map((row) => (
            <Row {...rowProps} key={row.testID} row={row as unknown as AnyRow} />
          ))}
          {children}
        </SectionGroup>
      ))}
    </SettingsPage>
  );
}

const Row = observer(function Row({ row, screen, delegate }: Look<AnySettings> & { row: AnyRow }) {
  const { field, testID, text, description, below, choices, getChoiceId, menuTitle, onPress } = row;
  const stored = screen.settings[field];
  // Where nothing was ever chosen, the first counts.
  const value = stored === "" && choices ? choices[0]?.[0] : stored;
  const change = (next: unknown) => {
    if (next || !row.staysOn) delegate.change(field, next);
  };
  const shared = { testID, leftText: text, description };
  return (
    <>
      {choices ? (
        <SectionRow
          {...shared}
          rightText={choices.find(([choice]) => choice === value)?.[1] ?? String(value)}
          showArrow
          onPress={onPress ?? (() => delegate.showMenu(choices, value, getChoiceId, change, menuTitle))}
        />
      ) : (
        <SwitchRow {...shared} value={value === true} onChange={change} />
      )}
      {below}
    </>
  );
});
