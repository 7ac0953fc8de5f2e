import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { toFailure } from "@/core/actions/toFailure";
import { KeyStorage } from "@/core/names/KeyStorage";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { createTurns } from "@/core/utils/createTurns";
import { reportFailure } from "@/core/utils/reportFailure";
import type { MediaLoaders } from "@/dictionary/offline/downloads/createMediaLoaders";
import { storage } from "@/platform/storage";
import type { CourseLesson } from "@/state/content/ObservableUnitCourse";
import type { SavedCourse } from "@/state/course/CourseData";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { addContentPages, lacksPage } from "../info/addContentPages";
import { lessonStrings } from "../lessonStrings";
import type { LessonPlayData } from "../records/LessonPlayData";
import { type DownloadedIds, fetchSavedCourse, parseDownloadedIds } from "./fetchSavedCourse";
import { getAudioInString, getImgInString, getVideoToviIdInLesson } from "./findMedia";
import { removeLesson } from "./removeLesson";

/** The downloads that are under way. They go on when the screen that started them has closed. */
class ObservableLessonDownloads {
  /** How much of each lesson is there, in percent, by lesson id. */
  readonly running = observable.map<string, number>();
}

const lessonDownloads = new ObservableLessonDownloads();

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.UPDATE_SAVED_LESSON]: { courseSaved: SavedCourse; fromCourse: boolean };
  }
}

export interface LessonLoaders extends MediaLoaders {
  loadVideo(id: string): Promise<unknown>;
  hasVideo(id: string): boolean;
  /** Takes a picture or a sound off the device. */
  deleteMedia(address: string): Promise<unknown>;
  deleteVideo(id: string): Promise<unknown>;
}

interface LessonFiles {
  /** What the lesson needs without the network: the ids of videos, and the addresses of pictures and sounds. */
  listDownload: readonly string[];
  /** Those of its videos that came with a lesson, and not because the learner saved them. */
  broughtVideos?: readonly string[];
}

interface DownloadList {
  /** By lesson id. */
  lesson?: Readonly<Record<string, LessonFiles>>;
}

/** Changes of the stored lists run one after the other: each reads what the one before has written. */
const inTurn = createTurns();

/** Brings lessons to the device, to be played without the network, and takes them off it again. */
export class LessonDownloadDelegate {
  /** @param screen its event bus outlives it: so do downloads */
  constructor(
    private readonly screen: Pick<ScreenTools, "dialogDelegate" | "eventBus" | "rootStore">,
    private readonly loaders: LessonLoaders,
  ) {}

  isDownloaded(lessonId: string | number): boolean {
    return this.getIds().lesson?.[lessonId] === true;
  }

