import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow, type SectionRowProps } from "@/ui-framework/controls/SectionRow";
import type { Layout } from "@/ui-framework/styles/Layout";

export interface SettingsRow
  extends Pick<SectionRowProps, "testID" | "icon" | "rightText" | "description" | "hasDot"> {
  text: string;
  /** Opened by the row. */
  screen?: PlainScreenName;
  onPress?(): void;
}

interface Props {
  screenLayout: Layout;
  navigatorDelegate: NavigatorDelegate;
  header?: string;
  rows: readonly SettingsRow[];
  /** Further rows, such as switches. */
  children?: ReactNode;
}

/** Rows that lead to other screens, each with the value it has now. */
export const SettingsGroup = observer(function SettingsGroup(props: Props) {
  const { header, rows, navigatorDelegate, children, ...look } = props;
  return (
    <SectionGroup {...look} header={header}>
      {rows.map(({ text, screen, onPress, ...row }) => (
        <SectionRow
          {...look}
          {...row}
          key={text}
          leftText={text}
          showArrow={Boolean(screen ?? onPress)}
          onPress={screen ? () => navigatorDelegate.push(screen) : onPress}
        />
      ))}
      {children}
    </SectionGroup>
  );
});
