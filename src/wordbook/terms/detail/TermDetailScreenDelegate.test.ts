/*
 * Plays one session on the term detail screen, with the delegate working against a real
 * VocabularySaga while the navigator and the picture chooser are faked. The steps build on each
 * other: the place in the list and the status left by one step are where the next one starts.
 * Changes are requested over the event bus and come back later, so the test waits for them on the
 * model instead of reading them at once.
 */
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { until } from "@/core/testing/until";
import { ENGLISH } from "@/database/testing/createLearner";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { VocabularySaga } from "../../sagas/VocabularySaga";
import { signInLearner } from "../../testing/signInLearner";
import { TermPictureDelegate } from "../pictures/TermPictureDelegate";
import {
  ObservableTermDetailScreen,
  type TermDetailParams,
  TermDetailScreenDelegate,
} from "./TermDetailScreenDelegate";

test("a learner leafs through the list; what they change is shown, and a deleted term is left", async () => {
  const { bus, list, getTerm } = await signInLearner((services) => new VocabularySaga(services));
  // Two terms are the shortest list with a different first and last one, which lets both ends be
  // tested.
  const ids = (await list({})).slice(0, 2);
  const terms = await Promise.all(ids.map(async (id) => new ObservableVocabulary((await getTerm(id))!)));
  const model = new ObservableTermDetailScreen(terms[0]!, terms, 0);
  const navigator = createFakeNavigator();
  // The chooser does nothing here; the test calls the callback that was passed to it when the
  // picture is meant to arrive.
  const choose = jest.spyOn(TermPictureDelegate.prototype, "choose").mockImplementation();
  const onBack = jest.fn();
  const delegate = new TermDetailScreenDelegate(
    createFakeScreen<TermDetailParams, ObservableTermDetailScreen>({
      eventBus: bus,
      observableScreen: model,
      rootStore: { setStore: { currentSetId: ENGLISH } },
      navigatorDelegate: navigator,
      passedProps: { vocabulary: terms[0]!, vocabularyList: terms, index: 0, onBack },
    }),
  );
  // Has to come before the first change, because it subscribes the model to saved edits; the waits
  // below rely on that.
  delegate.setup();
  // At index 0 hasPrevious is false, so this call leaves the first term in place.
  delegate.previousVocabulary();
  expect(model.vocabulary.vocabularyId).toBe(ids[0]);
  delegate.nextVocabulary();
  // The first call moves to index 1. There 1 < 2 - 1 is false, so this second call does nothing.
  delegate.nextVocabulary();
  expect(model.vocabulary.vocabularyId).toBe(ids[1]);

  delegate.toggleStatus(VocabularyStatus.STARED);
  await until(() => model.vocabulary.vocabularyStatus === VocabularyStatus.STARED);
  // The same status again goes back to ACTIVE. The wait before it matters, since the toggle
  // compares with the status that the model shows at the moment of the call.
  delegate.toggleStatus(VocabularyStatus.STARED);
  await until(() => model.vocabulary.vocabularyStatus === VocabularyStatus.ACTIVE);
  delegate.changeImage();
  // The picture arrives when another term is shown.
  delegate.previousVocabulary();
  // The third argument of choose takes the address. It is called while the first term is shown,
  // yet the picture must go to the second, for which changeImage was called.
  choose.mock.lastCall?.[2]("new.png");
  delegate.nextVocabulary();
  await until(() => model.vocabulary.vocabularyExtraFields.image[0]?.[0] === "new.png");

  delegate.toggleStatus(VocabularyStatus.DELETED);
  // back dismisses the screen and calls onBack right after it in the same run, so onBack has been
  // called once this wait ends.
  await until(() => navigator.dismissScreen.mock.calls.length > 0);
  // The list that is handed back still has both places, although one of its terms was just
  // deleted.
  expect(onBack.mock.lastCall[0]).toHaveLength(2);
});
