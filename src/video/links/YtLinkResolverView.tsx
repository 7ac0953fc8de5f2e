import { useEffect } from "react";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { refGetYtLink } from "@/ui-framework/root/getLinkYt";
import { YtLinkResolver } from "./YtLinkResolver";

/** Answers for the whole app where videos of a host can be played from. */
export function YtLinkResolverView() {
  useEffect(() => {
    refGetYtLink(new YtLinkResolver(ServiceRegistry.services.rootStore.networkStore));
    return () => refGetYtLink(null);
  }, []);
  return null;
}
