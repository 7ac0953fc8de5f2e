/*
 * Checks that `toRaw` gives a copy detached from the observable category, down to the entries of
 * its list: later changes to either must not reach it.
 */
import { runInAction } from "mobx";
import { ObservableGoVideoByCategory } from "./ObservableGoVideoByCategory";

test("a stored category does not change with the one on the screen", () => {
  const record = {
    displayName: "Music",
    display_name: "Music",
    id: "7",
    priority: 1,
    totalInDb: 0,
    type: "home",
    list: [{ _id: "a" }],
    total: 9,
    more: true,
    after: "",
  };
  const category = new ObservableGoVideoByCategory(record);
  const stored = category.toRaw();
  runInAction(() => {
    category.list[0]!._id = "b";
    category.total = 10;
  });
  // The list is written out again, because the one in `record` might have been changed through the
  // category.
  expect(stored).toStrictEqual({ ...record, list: [{ _id: "a" }] });
});
