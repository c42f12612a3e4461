/*
 * Bundles the PNG illustrations into one lookup object and derives from it the union of names that
 * may be used to pick one. Each import yields the number by which an image view knows its picture,
 * so the object holds small handles and no image data. Most entries use shorthand, which makes the
 * import's local name the public key: renaming an import here renames the key, while renaming a
 * file needs a change in its import path alone. A new picture therefore takes two steps, an import
 * and an entry in the object, and the key type then follows by itself.
 */
import academicTerm from '@assets/Images/thiings/academic-term.png';
import artGallery from '@assets/Images/thiings/art-gallery.png';
import artWorkshop from '@assets/Images/thiings/art-workshop.png';
import binoculars from '@assets/Images/thiings/binoculars.png';
import biologyClass from '@assets/Images/thiings/biology-class.png';
import boardGameNight from '@assets/Images/thiings/board-game-night.png';
import briefcase from '@assets/Images/thiings/briefcase.png';
import calendar from '@assets/Images/thiings/calendar.png';
import careerPathways from '@assets/Images/thiings/career-pathways.png';
import chapel from '@assets/Images/thiings/chapel.png';
import checkMark from '@assets/Images/thiings/check-mark.png';
import city from '@assets/Images/thiings/city.png';
import collegeBuilding from '@assets/Images/thiings/college-building.png';
import computerScience from '@assets/Images/thiings/computer-science.png';
import conservatory from '@assets/Images/thiings/conservatory.png';
import crystalOrb from '@assets/Images/thiings/crystal-orb.png';
import cumulusClouds from '@assets/Images/thiings/cumulus-cloud.png';
import deleteIcon from '@assets/Images/thiings/delete-icon.png';
import eLearning from '@assets/Images/thiings/e-learning.png';
import email from '@assets/Images/thiings/email.png';
import engineering from '@assets/Images/thiings/engineering.png';
import eraser from '@assets/Images/thiings/eraser.png';
import farm from '@assets/Images/thiings/farm.png';
import femalePresentor from '@assets/Images/thiings/female-presentor.png';
import finDetailsLetter from '@assets/Images/thiings/fin-details-letter.png';
import finDetailsLoanClipboard from '@assets/Images/thiings/fin-details-loan-clipboard.png';
import flame from '@assets/Images/thiings/flame.png';
import footballHelmet from '@assets/Images/thiings/football-helmet.png';
import gapYear from '@assets/Images/thiings/gap-year.png';
import goldenHeart from '@assets/Images/thiings/golden-heart.png';
import graduationCap from '@assets/Images/thiings/graduation-cap.png';
import groupOfPeople from '@assets/Images/thiings/group-of-people.png';
import healthSciences from '@assets/Images/thiings/health-sciences.png';
import home from '@assets/Images/thiings/home.png';
import housingDorm from '@assets/Images/thiings/housing-dorm.png';
import housingPriceTag from '@assets/Images/thiings/housing-price-tag.png';
import housingQuality from '@assets/Images/thiings/housing-quality.png';
import incandescentLightBulb from '@assets/Images/thiings/incandescent-light-bulb.png';
import jobApplicationForm from '@assets/Images/thiings/job-application-form.png';
import lifebuoy from '@assets/Images/thiings/lifebuoy.png';
import magnifyingGlass from '@assets/Images/thiings/magnifying-glass.png';
import mailbox from '@assets/Images/thiings/mailbox.png';
import mapPin from '@assets/Images/thiings/map-pin.png';
import message from '@assets/Images/thiings/message.png';
import mitGreatDome from '@assets/Images/thiings/mit-great-dome.png';
import moneyBag from '@assets/Images/thiings/money-bag.png';
import moneyCounter from '@assets/Images/thiings/money-counter.png';
import moon from '@assets/Images/thiings/moon.png';
import pin from '@assets/Images/thiings/pin.png';
import priceCalculator from '@assets/Images/thiings/price-calculator.png';
import puzzleCollection from '@assets/Images/thiings/puzzle-collection.png';
import rain from '@assets/Images/thiings/rain.png';
import rainstorm from '@assets/Images/thiings/rainstorm.png';
import rocketsled from '@assets/Images/thiings/rocketsled.png';
import rotc from '@assets/Images/thiings/rotc.png';
import safetyBarrier from '@assets/Images/thiings/safety-barrier.png';
import school from '@assets/Images/thiings/school.png';
import scroll from '@assets/Images/thiings/scroll.png';
import snowflake from '@assets/Images/thiings/snowflake.png';
import stackOfPaper from '@assets/Images/thiings/stack-of-papers.png';
import stadium from '@assets/Images/thiings/stadium.png';
import studentHoldingPapers from '@assets/Images/thiings/student-holding-papers.png';
import sun from '@assets/Images/thiings/sun.png';
import sunnyDay from '@assets/Images/thiings/sunny-day.png';
import survey from '@assets/Images/thiings/survey.png';
import tabletopArcadeMachine from '@assets/Images/thiings/tabletop-arcade-machine.png';
import testBooklet from '@assets/Images/thiings/test-booklet.png';
import theatre from '@assets/Images/thiings/theatre.png';
import toDoList from '@assets/Images/thiings/to-do-list.png';
import toolbox from '@assets/Images/thiings/toolbox.png';
import totalCostCalculator from '@assets/Images/thiings/total-cost-calculator.png';
import townSquare from '@assets/Images/thiings/town-square.png';
import tradeSchools from '@assets/Images/thiings/trade-schools.png';
import trailMap from '@assets/Images/thiings/trail-map.png';
import triviaBook from '@assets/Images/thiings/trivia-book.png';
import tuitionBooks from '@assets/Images/thiings/tuition-books.png';
import university from '@assets/Images/thiings/university.png';
import universityOfBochum from '@assets/Images/thiings/university-of-bochum.png';
import whistle from '@assets/Images/thiings/whistle.png';
import workforceTraining from '@assets/Images/thiings/workforce-training.png';
import xMark from '@assets/Images/thiings/x-mark.png';

