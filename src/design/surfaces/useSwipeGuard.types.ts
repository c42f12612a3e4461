import type { ComponentProps } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** For the row that a finger or mouse has just moved: the end of the movement is no press on what lies in the row. */
export type UseSwipeGuard = (isSwiped: SharedValue<boolean>) => ComponentProps<typeof View>['ref'];
