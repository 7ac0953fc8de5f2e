import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { toFailure } from "@/core/actions/toFailure";
import { DownloadQueueType } from "@/core/enums/DownloadQueueType";
import type { EventBus } from "@/core/events/EventBus";
import { KeyStorage } from "@/core/names/KeyStorage";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import type { CourseLesson } from "@/state/content/ObservableUnitCourse";
import type { SavedCourse } from "@/state/course/CourseData";
import { ObservableQueueState } from "@/state/download/ObservableQueueState";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { lessonStrings } from "../lessonStrings";
import type { LessonPlayData } from "../records/LessonPlayData";
import { type DownloadedIds, parseDownloadedIds } from "./DownloadedIds";
import { findMedia } from "./findMedia";
import { type DownloadList, lessonDownloads } from "./ObservableLessonDownloads";
import { removeLesson } from "./removeLesson";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.UPDATE_SAVED_LESSON]: { courseSaved: SavedCourse; fromCourse: boolean };
  }
}

/** Each answers once the file is on the device, and fails when it cannot be had. */
export interface MediaLoaders {
  loadSound(address: string): Promise<unknown>;
  loadPicture(address: string): Promise<unknown>;
  /** Videos take long: the lesson can be played before they are there. */
  queueVideos?(ids: readonly string[]): void;
}

/** Changes of the stored lists run one after the other: each reads what the one before has written. */
let lastChange: Promise<unknown> = Promise.resolve();
function inTurn(work: () => Promise<void>): Promise<void> {
  const change = lastChange.then(work);
  lastChange = change.catch(() => {});
  return change;
}

/** Brings lessons to the device, to be played without the network, and takes them off it again. */
export class LessonDownloadDelegate {
  /** @param eventBus one that outlives the screen: so do downloads */
  constructor(
    private readonly eventBus: EventBus,
    private readonly stores: Pick<RootStores, "userStore" | "downloadStore">,
    private readonly dialogDelegate: DialogDelegate,
    private readonly loaders: MediaLoaders,
  ) {}

  isDownloaded(lessonId: string | number): boolean {
    return this.getIds().lesson?.[lessonId] === true;
  }

  /** The share of the lesson's files, in percent, that are there; nothing unless it is being downloaded. */
  getProgress(lessonId: string | number): number | undefined {
    if (!lessonDownloads.running.has(String(lessonId))) return undefined;
    const files = lessonDownloads.downloadList.lesson?.[lessonId]?.listDownload;
    if (!files) return 0;
    const { downloadQueueList } = this.stores.downloadStore;
    const done = files.filter((address) => !downloadQueueList.has(address)).length;
    return files.length === 0 ? 100 : Math.round((done / files.length) * 100);
  }

  /** The lesson counts as downloaded when all of it is there, so that none is opened offline half empty. */
  readonly startDownload = async (
    lesson: CourseLesson,
    courseId: string | number,
    unitId: string | number,
  ): Promise<void> => {
    const lessonId = String(lesson.id);
    const { running } = lessonDownloads;
    if (running.has(lessonId)) return;
    runInAction(() => running.add(lessonId));
    try {
      const { audios, images, videos } = findMedia(await this.getPlayData(lesson));
      await this.saveListDownloadLesson(lessonId, [...images, ...audios]);
      await this.loadAll(images, audios);
      if (videos.length > 0) this.loaders.queueVideos?.(videos);
      await inTurn(async () => {
        const { course, unit, lesson } = this.getIds();
        await this.saveIds({
          course: { ...course, [courseId]: true },
          unit: { ...unit, [unitId]: true },
          lesson: { ...lesson, [lessonId]: true },
        });
        this.publishSaved(await this.getSavedLesson());
      });
    } catch (failure) {
      reportFailure(failure, "Download of a lesson");
      showSnackBar({
        text: lessonStrings.downloadFailed,
        actionText: strings.tryAgain,
        onAction: () => void this.startDownload(lesson, courseId, unitId),
      });
    } finally {
      runInAction(() => running.delete(lessonId));
    }
  };

