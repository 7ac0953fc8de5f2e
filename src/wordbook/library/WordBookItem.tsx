/*
 * Draws the card for the current word book: how many words wait for practice, and the button that
 * leads on. WordBookItem first decides from the observable model whether to show loading, a
 * failure, the invitation for a learner without words, or the card itself. The smaller components
 * get the same props, and presses go to the screen delegate, whose changes to the model and the
 * stores come back through the MobX observers. None of them keeps state of its own. PlayButtons is
 * no observer, so what changes reaches it as props.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import type { RootStores } from "@/core/store/RootStores";
import { formatNumber } from "@/core/strings/formatNumber";
import { formatString } from "@/core/strings/formatString";
import { nameSetWithin } from "@/core/strings/nameLanguage";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { skillTable } from "@/state/terms/skillTable";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getFlag } from "@/ui-framework/controls/getFlag";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { ShelfRow } from "@/ui-framework/lists/ShelfRow";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { categoryStrings } from "../categories/categoryStrings";
import { BookCover } from "./BookCover";
import { describePutAway } from "./describePutAway";
import { getOpenGoal } from "./getOpenGoal";
import { libraryStrings } from "./libraryStrings";
import { MyLibraryItem } from "./MyLibraryItem";
import type { MyLibraryScreenDelegate } from "./MyLibraryScreenDelegate";
import type { ObservableMyLibraryScreen } from "./ObservableMyLibraryScreen";

interface Props {
  observableScreen: ObservableMyLibraryScreen;
  screenDelegate: MyLibraryScreenDelegate;
  /**
   * The components here read globalVarStore, syncStore and setStore themselves; learningInfoStore
   * and userStore are passed on to getOpenGoal with the rest.
   */
  stores: Pick<RootStores, "globalVarStore" | "learningInfoStore" | "syncStore" | "setStore" | "userStore">;
  /** In a column of its own, with a large picture. */
  isTall: boolean;
}

