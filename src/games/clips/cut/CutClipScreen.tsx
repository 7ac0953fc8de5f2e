import "./CutClipParams";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { GameStage } from "@/exercises/stage/GameStage";
import { onPaper } from "@/exercises/stage/onPaper";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { TextField } from "@/ui-framework/controls/TextField";
import { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import { VideoPlayer } from "@/video/player/VideoPlayer";
import { clipStrings } from "../clipStrings";
import { getPictureLimit } from "../frame/getPictureLimit";
import { BottomFunction } from "./BottomFunction";
import { CutClipScreenDelegate, ObservableCutClipScreen } from "./CutClipScreenDelegate";
import { PlayTimeLineView } from "./PlayTimeLineView";
import { SelectSub } from "./SelectSub";

type Props = OpenScreen<ParamsOf<ScreenName.CUT_CLIP_SCREEN>, ObservableCutClipScreen, CutClipScreenDelegate>;

const NameField = onPaper(TextField);

/** A video over its lines, of which the learner chooses the first and the last one of a clip. */
const CutClipScreen = observer(function CutClipScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { screenLayout, player, source, lines, startIndex, nameClip, isSaving } = observableScreen;
  const isLying = screenLayout.width > screenLayout.height;
  const firstLine = lines[startIndex]?.transcript ?? "";
  return (
    <Screen testID="CUT_CLIP_SCREEN" observableScreen={observableScreen} style={styles.screen}>
      <GameStage
        topBarID="CUT_CLIP_SCREEN_TOP_BAR"
        layout={screenLayout}
        top={
          <>
            <StageButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={screenDelegate.leave} />
            {/* Up here no keyboard covers it. */}
            <NameField
              testID="CLIP_NAME_INPUT"
              label={clipStrings.clipName}
              hidesLabel
              placeholder={formatString(clipStrings.clipNamed, firstLine)}
              maxLength={100}
              value={nameClip}
              onChangeText={screenDelegate.setName}
              style={styles.name}
            />
          </>
        }
      >
        <View style={[styles.halves, isLying ? styles.lying : undefined]}>
          <View style={[styles.left, isLying ? styles.beside : undefined]}>
            <VideoPlayer
              player={player}
              source={source}
              title={firstLine}
              style={[styles.picture, getPictureLimit(screenLayout)]}
            />
            <PlayTimeLineView screen={observableScreen} delegate={screenDelegate} />
          </View>
          <View style={styles.half}>
            <SelectSub screen={observableScreen} delegate={screenDelegate} />
            <BottomFunction
              paused={!player.isPlaying}
              canFinish={!isSaving && lines.length > 0}
              onClickCancel={screenDelegate.leave}
              playPause={screenDelegate.playPause}
              onClickFinish={screenDelegate.finish}
            />
          </View>
        </View>
      </GameStage>
    </Screen>
  );
});

const styles = StyleSheet.create({
  screen: { backgroundColor: stage.ground },
  name: { flex: 1, marginRight: 8 },
  halves: { flex: 1, gap: 4 },
  lying: { flexDirection: "row", gap: 24 },
  half: { flex: 1, gap: 8 },
  beside: { flex: 1, alignSelf: "stretch" },
  left: { width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", flexShrink: 1, gap: 4 },
  picture: { width: "100%", aspectRatio: 16 / 9, flexShrink: 1 },
});

export const CutClipScreenContainer = defineScreen({
  name: ScreenName.CUT_CLIP_SCREEN,
  kind: "night",
  model: ({ passedProps }) => new ObservableCutClipScreen(passedProps.videoDetail),
  delegate: ({
    props,
    passedProps,
    eventBus,
    navigatorDelegate,
    observableScreen,
    dialogDelegate,
    rootStore,
  }) => {
    const { setStore, userStore, downloadStore } = rootStore;
    return new CutClipScreenDelegate(
      observableScreen,
      passedProps,
      navigatorDelegate,
      dialogDelegate,
      new ClipBookDelegate(eventBus, setStore, userStore),
      downloadStore,
      props.getLinkYt,
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  onDisappear: ({ observableScreen }) => observableScreen.player.pause(),
  view: CutClipScreen,
});
