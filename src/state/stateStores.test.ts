import { autorun } from "mobx";
import type { PayloadArgument } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { DisplayLanguageTrigger } from "@/core/enums/DisplayLanguageTrigger";
import { DownloadQueueType } from "@/core/enums/DownloadQueueType";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { DownloadType } from "@/core/enums/DownloadType";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { makeInitialState } from "@/core/store/makeInitialState";
import { getLanguage, setLanguage } from "@/core/strings/currentLanguage";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { SetBuilder } from "@/database/builders/SetBuilder";
import { UserBuilder } from "@/database/builders/UserBuilder";
import { DefaultRemoteConfig } from "@/database/models/RemoteConfigModel";
import type { LearningSet } from "@/database/models/SetModel";
import { storage } from "@/platform/storage";
import { stores } from "../stores";
import { idleDownload, ObservableDownloadState } from "./content/ObservableDownloadState";
import { ObservableQueueState } from "./download/ObservableQueueState";

function start() {
  const { rootStore, bus } = createTestCore({ stores });
  const publish = <Type extends ActionType>(type: Type, ...payload: PayloadArgument<Type>) =>
    bus.publish(createAction(type, ...payload));
  return {
    ...rootStore,
    publish,
    signIn: (userId = "ann") => publish(ActionType.USER__SIGN_IN_SUCCEEDED, { user: buildUser(userId) }),
    signOut: () => rootStore.reset(makeInitialState(rootStore.definitions)),
  };
}

const buildUser = (userId: string, extraData: object[] = []) =>
  new UserBuilder().build({ userId, username: userId, extraData: extraData as [] });
const buildSet = (fields: object): LearningSet => {
  const set = new SetBuilder().build("ann");
  return { ...set, setType: SetType.LANGUAGE, ...fields };
};

afterEach(async () => {
  for (const key of await storage.getKeys()) await storage.removeItem(key);
});

describe("the signed-in learner", () => {
  test("a saved setting reaches its readers, and only them", () => {
    const { publish, signIn, userStore } = start();
    signIn();
    const seen: unknown[] = [];
    const stop = autorun(() => seen.push(userStore.settings.gameSettings.soundEffects));
    const sounds = { gameMode: "", playWithSpeak: true, soundEffects: false };
    const rows = [
      { dataName: UserExtraDataName.GLOBAL_GAME_SETTINGS, dataValue: sounds },
      { dataName: UserExtraDataName.USER_NATIVE_LANGUAGE, dataValue: "vi" },
    ];
    publish(ActionType.USER__EDIT_SUCCEEDED, { user: buildUser("ann", rows), editedUser: {} });
    publish(ActionType.USER__EDIT_SUCCEEDED, {
      user: buildUser("ann", structuredClone(rows)),
      editedUser: {},
    });
    stop();
    expect(seen).toEqual([true, false]);
    expect(userStore.existingCurrentUser).toMatchObject({ nativeLanguage: "vi", displayName: "ann" });
  });

  test("a setting that nobody has chosen has its default, and can be told from a chosen one", () => {
    const { publish, signIn, signOut, userStore } = start();
    const defaults = { level: 1, favoriteTopic: [], timezone: ":", nativeLanguage: undefined };
    const level = { dataName: UserExtraDataName.USER_LEVEL, dataValue: 3 };
    expect(userStore.settings).toMatchObject(defaults);
    signIn();
    expect(userStore.settings).toMatchObject(defaults);
    expect(userStore.currentUser?.getSetting(UserExtraDataName.USER_LEVEL)).toBeUndefined();
    publish(ActionType.USER__EDIT_SUCCEEDED, { user: buildUser("ann", [level]), editedUser: {} });
    expect(userStore.settings.level).toBe(3);
    signOut();
    expect(userStore.settings.level).toBe(1);
  });

  test("an answer that comes after sign-out, or for somebody else, changes nobody", () => {
    const { publish, signIn, signOut, userStore } = start();
    signIn();
    signOut();
    publish(ActionType.USER__EDIT_SUCCEEDED, { user: buildUser("ann"), editedUser: {} });
    publish(ActionType.COIN__ADD_SUCCEEDED, { coin: 5 });
    expect(userStore.currentUser).toBeUndefined();
    signIn("bob");
    publish(ActionType.USER__FETCH_SUCCEEDED, { user: buildUser("ann") });
    expect(userStore.existingCurrentUser).toMatchObject({ userId: "bob", coin: undefined });
  });

  test("texts follow the chosen language; who has chosen none keeps the one in use", () => {
    const { publish, signIn, displayLanguageStore } = start();
    setLanguage(DisplayLanguage.ZH);
    signIn();
    expect([displayLanguageStore.displayLanguage, getLanguage()]).toEqual(["en", "zh"]);
    const dataValue = { trigger: DisplayLanguageTrigger.ALWAYS_VI };
    const row = { dataName: UserExtraDataName.GLOBAL_DISPLAY_LANGUAGE, dataValue };
    publish(ActionType.USER__EDIT_SUCCEEDED, { user: buildUser("ann", [row]), editedUser: {} });
    expect([displayLanguageStore.displayLanguage, getLanguage()]).toEqual(["vi", "vi"]);
  });
});

