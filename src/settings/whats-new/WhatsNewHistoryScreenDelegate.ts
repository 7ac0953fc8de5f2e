import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { reportFailure } from "@/core/utils/reportFailure";
import type { VersionNote } from "@/state/whats-new/ObservableWhatsNewHistoryState";
import type { ObservableWhatsNewHistoryStore } from "@/state/whats-new/ObservableWhatsNewHistoryStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

const MARKS = "keyWhatsNewHistory";

export class WhatsNewHistoryScreenDelegate {
  readonly fetchState = observable.box(ActivityState.ACTIVE);

  constructor(
    private readonly eventBus: EventBus,
    private readonly whatsNewHistoryStore: ObservableWhatsNewHistoryStore,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Also what "Try again" does. */
  load = async (): Promise<void> => {
    runInAction(() => this.fetchState.set(ActivityState.ACTIVE));
    try {
      const marks = (await KeyValueStorage.getObject<string[]>(MARKS)) ?? [];
      this.takeMarks([...marks, ...this.state.markVersion]);
    } catch (failure) {
      // Marks made from here on would replace those that could not be read.
      reportFailure(failure, MARKS);
      runInAction(() => this.fetchState.set(ActivityState.ERROR));
      return;
    }
    try {
      const { data } = await this.eventBus.request(ActionType.GET_WHATS_NEW__FETCH, {
        lang: getLanguage(),
        limit: 100,
        pos: 0,
      });
      runInAction(() => {
        this.state.fullVersions = data;
        this.fetchState.set(ActivityState.INACTIVE);
      });
    } catch {
      runInAction(() => this.fetchState.set(ActivityState.ERROR));
    }
  };

  open = (note: VersionNote, link = note.url): void => {
    this.saveMarks([...this.state.markVersion, note.version]);
    const html = note.content_type === "text" ? undefined : note.content;
    if (link || html)
      this.navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
        link,
        screenTitle: note.title ?? note.version,
        html,
      });
  };

  markAllVersion = (): void => this.saveMarks(this.state.fullVersions.map(({ version }) => version));

  private get state() {
    return this.whatsNewHistoryStore.whatsNewHistoryState;
  }

  private saveMarks(versions: readonly string[]): void {
    this.takeMarks(versions);
    void KeyValueStorage.saveObj(MARKS, this.state.markVersion);
  }

  private takeMarks(versions: readonly string[]): void {
    runInAction(() => {
      this.state.markVersion = [...new Set(versions)];
    });
  }
}
