/*
 * Builds the delegate of a lesson list through the real factory, with the navigator and dialogs
 * replaced by the caller's fakes. The bus and stores are the caller's too, so a test can watch
 * them from outside.
 */
import type { EventBus } from "@/core/events/EventBus";
import { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { LessonAllScreenFactory } from "../LessonAllScreenFactory";
import type { ObservableLessonAllScreen } from "../ObservableLessonAllScreen";

/** For tests: a lesson list that opens its screens and dialogs through the given fakes. */
export function createLessonList(
  { bus, rootStore }: { bus: EventBus; rootStore: RootStores },
  model: ObservableLessonAllScreen,
  navigatorDelegate: NavigatorDelegate,
  dialogDelegate: DialogDelegate,
) {
  // These fields are set after the base constructor has run, so the fakes answer calls made from
  // then on.
  class Factory extends LessonAllScreenFactory {
    override createNavigatorDelegate = () => navigatorDelegate;
    override createDialogDelegate = () => dialogDelegate;
  }
  // The cast hides that these two props are all there is. The bus made here is the one the factory
  // gets directly.
  const props = { rootStore, eventBusFactory: { createBus: () => bus } } as ScreenProps;
  return new Factory(props, bus, new Observer()).createScreenDelegate(model);
}
