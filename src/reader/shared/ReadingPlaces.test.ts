/*
 * Checks that places are kept per learner and that the oldest entries make way for new ones.
 */
import type { ObservableUser } from "@/state/user/ObservableUser";
import { ReadingPlaces } from "./ReadingPlaces";

const open = (userId: string) => new ReadingPlaces({ currentUser: { userId } as ObservableUser });

test("each learner finds the newest places again, and nobody else's", async () => {
  const places = open("ann");
  places.set("old", 1);
  // Setting the same text 300 times leaves one entry. With "old" and the 299 texts below that
  // makes 301, one above the limit of 300, so "old" drops out.
  for (let number = 0; number < 300; number++) places.set("book", number);
  for (let number = 1; number < 300; number++) places.set(`text ${number}`, number);
  expect(await Promise.all(["old", "book", "text 299"].map((id) => places.get(id)))).toEqual([0, 299, 299]);
  expect(await open("ben").get("book")).toBe(0);
});
