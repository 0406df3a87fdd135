#include "mirel/services/analytics/EventWords.h"

#include "mirel/services/analytics/MemberName.h"
#include "platform/text/Culture.h"
#include "wire/Flame.h"
#include "wire/Social.h"

namespace Mirel::Analytics {

namespace {

[[noreturn]] void Refuse(auto value) { throw std::logic_error(MemberName(value) + " é inválido"); }

}

std::string GetPuzzleTypeName(PuzzleType type) {
  switch (type) {
    using enum PuzzleType;
    case RegularCrossword: return "regular";
    case MiniCrossword: return "mini";
    case Rungle: return "rungle";
    case Password: return "password";
    case Hashtag: return "hashtag";
    case Tangle: return "tangle";
    case Search: return "search";
    case Sudoku: return "sudoku";
    case Permuto: return "permuto";
    case Connected: return "connected";
    case SecretWord: return "secretWord";
    case Cryptogram: return "Cryptogram";
    case Consensus: return "Consensus";
    case WordChain: return "wordChain";
    default: return "";
  }
}

std::string GetGameMode(const BasePuzzle& puzzle) {
  auto name = GetPuzzleTypeName(puzzle.Type());
  if (puzzle.IsPlayTest()) return name + "_playtest";
  if (puzzle.IsDailyHard()) return name + "_hard";
  return name;
}

std::string ToGameTypeName(const BasePuzzle& puzzle) {
  if (puzzle.IsDailyRegular()) return "daily";
  if (puzzle.IsDailyHard()) return "hard_mode";
  if (puzzle.IsPlayTest()) return "playtest";
  return "unlimited";
}

std::string ToEventDate(DateTime date) { return date.ToString("O", Culture::Invariant()); }

std::string_view ToEventName(PowerUpAnalyticType type) {
  switch (type) {
    using enum PowerUpAnalyticType;
    case RevealTile: return "reveal_tile";
    case AutoCheck: return "autocheck";
    case SeeWrong: return "see_wrong";
    case LetterBomb: return "letter_bomb";
    case RungleSkipWord: return "rungle_skip";
    case SearchHint: return "search_hint";
    case SudokuHint: return "sudoku_hint";
    case PasswordHint: return "password_hint";
    case HashtagRandomValidate: return "hashtag_random_validate";
    case HashtagMoreMoves: return "hashtag_more_moves";
    case TangleHint: return "tangle_hint";
    case SudokuMoreMistakes: return "sudoku_more_mistakes";
    case PermutoRevealFiveLetters: return "permuto_reveal_five_letters";
    case PermutoRevealLetter: return "permuto_reveal_letter";
    case PermutoRevealTile: return "permuto_reveal_tile";
    case PasswordMoreMoves: return "password_more_moves";
    case RungleMoreTime: return "rungle_more_time";
    case ConnectedRevealGroup: return "connected_reveal_group";
    case ConnectedRevealConnection: return "connected_reveal_connection";
    case ConnectedMoreMoves: return "connected_more_moves";
    case SecretWordRevealLetter: return "secretword_reveal_letter";
    case SecretWordMoreMoves: return "secretword_more_moves";
    case CryptogramRevealLetter: return "cryptogram_reveal_letter";
    case CryptogramMoreMoves: return "cryptogram_more_moves";
    case NewRungleMoreMoves: return "new_rungle_more_moves";
    case NewRungleSkip: return "new_rungle_skip";
    case NewRungleHint: return "new_rungle_reveal_letter";
    case ConsensusRevealLetter: return "consensus_reveal_letter";
    case ConsensusMoreMove: return "consensus_more_moves";
    case ConsensusRevealLetters: return "consensus_reveal_letters";
    case WordChainMoreMove: return "wordchain_more_moves";
    case WordChainRevealLetter: return "wordchain_reveal_letter";
    case WordChainRevealLetters: return "wordchain_reveal_letters";
    default: throw std::out_of_range("invalid powerup_used powerUpType param: " + MemberName(type));
  }
}

std::string_view ToEventName(OnboardingType type) {
  switch (type) {
    using enum OnboardingType;
    case SocialFeed: return "social_feed";
    case SocialProfile: return "social_profile";
    case SocialFriends: return "social_friends";
    case OnboardingVideoClicked: return "onboarding_video_clicked";
    case Favorites: return "favorites";
    case GoalCustomization: return "goal_customization";
    case Daily: return "initial_onboarding";
    case Calendar: return "calendar";
    case Goals1: return "goals_1";
    case HardModeHome1: return "hardmode_home_1";
    case HardModeHome2: return "hardmode_home_2";
    case HardModePuzzleComplete: return "hardmode_puzzleComplete";
    case Goals2: return "goals_2";
    case Streak: return "streak";
    default: Refuse(type);
  }
}

std::string_view ToEventName(CostType cost) {
  switch (cost) {
    case CostType::Rwd: return "rwd";
    case CostType::Coins: return "coins";
    case CostType::Free: return "free";
    case CostType::PlayTest: return "playtest";
  }
  Refuse(cost);
}

std::string_view ToEventName(MoreMistakesModalButton button) {
  switch (button) {
    using enum MoreMistakesModalButton;
    case Confirm: return "continuar";
    case Decline: return "giveUp";
    case CloseModal: return "fechou";
  }
  Refuse(button);
}

std::string_view ToEventName(FollowOrigin origin) {
  switch (origin) {
    using enum FollowOrigin;
    case Feed: return "feed";
    case Pesquisa: return "search";
    case Sugestao: return "sugestion";
    case FollowersModal: return "followers_modal";
    case AppInvite: return "app_invite";
  }
  Refuse(origin);
}

std::string_view ToEventName(Wire::FeedMessageActionType type) {
  switch (type) {
    using enum Wire::FeedMessageActionType;
    case LevelUp: return "level_up";
    case ConquistaBadge: return "badge";
    case MetaDiaria: return "daily_goal";
    case EstrelaDiaria: return "daily_star";
    case MarcoChama: return "flame";
    default: Refuse(type);
  }
}

std::string_view ToEventName(Wire::FlameState state) {
  switch (state) {
    using enum Wire::FlameState;
    case Unknown:
    case Apagada: return "apagada";
    case Fraca: return "fraca";
    case Media: return "media";
    case Forte: return "forte";
  }
  return "";
}

std::string_view ToEventName(Wire::ReceivableSourceId source) {
  switch (source) {
    using enum Wire::ReceivableSourceId;
    case PromoCode: return "promoCode";
    case LevelUp: return "levelUp";
    case Mission: return "achievement";
    case OldPlayerLevelUp: return "oldPlayerLevelUp";
    case FriendInvite: return "playerInvite";
    default: return "";
  }
}

std::string_view ToEventName(Missions::CollectableOrigin origin) {
  return origin == Missions::CollectableOrigin::FixedMission ? "achievement" : "";
}

}
