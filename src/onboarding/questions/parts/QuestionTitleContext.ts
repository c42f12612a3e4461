import { type ComponentRef, createContext, type RefObject } from 'react';
import type { View } from 'react-native';

/** The title that keyboard and screen reader go on at when the questionnaire turns its page. */
export const QuestionTitleContext = createContext<RefObject<ComponentRef<typeof View> | null> | undefined>(undefined);
