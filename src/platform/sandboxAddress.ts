/** Where the local back end answers: an Android emulator reaches its computer under this address. */
export const sandboxAddress = process.env.EXPO_PUBLIC_SANDBOX_URL ?? 'http://10.0.2.2:4000';
