/*
 * Builds the model and the delegates of the video screen and wires them together. The model comes
 * first, with its player and settings; the delegates are then built around that one model, so they
 * share its state. The end of the video travels the other way, from the player through this
 * factory to the screen delegate, which is why the factory keeps a reference to it.
 */
import { PopupLookupFactory } from "@/dictionary/popup/PopupLookupFactory";
import { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { GoCategoryDelegate } from "../browsing/lists/GoCategoryDelegate";
import { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { LinePlayer } from "../player/LinePlayer";
import { WatchingTime } from "../player/WatchingTime";
import { ObservableVideoDetailSettings } from "../settings/ObservableVideoDetailSettings";
import { VideoDetailSettingsDelegate } from "../settings/VideoDetailSettingsDelegate";
import { AiSubtitleDelegate } from "../subtitles/AiSubtitleDelegate";
import { LineLookupDelegate } from "../subtitles/LineLookupDelegate";
import { SubtitleDelegate } from "../subtitles/SubtitleDelegate";
import { ObservableVideoDetailScreen } from "./ObservableVideoDetailScreen";
import type { VideoDetailParams } from "./VideoDetailParams";
import { VideoDetailScreenDelegate } from "./VideoDetailScreenDelegate";
import { ViewingDelegate } from "./ViewingDelegate";
import { WatchedVideoDelegate } from "./WatchedVideoDelegate";

export class VideoDetailFactory extends ScreenFactory<VideoDetailParams> {
  private screenDelegate: VideoDetailScreenDelegate | undefined;

  createModel(): ObservableVideoDetailScreen {
    // The player exists before the delegate does, so the callback looks the delegate up when the
    // video ends. An end before `createScreenDelegate` has run does nothing.
    const player = new LinePlayer({ onEnd: () => this.screenDelegate?.onEnd() });
    const settings = new ObservableVideoDetailSettings(
      this.props.rootStore.userStore.settings.videoDetailSettings,
    );
    return new ObservableVideoDetailScreen(player, settings);
  }

  /**
   * Pass the model that `createModel` returned: its player is the one that reports its end to the
   * delegate kept here.
   */
  createScreenDelegate(model: ObservableVideoDetailScreen): VideoDetailScreenDelegate {
    const { props, eventBus, observer } = this;
    const { rootStore, passedProps, getLinkYt } = props;
    const { userStore, networkStore, downloadStore, setStore, categoryStore } = rootStore;
    // `closePopup` names `lookupDelegate`, which is declared only below, since each of the two
    // needs the other. That works because the arrow reads it when called; a call before that
    // declaration has run would throw.
    const popupDelegate = new PopupLookupFactory(props, eventBus, observer).createScreenDelegate(
      model.popup,
      model.translate,
      { closePopup: () => lookupDelegate.close(), getSource: "video" },
    );
    const lookupDelegate = new LineLookupDelegate(model, popupDelegate, true);
    const dialogDelegate = this.createDialogDelegate();
    const userId = userStore.currentUser?.userId ?? "";
    // One instance serves both the viewing delegate and the watching time.
    const learningInfoDelegate = new LearningInfoDelegate(dialogDelegate, eventBus, rootStore);
    const aiSubtitleDelegate = new AiSubtitleDelegate(eventBus, userId, dialogDelegate);
    // A preview in a game gets no `WatchingTime`. Elsewhere its last argument gives the word being
    // looked up, or undefined while another screen lies over this one, even if `lookedUp` is still
    // set.
    this.screenDelegate = new VideoDetailScreenDelegate(model, passedProps, {
      observer,
      navigatorDelegate: this.createNavigatorDelegate(),
      videoDelegate: new VideoDetailDelegate(eventBus, networkStore, downloadStore),
      subtitleDelegate: new SubtitleDelegate(model, eventBus, observer, rootStore),
      aiSubtitleDelegate,
      lookupDelegate,
      popupDelegate,
      settingsDelegate: new VideoDetailSettingsDelegate(eventBus),
      viewingDelegate: new ViewingDelegate(model, passedProps, {
        observer,
        categoryDelegate: new GoCategoryDelegate(eventBus, categoryStore),
        watchedDelegate: new WatchedVideoDelegate(eventBus, setStore, userStore),
        learningInfoDelegate,
        watchingTime: passedProps.isPreviewInGame
          ? undefined
          : new WatchingTime(observer, model.player, learningInfoDelegate, () =>
              model.isCovered ? undefined : model.lookedUp,
            ),
      }),
      userStore,
      downloadStore,
      getLinkYt,
    });
    return this.screenDelegate;
  }
}
