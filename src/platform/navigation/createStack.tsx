/** Phones move their screens, and the focus of their screen readers, themselves. */
export { createNativeStackNavigator as createStack } from "@react-navigation/native-stack";