  /** The share of the lesson's files, in percent, that are there; nothing unless it is being downloaded. */
  getProcessDownload(lessonId: string | number): number | undefined {
    return lessonDownloads.running.get(String(lessonId));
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
    runInAction(() => running.set(lessonId, 0));
    try {
      const covers = this.getCovers(String(courseId), String(unitId));
      await this.loadAll(lessonId, await this.getPlayData(lesson), covers);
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
    this.screen.dialogDelegate.confirm({
      icon: Images.WONDER,
      title: strings.areYouSure,
      message: strings.deleteLessonDescription,
      answer: strings.delete,
      isDestructive: true,
      onConfirm: () =>
        this.confirmDeleteLesson(lessonId).catch((caught) =>
          this.screen.dialogDelegate.showFailedDialog(toFailure(caught)),
        ),
    });

  /** Files that another lesson or learner needs stay, and so do videos that the learner has saved. */
  readonly confirmDeleteLesson = (lessonId: string | number): Promise<void> =>
    inTurn(async () => {
      const { ids, saved } = removeLesson(this.getIds(), await this.getSavedLesson(), String(lessonId));
      await this.saveIds(ids);
      this.publishSaved(saved);
      const { [lessonId]: own, ...lesson } = (await this.readList()).lesson ?? {};
      await this.saveList({ lesson });
      if (own) await this.deleteFiles(own, lesson);
    });

  private getIds(): DownloadedIds {
    return parseDownloadedIds(this.screen.rootStore.userStore.settings.userCourseDownloaded);
  }

  private async getPlayData({ id, path }: CourseLesson): Promise<LessonPlayData> {
    const { data } = await this.screen.eventBus.request(ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCH, {
      id,
      path,
    });
    const lesson = await addContentPages(data, this.screen.eventBus);
    if (lesson.questions.some(lacksPage)) throw new Error("A page of the lesson could not be fetched.");
    return lesson;
  }

  /** The pictures of the course and the unit, which stand above the lesson in the downloads. */
  private getCovers(courseId: string, unitId: string): string[] {
    const data = this.screen.rootStore.courseStore.cacheCourses.get(courseId);
    const unit = data?.units.find(({ id }) => String(id) === unitId);
    return getImgInString([{ image: data?.course.image }, { image: unit?.image }]);
  }

  private async loadAll(lessonId: string, data: unknown, covers: readonly string[]): Promise<void> {
    const { loadVideo, loadPicture, loadSound } = this.loaders;
    const [videos, images, audios] = [
      getVideoToviIdInLesson(data),
      getImgInString(data),
      getAudioInString(data),
    ];
    await this.saveListDownloadLesson(lessonId, videos, [...covers, ...images, ...audios]);
    const loads = [
      ...videos.map((id) => loadVideo(id)),
      ...images.map((address) => loadPicture(address)),
      ...audios.map((address) => loadSound(address)),
      // The lesson can be played without them.
      ...covers.map((address) =>
        loadPicture(address).catch((failure) => reportFailure(failure, "Picture of a course")),
      ),
    ];
    let arrived = 0;
    const count = () => {
      arrived += 1;
      runInAction(() => lessonDownloads.running.set(lessonId, Math.round((arrived / loads.length) * 100)));
    };
    const outcomes = await Promise.allSettled(loads.map((load) => load.then(count)));
    const failed = outcomes.find((outcome) => outcome.status === "rejected");
    if (failed) throw failed.reason;
  }

  private saveListDownloadLesson(lessonId: string, videos: string[], addresses: string[]): Promise<void> {
    return inTurn(async () => {
      const { lesson = {} } = await this.readList();
      const brought = Object.values(lesson).flatMap(({ broughtVideos = [] }) => broughtVideos);
      const broughtVideos = videos.filter((id) => brought.includes(id) || !this.loaders.hasVideo(id));
      const listDownload = [...videos, ...addresses];
      await this.saveList({ lesson: { ...lesson, [lessonId]: { listDownload, broughtVideos } } });
    });
  }

  /** The lesson is gone even when one of its files could not be deleted. */
  private async deleteFiles(
    { listDownload, broughtVideos = [] }: LessonFiles,
    others: Readonly<Record<string, LessonFiles>>,
  ): Promise<void> {
    const own = Object.entries(others)
      .filter(([id]) => this.isDownloaded(id) || lessonDownloads.running.has(id))
      .map(([, files]) => files);
    const needed = new Set(
      [...own, ...(await this.readListsOfOthers())].flatMap((files) => files.listDownload),
    );
    const isSpare = (file: string) => !needed.has(file);
    const spare = listDownload.filter(isSpare);
    const { deleteMedia, deleteVideo } = this.loaders;
    await Promise.all([
      ...[...getImgInString(spare), ...getAudioInString(spare)].map((address) => deleteMedia(address)),
      ...broughtVideos.filter(isSpare).map((id) => deleteVideo(id)),
    ]).catch((failure) => reportFailure(failure, "Files of a lesson"));
  }

  private async readList(): Promise<DownloadList> {
    return (await KeyValueStorage.getObject<DownloadList>(this.listKey)) ?? {};
  }

  /** The files belong to the device, the lists to its learners. */
  private async readListsOfOthers(): Promise<LessonFiles[]> {
    const isOfOther = (key: string) =>
      key.startsWith(`${KeyStorage.SAVED_LIST_DOWNLOAD_LESSON}_`) && key !== this.listKey;
    const keys = (await storage.getKeys()).filter(isOfOther);
    const lists = await Promise.all(keys.map((key) => KeyValueStorage.getObject<DownloadList>(key)));
    return lists.flatMap((list) => Object.values(list?.lesson ?? {}));
  }

  private async saveList(downloadList: DownloadList): Promise<void> {
    await KeyValueStorage.saveObj(this.listKey, downloadList);
  }

  private get listKey(): string {
    return `${KeyStorage.SAVED_LIST_DOWNLOAD_LESSON}_${this.screen.rootStore.userStore.existingCurrentUser.userId}`;
  }

  /** What is downloaded differs between devices, so the row is never uploaded. */
  private async saveIds(ids: DownloadedIds): Promise<void> {
    const settings = { [UserExtraDataName.COURSE_DOWNLOADED]: JSON.stringify(ids) };
    await saveUserSettings(this.screen.eventBus, settings, { isLocal: true });
  }

  private getSavedLesson(): Promise<SavedCourse> {
    return fetchSavedCourse(this.screen.eventBus, this.screen.rootStore.userStore);
  }

  private publishSaved(courseSaved: SavedCourse): void {
    this.screen.eventBus.publish(
      createAction(ActionType.UPDATE_SAVED_LESSON, { courseSaved, fromCourse: false }),
    );
  }
}
