import { useImperativeHandle } from "react";
import { type LinkResolver, refGetYtLink } from "@/ui-framework/root/getLinkYt";

const answerNone: LinkResolver["setVideo"] = async () => ({ url: "" });

/** Answers for the whole app that a video of a host has no address of ours: only the host's own player may show it. */
export function YoutubeLinkResolver() {
  useImperativeHandle(refGetYtLink, () => ({ setVideo: answerNone }), []);
  return null;
}
