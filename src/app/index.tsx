import { Text, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
export default function Index() {
  return (
    <View style={styles.a}>
      <Text>Hello</Text>
    </View>
  );
}
const styles = StyleSheet.create((theme) => ({
  a: { padding: theme.spacing.md, backgroundColor: theme.colors.brand.lightBlue },
}));
