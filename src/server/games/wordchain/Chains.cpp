#include "server/games/wordchain/Chains.h"

#include "server/content/ContentFile.h"
#include "server/puzzles/Cycle.h"
#include "server/puzzles/Turns.h"

namespace Server::WordChain {

namespace {

constexpr int Days = 366;
constexpr int Rests[] = {45, 30, 20, 12, 6, 3, 1};  // in days; the longest rest with which a chain can be made is used
constexpr int StartsPerRest = 25;
constexpr int UnlimitedRound = 70;  // a chain returns after this many puzzles, which is three weeks at three a day

// A hard puzzle shows no letters, so there must be no other way from the first word to the last. It is short, because
// between words that are far apart players always find another way.
struct Shape {
  int Length;    // includes the first and the last word, which are given
  int Partners;  // how many of a word's partners may be asked for
  bool ShowsLetters;
  int Candidates;  // the one that leaves least room for other ways is taken
};
constexpr Shape RegularShape{
    .Length = 6, .Partners = std::numeric_limits<int>::max(), .ShowsLetters = true, .Candidates = 1};
constexpr Shape HardShape{.Length = 4, .Partners = 4, .ShowsLetters = false, .Candidates = 4};

class Ways {
public:
  explicit Ways(const Links& links) {
    for (const auto& word : links.Words()) numbers_.emplace(word, int(numbers_.size()));
    for (const auto& word : links.Words()) {
      auto& followers = followers_.emplace_back();
      for (const auto& follower : links.After(word)) followers.push_back(numbers_.at(follower));
    }
    leaders_.resize(numbers_.size());
    for (int follower : followers_ | std::views::join) ++leaders_[follower];
  }

  // Players know pairs that the file lacks. They find the fewer other ways, the fewer words follow the first one and
  // lead to the last.
  int Room(const Chain& chain) const {
    return int(followers_[numbers_.at(chain.front())].size()) * leaders_[numbers_.at(chain.back())];
  }

  int Count(const std::string& first, const std::string& last) {
    auto& counts = counts_[first];
    if (counts.empty()) counts = CountFrom(numbers_.at(first));
    return counts[numbers_.at(last)];
  }

private:
  std::vector<int> CountFrom(int first) const {
    std::vector<int> counts(numbers_.size());
    counts[first] = 1;
    for (int length = 1; length < HardShape.Length; ++length) {
      std::vector<int> longer(counts.size());
      for (std::size_t word = 0; word < counts.size(); ++word)
        for (int follower : followers_[word]) longer[follower] += counts[word];
      counts = std::move(longer);
    }
    return counts;
  }

  std::map<std::string, int> numbers_;
  std::vector<std::vector<int>> followers_;
  std::vector<int> leaders_;  // how many words lead to each
  std::map<std::string, std::vector<int>> counts_;
};

class Planner {
public:
  explicit Planner(const Links& links) : links_(links), ways_(links) {
    for (const auto& word : links.Words())
      if (!links.After(word).empty()) starts_.push_back(word);
    random_.Shuffle(starts_);
  }

  Chain Next(int day, Shape shape) {
    for (int rest : Rests) {
      std::optional<Chain> best;
      for (int tried = 0, found = 0; tried < StartsPerRest && found < shape.Candidates; ++tried) {
        auto chain = Complete({starts_[turn_++ % starts_.size()]}, shape, {.Day = day, .Days = rest});
        if (!chain || made_.contains(*chain)) continue;
        ++found;
        if (!best || ways_.Room(*chain) < ways_.Room(*best)) best = chain;
      }
      if (!best) continue;

      made_.insert(*best);
      for (int link = 1; link < shape.Length; ++link) turns_.Add({(*best)[link - 1], (*best)[link]}, day);
      return *best;
    }
    throw ContentError(fmt::format("{}: the pairs make too few chains", Links::File));
  }

private:
  struct Rest {
    int Day = 0;
    int Days = 0;  // the shortest rest before and after that day
  };

  std::optional<Chain> Complete(const Chain& chain, Shape shape, Rest rest) {
    if (std::ssize(chain) == shape.Length) {
      if (shape.ShowsLetters || ways_.Count(chain.front(), chain.back()) == 1) return chain;
      return {};
    }
    const auto& last = chain.back();
    auto partners = links_.Asked(last) | std::views::take(shape.Partners);
    Chain candidates(partners.begin(), partners.end());
    random_.Shuffle(candidates);
    for (const auto& next : candidates) {
      if (std::ranges::count(chain, next) > 0 || turns_.RestAround({last, next}, rest.Day) < rest.Days) continue;
      if (shape.ShowsLetters && !links_.Rivals(last, next).empty()) continue;
      auto longer = chain;
      longer.push_back(next);
      if (auto whole = Complete(longer, shape, rest)) return whole;
    }
    return {};
  }

  const Links& links_;
  Ways ways_;
  Random random_{"chains"};
  std::vector<std::string> starts_;
  std::size_t turn_ = 0;
  Turns<Expression> turns_{Days};  // the days on which each pair is used
  std::set<Chain> made_;
};

}

Chains::Chains(const std::filesystem::path& languageFolder) : Links(languageFolder) {
  Planner planner(Links);
  for (int day = 0; day < Days; ++day) {
    hard_.push_back(planner.Next(day, HardShape));
    regular_.push_back(planner.Next(day, RegularShape));
  }
}

// An unlimited puzzle is the regular puzzle of a day that is far from today.
Chain Chains::For(const Order& order) const {
  if (order.Slot.IsDaily()) return (order.Slot.Mode == Mode::Hard ? hard_ : regular_)[order.Slot.Number % Days];
  auto restOf = [&](int day) {
    int distance = std::abs(day - order.Today % Days);
    return std::min(distance, Days - distance);
  };
  return regular_[UnlimitedTurn(order.Slot.Number, UnlimitedRound, Days, restOf)];
}

}
