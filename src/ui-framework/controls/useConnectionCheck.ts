import { useState } from "react";
import { sleep } from "@/core/utils/sleep";

/** An answer that comes at once would look as if nobody had asked. */
const LEAST_TIME = 800;

/** Lets the learner ask whether the connection is back. If it is, the screen changes by itself. */
export function useConnectionCheck(onCheck: () => Promise<void>) {
  const [isChecking, setChecking] = useState(false);
  const check = async () => {
    setChecking(true);
    await Promise.all([onCheck(), sleep(LEAST_TIME)]);
    setChecking(false);
  };
  return { isChecking, check };
}
