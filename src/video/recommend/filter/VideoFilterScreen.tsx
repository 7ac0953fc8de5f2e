/*
 * Lets the learner narrow a video search by subtitle language, kind of subtitles and length. The
 * filter passed by the opener seeds an observable model, and taps on the choices change that model
 * through save. The opener hears of the edits when a top bar button passes the model's values to
 * saveSetting. The languages on offer come from the opener's parameters and the user's settings,
 * and the lengths from a shared table.
 */
import { action, observable, observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { SubType } from "@/core/enums/SubType";
import { nameLanguage } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import { constants } from "@/core/tables/constants";
import { getListMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../../browsing/browsingStrings";
import { ChoiceSection } from "../../browsing/filter/ChoiceSection";
import { describeLength } from "../../browsing/filter/describeLength";
import { recommendStrings } from "../recommendStrings";
import { ANY_LANGUAGE, createSubtitleFilter, type SubtitleFilter } from "./SubtitleFilter";

interface VideoFilterParams extends SubtitleFilter {
  /** The language that the learner learns. */
  langTarget: string;
  saveSetting(filter: SubtitleFilter): void;
}

/**
 * Adds this screen's parameters to the shared interface by declaration merging, so the entry is
 * keyed by the screen's name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.VIDEO_FILTER_SETTING_SCREEN]: VideoFilterParams;
  }
}

/**
 * The working copy of the filter while the screen is open. It has the fields of SubtitleFilter
 * itself, so the view can read them directly.
 */
class ObservableVideoFilterScreen extends ObservableScreen implements SubtitleFilter {
  @observable accessor langSub: string;
  /**
   * Observed by reference: replacing the array notifies observers, changing it in place does not.
   */
  @observableRef accessor typeSub: readonly SubType[];
  @observable accessor typeDuration: number;

  constructor({ langSub, typeSub, typeDuration }: SubtitleFilter) {
    super();
    this.langSub = langSub;
    this.typeSub = typeSub;
    this.typeDuration = typeDuration;
  }

  /**
   * Builds a plain object at each read, so what the opener receives does not follow later edits of
   * the model.
   */
  get values(): SubtitleFilter {
    return { langSub: this.langSub, typeSub: this.typeSub, typeDuration: this.typeDuration };
  }

  /**
   * Merges the given fields over the current ones, so { langSub: "vi" } leaves kinds and length
   * alone. As one action, it makes observers react after the last field is set.
   */
  @action save(values: Partial<SubtitleFilter>): void {
    Object.assign(this, values);
  }

  /**
   * Needs no action of its own, because save sets all three defaults within one.
   */
  clearAll(): void {
    this.save(createSubtitleFilter());
  }
}

/** Narrows a search by subtitles and length. "Done" and "Clear all" change it, and no other way of leaving does. */
export const VideoFilterScreenContainer = defineScreen({
  name: ScreenName.VIDEO_FILTER_SETTING_SCREEN,
  // The constructor picks the three filter fields out of the parameters, so langTarget and
  // saveSetting do not enter the model.
  model: ({ passedProps }) => new ObservableVideoFilterScreen(passedProps),
  topBar: ({ passedProps, navigatorDelegate, observableScreen }) => {
    // Reads the values at the time of the tap, so it hands over the latest edits, and then closes
    // the screen.
    const done = () => {
      passedProps.saveSetting(observableScreen.values);
      navigatorDelegate.dismissScreen();
    };
    // The model has to be reset before its values are read, or the opener would get the old
    // filter. The screen stays open, showing the defaults that have already been handed over.
    const clear = () => {
      observableScreen.clearAll();
      passedProps.saveSetting(observableScreen.values);
    };
    return new ObservableTitleTopBar({
      title: () => strings.videoFilter,
      left: new ObservableTopBarButton({
        testID: "SAVE_BTN",
        text: strings.Done,
        onPress: done,
      }),
      right: new ObservableTopBarButton({ testID: "SAVE_BTN", text: strings.clearAll, onPress: clear }),
    });
  },
  view: ({ passedProps, observableScreen, rootStore }) => {
    const { page } = usePalette();
    const { langSub, typeSub, typeDuration, screenLayout } = observableScreen;
    const { nativeLanguage } = rootStore.userStore.settings;
    // The set keeps the order of insertion, so "all" comes first, and it drops repeats: learned
    // "en" and native "vi" give three choices, while "en" for both gives two. Without it, two
    // choices would share a key.
    const languages = new Set([ANY_LANGUAGE, passedProps.langTarget, nativeLanguage ?? ""].filter(Boolean));
    // The value "all" stands for no single language, so it gets its own text before nameLanguage
    // is asked.
    const getName = (wanted: string) =>
      wanted === ANY_LANGUAGE ? recommendStrings.anyLanguage : nameLanguage(wanted);
    // Replaces the array, as the model needs to notice the change. From [tovi], a tap on youtube
    // saves [tovi, youtube], and a tap on tovi leaves an empty list, which is not saved, so the
    // last kind cannot be unchecked.
    const toggle = (type: SubType) => {
      const changed = typeSub.includes(type) ? typeSub.filter((other) => other !== type) : [...typeSub, type];
      // Without any kind, nothing could be found.
      if (changed.length > 0) observableScreen.save({ typeSub: changed });
    };
    return (
      <Screen
        testID="VIDEO_FILTER_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PageScrollView
          testID="FILTER_SEARCH"
          contentContainerStyle={{
            paddingHorizontal: getListMargin(screenLayout.width),
            paddingVertical: 16,
          }}
        >
          <ChoiceSection
            title={recommendStrings.subtitleLanguage}
            role="radio"
            choices={[...languages].map((language) => ({
              key: `LANGUAGE_${language}`,
              text: getName(language),
              isSelected: language === langSub,
              onPress: () => observableScreen.save({ langSub: language }),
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
              onPress: () => observableScreen.save({ typeDuration: row.id }),
            }))}
          />
        </PageScrollView>
      </Screen>
    );
  },
});

/**
 * Declared below the screen that uses it, which works because the view calls it when drawing,
 * after the module has loaded. Being a function, it also looks the texts up at each drawing.
 */
const getTypes = () => [
  [SubType.tovi, recommendStrings.checked] as const,
  [SubType.youtube, recommendStrings.automatic] as const,
];
