import { isPerson, PLACES, type SentencePlace } from "./matchSign";
import { type SentenceWord, spellOut } from "./readSentence";

/** An object may stand before these: "take your shoes off". */
const ADVERB =
  /^(off|up|down|out|in|on|away|back|over|apart|around|round|along|through|together|aside|forward)$/;
/** "Let him know", "leave the cat alone" */
const ENCLOSING = new RegExp(`${ADVERB.source}|^(alone|free|know)$`);
const PARTICLE = new RegExp(
  `${ADVERB.source}|^(about|across|after|against|at|by|for|into|onto|past|to|towards|under|with|without)$`,
);
/** The tagger takes some of them for a noun or an adjective. */
const PREPOSITION =
  /^(after|around|before|behind|beside|between|during|inside|near|opposite|outside|over|through|under)$/;
/** These look like a verb with its particle. */
const NOUN_PHRASE = /^(day off|time off|hands up|thumbs up|heads up|game over|bottoms up|thanks to)$/;
/**
 * The verbs that keep their meaning as a phrase where a noun follows: "fill in the form". The others then mean what the
 * words say: "came in a car", "ran across the field".
 */
const TAKES_NOUN: Readonly<Record<string, RegExp>> = {
  in: /^(believe|bring|copy|fill|fold|get|hand|let|major|participate|result|succeed|take|throw|trade|turn|type)$/,
  on: /^(?!(be|carry|catch|come|drag|go|hang|have|hold|keep|linger|log|move|press|stay|wait)$)/,
  off: /^(?!(be|back|cool|dash|doze|drift|drive|ease|go|head|lift|log|nod|run|rush|slack|start|stop|walk|wander|wear)$)/,
  over: /^(?!(be|blow|boil|come|fall|lean|move|pop|pull|roll|sleep|start|stay|stop)$)/,
  up: /^(?!(be|come|fall|get|go|move|run|sit|stand|walk)$)/,
  down: /^(?!(be|come|fall|get|go|move|run|sit|step|walk)$)/,
  by: /^(drop|stick|stop|swear|swing)$/,
  through: /^(break|flip|get|go|live|pass|see|sit|sleep)$/,
  around: /^(boss|carry|get|push|show)$/,
  round: /^$/,
  along: /^(bring|take)$/,
  under: /^$/,
  with: /^(?!sleep$)/,
  at: /^(?!work$)/,
  for: /^(?!make$)/,
  about: /^(?!(come|get)$)/,
  out: /^(?!(come|go|look|run|walk)$)/,
};
/** "Ran into an old friend" is a phrase, "ran into the house" is none. */
const MEETING = /^run (across|into)$/;
/** Said for themselves. In a longer sentence the same words mean what they say: "I see a dog". */
const EXCLAMATION =
  /^(after you|any time|come again|come on|cut it out|good job|got it|guess what|I bet|I mean|I see|I wish|in your dreams|let me see|let me think|my bad|my treat|no way|see you|so long|so what|tell me about it|that depends|the end|to go|we'll see|who cares|who knows|you bet|you know)$/;
/** Nobody says them in another form. */
const SAYING = /^(I|you|it|that|what|how|who|where|why|let('s| me))\b/;
const UNCOUNTED =
  /^(money|time|help|water|milk|sugar|salt|pepper|food|bread|rice|oil|wine|coffee|tea|cheese|butter|luck|patience|work|rain|snow|english|french|practice|sleep|rest|fun|trouble|attention|information|advice|energy|space|room|light|air|love|hope|longer|while)$/;
const POSSESSIVE = /^(my|your|his|her|its|our|their|'s)$/;
const REFLEXIVE = /^(myself|yourself|himself|herself|itself|ourselves|yourselves|themselves|oneself)$/;
const ARTICLE = /^(a|an|the)$/;
const DETERMINER =
  /^(a|an|the|my|your|his|her|its|our|their|this|that|these|those|some|any|no|every|each|all|both|another|what|whose|which)$/;
const PRONOUN =
  /^(i|he|she|we|they|me|you|him|her|it|us|them|this|that|these|those|one|some|something|someone|somebody|everything|everyone|everybody|anything|anyone|nothing)$/;
const TIME =
  /^(time|day|night|week|weekend|month|quarter|year|morning|afternoon|evening|summer|winter|minute|hour|second|moment|monday|tuesday|wednesday|thursday|friday|saturday|sunday)$/;
const CLOTHES = /^(shoe|boot|sandal|slipper|coat|jacket|sweater|dress|skirt|shirt|robe|glove|sock|ring)$/;
const MAX_OBJECT = 4;

const has = (word: SentenceWord | undefined, ...tags: string[]) =>
  word !== undefined && tags.some((tag) => word.tags.includes(tag));
const isNoun = (word: SentenceWord | undefined) => has(word, "Noun") && !has(word, "Pronoun");
const isForm = (word: SentenceWord | undefined, list: RegExp) =>
  word?.forms.some((form) => list.test(form)) ?? false;

/** "Today" and "last week" stand behind a phrase, and belong to no word before them. */
const isWhen = (words: readonly SentenceWord[], at: number) =>
  /^(today|tonight|tomorrow|yesterday|again)$/.test(words[at]?.text ?? "") ||
  (/^(this|last|next|every|each|all|one)$/.test(words[at]?.text ?? "") && isForm(words[at + 1], TIME));

function startsNoun(words: readonly SentenceWord[], at: number): boolean {
  const word = words[at];
  if (!word || words[at - 1]?.endsClause || PREPOSITION.test(word.text) || isWhen(words, at)) return false;
  if (DETERMINER.test(word.text) || PRONOUN.test(word.text) || isNoun(word) || has(word, "Value"))
    return true;
  // "Set off early to be there on time"
  return has(word, "Adjective") && !/ing$/.test(word.text) && startsNoun(words, at + 1);
}

/** How many words from this place on are an object; none when there isn't one. */
function measureObject(words: readonly SentenceWord[], at: number): number {
  const first = words[at];
  if (!first || first.endsClause) return 0;
  if ((PRONOUN.test(first.text) || REFLEXIVE.test(first.text)) && !isNoun(words[at + 1])) return 1;
  if (!DETERMINER.test(first.text) && !isNoun(first) && !has(first, "Adjective")) return 0;
  for (let length = 1; length <= MAX_OBJECT; length++) {
    const word = words[at + length - 1];
    const next = words[at + length];
    if (!word || !next || word.endsClause) return 0;
    // "Bring a pot of water to the boil"
    if (next.text === "of") {
      const rest = measureObject(words, at + length + 1);
      return rest && length + 1 + rest;
    }
    // The tagger takes "the word" for what somebody shouts, and "the heat down" and "the meeting" for verbs.
    const isMisread = DETERMINER.test(first.text) && has(word, "Expression", "PhrasalVerb", "Gerund");
    // "Back" is a noun as well.
    const isGoingOn = (isNoun(next) && !ADVERB.test(next.text)) || next.text === "'s";
    if ((isNoun(word) || isMisread) && !isGoingOn) return length;
  }
  return 0;
}

const isPlace = (...near: (SentenceWord | undefined)[]) =>
  near.some((word) => word !== undefined && isForm(word, PLACES));

interface Around {
  words: readonly SentenceWord[];
  first: number;
  last: number;
  /** Nothing where a clause begins or ends with the phrase. */
  before?: SentenceWord;
  next?: SentenceWord;
  /** The next few words, also of the next clause. */
  behind: readonly SentenceWord[];
  isBeforeVerb: boolean;
}

/** What single phrases need besides, to mean more than their words. */
const CONDITIONS: Readonly<Record<string, (around: Around) => boolean>> = {
  // "That's a great deal!"
  "a great deal": ({ before, next }) => next !== undefined || !isForm(before, /^be$/),
  // "A little milk", but "a little white house"
  "a little": ({ words, last, next }) => {
    const noun = has(next, "Adjective") && !next?.endsClause ? words[last + 2] : next;
    return !isNoun(noun) || isForm(noun, UNCOUNTED);
  },
  // "Would you like a piece of cake?"
  "a piece of cake": ({ before }) => isForm(before, /^be$/),
  "piece of cake": () => false,
  // "They voted against the law"
  "against the law": ({ before }) => !isForm(before, /^(vote|speak|protest|argue|fight)$/),
  // "Its neck can be as long as a man"
  "as long as": ({ before }) => !isForm(before, /^(be|almost|nearly|twice|half)$/),
  // "They are quiet"
  "be quiet": ({ words, first }) => words[first]?.text === "be",
  // "He always beats me at tennis"
  "beats me": ({ before, next }) => !before && !next,
  // "The light is off", "she is off sick"
  "be off": ({ before, next }) => before !== undefined && isPerson(before) && next?.text !== "sick",
  // "I'm going to the market", "I'm going to work."
  "be going to": ({ words, last, next }) =>
    !startsNoun(words, last + 1) && !(next?.endsClause && /^(bed|school|sleep|work)$/.test(next.text)),
  // "The glass broke into pieces"
  "break into": ({ next }) => next?.text !== "pieces",
  // "Why did the bus stop here?"
  "bus stop": ({ words, first }) => !isForm(words[first - 2], /^do$/),
  // "I can't help you with that"
  "can't help": ({ next }) => !next || /^(it|but)$|ing$/.test(next.text),
  // "It can't wait any longer"
  "can't wait": ({ before, next }) =>
    (!before || isPerson(before)) && (!next || /^(to|for|until)$/.test(next.text)),
  // Seldom meant for "later".
  "down the road": () => false,
  // "She walked down the street"
  "down the street": ({ before }) => !has(before, "Verb") || isForm(before, /^(be|live)$/),
  // "They face up to ten years in prison"
  "face up to": ({ next }) => !has(next, "Value"),
  // "Cross the yellow line."
  "cross the line": ({ first, last }) => last - first === 2,
  // "Are you done with it?"
  "do with": ({ words, first }) =>
    words[first]?.text !== "done" || words.slice(0, first).some((word) => isForm(word, /^have$/)),
  // "The train is due to leave at six"
  "due to": ({ isBeforeVerb }) => !isBeforeVerb,
  // "He fell out of bed"
  "fall out": ({ next }) => next?.text !== "of",
  // "Get it yourself", "go up and get it"
  "get it": ({ before, next }) => !next && !/^(and|to|will)$/.test(before?.text ?? ""),
  // "He gave her a ring"
  "give someone a ring": ({ words, first }) => words[first]?.text === "give",
  // "The plan doesn't go far enough"
  "go far": ({ next }) => !/^(enough|from|away)$/.test(next?.text ?? ""),
  // "She had a sad look in her eyes"
  "have a look": ({ next }) => !/^(in|on|of)$/.test(next?.text ?? ""),
  // "They had got lost"
  "have got": ({ words, first, last }) => words[first]?.text !== "had" && startsNoun(words, last + 1),
  "if only": ({ before }) => !before,
  // "Put the noodles in hot water"
  "in hot water": ({ before }) => isForm(before, /^(be|get|land)$/),
  // "There's a knot in the end of the string"
  "in the end": ({ next }) => next?.text !== "of",
  // "An error in line five"
  "in line": ({ next }) => !has(next, "Value"),
  // "The oldest school in the country"
  "in the country": ({ before }) =>
    isForm(before, /^(live|house|home|cottage|farm|life|day|weekend|stay|walk|up)$/),
  "keep at": ({ next }) => next?.text === "it",
  // "It's very kind of you"
  "kind of": ({ before }) => !/^(very|so|too|really)$/.test(before?.text ?? ""),
  // "Let's see it at the movies"
  "let's see": ({ next }) => !next || has(next, "QuestionWord") || /^(if|whether)$/.test(next.text),
  // "They live on the coast"
  "live on": ({ next }) =>
    has(next, "Value") || isForm(next, /^(bread|rice|noodle|pasta|fish|potato|coffee|less|little)$/),
  // "A path leads up to the temple"
  "lead up to": ({ before }) =>
    !isForm(before, /^(path|road|street|step|stair|trail|track|way|lane|drive|door)$/),
  // "He lay in front of the door"
  "lie in": ({ next }) => next?.text !== "front",
  // "She looked into the room", "out of the window", "over there"
  "look into": ({ behind }) =>
    !behind.some(
      (word, index) =>
        // "She looked into a bank robbery"
        (isPlace(word) && !isNoun(behind[index + 1])) || isForm(word, /^(eye|face|mirror|window)$/),
    ),
  "look out": ({ next }) => next?.text !== "of",
  "look over": ({ next }) => next?.text !== "there",
  // "Too long for my legs"
  "long for": ({ words, first }) => has(words[first], "Verb"),
  // "That makes it easy"
  "make it": ({ next }) =>
    !next || /^(to|in|on|at|as|by|into|back|home|here|there|through|today|tonight|tomorrow)$/.test(next.text),
  // "Don't be mean to him", "that means to wait"
  "mean to": ({ words, first }) => has(words[first], "Verb") && words[first]?.text !== "means",
  // "It doesn't really suit me"
  "not really": ({ next }) => !next,
  "not bad": ({ next }) => !isNoun(next),
  // "I buy bread on my way home"
  "on my way": ({ before }) => isForm(before, /^be$/),
  // "Sea lions lay on the rocks"
  "on the rocks": ({ before }) => isForm(before, /^(whisky|whiskey|scotch|bourbon|vodka|gin|rum)$/),
  // "It is wrong by only one day", "it was one day late"
  "one day": ({ before, next }) =>
    !/^(about|after|also|at|by|every|for|in|just|only|over|than|within)$/.test(before?.text ?? "") &&
    !/^(a|ago|early|is|late|off|only|per|was)$/.test(next?.text ?? "") &&
    !isForm(before, /^(be|have|last|need|spend|take)$/),
  "run for": ({ behind }) =>
    behind.some((word) =>
      isForm(word, /^(office|president|mayor|governor|parliament|election|senate|presidency|reelection)$/),
    ),
  "run out of": ({ behind }) => !isPlace(...behind),
  // "They ran down to the beach"
  "run down": ({ next }) => next?.text !== "to",
  // "We set off the next day"
  "set off": ({ words, last, behind }) =>
    !startsNoun(words, last + 1) ||
    behind.some((word) => isForm(word, /^(alarm|bomb|firework|explosion|rocket)$/)),
  // "He slipped on the ice"
  "slip on": ({ behind }) => behind.some((word) => isForm(word, CLOTHES)),
  // "Some days I stay at home"
  "some day": ({ words, last }) => words[last]?.text === "day",
  // "Small changes can help"
  "small change": ({ words, last }) => words[last]?.text === "change",
  // "Did I do something wrong?"
  "something wrong": ({ before }) => !isForm(before, /^do$/),
  // "The thought of exams"
  "think of": ({ before }) => !DETERMINER.test(before?.text ?? ""),
  // "They were taken to the hospital"
  "take to": ({ before, behind }) => !isForm(before, /^be$/) && !isPlace(...behind),
  "tell on": ({ next }) => next !== undefined && isPerson(next),
  // "That's all I know"
  "that's all": ({ before, next }) => !before && (!next || next.text === "for"),
  "the other day": ({ words, last }) => words[last]?.text === "day",
  "the pill": ({ words, last, before }) => words[last]?.text === "pill" && isForm(before, /^(on|take)$/),
  // "The days there are over quickly"
  "there are": ({ before }) => !isNoun(before),
  "there is": ({ before }) => !isNoun(before),
  // "You have to be honest"
  "to be honest": ({ before }) => !before || /^(and|but|well)$/.test(before.text),
  // "It is easy to blame others"
  "to blame": ({ words, last }) => !startsNoun(words, last + 1),
  // People do, leaves don't.
  "turn red": ({ before }) =>
    before !== undefined && (isPerson(before) || isForm(before, /^(face|cheek|ear)$/)),
  // "The earth turns on its own axis"
  "turn on": ({ next }) => next?.text !== "its",
  // "Could you wrap it up for me?"
  "up for": ({ before }) => isForm(before, /^(be|not)$/),
  // "She is saving up to buy a car", "he walked up to the door"
  "up to": ({ before, next, isBeforeVerb }) =>
    !isBeforeVerb &&
    (has(next, "Value") ||
      !isForm(before, /^(walk|run|go|come|lead|step|drive|climb|look|swim|fly|ride|get)$/)),
  // "It is used to cut bread"
  "used to": ({ before, isBeforeVerb }) => !isBeforeVerb || !isForm(before, /^be$/),
  // "He works on a ship"
  "work on": ({ behind }) =>
    !behind.some((word) => isPlace(word) || isForm(word, /^(computer|laptop|ship|boat|rig|platform|land)$/)),
  // "You're welcome to stay"
  "you're welcome": ({ next }) => !next,
};

/** Whether the phrase keeps its meaning with what stands around it. */
function isMeant(phrase: string, words: readonly SentenceWord[], first: number, last: number): boolean {
  const [verb = "", particle = "", ...others] = phrase.split(" ");
  const end = words[last]!;
  const isCut = end.endsClause;
  const next = isCut ? undefined : words[last + 1];
  const before = words[first - 1]?.endsClause ? undefined : words[first - 1];
  // "See you next week"
  if (EXCLAMATION.test(phrase)) return !before && (isCut || isWhen(words, last + 1));
  const isBeforeVerb = has(next, "Infinitive");
  const behind = words.slice(last + 1, last + 5);
  if (CONDITIONS[phrase]?.({ words, first, last, before, next, behind, isBeforeVerb }) === false)
    return false;
  // "Mosquitoes bite", "the car crashed"
  const isCompound = last - first === 1 && isNoun(words[first]) && has(end, "Noun", "Verb");
  if (isCompound && !/ing$/.test(words[first]!.text) && particle !== "like") {
    if (words[first]!.text !== verb.toLowerCase()) return false;
    if (has(end, "PastTense") && end.text !== particle) return false;
  }
  // "They are playing cards", but "There is running water"
  const isGerund = /ing$/.test(verb) && words[first]?.text === verb;
  if (isGerund && isForm(before, /^be$/) && words[first - 2]?.text !== "there") return false;
  // "For good" is no part of "for good friends".
  const isBeforeName = isNoun(next) && !isWhen(words, last + 1) && !/^(home|people)$/.test(next!.text);
  if (isBeforeName && last > first && (has(words[first], "Preposition", "Verb") || verb === "like")) {
    if (
      /^(this|that|all|one|first|last)$/.test(end.text) ||
      (has(end, "Adjective", "Noun") && !PARTICLE.test(end.text))
    )
      return false;
  }
  // "He got up to open the door"
  if (
    isBeforeVerb &&
    (/^(be used|come|go|take|turn) to$/.test(phrase) ||
      (others[0] === "to" && verb !== "be" && PARTICLE.test(particle)))
  )
    return false;
  if (others.length > 0 || !PARTICLE.test(particle) || NOUN_PHRASE.test(phrase)) return true;
  if (isNoun(words[first])) return false;
  // "Their drive home", "sales fell by ten percent"
  if (/^(a|an|the|my|your|our|their)$/.test(before?.text ?? "")) return false;
  // "The second turning on the left"
  if (/ing$/.test(words[first]!.text) && has(before, "Value")) return false;
  if (particle === "by" && has(next, "Value")) return false;
  // "It eats up to fifty kilos a day"
  if (particle === "up" && next?.text === "to" && has(words[last + 2], "Value")) return false;
  // "Cut it in half"
  if (particle === "in" && /^(half|two|pieces)$/.test(next?.text ?? "")) return false;
  const isBeforeNoun = startsNoun(words, last + 1);
  if (last - first > 1)
    return (
      isCut ||
      isWhen(words, last + 1) ||
      // "She turned him down three times", but "call me in an hour"
      (!/^(in|on|over)$/.test(particle) && has(next, "Value") && isForm(words[last + 2], TIME)) ||
      (!isBeforeNoun && next?.text !== "of" && !/ing$/.test(next?.text ?? ""))
    );
  if (!isBeforeNoun) return true;
  // "On Sunday", "for two hours", "takes over an hour"
  const isTime = words.slice(last + 1, last + 4).some((word) => isForm(word, TIME) || has(word, "Date"));
  if (/^(in|on|for|over)$/.test(particle) && isTime) return false;
  const isPassive = has(words[first], "PastTense", "Participle") && isForm(words[first - 1], /^(be|'s)$/);
  if (isPassive && ADVERB.test(particle)) return false;
  if (MEETING.test(phrase)) {
    const met = words[last + 1 + (DETERMINER.test(next?.text ?? "") ? 1 : 0)];
    return met !== undefined && (isPerson(met) || isForm(met, /^(old|ex|problem|trouble|difficulty)$/));
  }
  return TAKES_NOUN[particle]?.test(verb) ?? true;
}

/** The places of its words when the phrase begins at this one. */
function matchPhrase(words: readonly SentenceWord[], phrase: string, from: number): number[] | undefined {
  const parts = phrase
    .replace(/\b(one|someone)'s\b/, "your")
    .split(" ")
    .flatMap(spellOut);
  const isSaying = SAYING.test(phrase);
  const places: number[] = [];
  let at = from;
  for (const [index, part] of parts.entries()) {
    if (index > 0 && words[at - 1]?.endsClause) return undefined;
    // "Turn something into", but "or something" and "someone else"
    const isInside = index > 0 && index < parts.length - 1 && parts[index + 1] !== "else";
    const isObject = isInside && /^(someone|something)$/.test(part);
    if (isObject) {
      // "Turns heat into power": the tagger takes "heat" for a verb.
      const isMisread = part === "something" && fits(words[at + 1], parts[index + 1] ?? "");
      const length = measureObject(words, at) || (isMisread ? 1 : 0);
      if (length === 0) return undefined;
      at += length;
      continue;
    }
    if (isSaying && words[at]?.text !== part) return undefined;
    // "He's got a car"
    const isShort = phrase === "have got" && index === 0 && words[at]?.text === "'s";
    if (!isShort && !fits(words[at], part)) {
      const isFirst = index === 1;
      // "Are you going to", "is not interested in", "have you got"
      if (isFirst && (parts[0] === "be" || phrase === "have got")) {
        while (
          words[at] &&
          !fits(words[at], part) &&
          (PRONOUN.test(words[at]!.text) || has(words[at], "Adverb", "Negative"))
        )
          at++;
      } else if (isFirst && parts.length === 2 && ENCLOSING.test(part) && parts[0] !== "be")
        at += measureObject(words, at);
      // "Take a quick look"
      else if (
        ARTICLE.test(parts[index - 1] ?? "") &&
        has(words[at], "Adjective") &&
        has(words[from], "Verb")
      )
        at++;
      if (!fits(words[at], part)) return undefined;
    }
    // "The plan is backed by the mayor" is not "be back", but "backed up" is "back up".
    if (index > 0 && PARTICLE.test(part) && words[at]?.text !== part) return undefined;
    places.push(at++);
  }
  return places;
}

function fits(word: SentenceWord | undefined, part: string): boolean {
  if (!word) return false;
  if (part === "your") return POSSESSIVE.test(word.text);
  if (REFLEXIVE.test(part)) return REFLEXIVE.test(word.text);
  if (part === "a" || part === "an") return word.text === "a" || word.text === "an";
  if (part === "have" && word.text === "'s") return false;
  if (part !== part.toLowerCase()) return word.isCapital && word.forms.includes(part.toLowerCase());
  return word.forms.includes(part);
}

/** An adjective stands inside, which is no part of the phrase: "take a quick look". */
const isDescribed = (words: readonly SentenceWord[], places: readonly number[]) =>
  places.some((place, index) => ARTICLE.test(words[place]!.text) && (places[index + 1] ?? 0) > place + 1);

export interface FoundPhrase {
  phrase: string;
  first: number;
  last: number;
}

/** The longest of the phrases that the word belongs to here; "worn out" before "wear out" where it is written so. */
export function findPhrase(
  { words, first, last }: SentencePlace,
  phrases: readonly string[],
): FoundPhrase | undefined {
  let best: FoundPhrase | undefined;
  let bestSize = 0;
  for (const phrase of phrases) {
    const length = phrase.split(" ").length;
    if (bestSize > length) continue;
    for (let from = Math.max(first - 8, 0); from <= first; from++) {
      const places = matchPhrase(words, phrase, from);
      const end = places?.at(-1);
      if (!places || end === undefined || !places.includes(first) || !places.includes(last)) continue;
      if (!isMeant(phrase, words, from, end)) continue;
      // "A white lie" says more than "tell a lie".
      const size = isDescribed(words, places) ? length - 2 : length;
      if (bestSize > size) break;
      const written = words.slice(from, end + 1).map(({ text }) => text);
      const isExact = written.join(" ") === phrase.toLowerCase();
      if (size > bestSize || (isExact && best?.first === from)) best = { phrase, first: from, last: end };
      bestSize = size;
      break;
    }
  }
  return best;
}
