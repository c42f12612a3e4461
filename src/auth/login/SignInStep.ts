export type SignInStep = 'phone' | 'otp' | 'profile';

/** What every step gets from the sign-in screen. */
export type StepProps = {
  /** The sheet floats above the keyboard, or fills the screen. */
  isElevated: boolean;
  onNext: () => void;
  /** Leads whoever has no complete account to the profile step. */
  onSocialAuthNewUser: () => void;
  onNavigateTo: (step: SignInStep) => void;
};
