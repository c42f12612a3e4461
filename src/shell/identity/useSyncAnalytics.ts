/*
 * Passes the student's identity to marketing, crash reporting and attribution. The data comes from
 * the session and two queries, and one effect sends it all again when any of it changes. It waits
 * until both queries have settled; a missing student then means that nobody is signed in, and
 * crash reporting forgets the last one.
 */
import { useContext, useEffect } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { marketing as settings } from '@/core/settings/config';
import { resettableStores } from '@/core/storage/resettableStores';
import { attribution } from '@/platform/attribution';
import { crashReporting } from '@/platform/crashReporting';
import { marketing } from '@/platform/marketing';
import { useGetOnboardingQADataQuery } from '@/services/onboarding/useGetOnboardingQADataQuery';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { getSignInProvider } from './getSignInProvider';

/** Tells the services outside who the student is, and again whenever something of that changes. */
export function useSyncAnalytics(): void {
  const { user } = useContext(AuthContext);
  const { data: student, isPending } = useGetUserQuery();
  const { data: answers, isPending: isCountryPending } = useGetOnboardingQADataQuery();
  const country = answers?.which_country_are_you_based_in?.answer.answer_value?.answer || 'US';
  // not the user itself: with every renewed session it is another one
  const provider = user && getSignInProvider(user);
  // Consent that is missing or null counts as a no.
  const wantsTexts = user?.sms_consent === true;

  useEffect(() => {
    // While the answers are still loading, `country` already reads 'US', which would be sent for a
    // student from elsewhere.
    if (isPending || isCountryPending) return;
    if (!student) {
      forgetStudent();
      return;
    }
    const { id, email, phone, first_name, last_name } = student;
    // The id goes first, so that the attributes after it belong to this student.
    marketing.changeUser(id);
    marketing.setEmail(email);
    marketing.setPhoneNumber(phone);
    marketing.setFirstName(first_name);
    marketing.setLastName(last_name);
    marketing.setCountry(country);
    if (wantsTexts) marketing.addToSubscriptionGroup(settings.smsSubscriptionGroupId, reportSubscription);
    if (provider) marketing.setCustomUserAttribute('provider', provider);

    // A student may lack an email or a phone number; crash reporting then gets an empty text.
    crashReporting.setUser({ id, email: email ?? '', username: phone ?? '' });
    attribution.setCustomerUserId(id);
    crashReporting.logger.info(`User identified: ${id}`);
  }, [student, isPending, country, isCountryPending, provider, wantsTexts]);
}

function reportSubscription(error?: unknown, result?: boolean): void {
  if (error) console.error('Error adding to Braze subscription group:', error);
  else console.info('Successfully added to Braze subscription group:', result);
}

/**
 * Runs from the effect once no student is found, and through `resettableStores`.
 */
function forgetStudent(): void {
  crashReporting.setUser(null);
  crashReporting.logger.info('User cleared (logout)');
}

// a report that comes after the sign-out names nobody
resettableStores.register(forgetStudent);
