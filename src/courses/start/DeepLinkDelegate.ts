/*
 * Turns addresses from the launch, the running app, notifications and the clipboard into pages of
 * the app. They meet in `_goDeepLink`, which picks a video, a collection or a course; notification
 * links that begin with "http" go to `LinkingDelegate` instead. Platform listeners are registered
 * once and look up the newest tab through `latest`, so a tab must call `init` before it receives
 * anything. Videos and collections are pushed as pages here, while courses go to the callback
 * given to `init`.
 */
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { KEY_NOTIFY } from "@/core/names/KEY_NOTIFY";
import { strings } from "@/core/strings/strings";
import { clipboard } from "@/platform/clipboard";
import { links } from "@/platform/links";
import { notifications } from "@/platform/notifications";
import type { OpenedNotification } from "@/platform/notifications/types";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { LinkingDelegate } from "@/ui-framework/delegates/LinkingDelegate";
import { parseDeepLink, parseRoute } from "./parseDeepLink";

type GoToCourse = (courseId: string, unitId?: string, lessonId?: string, flashCardIndex?: number) => void;

/**
 * In milliseconds, counted from the push of a page to the selection of the first tab beneath it.
 */
const TAB_DELAY = 500;

/** The Course tab that was mounted last. There is one set of listeners for the whole run, which leads to it. */
let latest: DeepLinkDelegate | undefined;

/**
 * The callbacks read `latest` when an event arrives, not when they are registered, so a tab
 * mounted later takes over without subscribing again. Subscribing per tab would open each link
 * several times.
 */
function listen(): void {
  links.subscribe((address) => latest?.handleOpenURL(address));
  notifications.subscribeOpened((notification) => latest?.openNotification(notification));
  latest?.initialLaunching();
}

/** Opens what notifications, addresses and the clipboard point to. */
export class DeepLinkDelegate {
  /**
   * Unset until `init`; a course link before that does nothing.
   */
  private goToCourseFromDeepLink?: GoToCourse;

  constructor(private readonly screen: Pick<ScreenTools, "dialogDelegate" | "navigatorDelegate">) {}

  init = (goToCourseFromDeepLink: GoToCourse): void => {
    this.goToCourseFromDeepLink = goToCourseFromDeepLink;
    // Has to be read before `latest` is replaced, or no tab would count as the first. `latest` in
    // turn must be set before `listen`, which uses it to fetch the launch address.
    const isFirst = !latest;
    latest = this;
    if (isFirst) listen();
  };

  openNotification = (notification: OpenedNotification): void => {
    this.selectFirstTab();
    this.deepLinkFromNoti(notification);
  };

  deepLinkFromNoti = ({ payload }: OpenedNotification): void => {
    const extra = toRecord(payload.extra);
    const pushExtra = toRecord(toRecord(payload.pushNotification).extra);
    const link = [payload.uri, extra.uri, pushExtra.uri].find((uri) => typeof uri === "string" && uri.trim());
    // Only kinds listed in KEY_NOTIFY are reported; any other value is logged as an empty text.
    const from = Object.values(KEY_NOTIFY).find((kind) => kind === extra.keyNoti) ?? "";
    const lessonId = from === KEY_NOTIFY.NOTIFY_ONE_KEY_LESSON ? String(extra.lessonId ?? "") : "";
    const content = payload.collapse_key ? "CTA" : "Reminded";
    RemoteLogger.logEvent("kest_daily_noti_open", { content, from, lessonId });

    const address = typeof link === "string" ? link.trim() : "";
    // The scheme decides, in capitals or not. Passing `content` on marks the link as coming from a
    // notification, so its video is counted.
    if (/^http/i.test(address)) this.openWebNoCheck(address);
    else this._goDeepLink(address, false, content);
  };

  initialLaunching = async (): Promise<void> => {
    // A failed read is treated like a start without a link, so the promise nobody awaits in
    // `listen` does not reject for it.
    const address = await links.takeLaunchAddress().catch(() => undefined);
    this.handleOpenURL(address ?? "");
  };

  handleOpenURL = (address: string): void => {
    if (address) RemoteLogger.logLink(address);
    this._goDeepLink(address);
  };

  /** `source` is there for links of notifications, whose videos are counted. */
  _goDeepLink = (link: string, keepTab = false, source?: string): void => {
    const target = parseDeepLink(link);
    // Whether a source is given matters here, not which one.
    if (target.kind === "video") this.goToURL(target.address, keepTab, source !== undefined);
    if (target.kind === "collection") this.goToCourseURL(target.address, keepTab);
    if (target.kind === "course") {
      const [courseId, unitId, lessonId, card] = target.ids;
      // The card arrives as text: "4" becomes 4. A missing card gives NaN and so undefined, and
      // "0" becomes undefined too.
      if (courseId) this.goToCourse(courseId, unitId, lessonId, Number(card) || undefined);
    }
  };

  goToURL = (address: string, keepTab = false, isCounted = false): void => {
    const target = parseRoute(address);
    if (!target) return;
    // Counted before the route is checked, so a notification link that ends in the not-found
    // dialog is in the figures as well.
    if (isCounted) RemoteLogger.logEvent("open_video_from_noti", { videoId: target.slug });
    if (!target.route) {
      this.showNotFound();
      return;
    }
    // The page fetches the rest, and tells when there is nothing.
    const video = convertToObservableVideoDetail({ _id: target.route });
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, { video, moreLikeThis: null });
    if (!keepTab) this.selectFirstTabLater();
  };

  /**
   * Has the same three outcomes as `goToURL`: nothing without a target, the dialog for an empty
   * route, otherwise a page.
   */
  goToCourseURL = (address: string, keepTab = false): void => {
    const target = parseRoute(address);
    if (!target) return;
    if (!target.route) {
      this.showNotFound();
      return;
    }
    const courseMiniDetail = { courseID: target.route };
    this.screen.navigatorDelegate.push(ScreenName.COURSE_DETAIL_SCREEN, { courseMiniDetail, nameBack: "" });
    if (!keepTab) this.selectFirstTabLater();
  };

  goToCourse: GoToCourse = (...target) => this.goToCourseFromDeepLink?.(...target);

  openVideoFromClipboard = async (): Promise<void> => this.gotoVideo(await clipboard.getText());

  /** Opens the first address in a text, if it is one of ours. */
  gotoVideo = (text: string): void => this._goDeepLink(/\S+:\/\/\S+/.exec(text)?.[0] ?? "", true);

  openWebNoCheck = (address: string): void => {
    void new LinkingDelegate(this.screen.dialogDelegate).openLink(address);
  };

  private showNotFound(): void {
    const error = { message: strings.Video_not_found };
    this.screen.dialogDelegate.showFailedDialog({ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR, error });
  }

  private selectFirstTab(): void {
    this.screen.navigatorDelegate.mergeOptions({ bottomTabs: { currentTabIndex: 0 } });
  }

  private selectFirstTabLater(): void {
    setTimeout(() => this.selectFirstTab(), TAB_DELAY);
  }
}

/**
 * Notification payloads have no fixed shape. Null, a text or a missing part becomes an empty
 * record, so nested reads such as `pushNotification.extra` give undefined instead of throwing.
 */
const toRecord = (value: unknown): Record<string, unknown> =>
  typeof value === "object" && value !== null ? (value as Record<string, unknown>) : {};