describe("sets", () => {
  test("active sets of terms are offered; lists of videos are found by kind or old name", () => {
    const { publish, setStore } = start();
    const setList = [
      buildSet({ setId: "en" }),
      buildSet({ setId: "old", setStatus: SetStatus.ARCHIVED }),
      buildSet({ setId: "seen", setType: SetType.WATCHED_LIST }),
      buildSet({ setId: "liked", setType: null, setName: "Favorite Video" }),
      buildSet({ setId: "gone", setType: SetType.FAVOURITE_COURSE_LIST, setStatus: SetStatus.DELETED }),
    ];
    publish(ActionType.SET__FETCH_ALL_SUCCEEDED, { setList });
    expect([...setStore.existingActiveSetList.keys()]).toEqual(["en"]);
    expect([setStore.watched, setStore.favorite, setStore.favoriteCourse].map((set) => set?.setId)).toEqual([
      "seen",
      "liked",
      undefined,
    ]);
  });

  test("an edit that names one setting keeps the others, for everybody who holds the set", () => {
    const { publish, setStore } = start();
    const extraData = [
      { dataName: SetExtraDataName.SET_VOICE_READER, dataValue: "Anna" },
      { dataName: SetExtraDataName.PLAY_AUDIO_FILL, dataValue: true },
    ];
    publish(ActionType.SET__ADD_SUCCEEDED, { set: buildSet({ setId: "en", setName: "Mine", extraData }) });
    publish(ActionType.SET__SELECT, { setId: "en" });
    const held = setStore.existingCurrentSet;
    const edited = [{ dataName: SetExtraDataName.PLAY_AUDIO_FILL, dataValue: false }];
    publish(ActionType.SET__EDIT_SUCCEEDED, {
      set: buildSet({ setId: "en", setName: "Mine", extraData: edited }),
    });
    expect(held).toMatchObject({ setName: "Mine", voiceReader: "Anna", playAudioFill: false });
    expect(setStore.existingCurrentSet).toBe(held);
  });

  test("the learning language is the stored one, as long as the server teaches it", () => {
    const { publish, setStore } = start();
    const set = buildSet({ setId: "zh", learningLanguageCode: "zh-CN" });
    publish(ActionType.SET__ADD_SUCCEEDED, { set });
    publish(ActionType.SET__SELECT, { setId: "zh" });
    const { existingCurrentSet } = setStore;
    expect(existingCurrentSet.learningLanguageCode).toBe("zh");
    const teach = (languageCode: string, countryCode: string) =>
      publish(ActionType.REMOTE_CONFIG__FETCH_SUCCEEDED, {
        remoteConfig: {
          ...DefaultRemoteConfig,
          languages: [{ languageCode, countryCode, fullName: "" }],
          supportedLanguagePairs: [],
        },
      });
    teach("zh", "CN");
    expect(existingCurrentSet).toMatchObject({ learningLanguageCode: "zh", learningCountryCode: "CN" });
    teach("en", "US");
    expect(existingCurrentSet).toMatchObject({ learningLanguageCode: "en", learningCountryCode: "US" });
  });
});

