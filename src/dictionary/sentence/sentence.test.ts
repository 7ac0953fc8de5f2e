/*
 * Runs the dictionary's choice of meaning on real sentences, one starred word at a time, and
 * compares the "term: note" line that chooseMeaning returns. The first table checks the term
 * together with the beginning of its note, so it tells apart senses that share a spelling. The
 * second checks the term alone, that is, whether the word is taken by itself or as part of a
 * phrase. The last test keeps the sentence fixed and varies its translation. No state passes from
 * one case to the next except the word map that the helper loads once.
 */
import { chooseMeaning } from "./testing/chooseMeaning";

test.each([
  ["Turn *left* at the next corner.", "turn left: to go towards"],
  ["She writes with her *left* hand.", "left: on the side"],
  ["There's no milk *left*.", "left: still there"],
  ["You have *left* your umbrella on the bus.", "leave: to not take something"],
  ["What *kind* of music do you like?", "what kind of: used to ask"],
  ["It's very *kind* of you to help me.", "kind: friendly"],
  ["Wait a *second*, please.", "wait a second: "],
  ["It's half *past* six.", "half past: "],
  ["We walked *past* the church.", "past: up to and beyond"],
  ["They live in a small *flat* near the station.", "flat: the British word"],
  ["The sun *rose* at six.", "rise: to come up"],
  ["It looks *like* rain.", "look like: to seem"],
  ["She has been *like* a mother to me.", "like: nearly the same"],
  ["I'd like fish and *chips*.", "fish and chips: "],
  ["The light is *on*.", "on: working, not off"],
  ["I *missed* my connection.", "miss: to be too late"],
  ["I missed my *connection* in Paris.", "connection: the next train"],
  ["Keep the *change*.", "keep the change: "],
  ["The *leaves* are falling.", "leaf: "],
  ["We sell *men's* shoes.", "man: "],
  ["She gave me a *present*.", "present: something that you give"],
  ["The *present* situation is dangerous.", "present: happening or being there now"],
  ["*May* I see your ticket?", "may: used to ask"],
  ["How often did you *water* it?", "water: to give plants"],
  ["They sat on the *bank* of the river.", "bank: the land"],
  ["He lit the candle with a *match*.", "match: a small stick"],
  ["The hotel is *close* to the beach.", "close to: near"],
  ["We live on the third *floor*.", "floor: the rooms"],
  ["My *Polish* friend lives in Warsaw.", "Polish: from or of the country"],
  ["*Polish* your shoes!", "polish: to rub"],
  ["I can open the *can*.", "can: a metal box"],
  ["*Certainly*.", "certainly: yes, of course"],
  ["*Turn* the heat down before the sauce boils over.", "turn down: to make music less loud"],
  ["Hard work *pays* in the end.", "pay: to be good for you"],
  ["The last scene made everyone *cry*.", "cry: to have water"],
  ["She was *brought* up by her aunt.", "bring up: to look after a child"],
  ["Interest rates *rose* for the third time this year.", "rise: to go up, of a price"],
  ["That's *just* speculation.", "just: only"],
  ["The test was harder than I had *thought*.", "think: "],
  ["We *had* a hot bowl of ramen.", "have: to eat"],
  ["He said that the *old* soldier was ill.", "old: not young"],
])("%s is explained as “%s”", (sentence, meaning) => {
  // The expected text is a pattern anchored at the start alone, so "left: on the side" accepts a
  // longer note that begins this way. Characters with a meaning in regular expressions, such as
  // brackets or a question mark, would have to be escaped in a row.
  expect(chooseMeaning(sentence)).toMatch(new RegExp(`^${meaning}`));
});

// Neighbouring rows show both sides of a decision: "ran across the field" stays "run", while "ran
// across an old friend" becomes "run across".
test.each([
  ["He *took* his shoes off.", "take off"],
  ["He took his *shoes* off.", "shoe"],
  ["Take the plates *off* the table.", "off"],
  ["I read the whole *book* in one night.", "book"],
  ["The boys *ran* across the field.", "run"],
  ["I *ran* across an old friend in town.", "run across"],
  ["The soldiers *came* in tanks.", "come"],
  ["*Come* in and sit down!", "come in"],
  ["Are you *going* to help me?", "be going to"],
  ["We *used* to live here.", "used to"],
  ["The knife is *used* to cut bread.", "use"],
  ["Could you *give* my sister a hand?", "give someone a hand"],
  ["Have you changed *your* mind?", "change your mind"],
  ["I *see* a dog.", "see"],
  ["*See* you next week!", "see you"],
  ["The leaves *turn* red.", "turn"],
  ["Her face *turned* red.", "turn red"],
  ["The sun helps the tree *make* its food.", "make"],
  ["That *makes* it easy.", "make"],
  ["Run! We can still *make* it!", "make it"],
  ["The kids are *playing* cards.", "play"],
  ["I'm *going* to the market.", "go to"],
  ["It *takes* over an hour.", "take"],
  ["It is very *quiet* here.", "quiet"],
  ["Would you like a *piece* of cake?", "a piece of"],
  ["The test was a *piece* of cake.", "a piece of cake"],
  ["The *car* crashed into a tree.", "car"],
  ["Only female *mosquitoes* bite.", "mosquito"],
  ["These pants are too *long* for me.", "long"],
  ["Sales *dropped* by ten percent.", "drop"],
  ["I'm completely worn *out*.", "worn out"],
])("%s shows “%s”", (sentence, term) => {
  // The colon closes the term. Without it, "turn" would also accept "turn red: …", and the rows
  // that expect a single word could no longer fail on a phrase.
  expect(chooseMeaning(sentence)).toMatch(new RegExp(`^${term}: `));
});

test("the line in the learner's language decides where the sentence alone doesn't tell", () => {
  const sentence = "He used to *play* it every Sunday.";
  // "Mở bài" speaks of putting on a piece of music, "chơi môn" below of playing a sport or game.
  expect(chooseMeaning(sentence, "Chủ nhật nào ông ấy cũng mở bài này.")).toMatch(/^play: to make a song/);
  // Two senses fit a game equally well, so either passes. The second alternative needs its own ^,
  // since the first one doesn't reach past the bar.
  expect(chooseMeaning(sentence, "Chủ nhật nào ông ấy cũng chơi môn này.")).toMatch(
    /^play: to have fun|^play: to take part/,
  );
});
