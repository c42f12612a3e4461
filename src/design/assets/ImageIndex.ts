import backgroundsBubblesAmericanPink from '@assets/Images/backgrounds/bubbles-american-pink.png';
import backgroundsBubblesBlue from '@assets/Images/backgrounds/bubbles-blue.png';
import backgroundsBubblesGreen from '@assets/Images/backgrounds/bubbles-green.png';
import backgroundsBubblesPrimary from '@assets/Images/backgrounds/bubbles-primary.png';
import backgroundsCard from '@assets/Images/backgrounds/card.png';
import backgroundsClouds from '@assets/Images/backgrounds/clouds.png';
import backgroundsLightGradient from '@assets/Images/backgrounds/light-gradient.png';
import backgroundsNewMatch from '@assets/Images/backgrounds/new-match.png';
import backgroundsNovariGradient from '@assets/Images/backgrounds/novari-gradient.png';
import backgroundsOnboarding from '@assets/Images/backgrounds/onboarding.png';
import backgroundsWelcome from '@assets/Images/backgrounds/welcome.png';
import backgroundsWelcomeDog from '@assets/Images/backgrounds/welcome-dog.png';
import brandAvatar from '@assets/Images/brand/avatar.png';
import brandAvatarBlack from '@assets/Images/brand/avatar-black.png';
import brandAvatarDog from '@assets/Images/brand/avatar-dog.png';
import brandAvatarDogTransparent from '@assets/Images/brand/avatar-dog-transparent.png';
import brandAvatarNotification from '@assets/Images/brand/avatar-notification.png';
import brandLogoPurple from '@assets/Images/brand/logo-purple.png';
import brandOnboardingDog from '@assets/Images/brand/onboarding-dog.png';
import brandPlayStoreBadge from '@assets/Images/brand/play-store-badge.png';
import brandWordmark from '@assets/Images/brand/wordmark.png';
import brandWorkingDog from '@assets/Images/brand/working-dog.png';
import exploreAgainst from '@assets/Images/explore/against.png';
import exploreEssential from '@assets/Images/explore/essential.png';
import exploreImportant from '@assets/Images/explore/important.png';
import exploreSkip from '@assets/Images/explore/skip.png';
import financialCriticalNeed from '@assets/Images/financial/critical-need.png';
import financialHighNeed from '@assets/Images/financial/high-need.png';
import financialLowNeed from '@assets/Images/financial/low-need.png';
import financialModerateNeed from '@assets/Images/financial/moderate-need.png';
import financialNoNeed from '@assets/Images/financial/no-need.png';
import gamesFactOrFiction from '@assets/Images/games/fact-or-fiction.png';
import gamesGuessTheSchool from '@assets/Images/games/guess-the-school.png';
import introApply from '@assets/Images/intro/apply.png';
import introDiscover from '@assets/Images/intro/discover.png';
import introMatches from '@assets/Images/intro/matches.png';
import introStart from '@assets/Images/intro/start.png';
import onboardingNotifications from '@assets/Images/onboarding/notifications.gif';
import onboardingSchoolList from '@assets/Images/onboarding/school-list.png';
import onboardingTiko from '@assets/Images/onboarding/tiko.gif';
import onboardingTikoModal from '@assets/Images/onboarding/tiko-modal.png';
import scenesAppCenterFeatures from '@assets/Images/scenes/app-center-features.png';
import scenesGradientDoor from '@assets/Images/scenes/gradient-door.png';
import scenesIntro1 from '@assets/Images/scenes/intro-1.png';
import scenesIntro2 from '@assets/Images/scenes/intro-2.png';
import scenesIntro3 from '@assets/Images/scenes/intro-3.png';
import scenesNoSampleCareer from '@assets/Images/scenes/no-sample-career.png';
import scenesRobotError from '@assets/Images/scenes/robot-error.png';
import schoolArrowCircle from '@assets/Images/school/arrow-circle.png';
import schoolAthletics from '@assets/Images/school/athletics.png';
import schoolDetailsCardBackground from '@assets/Images/school/details-card-background.png';
import schoolDocument from '@assets/Images/school/document.png';
import schoolHome from '@assets/Images/school/home.png';
import schoolLocation from '@assets/Images/school/location.png';
import schoolLocation2 from '@assets/Images/school/location-2.png';
import schoolPolygon from '@assets/Images/school/polygon.png';
import schoolPolygonBlue from '@assets/Images/school/polygon-blue.png';
import schoolPolygonOrange from '@assets/Images/school/polygon-orange.png';
import schoolStudentsBadge from '@assets/Images/school/students-badge.png';
import schoolUniversityBadge from '@assets/Images/school/university-badge.png';
import settingsAboutOurData from '@assets/Images/settings/about-our-data.png';
import settingsCheckIns from '@assets/Images/settings/check-ins.png';
import settingsYourInterests from '@assets/Images/settings/your-interests.png';
import signsConfetti from '@assets/Images/signs/confetti.png';
import signsCrying from '@assets/Images/signs/crying.png';
import signsFile from '@assets/Images/signs/file.png';
import signsFireworks from '@assets/Images/signs/fireworks.png';
import signsHandLeft from '@assets/Images/signs/hand-left.png';
import signsHandRight from '@assets/Images/signs/hand-right.png';
import signsHandUp from '@assets/Images/signs/hand-up.png';
import signsHappyFace from '@assets/Images/signs/happy-face.png';
import signsImportant from '@assets/Images/signs/important.png';
import signsLightBulb from '@assets/Images/signs/light-bulb.png';
import signsLightBulbTransparent from '@assets/Images/signs/light-bulb-transparent.png';
import signsMessage from '@assets/Images/signs/message.png';
import signsNotImportant from '@assets/Images/signs/not-important.png';
import signsStar from '@assets/Images/signs/star.png';
import signsStarEmpty from '@assets/Images/signs/star-empty.png';
import signsSuccess from '@assets/Images/signs/success.png';
import signsSuperImportant from '@assets/Images/signs/super-important.png';
import signsThinking from '@assets/Images/signs/thinking.png';
import signsUsaFlag from '@assets/Images/signs/usa-flag.png';
import tutorialAgainst from '@assets/Images/tutorial/against.png';
import tutorialEssential from '@assets/Images/tutorial/essential.png';
import tutorialImportant from '@assets/Images/tutorial/important.png';
import tutorialNotImportant from '@assets/Images/tutorial/not-important.png';
import tutorialPreboardingStep2 from '@assets/Images/tutorial/preboarding-step-2.png';
import tutorialPrompt from '@assets/Images/tutorial/prompt.png';
import { ThiingsIndex } from './ThiingsIndex';

