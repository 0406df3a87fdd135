#include "server/games/wordchain/Chains.h"

#include "server/content/ContentFile.h"
#include "server/puzzles/Cycle.h"
#include "server/puzzles/Turns.h"

namespace Server::WordChain {

namespace {

constexpr int Days = 366;
constexpr std::size_t Length = 6;                   // of a regular chain, with the first and the last word
constexpr int Rests[] = {45, 30, 20, 12, 6, 3, 1};  // in days; the longest rest with which a chain can be made is used
constexpr int StartsPerRest = 25;
constexpr int UnlimitedRound = 70;  // a chain returns after this many puzzles, which is three weeks at three a day

// Makes the regular chains. A puzzle shows a clue of each word, which must settle it. The last word is given.
class Planner {
public:
  explicit Planner(const Links& links) : links_(links) {
    for (const auto& word : links.Words())
      if (!links.After(word).empty()) starts_.push_back(word);
    random_.Shuffle(starts_);
  }

  void Note(const Chain& chain, int day) {
    for (std::size_t link = 1; link < chain.size(); ++link) turns_.Add({chain[link - 1], chain[link]}, day);
  }

  Chain Next(int day) {
    for (int rest : Rests)
      for (int tried = 0; tried < StartsPerRest; ++tried) {
        auto chain = Complete({starts_[turn_++ % starts_.size()]}, {.Day = day, .Days = rest});
        if (!chain || !made_.insert(*chain).second) continue;
        Note(*chain, day);
        return *chain;
      }
    throw ContentError(fmt::format("{}: the pairs make too few chains", Links::File));
  }

private:
  struct Rest {
    int Day = 0;
    int Days = 0;  // the shortest rest before and after that day
  };

  std::optional<Chain> Complete(const Chain& chain, Rest rest) {
    if (chain.size() == Length) return chain;
    const auto& last = chain.back();
    auto partners = links_.Asked(last);
    Chain candidates(partners.begin(), partners.end());
    random_.Shuffle(candidates);
    for (const auto& next : candidates) {
      if (std::ranges::count(chain, next) > 0 || turns_.RestAround({last, next}, rest.Day) < rest.Days) continue;
      bool isGiven = chain.size() + 1 == Length;
      if (!isGiven && !links_.Rivals(last, next).empty()) continue;
      auto longer = chain;
      longer.push_back(next);
      if (auto whole = Complete(longer, rest)) return whole;
    }
    return {};
  }

  const Links& links_;
  Random random_{"chains"};
  std::vector<std::string> starts_;
  std::size_t turn_ = 0;
  Turns<Expression> turns_{Days};  // the days on which each pair is used
  std::set<Chain> made_;
};

}

Chains::Chains(const std::filesystem::path& languageFolder)
    : Links(languageFolder), hard_(HardChains(languageFolder, Links).All) {
  Planner planner(Links);
  for (int day = 0; day < Days; ++day) planner.Note(hard_[day % hard_.size()], day);
  for (int day = 0; day < Days; ++day) regular_.push_back(planner.Next(day));
}

// An unlimited puzzle is the regular puzzle of a day that is far from today.
Chain Chains::For(const Order& order) const {
  if (order.Slot.Mode == Mode::Hard) return hard_[order.Slot.Number % hard_.size()];
  if (order.Slot.IsDaily()) return regular_[order.Slot.Number % Days];
  auto restOf = [&](int day) {
    int distance = std::abs(day - order.Today % Days);
    return std::min(distance, Days - distance);
  };
  return regular_[UnlimitedTurn(order.Slot.Number, UnlimitedRound, Days, restOf)];
}

}
