/** What Tiko says while the student waits. A chat shows the subtitles alone, so each stands for itself. */
export const loadingPhrases = [
  { title: 'Hang tight!', subtitle: "I'm putting together everything you told me." },
  { title: 'Checking', subtitle: 'Making sure every detail is in the right place.' },
  { title: 'Sniffing around', subtitle: "Giving it one more sniff, so that we don't miss a thing." },
  { title: 'Almost there', subtitle: 'Just a little longer. Good things take a moment!' },
];
