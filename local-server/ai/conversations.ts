interface Conversation {
  /** What the learner opens it with: one of the prompts on offer. */
  prompt: string;
  /** The answers in turn; the last one ends it. */
  answers: string[];
}

export const conversations: Conversation[] = [
  {
    prompt: "When do I use “I have done” instead of “I did”?",
    answers: [
      "Use “I did” for a finished time: “I called her yesterday.” Use “I have done” when the time is not finished, or when only the result matters: “I have called her, so she knows.” Now you try: tell me one thing you did last week, and one thing you have done today.",
      "Check the time word: “yesterday”, “last week” and “in 2020” go with “I did”. “Today”, “ever”, “never” and “yet” often go with “I have done”.",
    ],
  },
  {
    prompt: "What is the difference between “say” and “tell”?",
    answers: [
      "You tell a person something: “She told me the news.” You say words: “She said that it was late.” After “tell” comes the listener; after “say” there is none, or “to” comes first: “He said goodbye to us.”",
      "Some phrases always take “tell”: tell a story, tell the truth, tell a joke, tell the time.",
    ],
  },
  {
    prompt: "How do I start a conversation with a new colleague?",
    answers: [
      "Begin with something you share: “How long have you worked here?” or “Have you tried the café downstairs?” Then listen, and ask about one thing that they said.",
      "Good! Now show that you listened: repeat one word of the answer as a question. “A new project?” is often enough.",
    ],
  },
  {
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
];
