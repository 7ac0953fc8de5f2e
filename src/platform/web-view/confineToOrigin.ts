import type { WebPageProps } from "./types";

type Bridge = Pick<WebPageProps, "injectedScript" | "trustedOrigin" | "onMessage">;

function getOrigin(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

/** A view runs its script in every page that the learner reaches, and hears them all. This one doesn't. */
export function confineToOrigin({ injectedScript, trustedOrigin, onMessage }: Bridge) {
  const isConfined = trustedOrigin !== undefined;
  return {
    script:
      isConfined && injectedScript
        ? `if (location.origin === ${JSON.stringify(trustedOrigin)}) {\n${injectedScript}\n}`
        : injectedScript,
    /** `sender` is the address of the page, or frame, that has sent it. */
    receive(data: string, sender: string): void {
      if (!isConfined || getOrigin(sender) === trustedOrigin) onMessage?.(data);
    },
  };
}
