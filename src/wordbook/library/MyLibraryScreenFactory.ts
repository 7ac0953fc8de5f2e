/*
 * Builds the delegate of the library screen from the screen's model, the event bus and the stores
 * in its props.
 */
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { PublicSetListDelegate } from "../public/search/PublicSetListDelegate";
import { CategoryListDelegate } from "./CategoryListDelegate";
import { ClipBookListDelegate } from "./ClipBookListDelegate";
import { MyLibraryScreenDelegate } from "./MyLibraryScreenDelegate";
import type { ObservableMyLibraryScreen } from "./ObservableMyLibraryScreen";

export class MyLibraryScreenFactory extends ScreenFactory {
  createScreenDelegate(model: ObservableMyLibraryScreen): MyLibraryScreenDelegate {
    const { eventBus } = this;
    const { rootStore } = this.props;
    const { setStore, categoryStore } = rootStore;
    // The name of the chosen word book is handed over as a function, so each call reads the model
    // as it is at that moment. It gives undefined while all word books are practised together, and
    // also when there is no word book.
    return new MyLibraryScreenDelegate(
      eventBus,
      model,
      rootStore,
      new CategoryListDelegate(eventBus, setStore, categoryStore, model.categoryListState, () =>
        model.isAllWb ? undefined : model.wordBook?.categoryName,
      ),
      new ClipBookListDelegate(eventBus, setStore, model.clipBookListState),
      new PublicSetListDelegate(eventBus, rootStore, model.publicSetListState),
      this.createDialogDelegate(),
      this.createNavigatorDelegate(),
      this.createSetSelectionMenuDelegate(),
      this.createRootScreenDelegate(),
    );
  }
}