/** What waits for practice in the current word book, and the way to it. */
export const WordBookItem = observer(function WordBookItem(props: Props) {
  const { observableScreen, screenDelegate, isTall } = props;
  const palette = usePalette();
  // Read during rendering, so that the observer tracks these values and draws again when one
  // changes.
  const { practice, hasWords, putAwayFilter, categoryListState } = observableScreen;
  // Without words the order of the checks matters. A missing list shows its own fetch state, with
  // pullRefresh as the way to try again. Only a list that is there can prove that there are no
  // words, and even then a running sync or fetch may still bring some.
  if (!hasWords) {
    if (!categoryListState.categoryList) {
      return <StateView state={categoryListState.fetchState} isLocal onAction={screenDelegate.pullRefresh} />;
    }
    // Without this step a learner on a new device would be told to add first words while their own
    // are still arriving.
    if (observableScreen.isFetching)
      return <StateView kind="loading" text={libraryStrings.fetching} isCompact />;
    // A failed sync is shown above the invitation and not in its place, so that the learner can
    // retry the download or start with new words.
    return (
      <>
        {props.stores.syncStore.hasFailed ? (
          <StateView
            kind="error"
            text={libraryStrings.notFetched}
            onAction={screenDelegate.downloadWords}
            isCompact
          />
        ) : null}
        <FirstWords {...props} />
      </>
    );
  }

  // Undefined means not counted yet, which is not the same as zero. With 3 due and 2 new words the
  // card shows 5.
  const words = practice ? practice.due + practice.new : undefined;
  // Strictly zero, so a card that is still counting does not claim that the work is done; it draws
  // blanks and, if the book can be played, offers the review.
  const isDone = words === 0;
  // Decides the words of praise: with an open goal the card says that none are left, without one
  // that all is reviewed. It also gives the points for the note and the next activity for the
  // button.
  const openGoal = getOpenGoal(props.stores);
  // The heading for a finished book depends on canPlay, since an empty book counts zero words as
  // well. The detail line marks its bold parts with asterisks: "a *3* b" splits into "a ", "3" and
  // " b", and the odd index 1 is drawn bold. Before the count, single spaces stand in for both
  // texts and hold their lines open. The buttons follow canPlay, then putAwayFilter, and adding a
  // word comes last.
  return (
    <Card testID="WORD_BOOK_CARD" style={styles.card}>
      <CardHeader {...props} />
      {isTall ? (
        <View style={[styles.stage, { backgroundColor: palette.tint }]}>
          <Picture source={isDone ? tovi.joy : tovi.studying} width={168} />
        </View>
      ) : null}
      <View style={styles.row}>
        <View style={styles.texts}>
          {isDone ? (
            <DefaultText kind="heading" style={{ color: palette.text }}>
              {observableScreen.canPlay
                ? openGoal
                  ? libraryStrings.noneLeft
                  : libraryStrings.allReviewed
                : putAwayFilter
                  ? describePutAway(putAwayFilter)
                  : libraryStrings.emptyBook}
            </DefaultText>
          ) : (
            <>
              <View style={styles.amount}>
                <DefaultText kind="number" style={{ color: palette.text }}>
                  {words === undefined ? " " : formatNumber(words)}
                </DefaultText>
                {words === undefined ? null : (
                  <DefaultText kind="listTitle" style={[styles.unit, { color: palette.text }]}>
                    {words === 1 ? libraryStrings.wordToReview : libraryStrings.wordsToReview}
                  </DefaultText>
                )}
              </View>
              <DefaultText style={[styles.detail, { color: palette.secondaryText }]}>
                {practice
                  ? formatString(
                      libraryStrings[skillTable[practice.skill].name],
                      formatNumber(practice.due),
                      formatNumber(practice.new),
                    )
                      .split("*")
                      .map((part, index) =>
                        index % 2 ? (
                          <DefaultText
                            key={part}
                            style={[styles.detail, styles.bold, { color: palette.text }]}
                          >
                            {part}
                          </DefaultText>
                        ) : (
                          part
                        ),
                      )
                  : " "}
              </DefaultText>
            </>
          )}
          {openGoal ? (
            <DefaultText testID="GOAL_NOTE" kind="note" style={{ color: palette.note }}>
              {formatString(libraryStrings.toGoal, formatNumber(openGoal.points))}
            </DefaultText>
          ) : null}
        </View>
        {isTall ? null : <Picture source={isDone ? tovi.joy : tovi.reading} width={68} />}
      </View>
      {observableScreen.canPlay ? (
        <PlayButtons {...props} isDone={isDone} next={openGoal?.next} />
      ) : putAwayFilter ? (
        <PutAwayButton {...props} />
      ) : (
        <>
          <Button
            testID="ADD_WORD_BTN"
            size={ButtonSize.X_LARGE}
            text={categoryStrings.addWord}
            onPress={screenDelegate.addWord}
          />
          <Button kind="text" text={strings.howToAddWord} onPress={screenDelegate.explainAddingWords} />
        </>
      )}
    </Card>
  );
});

/**
 * Shared by the card and FirstWords. Whether it opens the word book or the list for the whole
 * language is decided in showPutAwayWords.
 */
const PutAwayButton = ({ screenDelegate }: Props) => (
  <Button
    testID="PUT_AWAY_WORDS_BTN"
    kind="tinted"
    size={ButtonSize.LARGE}
    text={libraryStrings.showThem}
    onPress={screenDelegate.showPutAwayWords}
  />
);

/** What brings the day's goal nearer, where the words no longer do. */
const activities = new Map<KeyLearningType | undefined, "takeLesson" | "addWords" | "watchVideo">([
  [KeyLearningType.numLessions, "takeLesson"],
  [KeyLearningType.numWords, "addWords"],
  [KeyLearningType.numVideos, "watchVideo"],
]);

interface PlayProps extends Props {
  /**
   * Worked out by the card, so that picture, text and buttons agree on it.
   */
  isDone: boolean;
  /**
   * The kind of learning that the open goal asks for next, or undefined without an open goal.
   */
  next: KeyLearningType | undefined;
}

