/**
 * Holds ready-made conversations as plain data: what the learner opens with, and the assistant's
 * replies in their order. The replies are fixed, whatever the learner writes in between, so each
 * must fit any sensible message: in the café the second one begins “Good choice” and names no
 * drink. Their number differs, from two for “small-talk” to six for “job-interview”, so no count
 * can be taken for granted. The array's order matters too: levels “1” to “7” come first, then the
 * entries with an empty level. Nothing here sorts them, so a new entry must be put in its place.
 */
interface Conversation {
  /**
   * Unique among the entries, though nothing checks it: the list is an array, so a duplicate would
   * stay in it unnoticed. The same id also stands in promptChats.ts, where `withModel` repeats the
   * prefix, tag, level and prompt of every entry here, without the answers. Neither list is built
   * from the other, so a changed prompt or level must be changed in both to stay alike. The other
   * list has one entry more, “correct-a-sentence”, so positions differ after it: “present-perfect”
   * is the eighth here and the ninth there. Match by id, not by index.
   */
  id: string;
  /** The id of what the assistant is told before it starts. */
  prompt_prefix: string;
  /**
   * A label in English with a capital and spaces, not an id. It doesn't follow from
   * `prompt_prefix`: “Speaking” stands with “role-play” in “my-day” and with “tutor” in
   * “small-talk”, and “role-play” goes with four tags, “Role play”, “Speaking”, “Debate” and
   * “Listening”. So neither can be worked out from the other, and both must be given. The type is
   * any string, so the compiler accepts a misspelt tag, which would simply be a new one beside the
   * six in use here.
   */
  tag: string;
  /** The id of the proficiency level that it suits, or empty for everybody. */
  level: string;
  /** What the learner opens it with. */
  prompt: string;
  /** The answers in turn. */
  answers: string[];
}

/** Conversations on offer. Those for one level come first, for only a few are shown. */
export const conversations: Conversation[] = [
  {
    id: "cafe",
    prompt_prefix: "role-play",
    tag: "Role play",
    level: "1",
    prompt: "You work in a café and I order breakfast.",
    answers: [
      "Good morning! Here is the menu. What would you like to drink?",
      "Good choice. And would you like something to eat with that?",
      "Of course. Is that for here, or to go?",
      "That's eight dollars, please. Are you paying by card or in cash?",
      "Thank you! Your breakfast will be ready in five minutes. Enjoy your day!",
    ],
  },
  {
    id: "my-day",
    prompt_prefix: "role-play",
    tag: "Speaking",
    level: "2",
    prompt: "Ask me about my day, in easy words.",
    answers: [
      "With pleasure! What time did you get up this morning?",
      "I see. And what did you have for lunch?",
      "That sounds good. Who did you talk to today?",
      "Nice! What was the best moment of your day?",
      "Thank you for telling me. Now try to write your day in three sentences: first, then, and in the end.",
    ],
  },
  {
    id: "small-talk",
    prompt_prefix: "tutor",
    tag: "Speaking",
    level: "3",
    prompt: "How do I start a conversation with a new colleague?",
    answers: [
      "Begin with something you share: “How long have you worked here?” or “Have you tried the café downstairs?” Then listen, and ask about one thing that they said.",
      "Good! Now show that you listened: repeat one word of the answer as a question. “A new project?” is often enough.",
    ],
  },
  {
    id: "job-interview",
    prompt_prefix: "role-play",
    tag: "Role play",
    level: "4",
    prompt: "You interview me for a job in a hotel.",
    answers: [
      "Welcome, and thank you for coming. Please tell me a little about yourself.",
      "Thank you. Why would you like to work in our hotel?",
      "I see. Imagine that a guest is angry because the room is too loud. What do you do?",
      "That sounds sensible. What are you still learning?",
      "Thank you for your answers. Do you have any questions for me?",
      "A good question. We will call you by Friday. Goodbye!",
    ],
  },
  {
    id: "saying-no",
    prompt_prefix: "tutor",
    tag: "Speaking",
    level: "5",
    prompt: "How do I say no without being rude?",
    answers: [
      "Thank the other person first, then refuse, then offer something: “Thanks for asking. I can't this week, but I could help on Monday.” Try it: a friend asks you to move a piano tonight. What do you say?",
      "Well done. One more idea: leave out long excuses. “I'm afraid I can't” is complete, and nobody can argue with it.",
    ],
  },
  {
    id: "debate",
    prompt_prefix: "role-play",
    tag: "Debate",
    level: "6",
    prompt: "Let us debate: should every meeting be half as long?",
    answers: [
      "I say no. Difficult questions need time, and a hurried decision is made twice. What would you answer to that?",
      "A fair point. Yet people who speak slowly would hardly be heard in a short meeting. How would you protect them?",
      "You are persuading me. Please sum up your position in one sentence, beginning with “Admittedly”.",
      "Elegantly put. I admit defeat: this debate took half the time I had planned.",
    ],
  },
  {
    id: "idioms-about-time",
    prompt_prefix: "tutor",
    tag: "Vocabulary",
    level: "7",
    prompt: "Teach me three idioms about time.",
    answers: [
      "“In the nick of time” means at the last possible moment. “Once in a blue moon” means very rarely. “To call it a day” means to stop working. Which of them fits your week? Use it in a sentence.",
      "That works. A warning: one idiom in a paragraph sounds natural, three sound like a textbook.",
    ],
  },
  {
    id: "present-perfect",
    prompt_prefix: "tutor",
    tag: "Grammar",
    level: "",
    prompt: "When do I use “I have done” instead of “I did”?",
    answers: [
      "Use “I did” for a finished time: “I called her yesterday.” Use “I have done” when the time is not finished, or when only the result matters: “I have called her, so she knows.” Now you try: tell me one thing you did last week, and one thing you have done today.",
      "Check the time word: “yesterday”, “last week” and “in 2020” go with “I did”. “Today”, “ever”, “never” and “yet” often go with “I have done”.",
    ],
  },
  {
    id: "say-versus-tell",
    prompt_prefix: "tutor",
    tag: "Vocabulary",
    level: "",
    prompt: "What is the difference between “say” and “tell”?",
    answers: [
      "You tell a person something: “She told me the news.” You say words: “She said that it was late.” After “tell” comes the listener; after “say” there is none, or “to” comes first: “He said goodbye to us.”",
      "Some phrases always take “tell”: tell a story, tell the truth, tell a joke, tell the time.",
    ],
  },
  {
    id: "way-to-the-station",
    prompt_prefix: "role-play",
    tag: "Role play",
    level: "",
    prompt: "I am lost. Show me the way to the station.",
    answers: [
      "No problem! Go straight on, and turn left at the bank. Do you see the big clock from here?",
      "Then walk towards it and cross the bridge. The station is on your right. Would you like to repeat the way, to be sure?",
      "Perfect. It takes about ten minutes. Have a good trip!",
    ],
  },
  {
    id: "short-story",
    prompt_prefix: "role-play",
    tag: "Listening",
    level: "",
    prompt: "Tell me a short story and ask me about it.",
    answers: [
      "A man bought a clock that was always five minutes fast, so that he would never be late. Soon he knew about the five minutes, and was late again. So he gave the clock to a friend and did not tell her. Why did he say nothing?",
      "Exactly: it only works as long as you don't know. Have you ever played a trick on yourself?",
      "I like that. Now tell the story of the clock in your own words.",
    ],
  },
];
