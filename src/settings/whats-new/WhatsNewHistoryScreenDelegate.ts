/*
 * Loads the list of release notes and keeps track of which versions were read. Marks live in the
 * store as markVersion and on the device through readNews; load joins the two before it asks the
 * event bus for the list, then adds the versions covered by the page of news. Opening a note or
 * marking all writes the marks back. load has to run first, since it brings in the stored marks
 * that later saves build on.
 */
import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { compareVersions } from "@/core/utils/compareVersions";
import { reportFailure } from "@/core/utils/reportFailure";
import type { VersionNote } from "@/state/whats-new/ObservableWhatsNewHistoryState";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { readNews } from "./readNews";

export class WhatsNewHistoryScreenDelegate {
  /**
   * ACTIVE until load ends, then INACTIVE with a list or ERROR without one.
   */
  readonly fetchState = observable.box(ActivityState.ACTIVE);

  constructor(private readonly screen: OpenScreen) {}

  /** Also what "Try again" does. */
  load = async (): Promise<void> => {
    runInAction(() => this.fetchState.set(ActivityState.ACTIVE));
    let page: string | undefined;
    try {
      page = await readNews.getPage();
      // The store is read after the wait for getNotes, so a mark made in the meantime is kept.
      this.takeMarks([...(await readNews.getNotes()), ...this.state.markVersion]);
    } catch (failure) {
      // Marks made from here on would replace those that could not be read.
      reportFailure(failure, "Read news");
      runInAction(() => this.fetchState.set(ActivityState.ERROR));
      return;
    }
    try {
      const { data } = await this.screen.eventBus.request(ActionType.GET_WHATS_NEW__FETCH, {
        lang: getLanguage(),
        limit: 100,
        pos: 0,
      });
      runInAction(() => {
        this.state.fullVersions = data;
        const versions = data.map(({ version }) => version);
        // With page 2.0, the versions 2.0 and 1.9 count as told and 2.1 stays unread. Without a
        // stored page nothing is told.
        const told = versions.filter((version) => page && compareVersions(version, page) <= 0);
        // Taken but not written: load leaves storage alone, and the next saveMarks writes these
        // along with the rest.
        this.takeMarks([...this.state.markVersion, ...told]);
        this.fetchState.set(ActivityState.INACTIVE);
      });
    } catch {
      runInAction(() => this.fetchState.set(ActivityState.ERROR));
    }
  };

  /**
   * The note is marked even if it has neither link nor HTML, in which case no modal opens.
   */
  open = (note: VersionNote, link = note.url): void => {
    this.saveMarks([...this.state.markVersion, note.version]);
    const html = note.content_type === "text" ? undefined : note.content;
    if (link || html)
      this.screen.navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
        link,
        screenTitle: note.title ?? note.version,
        html,
      });
  };

  /**
   * Replaces the marks with the versions of the loaded list instead of adding to them.
   */
  markAllVersion = (): void => this.saveMarks(this.state.fullVersions.map(({ version }) => version));

  private get state() {
    return this.screen.rootStore.whatsNewHistoryStore.whatsNewHistoryState;
  }

  /**
   * takeMarks goes first, because both the stored list and numUnMark are read from the state it
   * has just changed.
   */
  private saveMarks(versions: readonly string[]): void {
    this.takeMarks(versions);
    void readNews.saveNotes(this.state.markVersion);
    // Once no note is unread, the page of news counts as read too.
    if (this.screen.rootStore.whatsNewHistoryStore.numUnMark === 0) void readNews.savePage();
  }

  private takeMarks(versions: readonly string[]): void {
    runInAction(() => {
      this.state.markVersion = [...new Set(versions)];
    });
  }
}