  readonly deleteLesson = (lessonId: string | number): void =>
    this.dialogDelegate.confirm({
      icon: Images.WONDER,
      title: strings.areYouSure,
      message: strings.deleteLessonDescription,
      answer: strings.delete,
      isDestructive: true,
      onConfirm: () =>
        this.confirmDeleteLesson(lessonId).catch((caught) =>
          this.dialogDelegate.showFailedDialog(toFailure(caught)),
        ),
    });

  /** The files stay: other lessons may use them, and the system may empty the cache at any time. */
  readonly confirmDeleteLesson = (lessonId: string | number): Promise<void> =>
    inTurn(async () => {
      const { ids, saved } = removeLesson(this.getIds(), await this.getSavedLesson(), String(lessonId));
      await this.saveIds(ids);
      this.publishSaved(saved);
      const { [lessonId]: _, ...lesson } = (await this.readList()).lesson ?? {};
      await this.saveList({ lesson });
    });

  private getIds(): DownloadedIds {
    return parseDownloadedIds(this.stores.userStore.currentUser?.userCourseDownloaded);
  }

  private async getPlayData({ id, path }: CourseLesson): Promise<LessonPlayData> {
    const { data } = await this.eventBus.request(ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCH, {
      id,
      path,
    });
    return data;
  }

  private async loadAll(images: readonly string[], audios: readonly string[]): Promise<void> {
    const { loadPicture, loadSound } = this.loaders;
    const outcomes = await Promise.allSettled([
      ...images.map((address) => this.load(address, DownloadQueueType.IMAGE, loadPicture)),
      ...audios.map((address) => this.load(address, DownloadQueueType.AUDIO, loadSound)),
    ]);
    const failed = outcomes.find((outcome) => outcome.status === "rejected");
    if (failed) throw failed.reason;
  }

  private async load(
    _id: string,
    type: DownloadQueueType,
    load: (address: string) => Promise<unknown>,
  ): Promise<void> {
    const { downloadQueueList } = this.stores.downloadStore;
    const entry = new ObservableQueueState({ _id, uri: _id, type, videoInfo: null, time: Date.now() });
    runInAction(() => downloadQueueList.set(_id, entry));
    try {
      await load(_id);
    } finally {
      runInAction(() => downloadQueueList.delete(_id));
    }
  }

  private saveListDownloadLesson(lessonId: string, listDownload: readonly string[]): Promise<void> {
    return inTurn(async () => {
      const { lesson } = await this.readList();
      await this.saveList({ lesson: { ...lesson, [lessonId]: { listDownload } } });
    });
  }

  private async readList(): Promise<DownloadList> {
    return (await KeyValueStorage.getObject<DownloadList>(this.listKey)) ?? {};
  }

  private async saveList(downloadList: DownloadList): Promise<void> {
    runInAction(() => {
      lessonDownloads.downloadList = downloadList;
    });
    await KeyValueStorage.saveObj(this.listKey, downloadList);
  }

  private get listKey(): string {
    return `${KeyStorage.SAVED_LIST_DOWNLOAD_LESSON}_${this.stores.userStore.existingCurrentUser.userId}`;
  }

  /** What is downloaded differs between devices, so the row is never uploaded. */
  private async saveIds(ids: DownloadedIds): Promise<void> {
    const settings = { [UserExtraDataName.COURSE_DOWNLOADED]: JSON.stringify(ids) };
    await saveUserSettings(this.eventBus, settings, { isLocal: true });
  }

  /** Reads the downloaded parts, as the screens show them offline. */
  private async getSavedLesson(): Promise<SavedCourse> {
    const { course = {}, unit, lesson } = this.getIds();
    const request = { ids: Object.keys(course), unit, lesson };
    const { courseSaved } = await this.eventBus.request(ActionType.NEW_COURSE_OFFLINE__BY_IDS_FETCH, request);
    return courseSaved;
  }

  private publishSaved(courseSaved: SavedCourse): void {
    this.eventBus.publish(createAction(ActionType.UPDATE_SAVED_LESSON, { courseSaved, fromCourse: false }));
  }
}
