import { useEffect } from "react";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { DownloadDelegate } from "./DownloadDelegate";
import { keepDownloading } from "./keepDownloading";

/** Looks after downloads for as long as the app runs. */
export function DownloadKeeper() {
  useEffect(() => {
    const { rootStore, eventBusFactory } = ServiceRegistry.services;
    return keepDownloading(
      rootStore,
      new DownloadDelegate(eventBusFactory.createBus(), rootStore.downloadStore),
    );
  }, []);
  return null;
}
