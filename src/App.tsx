import { AppRoot } from "@/ui-framework/root/AppRoot";
import { hiddenViews } from "./features";

/** The app with all that runs behind its screens. */
export function App() {
  return <AppRoot hiddenViews={hiddenViews} />;
}
