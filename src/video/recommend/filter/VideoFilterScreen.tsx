import "./VideoFilterParams";
import { observer } from "mobx-react-lite";
import { ScrollView } from "react-native";
import { languageTable } from "@/core/config/languageTable";
import { ScreenName } from "@/core/enums/ScreenName";
import { SubType } from "@/core/enums/SubType";
import { strings } from "@/core/strings/strings";
import { constants } from "@/core/tables/constants";
import { getListMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../../browsing/browsingStrings";
import { ChoiceSection } from "../../browsing/filter/ChoiceSection";
import { describeLength } from "../../browsing/filter/describeLength";
import { recommendStrings } from "../recommendStrings";
import { ObservableVideoFilterScreen } from "./ObservableVideoFilterScreen";
import { ANY_LANGUAGE } from "./SubtitleFilter";

interface Props {
  model: ObservableVideoFilterScreen;
  /** The languages that the learner learns and speaks. */
  languages: readonly string[];
  margin: number;
}

const getTypes = () => [
  [SubType.tovi, recommendStrings.checked] as const,
  [SubType.youtube, recommendStrings.automatic] as const,
];

const VideoFilterForm = observer(function VideoFilterForm({ model, languages, margin }: Props) {
  const { langSub, typeSub, typeDuration } = model;
  const getName = (wanted: string) =>
    languageTable.find(({ code }) => code === wanted)?.globalName ?? recommendStrings.anyLanguage;
  const toggle = (type: SubType) => {
    const changed = typeSub.includes(type) ? typeSub.filter((other) => other !== type) : [...typeSub, type];
    // Without any kind, nothing could be found.
    if (changed.length > 0) model.save({ typeSub: changed });
  };
  return (
    <ScrollView
      testID="FILTER_SEARCH"
      contentContainerStyle={{ paddingHorizontal: margin, paddingVertical: 16 }}
    >
      <ChoiceSection
        title={recommendStrings.subtitleLanguage}
        role="radio"
        choices={[ANY_LANGUAGE, ...languages].map((language) => ({
          key: `LANGUAGE_${language}`,
          text: getName(language),
          isSelected: language === langSub,
          onPress: () => model.save({ langSub: language }),
        }))}
      />
      <ChoiceSection
        title={recommendStrings.subtitles}
        role="checkbox"
        choices={getTypes().map(([type, text]) => ({
          key: `SUBTITLES_${type}`,
          text,
          isSelected: typeSub.includes(type),
          onPress: () => toggle(type),
        }))}
      />
      <ChoiceSection
        title={browsingStrings.length}
        role="radio"
        choices={constants.durList.map((row) => ({
          key: `LENGTH_${row.id}`,
          text: describeLength(row),
          isSelected: row.id === typeDuration,
          onPress: () => model.save({ typeDuration: row.id }),
        }))}
      />
    </ScrollView>
  );
});

/** Narrows a search by subtitles and length. "Done" and "Clear all" change it, and no other way of leaving does. */
export const VideoFilterScreenContainer = defineScreen({
  name: ScreenName.VIDEO_FILTER_SETTING_SCREEN,
  kind: "page",
  model: ({ passedProps }) => new ObservableVideoFilterScreen(passedProps),
  topBar: ({ passedProps, navigatorDelegate, observableScreen }) => {
    const done = () => {
      passedProps.saveSetting(observableScreen.values);
      navigatorDelegate.dismissScreen();
    };
    const clear = () => {
      observableScreen.clearAll();
      passedProps.saveSetting(observableScreen.values);
    };
    return new ObservableTitleTopBar({
      title: () => strings.videoFilter,
      left: new ObservableTopBarButton({
        testID: "SAVE_BTN",
        text: strings.Done,
        color: paint.accent,
        onPress: done,
      }),
      right: new ObservableTopBarButton({ testID: "SAVE_BTN", text: strings.clearAll, onPress: clear }),
    });
  },
  view: ({ passedProps, observableScreen, rootStore }) => {
    const { page } = usePalette();
    const { nativeLanguage } = rootStore.userStore.settings;
    const languages = new Set([passedProps.langTarget, nativeLanguage].filter((code) => Boolean(code)));
    return (
      <Screen
        testID="VIDEO_FILTER_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <VideoFilterForm
          model={observableScreen}
          languages={[...languages] as string[]}
          margin={getListMargin(observableScreen.screenLayout.width)}
        />
      </Screen>
    );
  },
});
