/*
 * Draws nothing: on mount it builds one delegate over the shared download store, lets pictures
 * find their downloaded files through it, and starts `keepDownloading`.
 */
import { useEffect } from "react";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { setPictureFinder } from "@/ui-framework/controls/useDownloadedPicture";
import { DownloadDelegate } from "./DownloadDelegate";
import { keepDownloading } from "./keepDownloading";

/** Looks after downloads for as long as the app runs. */
export function DownloadKeeper() {
  useEffect(() => {
    const { rootStore, eventBusFactory } = ServiceRegistry.services;
    const downloads = new DownloadDelegate(eventBusFactory.createBus(), rootStore.downloadStore);
    setPictureFinder(downloads.getPath);
    // React calls the returned function when the component unmounts.
    return keepDownloading(rootStore, downloads);
  }, []);
  return null;
}
