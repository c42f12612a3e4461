import { Redirect } from 'expo-router';

/** An older address of "My Saves". */
export default () => <Redirect href="/(authenticated)/(tabs)/schools/list" />;
