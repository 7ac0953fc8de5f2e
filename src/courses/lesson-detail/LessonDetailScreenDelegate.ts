/*
 * Runs the lesson screen of one unit: it loads the practice video, opens lessons, finds the next
 * one and starts downloads. Progress comes from two sources, the passed params and the course
 * store, and is merged afresh whenever it is needed. An opened lesson receives nextLesson as a
 * callback, so control returns here at its end and leads to a later lesson or out of the unit. The
 * practice video is saved as a clip before its games open, and clipIds remembers which clips are
 * already there.
 */
import { observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { toFailure } from "@/core/actions/toFailure";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import type { CourseLesson } from "@/state/content/ObservableUnitCourse";
import type { LessonProgress } from "@/state/course/CourseProgressRecord";
import { cacheAudioFile } from "@/state/speech/cacheAudioFile";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { VideoDetailDelegate } from "@/video/catalogue/VideoDetailDelegate";
import { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import type { CutClip } from "@/video/clip-book/CutClip";
import { createLessonDownloadDelegate } from "../downloads/createLessonDownloadDelegate";
import { getAudioInString } from "../downloads/findMedia";
import type { LessonDownloadDelegate } from "../downloads/LessonDownloadDelegate";
import { getUnitLessons } from "../progress/getUnitLessons";
import type { LessonDetailParams } from "./LessonDetailParams";

/** The whole video as a clip of the unit's own, which has the same id each time. */
function createPracticeClip(unitId: string | number, video: VideoRecord) {
  const { _id, title, backdrop, image, duration, dialogLines } = video;
  const lines = formatDialogLines(dialogLines);
  // Unit 7 and video "v1" give the id "course_7_v1", which is how learnVideo recognises a clip
  // saved earlier. endSubIndex is the last line's index: 5 lines give 4, and no lines give -1. The
  // image uses ||, so an empty backdrop also falls back to the image.
  return {
    _id: `course_${unitId}_${_id}`,
    videoId: _id,
    title: title ?? "",
    clipStart: 0,
    clipEnd: 0,
    startTime: 0,
    endTime: 0,
    duration: duration ?? 0,
    firstLine: lines[0]?.transcript ?? "",
    startSubIndex: 0,
    endSubIndex: lines.length - 1,
    image: backdrop || image || "",
    isCutClip: false,
  } satisfies CutClip & Record<string, unknown>;
}

/**
 * Only the reference is tracked: a change inside the video goes unnoticed, so a new one has to be
 * assigned whole.
 */
export class ObservableLessonDetailScreen extends ObservableScreen {
  /** What the unit offers to watch. */
  @observableRef accessor video: VideoRecord | undefined;
}

/** Leads through the lessons of one unit. */
export class LessonDetailScreenDelegate {
  /** The ids of the clips that the learner has of the practice video. */
  private readonly clipIds = new Set<string>();
  /**
   * True while a clip is being saved, so that a second press on the video does not save and open
   * it twice.
   */
  private isAddingClip = false;
  readonly downloads: LessonDownloadDelegate;
  private readonly params: LessonDetailParams;
  private readonly clipBookDelegate: ClipBookDelegate;

  /**
   * The params are kept as they were at opening. Their lessonProgress therefore tells how the unit
   * stood then, which nextLesson relies on.
   */
  constructor(private readonly screen: OpenScreen<LessonDetailParams, ObservableLessonDetailScreen>) {
    const { eventBus, passedProps, rootStore } = screen;
    this.params = passedProps;
    this.clipBookDelegate = new ClipBookDelegate(eventBus, rootStore.setStore, rootStore.userStore);
    this.downloads = createLessonDownloadDelegate(screen);
  }

  readonly start = (): void => {
    const { item, unitCourse } = this.params;
    // Not awaited, so a lesson that is to open at once does not wait for the video.
    if (unitCourse.practiceVideo) void this.fetchVideoDetail(unitCourse.practiceVideo);
    if (item) this.goToLesson(item);
  };

  /** By lesson id: the newest that is known, else what the opener knew. */
  getProgressCourse(): Readonly<Record<string, LessonProgress>> {
    const { courseId, unitId, lessonProgress } = this.params;
    // The later spread wins, lesson by lesson: if the opener knew lesson 1 as open and the store
    // has it finished, the store's whole record is taken. A lesson the store lacks keeps the
    // opener's record.
    return { ...lessonProgress, ...getUnitLessons(this.screen.rootStore.courseStore, courseId, unitId) };
  }

  readonly goToLesson = (lesson: CourseLesson): void => {
    const { courseId, unitId, courseName, name, onBack, indexFlashCard } = this.params;
    // The sounds are fetched in the background while the lesson opens. The remote setting
    // hiddenCacheAudio switches this off.
    if (!get("hiddenCacheAudio")) void this.startCacheAudios(lesson);
    // The selection is published before the push, so listeners on the bus hear of the lesson
    // before its screen is asked for.
    this.screen.eventBus.publish(createAction(ActionType.COURSE__SELECT_LESSON, { lessonCourse: lesson }));
    this.screen.navigatorDelegate.push(ScreenName.LESSON_START_SCREEN, {
      name: lesson.name,
      unitDetail: lesson,
      lessonProgress: this.getProgressCourse()[lesson.id],
      onBack,
      nextLesson: this.nextLesson,
      courseId,
      unitId,
      courseName,
      unitName: name,
      isReview: false,
      indexFlashCard,
      lessonDataPlayGame: lesson,
    });
  };

  /** Opens the first lesson that is not finished, or the first of all. */
  readonly learnNow = (): void => {
    const progress = this.getProgressCourse();
    const { lessonList } = this.params;
    // With lesson 1 finished and 2 open, this picks 2; with both finished, it starts again at 1.
    // An empty list gives undefined, and nothing opens.
    const lesson = lessonList.find(({ id }) => !progress[id]?.isFinish) ?? lessonList[0];
    if (lesson) this.goToLesson(lesson);
  };

  /** Opens the next lesson that is left, or any when the whole unit is repeated; after the last, the next unit. */
  readonly nextLesson = (lessonId: string | number): void => {
    const { lessonList, lessonProgress, nextUnit, courseId, unitId } = this.params;
    const progress = this.getProgressCourse();
    // Judged by the progress at opening, not the newest. Say lesson 1 was open and 2 and 3 were
    // finished: once 1 is done the newest progress has all three finished, and judging by that
    // would lead through 2 and 3 again instead of on to the next unit.
    const isRepeated = lessonList.every(({ id }) => lessonProgress[id]?.isFinish);
    // Ids may be numbers or strings, so both sides are compared as text and 2 matches "2". An
    // unknown id leaves no later lessons and so ends the unit.
    const index = lessonList.findIndex(({ id }) => String(id) === String(lessonId));
    const later = index < 0 ? [] : lessonList.slice(index + 1);
    const next = later.find(({ id }) => isRepeated || !progress[id]?.isFinish);
    if (next) {
      this.goToLesson(next);
      return;
    }
    // This screen closes before the next unit opens, so units do not stack up. Without nextUnit it
    // just closes.
    this.screen.navigatorDelegate.dismissScreen();
    nextUnit?.(courseId, unitId);
  };

  readonly startDownload = (lesson: CourseLesson): Promise<void> =>
    this.downloads.startDownload(lesson, this.params.courseId, this.params.unitId);

  /** To the games with the video, which are this unit's own. */
  readonly learnVideo = async (): Promise<void> => {
    const { video } = this.screen.observableScreen;
    if (!video || this.isAddingClip) return;
    const clip = createPracticeClip(this.params.unitId, video);
    const { startSec, stopSec, duration: seconds } = video;
    // Spread after the video when the games open, so these values replace its own, and missing
    // bounds become 0.
    const range = { startSec: startSec ?? 0, stopSec: stopSec ?? 0, startSubIndex: 0, seconds };
    const open = () =>
      this.screen.navigatorDelegate.push(ScreenName.PROGRESS_GAME_SCREEN, {
        videoId: video._id,
        video: convertToObservableVideoDetail(video),
        videoDetail: { ...video, ...range, title: clip.title },
        source: "course",
        isCut: true,
        cutClipId: clip._id,
      });
    // A clip the learner already has is opened straight away, without being saved again.
    if (this.clipIds.has(clip._id)) {
      open();
      return;
    }
    this.isAddingClip = true;
    try {
      // The id is remembered and the games open only after the save has succeeded. After a failure
      // the dialog appears, and the next press tries to save again.
      await this.clipBookDelegate.addCutClip(clip, clip.title);
      this.clipIds.add(clip._id);
      open();
    } catch (caught) {
      this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
    } finally {
      this.isAddingClip = false;
    }
  };

  readonly leave = (): void => {
    if (this.params.backToRoot) this.screen.navigatorDelegate.resetToRoot();
    else this.screen.navigatorDelegate.dismissScreen();
  };

  /** The unit can do without it. */
  private async fetchVideoDetail(videoId: string): Promise<void> {
    const { observableScreen, rootStore } = this.screen;
    // A failed fetch is treated like a missing video: the screen stays as it is, without the
    // footer.
    const video = await new VideoDetailDelegate(rootStore).fetchVideoById(videoId).catch(() => undefined);
    if (!video) return;
    // After an await the code no longer runs inside an action, so the change to the observable is
    // wrapped in one.
    runInAction(() => {
      observableScreen.video = video;
    });
    for (const { _id } of (await this.clipBookDelegate.loadClipbookById(video._id)) ?? [])
      this.clipIds.add(_id);
  }

  /** The first question should not have to wait for its sound. */
  private async startCacheAudios({ id, path }: CourseLesson): Promise<void> {
    const { eventBus, rootStore } = this.screen;
    // Only a definite false stops the work; while the connection is still unknown, the fetch is
    // tried.
    if (rootStore.networkStore.isConnected === false) return;
    const lesson = await eventBus
      .request(ActionType.NEW_COURSE_LESSON__TO_PLAY_GAME_FETCH, { id, path })
      .catch(() => undefined);
    // The files are requested without waiting for one another, and each has its own catch, so one
    // that fails is reported and the rest go on.
    for (const address of getAudioInString(lesson?.data))
      cacheAudioFile(address).catch((failure) => reportFailure(failure, "Sound of a lesson"));
  }
}
