#include "server/games/wordchain/Chains.h"

#include "server/content/ContentFile.h"

namespace Server::WordChain {

namespace {

constexpr int Days = 366;
constexpr int Rests[] = {45, 30, 20, 12, 6, 3, 1};  // in days; the longest that leaves a chain is taken
constexpr int OpeningsPerRest = 25;
constexpr int LeastUnlimited = 50;

constexpr int Length = 6;  // with the first and the last word, which are shown

// A hard puzzle shows no letter. So it takes the partners that come to mind first, and only the word after it may tell
// a hidden word from its rivals.
struct Shape {
  int Partners;  // of a word, from the first in the file
  bool AllowsRivals;
};
constexpr Shape RegularShape{.Partners = std::numeric_limits<int>::max(), .AllowsRivals = false};
constexpr Shape HardShape{.Partners = 4, .AllowsRivals = true};

// A search for a chain, through the pairs that are free.
struct Walk {
  std::optional<Chain> Complete(Chain chain) const {
    if (!IsObvious(chain[chain.size() - 2], chain.back()) || !IsFree(chain[chain.size() - 2], chain.back())) return {};
    if (std::ssize(chain) == Length) return chain;

    auto followers = Links.After(chain.back());
    Chain candidates(followers.begin(), followers.end());
    Random.Shuffle(candidates);
    for (const auto& next : candidates) {
      if (std::ranges::count(chain, next) > 0 || !IsSettledBy(chain, next)) continue;
      chain.push_back(next);
      if (auto whole = Complete(chain)) return whole;
      chain.pop_back();
    }
    return {};
  }

  bool IsObvious(const std::string& first, const std::string& second) const {
    return std::ranges::count(Links.After(first) | std::views::take(Shape.Partners), second) > 0;
  }

  // Whether the chain's last word is the only answer for its row, if `next` comes after it.
  bool IsSettledBy(const Chain& chain, const std::string& next) const {
    auto rivals = Links.Rivals(chain[chain.size() - 2], chain.back());
    if (!Shape.AllowsRivals) return rivals.empty();
    return std::ranges::none_of(rivals, [&](const auto& rival) { return Links.Has(rival, next); });
  }

  const WordChain::Links& Links;
  WordChain::Shape Shape;
  Server::Random& Random;
  std::function<bool(const std::string& first, const std::string& second)> IsFree = [](auto&, auto&) { return true; };
};

class Planner {
public:
  Planner(const Links& links, Turns<Expression>& turns) : links_(links), openings_(links.Openings), turns_(turns) {
    random_.Shuffle(openings_);
  }

  Chain Next(int day, Shape shape) {
    for (int rest : Rests) {
      auto isRested = [&](const std::string& first, const std::string& second) {
        return turns_.RestAround({first, second}, day) >= rest;
      };
      auto chain = TryOpenings({links_, shape, random_, isRested});
      if (!chain) continue;

      for (int link = 1; link < Length; ++link) turns_.Add({(*chain)[link - 1], (*chain)[link]}, day);
      return *chain;
    }
    throw ContentError(fmt::format("{}: the pairs make too few chains", Links::File));
  }

private:
  std::optional<Chain> TryOpenings(const Walk& walk) {
    for (int tried = 0; tried < OpeningsPerRest && !openings_.empty(); ++tried)
      if (auto chain = walk.Complete(openings_[turn_++ % openings_.size()]); chain && made_.insert(*chain).second)
        return chain;
    return {};
  }

  const Links& links_;
  Random random_{"chains"};
  std::vector<Chain> openings_;
  std::size_t turn_ = 0;
  Turns<Expression>& turns_;
  std::set<Chain> made_;
};

}

Chains::Chains(const std::filesystem::path& languageFolder) : Links(languageFolder), turns_(Days) {
  Planner planner(Links, turns_);
  for (int day = 0; day < Days; ++day) {
    hard_.push_back(planner.Next(day, HardShape));
    regular_.push_back(planner.Next(day, RegularShape));
  }
}

// An unlimited puzzle is a daily one whose pairs are all far from their turns. They follow each other, so many must be
// left to choose from.
Chain Chains::For(const Order& order) const {
  auto slot = order.Slot;
  if (slot.IsDaily()) return (slot.Mode == Mode::Hard ? hard_ : regular_)[slot.Number % Days];

  for (int rest : Rests) {
    std::vector<const Chain*> rested;
    for (const auto& chain : regular_)
      if (RestOf(chain, order.Today) >= rest) rested.push_back(&chain);
    if (std::ssize(rested) >= LeastUnlimited) return *rested[slot.Number % rested.size()];
  }
  return regular_[slot.Number % Days];
}

int Chains::RestOf(const Chain& chain, int day) const {
  int rest = Days;
  for (int link = 1; link < Length; ++link)
    rest = std::min(rest, turns_.RestAround({chain[link - 1], chain[link]}, day));
  return rest;
}

}
