/*
 * Lets an advanced learner choose between videos and news, as two cards that act as one radio
 * group. A press goes to the delegate, which sets selectedIndex in the model; the observer then
 * redraws the cards with the new mark. The choice stays in the model until one of the screen's
 * buttons makes the delegate store it with the answers.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { SuggestPageProps } from "./OnboardingSuggestCourseScreenDelegate";

/** Who knows a lot already chooses what to learn from. */
export const AdvancedPage = observer(function AdvancedPage(props: SuggestPageProps) {
  // The model is taken whole and its field is read further down during the render, which is how
  // the observer comes to follow it.
  const { observableScreen, screenDelegate } = props;
  const { surface, text, secondaryText, accentText, outline } = usePalette();
  // The order is part of the meaning: a card's place is compared with selectedIndex, where 0
  // stands for videos and 1 for news. Swapping the two entries would mark the card that was not
  // pressed.
  const choices = [
    {
      testID: "VIDEO_BTN",
      picture: Images.VIDEO_IMG,
      label: strings.learningThroughWatchingVideos,
      onPress: screenDelegate.selectVideo,
    },
    {
      testID: "NEWS_BTN",
      picture: Images.NEWS_IMG,
      label: strings.learningThroughReadingNews,
      onPress: screenDelegate.selectNews,
    },
  ];
  return (
    <View style={styles.page}>
      <View style={styles.heading}>
        <Picture source={Images.MASCOT_SUPER_MAN} width={96} />
        <View style={styles.texts}>
          <DefaultText style={{ color: secondaryText }}>{strings.yourLevelOnKest}</DefaultText>
          <DefaultText role="heading" kind="title" style={{ color: accentText }}>
            {strings.advancedDesc}
          </DefaultText>
        </View>
      </View>
      <DefaultText kind="heading" style={{ color: text }}>
        {strings.whichLearningStyle}
      </DefaultText>
      <View role="radiogroup" style={styles.choices}>
        {choices.map(({ testID, picture, label, onPress }, index) => {
          // One number holds the choice, so exactly one card is marked at a time. After selectNews
          // it is 1: the card at 0 loses its mark and the card at 1 gets it. One is marked from
          // the start too, as the model sets the number when it is made.
          const isSelected = observableScreen.selectedIndex === index;
          return (
            <Touchable
              key={testID}
              testID={testID}
              role="radio"
              aria-checked={isSelected}
              aria-label={label}
              shrinks
              style={[
                styles.choice,
                { backgroundColor: surface, borderColor: isSelected ? accentText : outline },
              ]}
              onPress={onPress}
            >
              <Picture source={picture} fit="cover" style={styles.picture} />
              <View style={styles.row}>
                <DefaultText kind="name" style={[styles.label, { color: text }]}>
                  {label}
                </DefaultText>
                <ChoiceMark role="radio" isSelected={isSelected} />
              </View>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
});

/**
 * The cards share the row equally through flex. Their border is 2 wide whether chosen or not, so a
 * choice changes the colour and moves nothing. Hidden overflow cuts the picture to the round
 * corners.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: "center", gap: 16 },
  heading: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flexShrink: 1 },
  choices: { flexDirection: "row", gap: 12 },
  choice: { flex: 1, borderWidth: 2, borderRadius: corners.card, overflow: "hidden" },
  picture: { width: "100%", height: 120 },
  row: { flexDirection: "row", alignItems: "center", gap: 8, padding: 12 },
  label: { flex: 1 },
});
