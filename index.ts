// Styles ask for the window's size when they are made.
import './src/platform/phoneFrame';
// The theme and breakpoints must be known before any style sheet is made, so this line comes before the app.
import './src/design/theme/registerTheme';
// Before anything is measured.
import './src/platform/coveredPages';
// React looks for it once, when it starts.
import './src/platform/framesFirst';
// It hears of the browser's Back before the router does.
import './src/platform/browserBack';
import './src/inputs/spaceBar';
import './src/platform/mousePull';
import 'expo-router/entry';
