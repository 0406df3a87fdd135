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

// Everything that the rest of the program knows about a game.
struct Game {
  PuzzleType Type{};

  // Registers the game's services and returns the one that provides its puzzles.
  Puzzle::PuzzleService& (*AddServices)(BaseApplication&, const ServiceUtils&) = nullptr;

  std::string_view SceneName;
  void (*DefineScene)(const std::string& name) = nullptr;

  Tutorial::PuzzleOnboardingConfig (*Tutorials)() = nullptr;

  // The completion screen calls these functions with a result of the game's own class.
  void (*BuildBoard)(const BasePuzzleResult&, ResultPage&) = nullptr;
  std::optional<TextKey> ShareTitle;  // set if it differs from the game's usual title
  std::vector<std::string> (*ShareLines)(const BasePuzzleResult&) = nullptr;
  void (*AddCounters)(const BasePuzzleResult&, Analytics::PuzzleOutcome&) = nullptr;  // optional
  ResultBonus (*BonusOf)(const BasePuzzleResult&, const BonusTerms&) = nullptr;       // optional
  void (*AddOffer)(PuzzleCompleteScene&) = nullptr;  // optional; called each time the completion screen is loaded
};

// An implementation of `Game::AddServices`.
template <class PuzzleService, class... Others>
Puzzle::PuzzleService& AddServices(BaseApplication& application, const ServiceUtils& utils) {
  (application.AddService<Others>(utils), ...);
  return *application.AddService<PuzzleService>(utils);
}

class GameCatalog : public IService {
public:
  explicit GameCatalog(std::span<const Game> games) : All(games) {}

  const Game& Of(PuzzleType) const;  // throws for a game that isn't there

  const std::span<const Game> All;
};

}