/** With nothing to review and the day's goal reached, the games are what is left to do. */
function PlayButtons({ screenDelegate, isDone, next }: PlayProps) {
  const main = { size: ButtonSize.X_LARGE };
  // The map has no entry for undefined, so no open goal and a kind without an activity both end up
  // without one.
  const activity = activities.get(next);
  // An activity counts only when no words are left. For example, numWords as the next kind gives
  // the button for adding words once the count is 0, but with 5 words waiting the review button
  // stays.
  if (isDone && !activity)
    return (
      <Button
        {...main}
        testID="GAME_MENU_BTN"
        text={libraryStrings.chooseGame}
        onPress={screenDelegate.showGameMenu}
      />
    );
  // The small menu button shares its testID with the single button above; the two are never drawn
  // together. Testing next as well narrows its type for goOnWithGoal.
  return (
    <View style={styles.buttons}>
      {isDone && activity && next ? (
        <Button
          {...main}
          testID="GOAL_BTN"
          text={libraryStrings[activity]}
          style={styles.play}
          onPress={() => screenDelegate.goOnWithGoal(next)}
        />
      ) : (
        <Button
          {...main}
          testID="PLAY_BTN"
          text={libraryStrings.reviewNow}
          style={styles.play}
          onPress={screenDelegate.playLastGame}
        />
      )}
      <IconButton
        testID="GAME_MENU_BTN"
        kind="tinted"
        size={52}
        icon="grid"
        label={libraryStrings.chooseGame}
        onPress={screenDelegate.showGameMenu}
      />
    </View>
  );
}

/**
 * An observer of its own, so a new daily limit or another word book redraws the header even if
 * nothing else on the card changes.
 */
const CardHeader = observer(function CardHeader(props: Props) {
  const { observableScreen, screenDelegate, stores } = props;
  const palette = usePalette();
  // With all word books together the name of the single active book would mislead, so a general
  // title takes its place, in the spoken label too.
  const name = observableScreen.isAllWb
    ? libraryStrings.allWordBooks
    : nameWordBook(observableScreen.wordBook?.categoryName ?? "");
  // Until a limit is chosen the bell stands alone, and the spoken label has a dash for the number.
  const { maxShowBadge } = stores.globalVarStore.dataStorage;
  return (
    <View style={styles.header}>
      <SetButton {...props} />
      <Touchable
        testID="WORD_BOOK_BTN"
        aria-label={formatString(libraryStrings.chooseWordBook, name)}
        style={styles.name}
        onPress={screenDelegate.goToWordBook}
      >
        <DefaultText numberOfLines={1} style={[styles.name_text, { color: palette.secondaryText }]}>
          {name}
        </DefaultText>
        <Feather name="chevron-down" size={20} color={palette.secondaryText} />
      </Touchable>
      <Touchable
        testID="DAILY_LIMIT_BTN"
        aria-label={`${libraryStrings.dailyLimit}: ${maxShowBadge ?? "–"}`}
        style={styles.limit}
        onPress={screenDelegate.showMaxShowBadge}
      >
        <Feather name="bell" size={18} color={palette.note} />
        {maxShowBadge ? (
          <DefaultText kind="label" style={{ color: palette.note }}>
            {maxShowBadge}
          </DefaultText>
        ) : null}
      </Touchable>
      <SyncMark {...props} />
    </View>
  );
});

/** Whether the account has all that is on this device. */
const SyncMark = observer(function SyncMark({ stores: { syncStore } }: Props) {
  const { note, success } = usePalette();
  // The keys are also names in libraryStrings, which gives each mark its spoken label. The const
  // assertion keeps the icon names as literals, as the icon component's types ask for.
  const marks = {
    saving: { name: "refresh-cw", color: note },
    notSaved: { name: "cloud-off", color: note },
    saved: { name: "check-circle", color: success },
  } as const;
  const outcome = syncStore.hasFailed ? "notSaved" : "saved";
  // A running sync takes precedence over an earlier failure: with hasFailed still true and the
  // state SYNCING, the mark says that it is saving.
  const state = syncStore.currentState === "SYNCING" ? "saving" : outcome;
  // The icon alone says nothing to a screen reader, so the wrapper is one accessible image with a
  // label.
  return (
    <View accessible role="img" aria-label={libraryStrings[state]}>
      <Feather {...marks[state]} size={18} />
    </View>
  );
});

/** The language that is learned, and the way to the others. */
const SetButton = observer(function SetButton({ stores, screenDelegate }: Props) {
  const { currentSet } = stores.setStore;
  // Without a current set there is neither a flag to draw nor a language to name.
  if (!currentSet) return null;
  return (
    <Touchable
      testID="SHOW_SET_SELECTION_MENU_BTN"
      aria-label={formatString(libraryStrings.chooseSet, nameSetWithin(currentSet))}
      style={styles.flag}
      onPress={screenDelegate.chooseSet}
    >
      <Picture source={getFlag(currentSet.learningCountryCode)} width={26} />
    </Touchable>
  );
});

