/*
 * Tests the keeping of videos against a local server: what a download brings and takes along, how
 * it goes on after its address has moved, which addresses count as files, and when the dictionary
 * is offered. All tests share one server, while open() opens the app for each test that needs it
 * and adds the sample video and a downloader on the same bus and stores.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { DownloadType } from "@/core/enums/DownloadType";
import { httpClient } from "@/core/request/httpClient";
import { networkError } from "@/core/request/networkError";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { until } from "@/core/testing/until";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { USER_ID } from "@/database/testing/createLearner";
import { files } from "@/platform/files";
import { idleDownload, ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { VideoApi } from "../catalogue/VideoApi";
import { findSource } from "../links/findSource";
import { SubtitleLoader } from "../subtitles/SubtitleLoader";
import { openVideoApp } from "../testing/openVideoApp";
import { findVideoFile } from "./findVideoFile";
import { OfflineVideoDelegate } from "./OfflineVideoDelegate";
import { VideoDownloader } from "./VideoDownloader";

/**
 * The server's catalogue must know this id, since open() takes the first result without a check.
 */
const videoId = "an-umbrella-for-two";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
  // Some tests provoke failures on purpose, and their reports are not wanted.
  setFailureReporter(() => {});
});
afterAll(() => server.close());
afterEach(() => jest.restoreAllMocks());

async function open() {
  const app = await openVideoApp(server);
  const [video] = await VideoApi.getVideosByIds([videoId]);
  return { ...app, video: video!, downloader: new VideoDownloader(app.bus, app.rootStore) };
}

test("a download brings its pictures, scenes, subtitles and the learner's progress, and takes them along when it goes", async () => {
  const { ask, signIn, signOut, rootStore, video, downloader } = await open();
  const { downloadStore } = rootStore;
  const progress = { quiz: { point: 10, isFinish: true } };
  // Saved before the download, which fetches the progress and keeps a copy on the device.
  await ask(ActionType.VIDEO_GAME__PROGRESS_SAVE, { videoId, progress });
  // The first key is that of the signed-in learner, the second that of another, whose progress
  // must survive the removal.
  const keys = [`CLIPBOOK_PROGRESS_${USER_ID}_${videoId}`, `CLIPBOOK_PROGRESS_bob_${videoId}`];
  await KeyValueStorage.saveObj(keys[1]!, []);
  await downloader.download(video);
  const { downloads } = downloader;
  // download() waits for the video but only queues the pictures, so the image has to be awaited by
  // itself.
  await until(() => downloads.isDownloaded(video.image!));

  // From here on requests fail, so whatever is found below comes from the device.
  jest.mocked(httpClient.request).mockRejectedValue(networkError());
  await signOut();
  await signIn();
  const scene = video.moreClips![0]!;
  // The subtitles were kept under the id of the video but are asked for by that of a scene, which
  // must find them in the download of its video.
  const getTranslation = () =>
    new SubtitleLoader(downloadStore).getLines(scene._id, { lang: "vi", name: "", auto: false });
  expect(await findSource(scene, downloadStore, jest.fn())).not.toEqual({ uri: scene.video?.file });
  expect((await getTranslation())[0]?.transcript).toContain("mưa");
  expect(await ask(ActionType.VIDEO_GAME__PROGRESS_FETCH, { videoId })).toEqual({
    videoId,
    cutClipId: "",
    progress,
  });

  const getKept = async () => (await Promise.all(keys.map(KeyValueStorage.getString))).map(Boolean);
  // Only the first deletion fails. Files go before progress in deleteById, so both keys are still
  // there, and a second call can finish the work.
  jest.spyOn(files, "delete").mockRejectedValueOnce(new Error("The file is in use."));
  await expect(downloader.deleteById(videoId)).rejects.toThrow();
  expect(await getKept()).toEqual([true, true]);
  await downloader.deleteById(videoId);
  expect(await getKept()).toEqual([false, true]);
  expect(await files.list(`documents/${videoId}`)).toEqual([]);
  expect(downloads.isDownloaded(video.image!)).toBe(false);
});

test("a download whose address has moved goes on from the new one", async () => {
  const { video, downloader } = await open();
  // This address fails and stays in the entry. resume tries it once more, then fetches the record,
  // finds a different address there and downloads from that one.
  await downloader.download({ ...video, video: { file: `${server.url}/media/videos/moved.mp4` } });
  const { downloads } = downloader;
  expect(downloads.isDownloaded(videoId)).toBe(false);
  await downloader.resume(downloads.getDownloadInfoById(videoId)!);
  expect(downloads.getDownloadInfoById(videoId)).toMatchObject({
    isDownloaded: true,
    uri: video.video?.file,
  });
});

// In the first case findVideoFile blanks yt, which leaves no address. The second belongs to a
// host, and the third ends in .m3u8, a stream.
test.each([{ yt: "abcdefghijk" }, { file: "https://vimeo.com/123" }, { file: "https://a.example/b.m3u8" }])(
  "only a file of our own is downloaded, not %j",
  (video) => expect(findVideoFile({ video })).toBe(""),
);

test("whoever keeps a video is offered the dictionary for its words, unless the video can't be had, or it is on the device", async () => {
  const { bus, rootStore, video } = await open();
  const dialogs = createFakeDialogs();
  const delegate = new OfflineVideoDelegate(
    createFakeScreen({ eventBus: bus, rootStore, dialogDelegate: dialogs }),
  );
  const { downloader } = delegate;
  const download = jest.spyOn(downloader.downloads, "downLoadDictionary").mockResolvedValue();
  // Lets the next download end at once in the given status, by putting such an entry into the
  // store. It holds for a single call.
  const end = (status: DownloadStatusType) =>
    jest.spyOn(downloader, "download").mockImplementationOnce(async () =>
      runInAction(() =>
        rootStore.downloadStore.put(
          new ObservableDownloadState({
            ...{ _id: videoId, uri: "", type: DownloadType.VIDEO },
            download: { ...idleDownload, status },
          }),
        ),
      ),
    );
  // An error does not count as begun, so the offer goes on waiting. The second save finds that
  // wait and adds none, hence exactly one question once the status is Downloaded.
  end(DownloadStatusType.Error);
  await delegate.save(video);
  expect(dialogs.confirm).not.toHaveBeenCalled();
  end(DownloadStatusType.Downloaded);
  await delegate.save(video);
  expect(dialogs.confirm).toHaveBeenCalledTimes(1);
  // Answers yes for the learner.
  jest.mocked(dialogs.confirm).mock.calls[0]![0].onConfirm?.();
  expect(download).toHaveBeenCalledTimes(1);

  // Now the dictionary counts as present. The video is in the store as Downloaded, so the wait is
  // met, but nothing is missing and the count stays at 1.
  jest.spyOn(downloader.downloads, "isDownloadedOrDownloading").mockReturnValue(true);
  await delegate.save(video);
  expect(dialogs.confirm).toHaveBeenCalledTimes(1);
});
