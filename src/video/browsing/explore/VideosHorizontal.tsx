import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { SectionHeader } from "@/ui-framework/controls/SectionHeader";
import { StateView } from "@/ui-framework/controls/StateView";
import { Shelf } from "../items/Shelf";

interface Props {
  testID: string;
  margin: number;
  title: string;
  state: ActivityState;
  /** They are read from the device, so a failure is not for want of a connection. */
  isLocal?: boolean;
  /** What to say where there are none, and the way on from there. */
  empty: { text: string; actionText?: string; onAction(): void };
  onRetry(): void;
  onPressSeeAll(): void;
  children: readonly ReactElement[];
}

/** Videos side by side under their title, or why there are none. */
export function VideosHorizontal({
  state,
  isLocal,
  empty,
  onRetry,
  onPressSeeAll,
  children,
  ...shelf
}: Props) {
  const { testID, title } = shelf;
  if (children.length > 0)
    return (
      <Shelf {...shelf} onAction={onPressSeeAll}>
        {children}
      </Shelf>
    );
  return (
    <View testID={testID} style={styles.section}>
      <SectionHeader title={title} />
      {state === ActivityState.INACTIVE ? (
        <StateView {...empty} kind="empty" isCompact />
      ) : (
        <StateView state={state} isLocal={isLocal} isCompact onAction={onRetry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12, paddingBottom: 24 } });
