/*
 * Shows the latest articles under a heading, or tells why there are none. Being an observer, it
 * draws itself again as the list's articles or fetch state change, while the caller supplies the
 * connection state and the retry.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import type { ObservableNews } from "@/state/content/ObservableNews";
import type { ObservableNewsListState } from "@/state/news/ObservableNewsListState";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SectionHeader } from "@/ui-framework/controls/SectionHeader";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { NewsRow } from "./NewsRow";

interface Props {
  columns: number;
  list: ObservableNewsListState;
  isOffline: boolean;
  onPress(news: ObservableNews): void;
  onRetry(): void;
}

export const LatestNews = observer(function LatestNews({
  columns,
  list,
  isOffline,
  onPress,
  onRetry,
}: Props) {
  // Both are read during render, which is what makes MobX follow them.
  const { newsListArray, fetchState } = list;
  const { secondaryText } = usePalette();
  const isEmpty = newsListArray.length === 0;
  // A load that has ended with nothing leaves out the whole section, heading included. Offline it
  // stays, to carry the notice.
  if (isEmpty && !isOffline && fetchState === ActivityState.INACTIVE) return null;
  // Being offline comes before everything else, even articles already loaded. Otherwise the fetch
  // state shows only while the list is empty, so a reload doesn't hide the rows.
  return (
    <View testID="LATEST_NEWS" style={styles.section}>
      <SectionHeader title={strings.Latest_news} />
      {isOffline ? (
        <View style={styles.offline}>
          <Feather name="wifi-off" size={22} color={secondaryText} />
          <DefaultText style={{ color: secondaryText }}>{strings.youOffline}</DefaultText>
        </View>
      ) : isEmpty ? (
        <StateView state={fetchState} isCompact onAction={onRetry} />
      ) : (
        <View style={styles.rows}>
          {newsListArray.map((news) => (
            <NewsRow key={news._id} news={news} columns={columns} onPress={onPress} />
          ))}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: 8, paddingBottom: 24 },
  offline: { minHeight: 48, flexDirection: "row", alignItems: "center", gap: 12 },
  rows: { flexDirection: "row", flexWrap: "wrap" },
});
