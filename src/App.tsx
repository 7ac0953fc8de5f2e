import { action, computed, observable } from "mobx";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";

class Counter {
  @observable accessor count = 0;
  @computed get double() {
    return this.count * 2;
  }
  @action increment() {
    this.count += 1;
  }
}
const counter = new Counter();
export const App = observer(() => (
  <View>
    <Text onPress={() => counter.increment()}>Tovi {counter.double}</Text>
  </View>
));
