/*
 * Checks the clip book menu against a real word book database, with the menu, dialogs and
 * navigator faked. Each case presses items by test ID, waits for the message that reports the
 * change and then reads the stored terms back. The clip must have changed, while the word in the
 * book of the same name must not.
 */
import { ActionType } from "@/core/actions/ActionType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { createFake } from "@/core/testing/createFake";
import { until } from "@/core/testing/until";
import { selectTerms } from "@/database/queries/terms";
import { ENGLISH } from "@/database/testing/createLearner";
import { ObservableCategory } from "@/state/terms/ObservableCategory";
import { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import { BookNameDelegate } from "@/ui-framework/delegates/BookNameDelegate";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { hideMessage, shownMessage } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { openWordBook } from "../../testing/openWordBook";
import { CategoryActionMenuDelegate } from "./CategoryActionMenuDelegate";
import { VocabularyBulkEditDelegate } from "./VocabularyBulkEditDelegate";
import { WordBookEditDelegate } from "./WordBookEditDelegate";

const { ACTIVE, ARCHIVED, DELETED } = VocabularyStatus;

// A message left from an earlier case could otherwise satisfy the wait for the count before this
// case has changed anything.
beforeEach(hideMessage);

// The columns are the items to press in order, the status expected of the clip and the set it
// should end up in. The last case needs two presses, as moving opens a second menu.
test.each([
  [["ARCHIVE_TERMS_BTN"], ARCHIVED, "travel"],
  [["DELETE_TERMS_BTN"], DELETED, "travel"],
  [["RECATEGORIZE_TERMS_BTN", "MOVE_TO_CLIP_BOOK_songs"], ACTIVE, "songs"],
])(
  "%s of a clip book changes its clips, and leaves the word book of the same name alone",
  async (presses, status, setId) => {
    const { bus, rootStore, models, userDb } = await openWordBook();
    // Gives the clip book's set the name Fruit, so that only its ID tells it apart from the word
    // book.
    await bus.request(ActionType.SET__EDIT, { set: { setId: "travel", setName: "Fruit" } });
    const menu = createFake(ActionMenuDelegate, {});
    const navigator = createFakeNavigator();
    // The real edit delegates are used here, so a press goes through to the database. The fake
    // dialog confirms at once.
    const edits = new WordBookEditDelegate(
      rootStore.setStore,
      new VocabularyBulkEditDelegate(bus),
      createFake(SetSelectionMenuDelegate, {}),
      createFakeDialogs({ confirm: ({ onConfirm }) => onConfirm() }),
      navigator,
    );
    const clipBook = Object.assign(new ObservableCategory({ categoryName: "Fruit" }), { id: "travel" });
    new CategoryActionMenuDelegate(
      bus,
      rootStore.setStore,
      menu,
      edits,
      createFake(BookNameDelegate, {}),
      navigator,
    ).show(clipBook, {
      vocabularyStatus: ACTIVE,
      isClipbank: true,
    });
    for (const pressed of presses) {
      // Looks at the latest menu shown on each try. The second menu appears only after its clip
      // books have been fetched, so the search must be repeated until the item is there.
      const find = () => menu.show.mock.lastCall?.[0].items.find(({ testID }) => testID === pressed);
      await until(find);
      find()?.onPress();
    }
    // The message has to end in a count of 2, which also tells that the edit is finished.
    await until(() => /: 2$/.test(shownMessage.get()?.text ?? ""));

    // Asks for every status, since an archived or deleted term would be missed by a query for
    // active ones.
    const query = selectTerms({
      statuses: Object.values(VocabularyStatus),
      vocabularyIds: ["hotel", "apple"],
    });
    // "apple" is the control: it keeps its set and status in all cases.
    expect(await models.vocabularyModel.getVocabularyStates(userDb, query)).toMatchObject([
      { vocabularyId: "apple", setId: ENGLISH, vocabularyStatus: ACTIVE },
      { vocabularyId: "hotel", setId, vocabularyStatus: status },
    ]);
  },
);
