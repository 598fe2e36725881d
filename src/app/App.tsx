/*
 * Draws the navigator and adds no props or state.
 */
import { AppNavigator } from '@/navigation/AppNavigator';

export function App() {
  return <AppNavigator />;
}
