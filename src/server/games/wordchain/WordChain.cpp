#include "server/games/wordchain/WordChain.h"

#include "server/content/Content.h"
#include "server/games/wordchain/Links.h"
#include "server/puzzles/Cycle.h"
#include "wire/puzzle/WordChain.h"

namespace Server::WordChain {

namespace {

struct Shape {
  int Length;         // with the first and the last word, which are shown
  bool AllowsRivals;  // then only the word after it tells a hidden word from its rivals
};
constexpr Shape RegularShape{.Length = 6, .AllowsRivals = false};
constexpr Shape HardShape{.Length = 8, .AllowsRivals = true};

// Whether the chain's last word is the only answer for its row, if `next` comes after it.
bool IsSettledBy(const Chain& chain, const std::string& next, const Links& links, Shape shape) {
  auto rivals = links.Rivals(chain[chain.size() - 2], chain.back());
  if (!shape.AllowsRivals) return rivals.empty();
  return std::ranges::none_of(rivals, [&](const auto& rival) { return links.Has(rival, next); });
}

std::optional<Chain> Completed(Chain chain, const Links& links, Shape shape, Random& random) {
  if (std::ssize(chain) == shape.Length) return chain;

  auto followers = links.After(chain.back());
  Chain candidates(followers.begin(), followers.end());
  random.Shuffle(candidates);
  for (const auto& next : candidates) {
    if (std::ranges::count(chain, next) > 0 || !IsSettledBy(chain, next, links, shape)) continue;
    chain.push_back(next);
    if (auto whole = Completed(chain, links, shape, random)) return whole;
    chain.pop_back();
  }
  return {};
}

Wire::WordChainModel Make(Order& order) {
  const auto& links = order.Content.Load<Links>(order.Language);
  auto shape = order.Slot.Mode == Mode::Hard ? HardShape : RegularShape;
  auto chain = MakeInTurn(order.Slot, links.Openings,
                          [&](const Chain& opening) { return Completed(opening, links, shape, order.Random); });

  Wire::WordChainModel model;
  for (const auto& word : chain) model.Steps.push_back({.Resposta = links.Shown(word), .RespostaNormalizada = word});
  for (int link = 1; link < shape.Length; ++link) {
    auto [firstPart, secondPart] = links.ExpressionOf(chain[link - 1], chain[link]);
    model.Expressions.push_back({firstPart, secondPart});
  }
  return model;
}

bool IsWon(const Wire::WordChainModel& puzzle, const Wire::PlayerWordChainPlay& play) {
  return play.Respostas.size() == puzzle.Steps.size() &&
         std::ranges::all_of(play.Respostas, &Wire::PlayerWordChainPlayResposta::Revealed);
}

}

Game TheGame() {
  return Game(Rules<Wire::WordChainModel, Wire::PlayerWordChainPlay, Wire::WordChainStatisticsModel>{
      .Type = Wire::PuzzleType::WordChain,
      .Endpoints = &Wire::MirelApiEndpoint.WordChain,
      .Record = &Wire::PlayerStatisticsModel::WordChain,
      .Content = Links::File,
      .Make = Make,
      .IsWon = IsWon,
  });
}

}
