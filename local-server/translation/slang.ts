/** What people say among friends: word, definition, likes. */
export const slang: readonly (readonly [word: string, definition: string, likes: number])[] = [
  ["chill", "relaxed and easy to be with; also, to spend time doing nothing much", 412],
  ["binge", "to watch one episode after the other until the night is over", 287],
  ["salty", "annoyed about something small, and showing it", 350],
  ["legit", "real or true; “really”, when it stands before another word", 264],
  ["ghost", "to stop answering somebody's messages without a word", 391],
  ["flex", "to show off what you have or can do", 318],
  ["hangry", "in a bad mood because you are hungry", 502],
  ["crush", "a person whom you like in secret", 233],
  ["noob", "somebody who is new to a game and plays like it", 198],
  ["no-brainer", "a choice so easy that you need not think about it", 176],
  ["couch potato", "somebody who would rather watch sport than do any", 221],
  ["piece of cake", "something very easy", 305],
];
