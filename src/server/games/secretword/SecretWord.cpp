#include "server/games/secretword/SecretWord.h"

#include "platform/text/Culture.h"
#include "server/content/Content.h"
#include "server/games/secretword/Categories.h"
#include "server/puzzles/Cycle.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/SecretWord.h"

namespace Server::SecretWord {

namespace {

// The themes in the order in which they are dealt. The broader half comes first, so that of the day's two themes, which
// are half a round apart, one is narrow.
std::vector<const Category*> Deal(const Categories& categories, Wire::PuzzleType game) {
  std::vector<const Category*> themes;
  std::vector<std::size_t> sizes;
  for (int index : CycleOf(game, int(categories.All.size()))) {
    themes.push_back(&categories.All[index]);
    sizes.push_back(themes.back()->Members.size());
  }
  std::ranges::sort(sizes);
  auto median = sizes[sizes.size() / 2];
  std::ranges::stable_partition(themes, [&](const Category* theme) { return theme->Members.size() > median; });
  return themes;
}

// Where the day's hard puzzle would get a broad theme, it trades with the regular one: it allows fewer guesses.
Order AfterTrade(Order order, int count) {
  auto hard = order;
  hard.Slot.Mode = Mode::Hard;
  if (order.Slot.IsDaily() && PlaceOf(hard, count) % count < count / 2)
    order.Slot.Mode = order.Slot.Mode == Mode::Hard ? Mode::Regular : Mode::Hard;
  return order;
}

// Each round through the themes takes the next two secrets, one for each time of the day's two. Unlimited puzzles take
// those that are furthest from these.
std::string SecretOf(const Category& theme, Slot slot, int round) {
  auto secrets = theme.Secrets;
  Random(theme.Title).Shuffle(secrets);
  int count = int(secrets.size()) / 2 * 2;
  int turn = 2 * round + (slot.Mode == Mode::Hard ? 1 : 0);
  if (!slot.IsDaily()) turn += count / 4 + slot.Number % (count / 2);
  return secrets[turn % count];
}

// The members are in alphabetical order, which is what tells the player where to look.
Wire::SecretWordModel Make(Order& order) {
  auto themes = Deal(order.Content.Load<Categories>(order.Language), order.Slot.Game);
  int count = int(themes.size());
  auto turn = AfterTrade(order, count);
  int place = PlaceOf(turn, count);
  const auto& category = *themes[place % count];
  auto secret = SecretOf(category, turn.Slot, place / count);

  Wire::SecretWordModel model{
      .Tema = category.Title,
      .PalavraSecreta = {.R = category.Members.at(secret), .Rn = secret},
      .PalavrasAlternativas = {category.Spellings.begin(), category.Spellings.end()},
  };
  for (const auto& [key, shown] : category.Members) model.Palavras.push_back({.R = shown, .Rn = key});
  std::ranges::sort(model.Palavras, Culture::Of(order.Language, "").Before(), [](const auto& word) { return word.R; });
  return model;
}

bool IsWon(const Wire::SecretWordModel& puzzle, const Wire::PlayerSecretWordPlay& play) {
  return !play.Attempts.empty() && play.Attempts.back().Word == puzzle.PalavraSecreta.Rn;
}

// The chart and the average are those of the games won.
void Count(Wire::SecretWordStatisticsModel& statistics, const Wire::PlayerSecretWordPlay& play) {
  if (play.GaveUp || play.Attempts.empty() || play.Attempts.back().Distance != 0) return;
  auto& wins = statistics.WinsByAttempts.value();
  ++wins[int(play.Attempts.size())];
  statistics.AverageAttempts = AverageOf(wins);
}

void Configure(Wire::PuzzleConfigModel& config) {
  config.SecretWord = {.MaxMoves = 10, .MoreMoves = 5, .MinSimilarityPercentage = 0.8, .ShowPossibleLetters = true};
  config.SecretWordHard = {.MaxMoves = 8, .MoreMoves = 4, .MinSimilarityPercentage = 0.8, .ShowPossibleLetters = false};
}

}

Game TheGame() {
  return Game(Rules<Wire::SecretWordModel, Wire::PlayerSecretWordPlay, Wire::SecretWordStatisticsModel>{
      .Type = Wire::PuzzleType::SecretWord,
      .Endpoints = &Wire::MirelApiEndpoint.SecretWord,
      .Record = &Wire::PlayerStatisticsModel::SecretWord,
      .Content = Categories::File,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "secretword",
      .Count = Count,
      .Configure = Configure,
  });
}

}
