#include "mirel/services/values/GameFacts.h"

#include "mirel/services/values/GameStatistics.h"
#include "mirel/services/values/MemberName.h"
#include "pelto/text/TextKeys.h"

namespace Mirel {

namespace {

using enum FlagType;
using Ads::AdGameType;
using Records = Wire::PlayerStatisticsModel;

template <auto Record, auto... Kind>
std::shared_ptr<IGameStatistic> Of(const Records& all) {
  auto statistic = ToDomain(all.*Record, Kind...);
  return std::make_shared<decltype(statistic)>(statistic);
}

#pragma clang diagnostic push
#pragma clang diagnostic error "-Wmissing-designated-field-initializers"
constexpr GameFacts Games[] = {
    {
        .Type = PuzzleType::RegularCrossword,
        .Name = "crossword",
        .Title = TextKey::game_mode_crossword_title,
        .Tip = TextKey::crossword_tutorial_step_1,
        .Tutorial = CrosswordTutorial,
        .HardTutorial = CrosswordTutorialHard,
        .Statistics = Of<&Records::CrosswordTradicional, CrosswordStatisticType::Medium>,
        .PlaceInTies = 7,
        .EventName = "regular",
        .AdGameType = AdGameType::CrosswordTrad,
        .AdPlacement = "pos_crswd_trd",
    },
    {
        .Type = PuzzleType::MiniCrossword,
        .Name = "mini",
        .Title = TextKey::game_mode_crossword_mini,
        .Tip = TextKey::mini_crossword_tutorial_step_2,
        .Tutorial = CrosswordTutorial,
        .HardTutorial = CrosswordTutorialHard,
        .Statistics = Of<&Records::CrosswordMini, CrosswordStatisticType::Mini>,
        .PlaceInTies = 6,
        .EventName = "mini",
        .AchievementName = "crosswordmini",
        .AdGameType = AdGameType::CrosswordMini,
        .AdPlacement = "pos_crswd_mini",
    },
    {
        .Type = PuzzleType::Rungle,
        .Name = "rungle",
        .Title = TextKey::game_mode_rungle_title,
        .MoreMistakes =
            GameFacts::Limit{TextKey::sudoku_more_mistakes_button, TextKey::rungle_more_moves_body, "more-time"},
        .Tutorial = NewRungleTutorial,
        .HardTutorial = NewRungleTutorialHard,
        .Statistics = Of<&Records::Rungle>,
        .PlaceInTies = 8,
        .EventName = "rungle",
        .AdGameType = AdGameType::Rungle,
        .AdPlacement = "pos_rngl",
    },
    {
        .Type = PuzzleType::Password,
        .Name = "password",
        .Title = TextKey::game_mode_password_title,
        .MoreMistakes =
            GameFacts::Limit{TextKey::sudoku_more_mistakes_button, TextKey::password_more_moves_body, "more-tries"},
        .Tutorial = PasswordTutorial,
        .HardTutorial = PasswordTutorialHard,
        .Statistics = Of<&Records::Password>,
        .PlaceInTies = 2,
        .EventName = "password",
        .AdGameType = AdGameType::Password,
        .AdPlacement = "pos_pswd",
    },
    {
        .Type = PuzzleType::Hashtag,
        .Name = "hashtag",
        .Title = TextKey::game_mode_hashtag_title,
        .Tip = TextKey::hashtag_tip,
        .MoreMistakes =
            GameFacts::Limit{TextKey::hashtag_more_moves_button, TextKey::hashtag_more_moves_body, "more-moves"},
        .Tutorial = HashtagTutorial,
        .HardTutorial = HashtagTutorialHard,
        .Statistics = Of<&Records::Hashtag>,
        .PlaceInTies = 1,
        .EventName = "hashtag",
        .AdGameType = AdGameType::Hashtag,
        .AdPlacement = "pos_hst",
    },
    {
        .Type = PuzzleType::Tangle,
        .Name = "tangle",
        .Title = TextKey::game_mode_tangle_title,
        .Tip = TextKey::tangle_tutorial_step_5,
        .Tutorial = TangleTutorial,
        .HardTutorial = TangleTutorialHard,
        .Statistics = Of<&Records::Tangle>,
        .PlaceInTies = 4,
        .EventName = "tangle",
        .AdGameType = AdGameType::Tangle,
        .AdPlacement = "pos_tgl",
    },
    {
        .Type = PuzzleType::Search,
        .Name = "search",
        .Title = TextKey::game_mode_search_title,
        .Tip = TextKey::search_tutorial_step_2,
        .Tutorial = SearchTutorial,
        .HardTutorial = SearchTutorialHard,
        .Statistics = Of<&Records::WordSearch>,
        .PlaceInTies = 5,
        .EventName = "search",
        .AchievementName = "wordsearch",
        .AdGameType = AdGameType::Search,
        .AdPlacement = "pos_src",
    },
    {
        .Type = PuzzleType::Sudoku,
        .Name = "sudoku",
        .Title = TextKey::game_mode_sudoku_title,
        .HasWords = false,
        .Tip = TextKey::sudoku_tutorial_step_5,
        .Tutorial = SudokuTutorial,
        .HardTutorial = SudokuTutorialHard,
        .Statistics = Of<&Records::Sudoku>,
        .PlaceInTies = 9,
        .EventName = "sudoku",
        .AdGameType = AdGameType::Sudoku,
        .AdPlacement = "pos_sku",
    },
    {
        .Type = PuzzleType::Permuto,
        .Name = "permuto",
        .Title = TextKey::game_mode_permuto_title,
        .Tutorial = PermutoTutorial,
        .HardTutorial = PermutoTutorialHard,
        .Statistics = Of<&Records::Permuto>,
        .PlaceInTies = 3,
        .EventName = "permuto",
        .AdGameType = AdGameType::Permuto,
        .AdPlacement = "pos_prm",
    },
    {
        .Type = PuzzleType::Connected,
        .Name = "connected",
        .Title = TextKey::game_mode_connected_title,
        .Tip = TextKey::hard_mode_connected_tutorial_step_2,
        .Tutorial = ConnectedTutorial,
        .HardTutorial = ConnectedTutorialHard,
        .Statistics = Of<&Records::Connected>,
        .PlaceInTies = 10,
        .EventName = "connected",
        .AdGameType = AdGameType::Connected,
        .AdPlacement = "pos_ctd",
    },
    {
        .Type = PuzzleType::SecretWord,
        .Name = "secretword",
        .Title = TextKey::secretword_tutorial_title,
        .Tip = TextKey::hard_mode_secretword_tutorial_step_2,
        .MoreMistakes =
            GameFacts::Limit{TextKey::sudoku_more_mistakes_button, TextKey::password_more_moves_body, "more-tries"},
        .Tutorial = SecretWordTutorial,
        .HardTutorial = SecretWordTutorialHard,
        .Statistics = Of<&Records::SecretWord>,
        .PlaceInTies = 11,
        .EventName = "secretWord",
        .AdGameType = AdGameType::SecretWord,
        .AdPlacement = "pos_scw",
    },
    {
        .Type = PuzzleType::Cryptogram,
        .Name = "cryptogram",
        .Title = TextKey::cryptogram_tutorial_title,
        .Tip = TextKey::cryptogram_tutorial_step_1,
        .Tutorial = CryptogramTutorial,
        .HardTutorial = CryptogramTutorialHard,
        .Statistics = Of<&Records::Cryptogram>,
        .PlaceInTies = 12,
        .EventName = "Cryptogram",
        .AdGameType = AdGameType::Cryptogram,
        .AdPlacement = "pos_cry",
    },
    {
        .Type = PuzzleType::Consensus,
        .Name = "consensus",
        .Title = TextKey::consensus_tutorial_title,
        .Tutorial = ConsensusTutorial,
        .HardTutorial = ConsensusTutorialHard,
        .Statistics = Of<&Records::Consensus>,
        .PlaceInTies = 13,
        .EventName = "Consensus",
        .AdGameType = AdGameType::Consensus,
        .AdPlacement = "pos_con",
    },
    {
        .Type = PuzzleType::WordChain,
        .Name = "wordchain",
        .Title = TextKey::wordchain_tutorial_title,
        .Tutorial = WordChainTutorial,
        .HardTutorial = WordChainTutorialHard,
        .PlayTestTutorial = WordChainTutorialPlayTest,
        .Statistics = Of<&Records::WordChain>,
        .PlaceInTies = 14,
        .EventName = "wordChain",
        .AdGameType = AdGameType::WordChain,
        .AdPlacement = "pos_wrc",
    },
};
#pragma clang diagnostic pop

// Row 0 must hold the type with the number 1, row 1 the type with the number 2, and so on. A
// swapped, repeated or skipped type therefore makes it false. AllGameFacts promises this order to
// its callers.
constexpr bool InOrder() {
  for (int index = 0; index < std::ssize(Games); ++index)
    if (int(Games[index].Type) != index + 1) return false;
  return true;
}
static_assert(InOrder(), "The games stand in the order of PuzzleType.");
// With 14 rows this asks for the name of PuzzleType(15), which is empty as long as the enum has no
// member with that number. Once a game with the number 15 is added, the build fails until it gets
// a row. Only this one number is tested, so the enum must go on without gaps.
static_assert(NameInSignature<PuzzleType(std::size(Games) + 1)>().empty(), "A game has no facts.");

}

std::span<const GameFacts> AllGameFacts() { return Games; }

// Compares the types instead of using the number as an index, so a value outside the table, such
// as one cast from an unknown number, is harmless. The result points into the constant table: it
// stays valid for the whole run, and callers must not delete it.
const GameFacts* FindFacts(PuzzleType type) {
  auto found = std::ranges::find(Games, type, &GameFacts::Type);
  // The end of the array is not a row, so it must become null before a caller can dereference it.
  return found == std::end(Games) ? nullptr : found;
}

// For callers that can't go on without the facts. Where a type may be no game, FindFacts is the
// one to use.
const GameFacts& FactsOf(PuzzleType type) {
  if (auto* facts = FindFacts(type)) return *facts;
  // PuzzleType::Unknown is reported by its name and other types by their number, so a value of 99
  // gives a message that ends in 99.
  auto name = type == PuzzleType::Unknown ? "Unknown" : std::to_string(int(type));
  throw std::logic_error(fmt::format("Puzzle Type inválido {}", name));
}

}
