/*
 * Shows the school's logo in the middle of a white disc, which stays empty when there is no logo.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImage } from '@/design/images/NovariImage';
import { useSchoolData } from '@/school/profile/SchoolContext';

export function RoundedSchoolLogo() {
  const { schoolCMSData } = useSchoolData({ schoolDataGuaranteed: true });
  const logo = schoolCMSData?.logo?.url;
  return (
    <View style={styles.disc}>{logo && <NovariImage source={logo} contentFit="contain" style={styles.logo} />}</View>
  );
}

/**
 * The corners of the 60 by 60 logo lie about 42 from the middle, inside the disc's radius of 60,
 * so the whole logo stays on the white.
 */
const styles = StyleSheet.create(({ colors, radius }) => ({
  disc: {
    width: 120,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.brand.white,
  },
  logo: { width: 60, height: 60 },
}));
