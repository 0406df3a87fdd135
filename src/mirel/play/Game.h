#pragma once
#include <span>

#include "mirel/services/puzzle/PuzzleService.h"
#include "pelto/app/BaseApplication.h"

namespace Mirel::Analytics {
struct PuzzleOutcome;
}

namespace Mirel::Tutorial {
struct PuzzleOnboardingConfig;
}

namespace Mirel::Play {

class PuzzleCompleteScene;
struct BonusTerms;
struct ResultBonus;
struct ResultPage;

// All that the rest of the program knows of one game.
struct Game {
  PuzzleType Type{};

  // Registers the game's services and returns the one that brings its puzzles.
  Puzzle::PuzzleService& (*AddServices)(BaseApplication&, const ServiceUtils&) = nullptr;

  std::string_view SceneName;  // the name of the screen on which it is played
  void (*DefineScene)(const std::string& name) = nullptr;

  Tutorial::PuzzleOnboardingConfig (*Tutorials)() = nullptr;

  // For the completion screen (see completion/ResultPage.h). Each gets a result of this game's own class.
  void (*BuildBoard)(const BasePuzzleResult&, ResultPage&) = nullptr;
  std::optional<TextKey> ShareTitle;  // set where it differs from the game's usual one
  // The lines between the title and the streak.
  std::vector<std::string> (*ShareLines)(const BasePuzzleResult&) = nullptr;
  void (*AddCounters)(const BasePuzzleResult&, Analytics::PuzzleOutcome&) = nullptr;  // optional
  ResultBonus (*BonusOf)(const BasePuzzleResult&, const BonusTerms&) = nullptr;       // optional
  void (*AddOffer)(PuzzleCompleteScene&) = nullptr;  // optional; called each time that screen is loaded
};

// For `Game::AddServices`.
template <class PuzzleService, class... Others>
Puzzle::PuzzleService& AddServices(BaseApplication& application, const ServiceUtils& utils) {
  (application.AddService<Others>(utils), ...);
  return *application.AddService<PuzzleService>(utils);
}

// The games that this program has.
class GameCatalog : public IService {
public:
  explicit GameCatalog(std::span<const Game> games) : All(games) {}

  const Game& Of(PuzzleType) const;  // raises an error for a game that isn't there

  const std::span<const Game> All;
};

}
