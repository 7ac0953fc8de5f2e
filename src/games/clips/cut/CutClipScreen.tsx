import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import type { DialogLine } from "@/state/video/VideoRecord";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { SeekBar } from "@/video/player/SeekBar";
import { VideoPlayer } from "@/video/player/VideoPlayer";
import { GameStage } from "../../framework/views/GameStage";
import { StageButton } from "../../framework/views/StageButton";
import { stage } from "../../framework/views/stage";
import { clipStrings } from "../clipStrings";
import "./CutClipParams";
import type { CutClipScreenDelegate } from "./CutClipScreenDelegate";
import type { ObservableCutClipScreen } from "./ObservableCutClipScreen";

type Props = OpenScreen<
  ParamsOf<ScreenName.CUT_CLIP_SCREEN>,
  ScreenFactory,
  ObservableCutClipScreen,
  CutClipScreenDelegate
>;

/** A video over its lines, of which the learner chooses the first and the last one of a clip. */
export const CutClipScreen = observer(function CutClipScreen({ observableScreen, screenDelegate }: Props) {
  const { screenLayout, player, source, lines, range, bound, length, nameClip, isSaving } = observableScreen;
  const isLying = screenLayout.width > screenLayout.height;
  const firstLine = lines[range.start]?.transcript ?? "";
  return (
    <Screen testID="CUT_CLIP_SCREEN" observableScreen={observableScreen} style={styles.screen}>
      <GameStage
        layout={screenLayout}
        top={
          <>
            <StageButton
              testID="BACK_BTN"
              icon="x"
              label={strings.back_cut_clip}
              onPress={screenDelegate.leave}
            />
            <DefaultText kind="heading" role="heading" style={styles.title}>
              {strings.cutANewClip}
            </DefaultText>
            <DefaultText testID="CLIP_LENGTH" kind="heading" style={styles.length}>
              {formatTimeFromDuration(length)}
            </DefaultText>
          </>
        }
      >
        <View style={[styles.halves, isLying ? styles.lying : undefined]}>
          <View style={[styles.left, isLying ? styles.beside : undefined]}>
            <VideoPlayer player={player} source={source} title={firstLine} style={styles.picture} />
            <SeekBar theme={Theme.DARK} player={player} />
          </View>
          <View style={styles.half}>
            <TextTabs
              theme={Theme.DARK}
              tabs={[
                { key: "start", text: clipStrings.firstLine, testID: "CLIP_START_TAB" },
                { key: "end", text: clipStrings.lastLine, testID: "CLIP_END_TAB" },
              ]}
              selected={bound}
              onSelect={screenDelegate.setBound}
            />
            <FlatList
              data={lines}
              extraData={range}
              keyExtractor={({ seq, cueStart }) => `${seq}_${cueStart}`}
              renderItem={({ item, index }) => (
                <LineRow
                  line={item}
                  index={index}
                  isChosen={index >= range.start && index <= range.end}
                  isEnd={index === range.start || index === range.end}
                  selectLine={screenDelegate.selectLine}
                />
              )}
            />
            <View style={styles.finish}>
              <TextField
                testID="CLIP_NAME_INPUT"
                theme={Theme.LIGHT}
                label={clipStrings.clipName}
                hidesLabel
                placeholder={formatString(clipStrings.clipNamed, firstLine)}
                maxLength={100}
                value={nameClip}
                onChangeText={screenDelegate.setName}
                style={styles.name}
              />
              <Button
                testID="FINISH_CUT_BTN"
                theme={Theme.DARK}
                size={ButtonSize.LARGE}
                text={strings.finish_cut_clip}
                disabled={isSaving || lines.length === 0}
                onPress={screenDelegate.finish}
              />
            </View>
          </View>
        </View>
      </GameStage>
    </Screen>
  );
});

interface RowProps {
  line: DialogLine;
  index: number;
  /** It belongs to the clip. */
  isChosen: boolean;
  /** It is the first or the last one. */
  isEnd: boolean;
  selectLine(index: number): void;
}

function LineRow({ line, index, isChosen, isEnd, selectLine }: RowProps) {
  const color = isChosen ? stage.text : stage.secondaryText;
  return (
    <Touchable
      testID={`CUT_LINE_${index}`}
      aria-selected={isChosen}
      style={[styles.row, isChosen ? styles.chosen : undefined, isEnd ? styles.end : undefined]}
      onPress={() => selectLine(index)}
    >
      <DefaultText kind="note" style={[styles.time, { color }]}>
        {formatTimeFromDuration(Math.floor(line.cueStart / 1000))}
      </DefaultText>
      <DefaultText style={[styles.text, { color }]}>{line.transcript}</DefaultText>
      {isEnd ? <Feather name="scissors" size={16} color={stage.accent} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: stage.ground },
  title: { flex: 1, color: stage.text },
  length: { color: stage.accent, paddingRight: 8 },
  halves: { flex: 1, gap: 16 },
  lying: { flexDirection: "row", gap: 24 },
  half: { flex: 1, gap: 8 },
  beside: { flex: 1, alignSelf: "flex-start" },
  left: { width: "100%", maxWidth: 640, alignSelf: "center", flexShrink: 1 },
  picture: { width: "100%", aspectRatio: 16 / 9, flexShrink: 1 },
  row: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    borderLeftWidth: 4,
    borderColor: "transparent",
    paddingHorizontal: 8,
    paddingVertical: 8,
  },
  chosen: { backgroundColor: stage.control, borderColor: stage.control },
  end: { borderColor: stage.accent },
  time: { width: 44 },
  text: { flex: 1 },
  finish: { flexDirection: "row", alignItems: "center", gap: 12 },
  name: { flex: 1, borderRadius: corners.field },
});
