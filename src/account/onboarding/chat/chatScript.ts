import { languageTable } from "@/core/config/languageTable";
import { nameLanguage } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";
import { languageStrings } from "@/state/settings/showLanguageMenu";
import { onboardingStrings } from "../onboardingStrings";
import { startLevels } from "../startLevels";
import type { QuickReplies, QuickReply, SentReply } from "./QuickReplies";

/** Puts the learner's own language first among languages, and marks it. */
export function sortNativeLang(languages: readonly QuickReply[], code?: string): readonly QuickReply[] {
  const own = languages.find(({ value }) => value === code);
  return own ? [{ ...own, active: true }, ...languages.filter((other) => other !== own)] : languages;
}

interface Situation {
  answers: OnboardingSetting;
  /** The language that the learner most likely speaks. */
  nativeLang: string;
}

/** What Tovi says. Made while it is drawn, since the first answer changes the language of all texts. */
export type ScriptMessage = (situation: Situation) => { text: string; quickReplies?: QuickReplies };

/** The last question leads out of the conversation. */
export const EXIT_KEY = "exit";
/** Asks for the less common languages: no answer yet. */
export const OTHER = "other";
/** What learners can like best. */
export const LIKES_VIDEOS = "type1";
export const LIKES_NEWS = "type2";
export type Exit = "lesson" | "start" | "suggest" | "signIn";

const SPOKEN = ["vi", "zh", "en", "es", "id", "ja", "ko", "th"];
/** The language of the courses and videos. It is on offer to everybody, also to those who named it as their own. */
export const TAUGHT = "en";
const LEARNED = ["en", "zh", "ja", "ko", "fr", "de", "es", "vi"];

const toReply = (code: string): QuickReply => ({
  value: code,
  title: languageTable.find((language) => language.code === code)?.globalName ?? code,
});

const askNative: ScriptMessage = ({ nativeLang }) => {
  const own = languageTable.some(({ code }) => code === nativeLang) ? [nativeLang] : [];
  const values = sortNativeLang([...new Set([...own, ...SPOKEN])].map(toReply), nativeLang);
  return {
    text: languageStrings.askOwn,
    quickReplies: {
      type: "radio",
      keyValue: "translationCode",
      defaultReplyValue: "native",
      values: [...values, { value: OTHER, title: onboardingStrings.otherLanguage }],
    },
  };
};

const askOtherNative: ScriptMessage = () => ({
  text: languageStrings.askOwn,
  quickReplies: {
    type: "radio",
    keyValue: "translationCode",
    defaultReplyValue: "native",
    values: languageTable.filter(({ code }) => !SPOKEN.includes(code)).map(({ code }) => toReply(code)),
  },
});

const askLanguage: ScriptMessage = ({ answers }) => ({
  text: onboardingStrings.askLanguage,
  quickReplies: {
    type: "radio",
    keyValue: "languageCode",
    defaultReplyValue: "language",
    values: LEARNED.filter((code) => code === TAUGHT || code !== answers.translationCode).map((code) => ({
      value: code,
      title: nameLanguage(code),
    })),
  },
});

const askLevel: ScriptMessage = () => ({
  text: onboardingStrings.askLevel,
  quickReplies: {
    type: "radio",
    keyValue: "level",
    defaultReplyValue: "level",
    values: startLevels.map(({ alias, getText }) => ({ value: alias, title: getText() })),
  },
});

const askStyle: ScriptMessage = () => ({
  text: onboardingStrings.askStyle,
  quickReplies: {
    type: "radio",
    keyValue: "typeLearning",
    values: [
      { value: LIKES_VIDEOS, title: strings.learningThroughWatchingVideos },
      { value: LIKES_NEWS, title: strings.learningThroughReadingNews },
      { value: "type3", title: onboardingStrings.playingWithWords },
    ],
  },
});

const askNext: ScriptMessage = ({ answers }) => ({
  text: onboardingStrings.askNext,
  quickReplies: {
    type: "radio",
    keyValue: EXIT_KEY,
    keepIt: true,
    values: [
      // The short lesson teaches English words.
      answers.languageCode === TAUGHT
        ? { value: "lesson", title: onboardingStrings.takeLesson }
        : { value: "start", title: strings.startNowSuggest },
      { value: "suggest", title: onboardingStrings.findForMe },
      { value: "signIn", title: onboardingStrings.haveAccount },
    ] satisfies (QuickReply & { value: Exit })[],
  },
});

export const opening: readonly ScriptMessage[] = [() => ({ text: onboardingStrings.hello }), askNative];

/** What follows an answer, by its value or by the default of its question. */
const followUps: Readonly<Record<string, readonly ScriptMessage[]>> = {
  [OTHER]: [askOtherNative],
  native: [askLanguage],
  language: [() => ({ text: onboardingStrings.materialIsEnglish }), askLevel],
  level: [askStyle],
  reminded: [askNext],
};

export function getFollowUps({
  value,
  keyValue,
  defaultReplyValue = "",
}: SentReply): readonly ScriptMessage[] {
  if (keyValue === "languageCode" && value === TAUGHT) return [askLevel];
  return followUps[value] ?? followUps[value.split("--", 1)[0] ?? ""] ?? followUps[defaultReplyValue] ?? [];
}
