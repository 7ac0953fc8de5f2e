/*
 * Runs `describeState` through a table of sources, each with and without a connection where that
 * matters.
 */
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { controlStrings } from "./controlStrings";
import { describeState, type StateSource } from "./describeState";

const { ACTIVE, INACTIVE, ERROR } = ActivityState;
const texts = { text: "Failed", emptyText: "Nothing" };

// The columns are source, offline or not, then the expected kind, text and `canAct`. An inactive
// fetch counts as loading until it has an `emptyText`, and being offline replaces only errors that
// are not local.
test.each<[StateSource, boolean, string, string, boolean]>([
  [{ state: ACTIVE, ...texts }, true, "loading", controlStrings.loading, true],
  [{ state: INACTIVE }, false, "loading", controlStrings.loading, true],
  [{ state: INACTIVE, ...texts }, true, "empty", "Nothing", false],
  [{ state: ERROR, ...texts }, false, "error", "Failed", true],
  [{ state: ERROR, ...texts }, true, "offline", strings.youOffline, true],
  [{ state: ERROR, isLocal: true, ...texts }, true, "error", "Failed", true],
  [{ kind: "error", text: "Gone" }, true, "offline", strings.youOffline, true],
  [{ kind: "empty", text: "Add one" }, true, "empty", "Add one", true],
])("%j, offline: %s, is shown as %s", (source, isOffline, kind, text, canAct) => {
  expect(describeState(source, () => isOffline)).toEqual({ kind, text, canAct });
});
