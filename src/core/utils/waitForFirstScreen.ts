import { sleep } from "./sleep";

/** What a start can do without waits for this: until then the first screen still fetches and draws what it shows. */
export const waitForFirstScreen = (): Promise<void> => sleep(1000);