/**
 * The most ready-made word books that the invitation shows.
 */
const FIRST_SETS = 6;

/** Before there is anything to practise. In a low window its button comes before the shelf, to be in view. */
const FirstWords = observer(function FirstWords(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { text } = usePalette();
  // The ready-made books are searched for when the word books turn out to hold no words, so they
  // may arrive after the first drawing.
  const { putAwayFilter, publicSetListState } = observableScreen;
  // Undefined items, before the search has answered, give an empty array and so no shelf. hasSets
  // is still true then, and only an answer with no items turns the button from the library to
  // adding a word.
  const firstSets = publicSetListState.items?.slice(0, FIRST_SETS) ?? [];
  // Some languages have no ready-made word books.
  const hasSets = publicSetListState.items?.length !== 0;
  // A low window also drops the picture, and the sentence moves up beside the flag.
  const isLow = isLowScreen(observableScreen.screenLayout);
  // Built once and placed either before or after the button below.
  const shelf =
    firstSets.length > 0 ? (
      <View style={styles.sets}>
        <ShelfRow testID="FIRST_SET_LIST" margin={16}>
          {firstSets.map((set) => (
            <MyLibraryItem
              key={set.name}
              width={116}
              title={set.name}
              onPress={() => screenDelegate.goToFirstSet(set)}
            >
              <BookCover image={set.image} name={set.name} width={116} height={76} />
            </MyLibraryItem>
          ))}
        </ShelfRow>
      </View>
    ) : null;
  // Words that exist but are put away change the sentence and add a button to show them; the
  // button for getting new words stays in either case.
  return (
    <Card testID="WORD_BOOK_CARD" style={[styles.card, styles.first]}>
      <View style={styles.corner}>
        <SetButton {...props} />
      </View>
      {isLow ? null : <Picture source={tovi.happy} width={112} />}
      <DefaultText kind="listTitle" style={[styles.sentence, isLow && styles.besideFlag, { color: text }]}>
        {putAwayFilter
          ? describePutAway(putAwayFilter)
          : hasSets
            ? libraryStrings.noWords
            : libraryStrings.noWordsNorSets}
      </DefaultText>
      {putAwayFilter ? <PutAwayButton {...props} /> : null}
      {isLow ? null : shelf}
      <Button
        testID="ADD_WORD_BTN"
        size={ButtonSize.LARGE}
        text={hasSets ? strings.wordBankLibraryCTA : categoryStrings.addWord}
        onPress={hasSets ? screenDelegate.goToLibraryScreen : screenDelegate.addWord}
      />
      {isLow ? shelf : null}
    </Card>
  );
});

/**
 * The stage is a circle because its radius of 106 is half of its 212 points. The play button takes
 * the width that the menu button leaves over. The corner lies outside the layout, so the flag does
 * not push the centred content aside; besideFlag keeps the sentence clear of it where no picture
 * stands between them.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  // The reach of its buttons lies over what follows.
  header: { zIndex: 1, minHeight: 28, flexDirection: "row", alignItems: "center", gap: 14 },
  name: { flex: 1, minHeight: 28, flexDirection: "row", alignItems: "center", gap: 6, borderRadius: 8 },
  name_text: { flexShrink: 1, fontWeight: "600" },
  limit: { height: 28, flexDirection: "row", alignItems: "center", gap: 6, borderRadius: 8 },
  stage: {
    width: 212,
    height: 212,
    borderRadius: 106,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    marginVertical: 12,
  },
  row: { flexDirection: "row", alignItems: "flex-end", gap: 8, marginBottom: 4 },
  texts: { flex: 1, gap: 4, paddingBottom: 4 },
  amount: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-end", columnGap: 10 },
  unit: { paddingBottom: 6, fontWeight: "700" },
  detail: { fontSize: 14, lineHeight: 20 },
  bold: { fontWeight: "600" },
  buttons: { flexDirection: "row", alignItems: "center", gap: 10 },
  play: { flex: 1 },
  flag: { height: 28, justifyContent: "center", borderRadius: 8 },
  corner: { zIndex: 1, position: "absolute", top: 16, left: 16 },
  first: { alignItems: "center", paddingVertical: 24, gap: 16 },
  sets: { alignSelf: "stretch" },
  besideFlag: { marginHorizontal: 32 },
  sentence: { maxWidth: 320, textAlign: "center" },
});
