import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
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
    return new MyLibraryScreenDelegate(
      eventBus,
      model,
      rootStore,
      new CategoryListDelegate(eventBus, setStore, categoryStore, model.categoryListState, () =>
        model.isAllWb ? undefined : model.wordBook?.categoryName,
      ),
      new ClipBookListDelegate(eventBus, setStore, model.clipBookListState),
      new PublicSetListDelegate(eventBus, rootStore, model.publicSetListState),
      this.createDialogDelegate(PrimaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      this.createNavigatorDelegate(),
      this.createSetSelectionMenuDelegate(PrimaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      this.createRootScreenDelegate(),
    );
  }
}
