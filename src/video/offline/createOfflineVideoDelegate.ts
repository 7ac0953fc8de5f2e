import type { EventBus } from "@/core/events/EventBus";
import { DownloadDelegate } from "@/dictionary/offline/downloads/DownloadDelegate";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { OfflineVideoDelegate } from "./OfflineVideoDelegate";

interface Screen {
  props: Pick<ScreenProps, "rootStore" | "getLinkYt">;
  eventBus: EventBus;
  screenFactory: Pick<ScreenFactory, "createDialogDelegate">;
}

export function createOfflineVideoDelegate({ props, eventBus, screenFactory }: Screen): OfflineVideoDelegate {
  const { downloadStore, userStore } = props.rootStore;
  return new OfflineVideoDelegate(
    new DownloadDelegate(eventBus, downloadStore),
    userStore,
    screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
    props.getLinkYt,
  );
}