/** The app's own pictures. */
export const ImageIndex = {
  LogoPurple: brandLogoPurple,
  BrandAvatar: brandAvatar,
  BrandAvatarDog: brandAvatarDog,
  BrandAvatarDogTransparent: brandAvatarDogTransparent,
  BrandAvatarNotification: brandAvatarNotification,
  BrandWorkingDog: brandWorkingDog,
  BrandAvatarBlack: brandAvatarBlack,
  BrandWordmark: brandWordmark,
  CardBackground: backgroundsCard,
  BubbleBackgroundPrimary: backgroundsBubblesPrimary,
  BubbleBackgroundAmericanPink: backgroundsBubblesAmericanPink,
  BubbleBackgroundGreen: backgroundsBubblesGreen,
  BubbleBackgroundBlue: backgroundsBubblesBlue,
  BackgroundWelcome: backgroundsWelcome,
  BackgroundWelcomeDog: backgroundsWelcomeDog,
  BackgroundClouds: backgroundsClouds,
  NovariGradient: backgroundsNovariGradient,
  BackgroundOnboarding: backgroundsOnboarding,
  HappyFace: signsHappyFace,
  HandLeft: signsHandLeft,
  HandRight: signsHandRight,
  HandUp: signsHandUp,
  lightBulb: signsLightBulb,
  lightBulbTransparentBG: signsLightBulbTransparent,
  star: signsStar,
  starEmpty: signsStarEmpty,
  important: signsImportant,
  notImportant: signsNotImportant,
  superImportant: signsSuperImportant,
  newMatchBackground: backgroundsNewMatch,
  fireworks: signsFireworks,
  message: signsMessage,
  confetti: signsConfetti,
  usaFlag: signsUsaFlag,
  noSampleCareer: scenesNoSampleCareer,
  robotError: scenesRobotError,
  thinking: signsThinking,
  file: signsFile,
  crying: signsCrying,
  backgroundLightGradient: backgroundsLightGradient,
  gradientDoor: scenesGradientDoor,
  intro1: scenesIntro1,
  intro2: scenesIntro2,
  intro3: scenesIntro3,
  success: signsSuccess,
  financialCriticalNeed: financialCriticalNeed,
  financialHighNeed: financialHighNeed,
  financialLowNeed: financialLowNeed,
  financialModerateNeed: financialModerateNeed,
  financialNoNeed: financialNoNeed,
  playStoreBadge: brandPlayStoreBadge,
  onboardingDog: brandOnboardingDog,
  appCenterFeatures: scenesAppCenterFeatures,
  exploreV2: {
    important: exploreImportant,
    essential: exploreEssential,
    skip: exploreSkip,
    against: exploreAgainst,
  },
  onboardingTutorial: {
    important: tutorialImportant,
    notImportant: tutorialNotImportant,
    essential: tutorialEssential,
    against: tutorialAgainst,
    prompt: tutorialPrompt,
  },
  preboardingTutorial: {
    step2: tutorialPreboardingStep2,
  },
  schoolDetailsScreen: {
    athletics: schoolAthletics,
    home: schoolHome,
    document: schoolDocument,
    Polygon: schoolPolygon,
    PolygonBlue: schoolPolygonBlue,
    PolygonOrange: schoolPolygonOrange,
    ArrowCircle: schoolArrowCircle,
    BackgrondUniversityDetailsCard: schoolDetailsCardBackground,
    studentsBadgeg: schoolStudentsBadge,
    universityBadge: schoolUniversityBadge,
    location: schoolLocation,
    location2: schoolLocation2,
  },
  zadEzudScreens: {
    guessTheSchoolText: gamesGuessTheSchool,
  },
  preAccountCreation: {
    swiperSteps: {
      img1: introDiscover,
      img2: introMatches,
      img3: introApply,
      img4: introStart,
    },
  },
  games: {
    factOrFiction: { icon: gamesFactOrFiction },
    zadEzud: { icon: ThiingsIndex.crystalOrb },
    crackTheCode: { icon: ThiingsIndex.triviaBook },
    dayInTheLife: { icon: ThiingsIndex.calendar },
    matchingMania: { icon: ThiingsIndex.puzzleCollection },
  },
  settings: {
    yourInterests: settingsYourInterests,
    checkIns: settingsCheckIns,
    aboutOurDataHeader: settingsAboutOurData,
  },
  onboarding2026: {
    tikoOnboardingAnimation: onboardingTiko,
    schoolList: onboardingSchoolList,
    notificationBackground: onboardingNotifications,
    tikoModal: onboardingTikoModal,
  },
};
