import dayjs from "dayjs";
import "dayjs/locale/vi.js";
import "dayjs/locale/zh-cn.js";
import relativeTime from "dayjs/plugin/relativeTime.js";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";

const LOCALES = {
  [DisplayLanguage.EN]: "en",
  [DisplayLanguage.VI]: "vi",
  [DisplayLanguage.ZH]: "zh-cn",
};

dayjs.extend(relativeTime, {
  // The first whose unit, rounded, is at most `r`; a count of one takes the form before it. That one month is
  // never reached by itself leaves it to the calendar, not to a number of days.
  thresholds: [
    { l: "s", r: 44, d: "second" },
    { l: "m", r: 89 },
    { l: "mm", r: 44, d: "minute" },
    { l: "h", r: 89 },
    { l: "hh", r: 21, d: "hour" },
    { l: "d", r: 35 },
    { l: "dd", r: 25, d: "day" },
    { l: "M", r: -1 },
    { l: "MM", r: 10, d: "month" },
    { l: "y", r: 17 },
    { l: "yy", d: "year" },
  ],
});

const shortForms = {
  future: "in %s",
  past: "%s ago",
  // The library takes a function here, which its types don't know.
  s: ((_count: number, withoutSuffix: boolean) =>
    withoutSuffix ? "now" : "a few seconds") as unknown as string,
  m: "1m",
  mm: "%dm",
  h: "1h",
  hh: "%dh",
  d: "1d",
  dd: "%dd",
  M: "1mo",
  MM: "%dmo",
  y: "1y",
  yy: "%dy",
};
dayjs.locale({ ...dayjs.Ls.en!, name: "en-short", relativeTime: shortForms }, undefined, true);

/** Vietnamese and Chinese have short forms of their own. For "in 3 hours" the library says "within 3 hours". */
function mendLocale(name: string, future: string, now: string, [m, h, d, M, y]: readonly string[]): void {
  const locale = dayjs.Ls[name]!;
  Object.assign(locale.relativeTime, { future });
  const units = Object.entries({ m, h, d, M, y }).flatMap(([key, unit]) => [
    [key, `1${unit}`],
    [key + key, `%d${unit}`],
  ]);
  const relativeTime = { ...locale.relativeTime, ...Object.fromEntries(units), s: now };
  dayjs.locale({ ...locale, name: `${name}-short`, relativeTime }, undefined, true);
}
mendLocale("vi", "%s nữa", "vài giây", [" phút", " giờ", " ngày", " thg", " năm"]);
mendLocale("zh-cn", "%s后", "几秒", ["分钟", "小时", "天", "个月", "年"]);

/** "in 3 days" in the display language; "in 3d" in the short form, "3 days" and "3d" without the suffix. */
export function timeFromNow(date: Date, isShortForm = false, withoutSuffix = false): string {
  const text = dayjs(date)
    .locale(LOCALES[getLanguage()] + (isShortForm ? "-short" : ""))
    .fromNow(withoutSuffix);
  // "A day" stands beside others, such as "4 hours": it needs a figure too.
  return text.replace(/(?<=^| )(?:an?|một) (?!few)/, "1 ");
}
