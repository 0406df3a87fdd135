/*
 * Builds the settings for the game as a whole, nearly all of them fixed. The social modal depends
 * on whether the directory has anyone to suggest to the player. The address of the group page
 * depends on the language of the call.
 */
#include "server/config/Config.h"
#include "server/content/Pages.h"
#include "server/social/Directory.h"

namespace Server {

// The player isn't asked to rate the game, because there is no store for it.
Wire::GlobalConfigModel GlobalConfig(const Call& call, const Player& player) {
  // A single suggestion is enough to decide this, so no more are requested.
  bool isAlone = Directory(call, player).Suggestions(1).empty();
  // Sections that are switched off still carry their other values, so an override of
  // `Global.RateUs.Enabled` alone leaves a complete section with its 5 puzzles and its interval of
  // 30.
  return {
      .RateUs = {.Enabled = false,
                 .PuzzlesCompleted = 5,
                 .IntervaloDePuzzles = 30,
                 .FirstLevelToShow = 5,
                 .LevelInterval = 3},
      .ModalGrupoFacebook = {.Enabled = false,
                             .PuzzlesCompleted = 10,
                             .IntervaloDePuzzles = 20,
                             .UrlDoGrupo = call.Pages.Address(call.Language, "players.html")},
      .ModalSocial = {.Enabled = !isAlone, .PuzzlesCompleted = std::vector{5, 20, 50}, .LevelToShow = 1},
      .CalendarIncentiveModal = {.Enabled = true, .TimesToShow = 1},
      .BecomeVerified = {.Enabled = false},
      .Feed = {.CacheFeed = false, .MaxAmountPosts = 50},
      .Mission = {.PuzzlesCompletedToShow = 3},
      .Palavra = {.Limit = 0, .Versao = 0},  // the game's own word lists are the newest
      .HardMode = {.Enabled = true, .LevelToUnlock = 2},
      .AdBlocker = {.Enabled = false, .NonSuccessThreshold = 5},

      .InitialTimerStatus = true,
      .InitialAudioStatus = true,
      .DarkModeEnabled = true,
      .PowerUpModalEnabled = true,
      .DoubleClaimAllEnabled = true,
      .InviteFriendCoins = 200,
      .PuzzlesToShowUnlimitedButton = 0,
      .UnlimitedButtonState = Wire::UnlimitedButtonState::Unlocked,
      .CardTagXpType = Wire::CardTagXpType::Current,
  };
}

}
