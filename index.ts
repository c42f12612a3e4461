// The theme and breakpoints must be known before any style sheet is made, so this line stays first.
import './src/design/theme/registerTheme';
import 'expo-router/entry';
