/*
 * Builds the language choices of the video settings: one for the subtitles, offered only when the
 * video has tracks, and one for the translation, which is there in either case. Both go through
 * the same helper, which turns tracks into keyed options and the picked key back into a track for
 * the delegate. The chosen tracks are read from the observable screen, so a pick comes back as a
 * new render.
 */
import { observer } from "mobx-react-lite";
import { languageTable } from "@/core/config/languageTable";
import { getLanguage } from "@/core/strings/currentLanguage";
import { formatString } from "@/core/strings/formatString";
import type { SubtitleTrack } from "../catalogue/VideoApi";
import type { DetailProps } from "../detail/VideoDetailScreenDelegate";
import { findTrack, isSameLanguage, NO_TRANSLATION, toChoice } from "../subtitles/chooseTracks";
import { Choice } from "./Choice";
import { playerSettingStrings as texts } from "./playerSettingStrings";

/**
 * A written and an automatic track may share a language, so the key tells them apart: "en" against
 * "en_AUTO".
 */
const getKey = ({ lang, auto }: SubtitleTrack) => (auto ? `${lang}_AUTO` : lang);

/**
 * A language missing from the table is shown by its bare code.
 */
const toTrack = (lang: string): SubtitleTrack => ({
  lang,
  name: languageTable.find(({ code }) => code === lang)?.globalName ?? lang,
  auto: false,
});

interface Offer {
  testID: string;
  title: string;
  offered: readonly SubtitleTrack[];
  selected: SubtitleTrack | undefined;
  choose(track: SubtitleTrack): void;
}

/** The languages of the two lines. */
export const LanguageSettings = observer(function LanguageSettings(props: DetailProps) {
  const { observableScreen, screenDelegate } = props;
  const { tracks, chosen } = observableScreen;
  const { nativeLanguage } = screenDelegate.subtitleDelegate.wanted;
  // The picked key comes from `offered` itself, so the search finds its track. With no track
  // selected, the key is empty.
  const choice = ({ testID, title, offered, selected, choose }: Offer) => (
    <Choice
      testID={testID}
      title={title}
      options={offered.map((track) => [
        getKey(track),
        track.auto ? formatString(texts.automatic, track.name) : track.name,
      ])}
      selected={selected ? getKey(selected) : ""}
      onSelect={(key) => choose(offered.find((track) => getKey(track) === key)!)}
    />
  );
  // Shaped like a track, so that choosing no translation takes the same path as choosing one.
  const none = { lang: NO_TRANSLATION, name: texts.none, auto: false };
  // The learner's own language is always there, and that of the app: a machine translates where nobody did.
  const byMachine = [...new Set([nativeLanguage, getLanguage(), chosen.translationLanguage])]
    .filter((lang) => lang && !findTrack(tracks, lang))
    .map(toTrack);
  // Translating a line into its own language is pointless, so tracks in the language of the
  // subtitles drop out here.
  const translations = [...tracks, ...byMachine].filter(({ lang }) => !isSameLanguage(lang, chosen.language));
  return (
    <>
      {tracks.length > 0
        ? choice({
            testID: "MAIN_LANGUAGE",
            title: texts.subtitles,
            offered: tracks,
            selected: chosen.main,
            choose: screenDelegate.chooseSubtitles,
          })
        : null}
      {choice({
        testID: "TRANSLATION",
        title: texts.translation,
        offered: [none, ...translations],
        selected:
          chosen.translation ?? (chosen.translationLanguage ? toTrack(chosen.translationLanguage) : none),
        choose: (track) => screenDelegate.chooseTranslation(toChoice(track)),
      })}
    </>
  );
});
