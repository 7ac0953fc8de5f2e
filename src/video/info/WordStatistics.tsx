import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { corners } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ChartBar } from "./getChartData";
import { InfoHeading } from "./InfoHeading";
import { infoStrings } from "./infoStrings";
import type { ObservableVideoInfoListState } from "./ObservableVideoInfoListState";

interface Props {
  state: ObservableVideoInfoListState;
}

const FIRST_WORDS = 12;

/** What the words of a video are like, and which they are. */
export const WordStatistics = observer(function WordStatistics({ state }: Props) {
  const { classifyData, frequentData } = state.getClassifyAndFrequentData;
  const { words } = state;
  if (classifyData.length + frequentData.length + words.length === 0) return null;
  return (
    <>
      <InfoHeading title={infoStrings.words} />
      <Card testID="WORD_STATISTICS" style={styles.card}>
        <Chart title={infoStrings.byClass} bars={classifyData} />
        <Chart title={infoStrings.byFrequency} bars={frequentData} />
        <Words words={words} />
      </Card>
    </>
  );
});

interface ChartProps {
  title: string;
  bars: readonly ChartBar<keyof typeof infoStrings>[];
}

function Chart({ title, bars }: ChartProps) {
  const { text, secondaryText } = usePalette();
  if (bars.length === 0) return null;
  return (
    <View style={styles.part}>
      <DefaultText kind="label" style={{ color: text }}>
        {title}
      </DefaultText>
      {bars.map(({ label, count, percent }) => (
        <View key={label} style={styles.bar}>
          <DefaultText kind="note" style={[styles.label, { color: secondaryText }]}>
            {infoStrings[label]}
          </DefaultText>
          <View style={styles.track}>
            <ProgressBar fillValue={percent} label={infoStrings[label]} />
          </View>
          <DefaultText kind="note" style={[styles.count, { color: text }]}>
            {count}
          </DefaultText>
        </View>
      ))}
    </View>
  );
}

function Words({ words }: { words: readonly string[] }) {
  const [showsAll, setShowsAll] = useState(false);
  const { text, quiet } = usePalette();
  if (words.length === 0) return null;
  return (
    <View style={styles.part}>
      <DefaultText kind="label" style={{ color: text }}>
        {infoStrings.rarestFirst}
      </DefaultText>
      <View testID="VIDEO_WORDS" style={styles.words}>
        {(showsAll ? words : words.slice(0, FIRST_WORDS)).map((word) => (
          <DefaultText
            key={word}
            kind="translation"
            style={[styles.word, { color: text, backgroundColor: quiet }]}
          >
            {word}
          </DefaultText>
        ))}
      </View>
      {words.length > FIRST_WORDS ? (
        <Button
          testID="ALL_WORDS_BTN"
          kind="text"
          text={showsAll ? infoStrings.fewerWords : formatString(infoStrings.allWords, words.length)}
          onPress={() => setShowsAll(!showsAll)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 20, marginTop: 8, padding: 16 },
  part: { gap: 8 },
  bar: { flexDirection: "row", alignItems: "center", gap: 8 },
  label: { width: 104 },
  track: { flex: 1 },
  count: { minWidth: 28, textAlign: "right" },
  words: { flexDirection: "row", flexWrap: "wrap", gap: 6 },
  word: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: corners.cover, overflow: "hidden" },
});
