/*
 * Draws a list of settings rows as one section, with further children below them. A row either
 * opens a screen through the navigator or runs its own handler; its remaining fields go to
 * SectionRow as they are.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow, type SectionRowProps } from "@/ui-framework/controls/SectionRow";

export interface SettingsRow
  extends Pick<SectionRowProps, "testID" | "icon" | "rightText" | "description" | "hasDot"> {
  /**
   * Serves as the React key too, so it must be unique within the group.
   */
  text: string;
  /** Opened by the row. */
  screen?: PlainScreenName;
  /**
   * Used only when the row has no screen. With neither of the two, the row shows no arrow and does
   * nothing.
   */
  onPress?(): void;
}

interface Props {
  navigatorDelegate: NavigatorDelegate;
  header?: string;
  rows: readonly SettingsRow[];
  /** Further rows, such as switches. */
  children?: ReactNode;
}

/** Rows that lead to other screens, each with the value it has now. */
export const SettingsGroup = observer(function SettingsGroup({
  header,
  rows,
  navigatorDelegate,
  children,
}: Props) {
  return (
    <SectionGroup header={header}>
      {rows.map(({ text, screen, onPress, ...row }) => (
        <SectionRow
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
