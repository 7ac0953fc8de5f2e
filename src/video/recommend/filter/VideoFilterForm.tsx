/*
 * Draws the choices of the subtitle filter: language, kinds of subtitles and length. It keeps no
 * state of its own: each section marks its choices from the model, a tap goes to the model's save,
 * and the observer then redraws with the new values. Handing the result to the opener is left to
 * the screen around it.
 */
import { observer } from "mobx-react-lite";
import { ScrollView } from "react-native";
import { languageTable } from "@/core/config/languageTable";
import { SubType } from "@/core/enums/SubType";
import { constants } from "@/core/tables/constants";
import { browsingStrings } from "../../browsing/browsingStrings";
import { ChoiceSection } from "../../browsing/filter/ChoiceSection";
import { describeLength } from "../../browsing/filter/describeLength";
import { recommendStrings } from "../recommendStrings";
import type { ObservableVideoFilterScreen } from "./ObservableVideoFilterScreen";
import { ANY_LANGUAGE } from "./SubtitleFilter";

/**
 * The languages must not contain "all", because the form puts that choice first itself and a
 * second one would repeat the key LANGUAGE_all.
 */
interface Props {
  model: ObservableVideoFilterScreen;
  /** The languages that the learner learns and speaks. */
  languages: readonly string[];
  margin: number;
}

/**
 * Built at each call, so the texts are looked up while drawing and not when the module loads.
 */
const getTypes = () => [
  [SubType.tovi, recommendStrings.checked] as const,
  [SubType.youtube, recommendStrings.automatic] as const,
];

export const VideoFilterForm = observer(function VideoFilterForm({ model, languages, margin }: Props) {
  // Reading the fields during render is what subscribes the observer to them.
  const { langSub, typeSub, typeDuration } = model;
  // A code without a row in the table gets the text for any language, which is also how "all" is
  // named if the table does not list it.
  const getName = (wanted: string) =>
    languageTable.find(({ code }) => code === wanted)?.globalName ?? recommendStrings.anyLanguage;
  // Makes a new array, since the model tracks this field by reference. With both kinds chosen, a
  // tap on youtube saves [tovi]; a further tap on tovi would give an empty list, so nothing is
  // saved and tovi stays checked.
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