describe("the daily goal", () => {
  const yesterday = (point: number) => ({ dayNum: "2025-02-28", point, curStreak: 4 });

  test.each([
    [[{ dayNum: "2025-03-01", point: 10 }], 9],
    [[yesterday(1500)], 4],
    [[yesterday(1499)], 0],
    [[], 0],
  ])("with the days %j the streak is %i", (dailyInfos, streak) => {
    const { publish, learningInfoStore } = start();
    Object.assign(learningInfoStore.learningState, {
      timeServer: "2025-03-01 08:00:00",
      curStreak: 9,
      dailyInfos,
    });
    publish(ActionType.LEARNING__SAVE_LAST_VIEW_DAILYGOAL);
    expect(learningInfoStore.learningState.curStreak).toBe(streak);
  });

  test("the record last seen stands still while the day goes on, and nobody inherits it", () => {
    const { publish, signOut, learningInfoStore } = start();
    const { learningState } = learningInfoStore;
    Object.assign(learningState, {
      timeServer: "2025-03-01 08:00:00",
      totalPoint: 70,
      dailyInfos: [{ dayNum: "2025-03-01", point: 10 }],
    });
    publish(ActionType.LEARNING__SAVE_LAST_VIEW_DAILYGOAL);
    Object.assign(learningState.getCurDailyInfo() ?? {}, { point: 99 });
    expect(learningInfoStore).toMatchObject({ dailyInfoLastView: { point: 10 }, totalPointLastView: 70 });
    signOut();
    expect(learningInfoStore).toMatchObject({ dailyInfoLastView: undefined, totalPointLastView: 0 });
  });
});

test("searched texts wait for their learner, and nobody else sees them", async () => {
  const { publish, signIn, signOut, historySearchStore } = start();
  signIn("ann");
  await whenIdle();
  for (const text of ["cat", "dog", "cat"]) publish(ActionType.HISTORY__SEARCH, { text });
  expect(historySearchStore.history).toEqual(["cat", "dog"]);
  signOut();
  expect(historySearchStore.history).toEqual([]);

  const restarted = start();
  restarted.publish(ActionType.APP__INITIALIZE_SUCCEEDED);
  await whenIdle();
  expect(restarted.historySearchStore.history).toEqual(["cat", "dog"]);

  signIn("ann");
  await whenIdle();
  expect(historySearchStore.history).toEqual(["cat", "dog"]);
  signOut();
  signIn("bob");
  await whenIdle();
  expect(historySearchStore.history).toEqual([]);
  expect(await storage.getItem("saveHistorySearch")).toBeNull();
});

test("an account that signs in again moves to the front of the login history", async () => {
  const { publish, signIn, userStore } = start();
  for (const name of ["ann", "bob", "ann"]) {
    signIn(name);
    publish(ActionType.HISTORY__SAVE_LOGIN, { user: userStore.existingCurrentUser });
    // The history is ordered by time.
    const savedAt = Date.now();
    await until(() => Date.now() > savedAt);
  }
  const restarted = start();
  restarted.publish(ActionType.APP__INITIALIZE);
  await whenIdle();
  expect(restarted.historyLoginStore.histories.map(({ userId }) => userId)).toEqual(["ann", "bob"]);
});

