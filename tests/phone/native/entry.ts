import './install';
import { LogBox } from 'react-native';
import '../../../index';

// the walks read what the app reports; its box would lie over the pages
LogBox.ignoreAllLogs();
