/*
 * Exercises the form for a term from opening to saving, with the real form state and delegates
 * behind fake dialogs, a fake navigator and a fake screen. The tests for a form alone get it from
 * openForm, act through the delegates and then read the same form state. Those for saving go
 * through openEditor, where requests travel over a bus to a VocabularySaga and the stored term is
 * read back. Much of what is checked is text: a term or a meaning holds its extra fields as
 * bracketed parts such as "[ipa: dɔg]", so order and line breaks in the expected strings matter.
 */
import { Keyboard } from "react-native";
import { ActionType } from "@/core/actions/ActionType";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { WordClass } from "@/core/enums/WordClass";
import { DefinitionBuilder } from "@/database/builders/DefinitionBuilder";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { ENGLISH } from "@/database/testing/createLearner";
import { getShownDefinitions, toDefinitionOrder } from "@/state/terms/definitionOrder";
import { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { VocabularySaga } from "@/wordbook/sagas/VocabularySaga";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { setTermImage } from "../detail/TermDetailScreenDelegate";
import { AddVocabularyFormDelegate } from "./AddVocabularyFormDelegate";
import { createDefinition } from "./createDefinition";
import { EditVocabularyDelegate } from "./EditVocabularyDelegate";
import { ExtraFieldDelegate } from "./ExtraFieldDelegate";
import { insertExtraField } from "./insertExtraField";
import { ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";
import { shownMeaning, shownTerm } from "./shownTexts";
import { VocabularyFormDelegate } from "./VocabularyFormDelegate";

const build = (vocabularyText: string, ...meanings: string[]) =>
  new VocabularyBuilder().build({ vocabularyText, definitions: meanings.map((meaning) => ({ meaning })) });
/**
 * Takes anything with definitions, so the same helper reads an open form, an ObservableVocabulary
 * and a plain object.
 */
const getMeanings = ({ definitions }: { definitions: readonly { meaning: string }[] }) =>
  definitions.map(({ meaning }) => meaning);

/**
 * Both delegates share the one form state, so a change made through `fields` is seen by `delegate`
 * and in `form`. Without a vocabulary the form is that of a new term and starts with one empty
 * definition.
 */
function openForm(vocabulary?: SavedTerm) {
  const observableScreen = new ObservableAddEditVocabularyScreen(vocabulary);
  const form = observableScreen.vocabularyFormState;
  const dialogDelegate = createFakeDialogs();
  const navigatorDelegate = createFakeNavigator();
  const screen = createFakeScreen({ observableScreen, dialogDelegate, navigatorDelegate });
  return {
    form,
    delegate: new VocabularyFormDelegate(screen),
    dialogs: dialogDelegate,
    navigator: navigatorDelegate,
    fields: new ExtraFieldDelegate(form),
  };
}

// The spy is set again before each test, so no test reaches the native keyboard.
beforeEach(() => void jest.spyOn(Keyboard, "dismiss").mockImplementation());

// The first pick keeps the id of the empty slot, so the slot is filled and not replaced. "[v] to
// follow" already starts with its word class and must not get a second "[v]".
test("picked definitions fill the empty slot, then follow it, with their word classes in front", () => {
  const { form, delegate } = openForm();
  const slot = form.definitions[0]?.definitionId;
  delegate.addDefinition({ meaning: "a dog", wordClasses: [WordClass.NOUN], source: "wiktionary" });
  delegate.addDefinition({ meaning: "[v] to follow", wordClasses: [WordClass.VERB], source: "" });
  delegate.addDefinition({ meaning: "con chó", wordClasses: [], source: "google" });
  expect(getMeanings(form)).toEqual(["[n] a dog", "[v] to follow", "con chó"]);
  expect(form.definitions[0]).toMatchObject({ definitionId: slot, wordClasses: [WordClass.NOUN] });
  // Goes from the last index to the first, because a deletion moves the later definitions down.
  // Deleting the last one that is left gives an empty slot, not an empty list.
  for (const index of [2, 1, 0]) delegate.deleteDefinition(index);
  expect(getMeanings(form)).toEqual([""]);
});

// A row holds the text, the side, the field, the caret within the field, and then the expected
// text and caret. In the first row "dog" and its line break take 4 characters, so caret 6 in the
// field becomes 10, just before the closing bracket. A field on the left starts the text, so its
// caret stays at 3. A line break or space that is already there is not doubled, and without a
// caret none comes back.
test.each([
  ["dog", "right", "[ipa: ]", 6, "dog\n[ipa: ]", 10],
  ["dog\n", "right", "[feminine]", undefined, "dog\n[feminine]", undefined],
  ["a dog", "left", "[n]", 3, "[n] a dog", 3],
  [" a dog", "left", "[n]", 3, "[n] a dog", 3],
] as const)(
  "in %j a field from the %s finds its place, and so does the caret",
  (text, side, field, cursor, ...expected) => {
    const [written, caret] = expected;
    expect(insertExtraField(text, side, field, cursor)).toEqual({ text: written, cursor: caret });
  },
);

test("a draft comes back into the form of its own term, as long as that is what it was", () => {
  const dog = build("dog", "con chó");
  const { form } = openForm(dog);
  // An untouched form has no draft, so there is nothing to store until something changes.
  expect(form.draft).toBeUndefined();
  form.vocabularyText = "dogs";
  form.setDefinitions([...form.definitions, createDefinition({ meaning: "bạn thân" })]);
  form.categoryName = "Pets";
  // It is stored as a text.
  const draft = JSON.parse(JSON.stringify(form.draft));

  // What the dictionary proposes is built anew each time.
  for (const term of [dog, build("dog", "con chó")]) {
    // The second term is built separately from the same texts, so a draft has to be matched by
    // what the term says and not by the object it came from.
    const again = openForm(term).form;
    expect(again.restore(draft)).toBe(true);
    expect([again.writtenText, ...getMeanings(again)]).toEqual(["dogs", "con chó", "bạn thân"]);
    expect(again.categoryName).toBe("Pets");
    expect(again.isChanged).toBe(true);
  }

  // Three forms must refuse the draft: one in which something has been typed already, one whose
  // term now has another text, and one for a new term. A refusal returns false and leaves the text
  // as it was.
  const written = openForm(dog).form;
  written.vocabularyText = "puppy";
  const changed = { ...dog, vocabularyText: "hound" };
  for (const other of [written, openForm(changed).form, openForm().form]) {
    const before = other.vocabularyText;
    expect([other.restore(draft), other.vocabularyText]).toEqual([false, before]);
  }
});

// The term and its only meaning are both empty, so two insertions and a look-up give three
// dialogs, no text and no light box.
test("a field that stands after the term waits for the term", () => {
  jest.useFakeTimers();
  const { form, delegate, dialogs, navigator } = openForm();
  delegate.addExtraFieldForTerm("right", "[ipa: ]", 6);
  delegate.addExtraFieldForDefinition(0, "right", "[note: ]", 7);
  delegate.lookUp();
  // Runs whatever was put off with a timer, so that a light box that opens late would be noticed
  // too.
  jest.runAllTimers();
  expect([form.vocabularyText, ...getMeanings(form)]).toEqual(["", ""]);
  expect(dialogs.show).toHaveBeenCalledTimes(3);
  expect(navigator.showLightBox).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test("each detail is changed in its place, and no other value of the text is lost", () => {
  const { form, fields } = openForm(
    build(
      "dog\n[ipa: dɔg]\n[ipa: dɒg]\n[note: ]",
      "[n] [v] a dog\n[example: Good dog!]\n[example: My dog]\n[startTime: 3]",
    ),
  );
  // The last argument of an update or a deletion picks one of several values of a field, counted
  // from 0; for a definition, the index of the definition stands before it.
  fields.updateExtraFieldTerm("term", "dogs");
  fields.updateExtraFieldDefinition("note", "formal", 0);
  // Writing a text back puts the first value of each field before the second values, which is why
  // the second ipa now follows the note, and the second example follows the start time.
  expect(form.vocabularyText).toBe("dogs\n[ipa: dɔg]\n[note: ]\n[ipa: dɒg]");
  expect(form.definitions[0]?.meaning).toBe(
    "[n] [v] a dog\n[example: Good dog!]\n[note: formal]\n[startTime: 3]\n[example: My dog]",
  );
  // Removes "Good dog!" and then "[v]", the second word class. The start time is gone afterwards
  // as well, while the second example moves up to be the first.
  fields.deleteExtraFieldDefinition("example", 0, 0);
  fields.deleteExtraFieldDefinition("wordClass", 0, 1);
  fields.deleteExtraFieldTerm("note", 0);
  fields.updateExtraFieldTerm("ipa", "dɑg", 1);
  expect(getMeanings(form)).toEqual(["[n] a dog\n[example: My dog]\n[note: formal]"]);
  expect(form.vocabularyText).toBe("dogs\n[ipa: dɔg]\n[ipa: dɑg]");
  // The new picture replaces the old one but is written at the end, behind the ipa.
  expect(setTermImage("dog\n[image: old.png]\n[ipa: dɔg]", "new.png")).toBe(
    "dog\n[ipa: dɔg]\n[image: new.png]",
  );
});

// What the inputs show and what the text holds may differ while the learner is typing. The lone
// "[" stays in the input but is left out of the text, as it would upset the bracketed fields; once
// "]" is typed, the pair is kept in both.
test("an input keeps a bracket that waits for its partner, and an empty word class; the text has neither", () => {
  const { form, fields } = openForm(build("two", "hai"));
  const definition = form.definitions[0]!;
  fields.openExtraFieldDefinition("wordClass", 0);
  fields.updateExtraFieldDefinition("example", "He said [sic", 0);
  expect(fields.getDefinition(definition).values).toMatchObject({
    wordClass: [""],
    example: ["He said [sic"],
  });
  expect(definition.meaning).toBe("hai\n[example: He said sic]");
  fields.updateExtraFieldDefinition("example", "He said [sic] yes", 0);
  expect(definition.extraFields.example).toEqual([["He said [sic] yes"]]);
});

test("a suggestion with a line break or a lone bracket does not break the term", () => {
  const { form, delegate, navigator } = openForm(build("dog", "chó"));
  // Stands in for the light box and chooses a value as soon as it is opened. In that value the
  // bracket is dropped and the line break becomes a space, so the ipa stays a single value.
  const choose = (_name: string, { onSelect }: { onSelect(name: string, value: string): string }) =>
    void onSelect("ipa", "dɔg]\ndɒg");
  navigator.showLightBox.mockImplementation(choose);
  delegate.showSuggestions();
  expect(form).toMatchObject({ vocabularyTerm: "dog", extraFieldVocabulary: { ipa: [["dɔg dɒg"]] } });
});

test("meanings keep the order that the learner gave them", () => {
  const { form, fields } = openForm(build("bank", "bờ sông", "ngân hàng"));
  // The order is kept in the text of the term itself, as the field orderDefinition, and the
  // definitions are not moved.
  fields.updateExtraFieldTerm("orderDefinition", toDefinitionOrder([...form.definitions].reverse()));
  const { vocabularyText } = form;
  // This definition is not named in the stored order. It is put first in the list on purpose: it
  // still has to be shown last.
  const late = new DefinitionBuilder().build({ meaning: "dãy" });
  const definitions = [late, ...form.definitions.map((definition) => definition.toRaw())];
  expect(getMeanings({ definitions: getShownDefinitions({ vocabularyText, definitions }) })).toEqual([
    "ngân hàng",
    "bờ sông",
    "dãy",
  ]);
});

/**
 * Signs in a learner whose bus is served by a VocabularySaga. `edit` reads the stored term and
 * opens a form on it, so changes stored later are unknown to that form until it is saved.
 */
async function openEditor() {
  const learner = await signInLearner((services) => new VocabularySaga(services));
  const { bus, getTerm } = learner;
  const edit = async (vocabularyId: string) => {
    const originalVocabulary = (await getTerm(vocabularyId))!;
    const observableScreen = new ObservableAddEditVocabularyScreen(originalVocabulary);
    const passedProps = { originalVocabulary };
    const editing = new EditVocabularyDelegate(
      createFakeScreen({ eventBus: bus, observableScreen, passedProps }),
    );
    const form = observableScreen.vocabularyFormState;
    return { form, fields: new ExtraFieldDelegate(form), save: () => editing.saveEdit() };
  };
  return { ...learner, edit };
}

test("a form is saved as a new term, then over it, and what was taken out is gone", async () => {
  const { bus, getTerm, edit } = await openEditor();
  const observableScreen = new ObservableAddEditVocabularyScreen();
  const added = observableScreen.vocabularyFormState;
  const rootStore = { setStore: { currentSetId: ENGLISH } };
  const adding = new AddVocabularyFormDelegate(
    createFakeScreen({ eventBus: bus, rootStore, observableScreen }),
  );
  // The same failure is expected when a new term has no written meaning and when an edit leaves
  // only blanks.
  const empty = { failure: { errorCode: "VOCABULARY__NO_DEFINITIONS" } };
  added.vocabularyText = "take\n off \n[ipa: teɪk ɒf]";
  await expect(adding.saveAdd()).rejects.toMatchObject(empty);
  added.setDefinitions(
    build("", "cất cánh", "", "cởi ra").definitions.map((each) => new ObservableDefinition(each)),
  );
  const { vocabulary } = await adding.saveAdd();
  // The line break within the term is gone, while the one before the ipa stays, as it parts the
  // term from its fields. Of the four definitions the two empty ones are not saved.
  expect(vocabulary.vocabularyText).toBe("take off \n[ipa: teɪk ɒf]");
  expect(getMeanings(vocabulary)).toEqual(["cất cánh", "cởi ra"]);

  const { form, save } = await edit(vocabulary.vocabularyId);
  form.definitions[0]!.meaning = "bay lên";
  // A definition that is missing from the form at saving counts as removed, so only the first one
  // is left in the stored term.
  form.setDefinitions(form.definitions.slice(0, 1));
  await save();
  const stored = await getTerm(vocabulary.vocabularyId);
  expect(getMeanings(new ObservableVocabulary(stored!))).toEqual(["bay lên"]);
  form.definitions[0]!.meaning = " ";
  await expect(save()).rejects.toMatchObject(empty);
});

test("an edit keeps what another device has changed since the form was opened", async () => {
  const { bus, getTerm, edit } = await openEditor();
  const { form, fields, save } = await edit("run");
  // The ids are taken before anything changes, so that the other device can edit the first
  // definition and delete the second.
  const [first, second] = form.definitions.map(({ definitionId }) => definitionId);
  const elsewhere = {
    vocabularyId: "run",
    vocabularyText: "run\n[note: from the tablet]",
    vocabularyStatus: VocabularyStatus.DELETED,
    definitions: [
      { definitionId: first!, meaning: "chạy bộ\n[note: from the tablet]" },
      { definitionId: second!, definitionStatus: DefinitionStatus.DELETED },
    ],
  };
  // Comes after the form was opened and before it is saved; the form still holds the older texts.
  await bus.request(ActionType.VOCABULARY__EDIT, { vocabulary: elsewhere });
  fields.updateExtraFieldTerm("ipa", "rʌn");
  fields.openExtraFieldDefinition("example", 0);
  fields.updateExtraFieldDefinition("example", "Run!", 0);
  form.setDefinitions([...form.definitions, createDefinition({ meaning: "vận hành" })]);
  await save();
  const stored = (await getTerm("run"))!;
  // Saving merges field by field: the notes from the tablet stand beside the new ipa and example.
  // The deleted definition stays deleted, yet the term itself is active again, since the learner
  // has just saved it.
  expect(stored.vocabularyStatus).toBe(VocabularyStatus.ACTIVE);
  expect(stored.vocabularyText).toBe("run\n[ipa: rʌn]\n[note: from the tablet]");
  expect(getMeanings(new ObservableVocabulary(stored))).toEqual([
    "chạy bộ\n[example: Run!]\n[note: from the tablet]",
    "vận hành",
  ]);
});

test("notes are stored as they were typed, and a word class that stands beside the meaning can be taken away", async () => {
  const { bus, getTerm, edit } = await openEditor();
  const definition = {
    meaning: "ngân hàng\n[note: podcast | episode 3\nat the end]",
    wordClasses: [WordClass.NOUN],
  };
  const vocabulary = new VocabularyBuilder().build({ vocabularyText: "bank", definitions: [definition] });
  const { vocabularyId } = vocabulary;
  await bus.request(ActionType.VOCABULARY__ADD, { vocabulary, setId: ENGLISH });
  const { form, fields, save } = await edit(vocabularyId);
  // The word class comes from the property wordClasses here, not from a "[n]" in the meaning, and
  // saving another text must not move it into the meaning.
  expect(fields.getDefinition(form.definitions[0]!).values.wordClass).toEqual(["n"]);
  fields.updateExtraFieldDefinition("definition", "nhà băng", 0);
  await save();
  const note = "[note: podcast | episode 3\nat the end]";
  expect((await getTerm(vocabularyId))?.definitions).toMatchObject([
    { meaning: `nhà băng\n${note}`, wordClasses: [WordClass.NOUN] },
  ]);
  // Opens a new form on the stored term, so the deletion works on what was really saved.
  const again = await edit(vocabularyId);
  again.fields.deleteExtraFieldDefinition("wordClass", 0, 0);
  await again.save();
  expect((await getTerm(vocabularyId))?.definitions).toMatchObject([
    { meaning: `nhà băng\n${note}`, wordClasses: [] },
  ]);
});

test("a meaning that has only an example is asked for its text; one that came so is left alone", () => {
  const { form, fields } = openForm(build("fig", "quả sung", "[example: A ripe fig]"));
  // The second definition came with an example and no text. It isn't reported as missing and still
  // counts among the written ones.
  expect(form).toMatchObject({ missing: undefined, isChanged: false });
  expect(form.writtenDefinitions).toHaveLength(2);
  fields.openExtraFieldDefinition("note", 0);
  fields.updateExtraFieldDefinition("note", "sweet", 0);
  fields.updateExtraFieldDefinition("definition", "", 0);
  // The first definition had a text and lost it while its note stayed, so now it is the one asked
  // for, counted from 1 in the message.
  expect(form.missing).toEqual({ error: { message: expect.stringContaining("Meaning 1") } });
});

test("leaving asks only when something was typed", () => {
  const { form, delegate, dialogs, navigator } = openForm();
  // An empty slot is not something typed, so the form is left without a question.
  delegate.addDefinitionSlot();
  delegate.leave();
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
  form.definitions[1]!.meaning = "x";
  delegate.leave();
  // Still one: the second leave has only asked, and the screen goes when onConfirm is called.
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
  dialogs.confirm.mock.lastCall?.[0].onConfirm();
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(2);
});

test("whoever edits the text does not see the fields that the app keeps in it, and doesn't lose them", () => {
  const text = "dog\n[orderDefinition: a,b]\n[ipa: dɔg]";
  expect(shownTerm.read(text)).toBe("dog\n[ipa: dɔg]");
  // Whatever is typed must be read back exactly, even with a space or line break at its end or a
  // bracket still open. In a term "[platForm: mine]" is ordinary text, whereas in a meaning the
  // app keeps that field and hides it.
  for (const typed of ["", "dogs ", "dogs\n", "dogs\n[note: x", "[platForm: mine] dog"]) {
    const written = shownTerm.write(text, typed);
    expect(shownTerm.read(written)).toBe(typed);
    expect(written).toContain("\n[orderDefinition: a,b]");
  }
  expect(shownMeaning.read("chó\n[platForm: app]")).toBe("chó");
});

test("pictures are taken out of the text that is edited, and can be taken off", () => {
  const text = "dog\n[image: a]\n[ipa: dɔg]\n[image: b]\n[image: ]";
  // "[image: ]" names no picture, so it stays in the edited text and isn't listed.
  expect(shownTerm.read(text)).toBe("dog\n[ipa: dɔg]\n[image: ]");
  expect(shownTerm.listPictures(text)).toEqual(["a", "b"]);
  // The typed text replaces all that was shown, ipa and empty image included; the two pictures
  // were hidden and are carried over.
  const written = shownTerm.write(text, "dogs");
  expect(shownTerm.listPictures(written)).toEqual(["a", "b"]);
  expect(shownTerm.removePicture(written, "a")).toBe("dogs\n[image: b]");
});
