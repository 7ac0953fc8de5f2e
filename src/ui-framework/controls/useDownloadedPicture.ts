import { observable, runInAction } from "mobx";
import { useEffect, useState } from "react";
import { files } from "@/platform/files";

type Finder = (address: string) => string | undefined;

const finder = observable.box<Finder | undefined>();

/** Says how the path of a downloaded picture is found. */
export const setPictureFinder = (find: Finder | undefined): void => runInAction(() => finder.set(find));

/**
 * Where to load a picture from: the device when it was downloaded. Nothing while its file is being opened.
 * For observers.
 */
export function useDownloadedPicture(address: string): string | undefined {
  const path = finder.get()?.(address);
  const [opened, setOpened] = useState<{ path: string; uri: string }>();
  useEffect(() => {
    if (!path) return;
    let isCurrent = true;
    void files
      .getUri(path)
      .catch(() => address)
      .then((uri) => isCurrent && setOpened({ path, uri }));
    return () => {
      isCurrent = false;
    };
  }, [path, address]);
  if (!path) return address;
  return opened?.path === path ? opened.uri : undefined;
}
