import { accountScreens } from "./account/accountScreens";
import { accountSagas } from "./account/sagas/accountSagas";
import type { CoreTables } from "./core/saga/createCore";
import type { SagaTables } from "./core/saga/SagaFacade";
import { databaseSagas } from "./database/sagas/databaseSagas";
import { syncSagas } from "./database/sync/syncSagas";
import { tabScreens } from "./settings/tabs/tabScreens";
import { mediaSagas } from "./state/media/mediaSagas";
import { serviceSagas } from "./state/services/serviceSagas";
import { stores } from "./stores";
import { lightBoxScreens } from "./ui-framework/dialogs/lightBoxScreens";
import { ScreenContainers } from "./ui-framework/registration/ScreenContainers";
import type { HiddenViewTable } from "./ui-framework/root/HiddenViewTable";
import { libraryScreens } from "./wordbook/library/libraryScreens";
import { wordbookSagas } from "./wordbook/wordbookSagas";

const sagas: readonly SagaTables[] = [
  databaseSagas,
  syncSagas,
  serviceSagas,
  mediaSagas,
  accountSagas,
  wordbookSagas,
];

/** What the rooms offer, for `createCore`: each room adds its tables here. */
export const features: CoreTables = {
  stores,
  publicSagas: sagas.flatMap(({ publicSagas }) => publicSagas),
  protectedSagas: sagas.flatMap(({ protectedSagas }) => protectedSagas),
};

export const screens = new ScreenContainers(lightBoxScreens, accountScreens, libraryScreens, tabScreens);

export const hiddenViews: HiddenViewTable = {};
