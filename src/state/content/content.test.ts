/*
 * Checks that course, unit and download objects keep what they were built from. Courses and units
 * go from the server's keys to the app's and back through `toRaw`. The download test changes an
 * observable object in place and watches the computed value that follows it.
 */
import { runInAction } from "mobx";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { DownloadType } from "@/core/enums/DownloadType";
import { convertToObservableNewCourse } from "./convertToObservableNewCourse";
import { idleDownload, ObservableDownloadState } from "./ObservableDownloadState";
import { ObservableUnitCourse } from "./ObservableUnitCourse";

test("a course gives back the record of the server, with its sections", () => {
  const record = { id: 3, title: "Travel", updated_at: "2026-01-02", created_at: "2026-01-01", version: "2" };
  const shortcuts = [{ id: 1 }];
  const group = { title: "At the airport", image: "a.png", unitsOrder: [5, 6], isShortcut: true, shortcuts };
  // The second group has no `unitsOrder`, so its section must get the single row "loading" instead
  // of unit ids.
  const course = convertToObservableNewCourse({ ...record, groups: [group, { title: "Later" }] });

  expect(course.toRawOri()).toMatchObject({ _id: 3, lastUpdated: "2026-01-02", dateCreated: "2026-01-01" });
  const raw = course.toRaw();
  expect(raw).toMatchObject({ ...record, groups: [{ ...group, questions: shortcuts }, { title: "Later" }] });
  expect(raw).not.toHaveProperty("_id");
  expect(course.data).toMatchObject([
    { title: "At the airport", data: [5, 6], indexGroup: 0, questions: shortcuts },
    { title: "Later", data: ["loading"], indexGroup: 1 },
  ]);
  // A record without groups must give empty lists, not undefined.
  expect(convertToObservableNewCourse(record).toRaw()).toMatchObject({ groups: [], data: [] });
});

test("units count from 1, also in their record", () => {
  const lessons = { lessonOrder: [8], lessonList: [{ id: 8, name: "Hello", path: "/8" }] };
  const unit = new ObservableUnitCourse({ _id: 5, title: "Greetings", oriTitle: "Hi", index: 0, ...lessons });
  // `toEqual` passes over keys whose value is undefined, so the missing dates do no harm here.
  // `oriTitle` is left out of the record, and index 0 has become 1.
  expect(unit.toRaw()).toEqual({ id: 5, name: "Greetings", index: 1, ...lessons });
});

test("a download is on the device from the moment it has ended", () => {
  const state = new ObservableDownloadState({ _id: "", uri: "", type: DownloadType.VIDEO });
  expect(state.isDownloaded).toBe(false);
  runInAction(() => {
    state.download.status = DownloadStatusType.Downloaded;
  });
  expect(state.isDownloaded).toBe(true);
  // The state started from the shared `idleDownload`; its change must not reach that constant, or
  // later downloads would start as finished.
  expect(idleDownload.status).toBe(DownloadStatusType.DownloadIdle);
});
