import { useFonts } from "expo-font";
import { fontFiles } from "./core/theme/fontFiles";
import { AppRoot } from "./ui-framework/root/AppRoot";

export function App() {
  const [isLoaded, failure] = useFonts(fontFiles);
  return isLoaded || failure ? <AppRoot /> : null;
}
