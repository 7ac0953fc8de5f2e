const mostKept = 60_000;

/** Keeps the latest answers: texts repeat their words, and relatives ask for each other. */
export function remember<Answer>(find: (word: string) => Answer): (word: string) => Answer {
  const answers = new Map<string, Answer>();
  return (word) => {
    if (answers.has(word)) return answers.get(word) as Answer;
    if (answers.size >= mostKept) answers.clear();
    const answer = find(word);
    answers.set(word, answer);
    return answer;
  };
}
