/*
 * Gives fixed numbers to tutorials, surveys and other one-time events, and makes the enum known in
 * Mirel as well as in Mirel::Tutorial.
 */
#pragma once

namespace Mirel::Tutorial {

// What a player sees or does only once. The server stores the numbers, so they must never change.
enum class FlagType {
  CrosswordTutorial = 1,
  RungleTutorial = 2,
  CalendarTutorial = 3,
  PasswordTutorial = 4,
  HashtagTutorial = 5,
  OldTangleTutorial = 6,
  FeedbackSurvey = 7,
  SearchTutorial = 8,
  SudokuTutorial = 9,
  Version3HomeTutorial = 10,
  FlameTutorial = 11,
  // The numbers jump from 11 to 14. As each one is written out, adding or removing a member leaves
  // the others as they are.
  FacebookModal = 14,
  SudokuTutorialOldUsers = 15,
  PermutoTutorial = 16,
  AfterFirstPuzzleTutorial = 17,
  DailyGoalAchievedTutorial = 18,
  NewUser40 = 19,
  OldTangleTutorial2 = 20,
  BadgesTutorial = 21,
  SurveyExclusiveBadge = 22,
  SocialProfileFirstAccess = 23,
  SocialFeedTutorial = 24,
  SocialFriends = 25,
  SeasonalMissionsOnboarding = 26,
  ConnectedTutorial = 27,
  TangleTutorial = 28,
  CrosswordTutorialHard = 29,
  RungleTutorialHard = 30,
  PasswordTutorialHard = 31,
  HashtagTutorialHard = 32,
  TangleTutorialHard = 33,
  SearchTutorialHard = 34,
  SudokuTutorialHard = 35,
  PermutoTutorialHard = 36,
  ConnectedTutorialHard = 37,
  SecretWordTutorial = 38,
  SecretWordTutorialHard = 39,
  FacebookModalV2 = 40,
  NewAchievementsMigration = 41,
  CryptogramTutorial = 42,
  CryptogramTutorialHard = 43,
  NewGameModeRungle = 44,
  NewRungleTutorial = 45,
  NewRungleTutorialHard = 46,
  // Jumps from 46 to 58. Without the explicit number this member would become 47 and no longer
  // match what the server has stored.
  SaveProgressIncentive = 58,
  ConsensusTutorial = 59,
  ConsensusTutorialHard = 60,
  WordChainTutorial = 61,
  WordChainTutorialHard = 62,
  WordChainTutorialPlayTest = 63,
};

}

namespace Mirel {
using Tutorial::FlagType;
}
