#pragma once

// Values of analytics events. Those without a word in EventWords.h are reported by the names of their members.
namespace Mirel::Analytics {

enum class PowerUpAnalyticType {
  Unknown,
  RevealTile,
  AutoCheck,
  SeeWrong,
  LetterBomb,
  RungleSkipWord,
  SearchHint,
  SudokuHint,
  PasswordHint,
  HashtagRandomValidate,
  HashtagMoreMoves,
  TangleHint,
  SudokuMoreMistakes,
  PermutoRevealFiveLetters,
  PermutoRevealLetter,
  PermutoRevealTile,
  PasswordMoreMoves,
  RungleMoreTime,
  ConnectedRevealGroup,
  ConnectedRevealConnection,
  ConnectedMoreMoves,
  SecretWordRevealLetter,
  SecretWordMoreMoves,
  CryptogramRevealLetter,
  CryptogramMoreMoves,
  NewRungleMoreMoves,
  NewRungleSkip,
  NewRungleHint,
  ConsensusRevealLetter,
  ConsensusMoreMove,
  ConsensusRevealLetters,
  WordChainMoreMove,
  WordChainRevealLetter,
  WordChainRevealLetters,
};

enum class OnboardingType {
  Unknown,
  SocialFeed,
  SocialProfile,
  SocialFriends,
  OnboardingVideoClicked,
  Favorites,
  GoalCustomization,
  Daily,
  Calendar,
  Goals1,
  HardModeHome1,
  HardModeHome2,
  HardModePuzzleComplete,
  Goals2,
  Streak,
};

enum class CostType { Rwd = 0, Coins = 2, Free = 3, PlayTest = 4 };  // Rwd: the player watched an ad
enum class MoreMistakesModalButton { Confirm, Decline, CloseModal };
enum class GameModeCategory { Unknown, Regular, Unlimited, HardMode };

enum class DocumentsWebViewOrigin { Settings, ManageData, Consent };
enum class ShareOrigin { PuzzleComplete, Badge, FlameUpdate, FlameStreak, InviteFriends };
// Where the player found the other one. Pesquisa is the search, Sugestao a suggestion.
enum class FollowOrigin { Feed, Pesquisa, Sugestao, FollowersModal, AppInvite };

enum class SocialConnectOrigin { Unknown, Settings, IncentiveModal, Boot };
enum class ConflictAccountResult { Unknown, Local, Server };  // which of two accounts the player kept

}
