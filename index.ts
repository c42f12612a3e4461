// The theme and breakpoints must be known before any style sheet is made, so this line stays first.
import './src/design/theme/registerTheme';
// React looks for it once, when it starts.
import './src/platform/framesFirst';
import 'expo-router/entry';