test("translations are kept for everybody, the stored ones beside the new", async () => {
  await storage.setItem("saveTranCache", '[["a","1"],["b","2"]]');
  const { publish, signOut, translateCacheStore } = start();
  translateCacheStore.transCache.set("b", "3");
  publish(ActionType.TRANSLATE__CACHE_SAVE);
  await whenIdle();
  signOut();
  const joined = [
    ["a", "1"],
    ["b", "3"],
  ];
  expect([...translateCacheStore.transCache]).toEqual(joined);
  expect(JSON.parse((await storage.getItem("saveTranCache")) ?? "")).toEqual(joined);
});

test("downloads stay listed while their files lie on the device, but nobody inherits the queue", async () => {
  const { publish, signIn, signOut, downloadStore } = start();
  const build = (_id: string, status: DownloadStatusType, type = DownloadType.VIDEO) =>
    new ObservableDownloadState({
      _id,
      uri: "",
      type,
      download: { ...idleDownload, status },
      videoInfo: { _id, title: _id },
    });
  publish(ActionType.APP__INITIALIZE_SUCCEEDED);
  await whenIdle();
  const queued = { _id: "v1", uri: "", type: DownloadQueueType.VIDEO, videoInfo: null, time: 1 };
  for (const _id of ["v1", "v2"]) {
    downloadStore.downloadQueueList.set(_id, new ObservableQueueState({ ...queued, _id }));
  }
  downloadStore.put(build("v3", DownloadStatusType.Downloading));
  downloadStore.put(build("v4", DownloadStatusType.DownloadDelete));
  const finished = [
    build("v1", DownloadStatusType.Downloaded),
    build("dictionary", DownloadStatusType.Downloaded, DownloadType.GENERAL_DICTIONARY),
  ];
  for (const downloadData of finished) {
    publish(ActionType.DOWNLOAD__GENERAL_DOWNLOAD_SUCCEEDED, { downloadData });
  }
  expect([...downloadStore.downloadQueueList.keys()]).toEqual(["v2"]);
  signOut();
  expect([downloadStore.downloadQueueList.size, downloadStore.downloadList.size]).toEqual([0, 0]);
  signIn("bob");
  await whenIdle();
  expect(downloadStore.downloadState.isDownloaded).toBe(true);
  expect(downloadStore.getListVideo.map(([id, { download }]) => [id, download.status])).toEqual([
    ["v3", DownloadStatusType.Error],
    ["v1", DownloadStatusType.Downloaded],
  ]);
});

describe("courses", () => {
  const buildCourse = (id: number) => ({ course: { id, title: `Course ${id}` }, units: [] });
  const buildProgress = (point: number) => ({
    7: { isFinish: false, isStart: true, point, lessonProgress: {} },
    finishedShortCut: [{ indexGroup: 0, isFinalExam: true }],
    courseTime: 60,
  });

  test("progress that arrives late belongs to its own course", () => {
    const { publish, courseStore } = start();
    publish(ActionType.NEW_COURSE__LOAD_FROM_FILE, { data: buildCourse(1) });
    publish(ActionType.NEW_COURSE__BY_ID_FETCH_SUCCEEDED, { data: { error: true } });
    expect(courseStore.courseDetail?.title).toBe("Course 1");
    const save = (courseId: string, point: number) =>
      publish(ActionType.COURSE_GAME__PROGRESS_FETCH_SUCCEEDED, {
        courseId,
        courseProgress: buildProgress(point),
      });
    save("1", 10);
    save("2", 20);
    expect(courseStore.courseProgress.get("7")?.point).toBe(10);
    publish(ActionType.NEW_COURSE__LOAD_FROM_FILE, { data: buildCourse(2) });
    expect(courseStore).toMatchObject({ isPassFinalTest: true, courseTime: 60 });
    expect(courseStore.courseProgress.get("7")?.point).toBe(20);
    publish(ActionType.NEW_COURSE__LOAD_FROM_FILE, { data: buildCourse(3) });
    expect([courseStore.courseProgress.size, courseStore.isPassFinalTest]).toEqual([0, false]);
  });
});
