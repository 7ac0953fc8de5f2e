/*
 * Builds the objects that a clip game runs on: first the video model, then the tools that work on
 * the screen model holding it. The stores come from the root store and are shared with the rest of
 * the app, while the delegates are made anew and tied to the one screen that is passed in.
 */
import { PopupLookupFactory } from "@/dictionary/popup/PopupLookupFactory";
import { GameFactory } from "@/exercises/play/GameFactory";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { ObservableVideoDetailScreen } from "@/video/detail/ObservableVideoDetailScreen";
import { LinePlayer } from "@/video/player/LinePlayer";
import { VideoGameProgressDelegate } from "@/video/progress/VideoGameProgressDelegate";
import { ObservableVideoDetailSettings } from "@/video/settings/ObservableVideoDetailSettings";
import { LineLookupDelegate } from "@/video/subtitles/LineLookupDelegate";
import { SubtitleDelegate } from "@/video/subtitles/SubtitleDelegate";
import { CongratScreenDelegate } from "../congrat/CongratScreenDelegate";
import type { ClipGameParams } from "./ClipGameParams";
import type { ClipGameTools } from "./ClipGameTools";
import { ClipReviewDelegate } from "./ClipReviewDelegate";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";

export class ClipGameFactory extends GameFactory<ClipGameParams> {
  /**
   * Each call makes its own player, so a screen has to keep the model it gets: a second call would
   * give a player that the first screen knows nothing of.
   */
  createVideo(): ObservableVideoDetailScreen {
    const { rootStore } = this.props;
    const settings = rootStore.userStore.settings.videoDetailSettings;
    return new ObservableVideoDetailScreen(new LinePlayer(), new ObservableVideoDetailSettings(settings));
  }

  /**
   * The popup, the timer and the congratulation screen of this very `screen` go into the
   * delegates, so tools made for one screen model can't serve another.
   */
  createTools(screen: ObservableClipGameScreen): ClipGameTools {
    const { props, eventBus, observer } = this;
    const { rootStore, passedProps, getLinkYt } = props;
    const { userStore, downloadStore, setStore, learningInfoStore } = rootStore;
    const { observableVideoDetailScreen: video } = screen;
    // One navigator serves both the tools and the congratulation screen.
    const navigatorDelegate = this.createNavigatorDelegate();
    // The popup and the line lookup need each other. `closePopup` is a function so that
    // `lookupDelegate` is read when the popup closes, not here, where the constant below has no
    // value yet.
    const popupDelegate = new PopupLookupFactory(props, eventBus, observer).createScreenDelegate(
      video.popup,
      video.translate,
      { closePopup: () => lookupDelegate.close(), getSource: "video" },
    );
    // Has to follow the popup delegate, which it takes as an argument.
    const lookupDelegate = new LineLookupDelegate(video, popupDelegate);
    return {
      eventBus,
      observer,
      userStore,
      setStore,
      downloadStore,
      learningInfoStore,
      getLinkYt,
      navigatorDelegate,
      dialogDelegate: this.createGameDialogDelegate(),
      congratDelegate: new CongratScreenDelegate(
        screen.observableCongratScreen,
        navigatorDelegate,
        learningInfoStore,
        passedProps.startGame,
      ),
      progressDelegate: new VideoGameProgressDelegate(eventBus),
      learningTimerDelegate: this.createLearningTimerDelegate(screen.observableLearningTimer),
      subtitleDelegate: new SubtitleDelegate(video, eventBus, observer, rootStore, true),
      lookupDelegate,
      popupDelegate,
      reviewDelegate: new ClipReviewDelegate(eventBus, setStore, userStore),
      speaker: new GameSpeaker(new SpeakDelegate(rootStore), setStore),
    };
  }
}
