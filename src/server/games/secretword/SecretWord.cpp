#include "server/games/secretword/SecretWord.h"

#include "platform/text/Culture.h"
#include "server/content/Content.h"
#include "server/games/secretword/Categories.h"
#include "server/puzzles/Cycle.h"
#include "wire/puzzle/SecretWord.h"

namespace Server::SecretWord {

namespace {

// The hard puzzle allows fewer guesses, which would leave a broader category to luck.
constexpr int MostMembersWhenHard = 300;

std::vector<const Category*> CategoriesFor(Mode mode, const Categories& categories) {
  std::vector<const Category*> suited;
  for (const auto& category : categories.All)
    if (mode != Mode::Hard || std::ssize(category.Members) <= MostMembersWhenHard) suited.push_back(&category);
  return suited;
}

// Each round through the categories takes the next secret. Regular and hard puzzles have half of the secrets each, so
// that neither gives the other away.
std::string SecretOf(const Category& category, Slot slot, int round) {
  auto secrets = category.Secrets;
  Random(category.Title + (slot.IsDaily() ? "/daily" : "/unlimited")).Shuffle(secrets);
  int count = int(secrets.size());
  if (!slot.IsDaily()) return secrets[round % count];
  return secrets[2 * (round % (count / 2)) + (slot.Mode == Mode::Hard ? 1 : 0)];
}

// The members are in alphabetical order, which is what tells the player where to look.
Wire::SecretWordModel Make(Order& order) {
  auto categories = CategoriesFor(order.Slot.Mode, order.Content.Load<Categories>(order.Language));
  int count = int(categories.size());
  const auto& category = *categories[TurnOf(order.Slot, count)];
  auto secret = SecretOf(category, order.Slot, order.Slot.Number / count);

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
  ++statistics.WinsByAttempts[int(play.Attempts.size())];
  statistics.AverageAttempts = AverageOf(statistics.WinsByAttempts);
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
      .Count = Count,
  });
}

}
