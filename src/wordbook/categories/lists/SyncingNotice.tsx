/*
 * Floats a pill over the lower edge of a list, which shows a running sync or offers to reload, and
 * renders nothing when neither applies. It reads the sync state and the flag that `ListRefresher`
 * sets, and as a mobx observer it comes and goes with them. A press calls `refresh` in both cases;
 * the flag is not reset here.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import type { ListNotices } from "./ListRefresher";

interface Props {
  notices: ListNotices;
  syncStore: Pick<RootStores["syncStore"], "currentState">;
  refresh(): void;
}

/** Says that synchronisation runs, or that it has brought something new. */
export const SyncingNotice = observer(function SyncingNotice({ notices, syncStore, refresh }: Props) {
  const isSyncing = syncStore.currentState === "SYNCING";
  // While a sync runs the flag is not even read, so the spinner wins if both hold. Once
  // `currentState` changes, the next render reads the flag and follows it from then on.
  if (!isSyncing && !notices.shouldShowRefreshNotice.get()) return null;
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <Touchable testID="REFRESH_BTN" shrinks style={styles.pill} onPress={refresh}>
        {isSyncing ? (
          <ActivityIndicator aria-label={controlStrings.loading} size="small" color={paint.white} />
        ) : (
          <Feather name="refresh-cw" size={14} color={paint.white} />
        )}
        <DefaultText kind="label" style={styles.text}>
          {isSyncing ? strings.Syncing : strings.Tap_to_refresh}
        </DefaultText>
      </Touchable>
    </View>
  );
});

/**
 * `place` spans the full width just to centre the pill, and `box-none` lets touches beside the
 * pill through to the list. The radius of 17 is half the height of 34, which makes the ends round.
 */
const styles = StyleSheet.create({
  place: { position: "absolute", left: 0, right: 0, bottom: 16, alignItems: "center" },
  pill: {
    height: 34,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderRadius: 17,
    paddingHorizontal: 16,
    backgroundColor: paint.accent,
  },
  text: { color: paint.white },
});