/**
 * The 3D illustrations. Content names them by key (an entry's icon, a route's parameter),
 * so a key that has been released stays.
 */
export const ThiingsIndex = {
  trailMap,
  toolbox,
  tabletopArcadeMachine,
  crystalOrb,
  boardGameNight,
  checkMark,
  deleteIcon,
  magnifyingGlass,
  xMark,
  goldenHeart,
  lifebuoy,
  incandescentLightBulb,
  message,
  eraser,
  safetyBarrier,
  briefcase,
  flame,
  binoculars,
  pin,
  mapPin,
  universityOfBochum,
  school,
  university,
  collegeBuilding,
  gapYear,
  careerPathways,
  workforceTraining,
  sunnyDay,
  sun,
  cumulusClouds,
  rain,
  rainstorm,
  snowflake,
  moon,
  home,
  farm,
  townSquare,
  city,
  rocketsled,
  priceCalculator,
  tuitionBooks,
  totalCostCalculator,
  moneyBag,
  finDetailsLetter,
  finDetailsLoanClipboard,
  moneyCounter,
  groupOfPeople,
  testBooklet,
  jobApplicationForm,
  calendar,
  stackOfPaper,
  email,
  mailbox,
  academicTerm,
  toDoList,
  survey,
  scroll,
  stadium,
  whistle,
  footballHelmet,
  housingDorm,
  housingPriceTag,
  housingCalendar: calendar,
  housingQuality,
  artWorkshop,
  computerScience,
  engineering,
  graduationCap,
  healthSciences,
  biologyClass,
  studentHoldingPapers,
  femalePresentor,
  artGallery,
  mitGreatDome,
  tradeSchools,
  eLearning,
  chapel,
  theatre,
  rotc,
  conservatory,
  triviaBook,
  puzzleCollection,
};

/**
 * The union of the key names, such as 'trailMap' or 'housingCalendar', computed from the object so
 * that the two can't drift apart. Taking out a key turns typed uses of it into compile errors, but
 * a string that arrives while the app runs isn't checked by this type, and looking up an unknown
 * one gives undefined. Keys need not match file names or be one to a picture: 'stackOfPaper' comes
 * from stack-of-papers.png, and 'calendar' and 'housingCalendar' both lead to calendar.png.
 */
export type ThiingsKey = keyof typeof ThiingsIndex;
