#include "server/games/rungle/Ladders.h"

#include "platform/text/Culture.h"
#include "server/content/ClueBank.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"

namespace Server::Rungle {

namespace {

constexpr int Days = 366;
constexpr int RegularRungs = 8, HardRungs = 10;
constexpr int Rests[] = {30, 20, 10, 0};  // in days; the longest rest with which a ladder can be made is used
constexpr int StartsPerRest = 300, StepsPerStart = 300;
constexpr std::size_t FewestStarts = 300;  // with fewer starts the same few ladders would return too often

// Returns the same run whether the ladder goes up or down.
Run RunOf(int first, int second, int third) { return {std::min(first, third), second, std::max(first, third)}; }

std::vector<int> WordsOf(const Ladder& ladder) {
  std::vector words{ladder.Start};
  for (const auto& rung : ladder.Rungs) words.push_back(rung.Word);
  return words;
}

std::vector<Run> RunsOf(const Ladder& ladder) {
  auto words = WordsOf(ladder);
  std::vector<Run> runs;
  for (std::size_t last = 2; last < words.size(); ++last)
    runs.push_back(RunOf(words[last - 2], words[last - 1], words[last]));
  return runs;
}

}

// If a language has too few ladders, its plurals and past forms are used too.
Ladders::Ladders(const std::filesystem::path& languageFolder) : words_(Days), runs_(Days) {
  ReadWords(languageFolder, {WordKind::Common, WordKind::Rare});
  if (starts_.size() < FewestStarts) ReadWords(languageFolder, {WordKind::Common, WordKind::Rare, WordKind::Form});

  Random random("rungle");
  random.Shuffle(starts_);
  for (int day = 0; day < Days; ++day) {
    hard_.push_back(MakeDaily(day, /*isHard=*/true, random));
    regular_.push_back(MakeDaily(day, /*isHard=*/false, random));
  }
}

void Ladders::ReadWords(const std::filesystem::path& languageFolder, std::initializer_list<WordKind> kinds) {
  Words.clear();
  clues_.clear();
  isRare_.clear();
  starts_.clear();

  ClueBank bank(languageFolder);
  const auto& culture = SpellingOf(languageFolder).Culture;
  for (const auto& answer : Answers(languageFolder).Of(Length, kinds)) {
    const auto* clued = bank.Find(answer.Word.Upper(culture).Codes);
    if (!clued) continue;
    Words.push_back(answer.Word);
    clues_.push_back(clued->Clues);
    isRare_.push_back(answer.Kind == WordKind::Rare);
  }

  graph_ = WordGraph(Words);
  for (int word = 0; word < std::ssize(Words); ++word)
    if (!isRare_[word] && graph_.StepsFrom(word).size() >= 3) starts_.push_back(word);
}

Ladder Ladders::For(Order& order) const {
  int number = order.Slot.Number;
  if (order.Slot.IsDaily()) return (order.Slot.Mode == Mode::Hard ? hard_ : regular_)[number % Days];
  return Climb(number, {.Day = order.Today}, order.Random);
}

std::set<int> Ladders::RivalsOf(int word) const {
  std::set<int> rivals;
  for (auto before : graph_.StepsFrom(word))
    for (auto other : graph_.StepsFrom(before.Word))
      if (other.Word != word && !isRare_[other.Word]) rivals.insert(other.Word);
  return rivals;
}

Ladder Ladders::MakeDaily(int day, bool isHard, Random& random) {
  auto ladder = Climb(2 * day + (isHard ? 1 : 0), {.IsHard = isHard, .Day = day}, random);
  for (const auto& run : RunsOf(ladder)) runs_.Add(run, day);
  for (const auto& rung : ladder.Rungs) words_.Add(rung.Word, day);
  return ladder;
}

// `turn` decides which start is tried first.
Ladder Ladders::Climb(int turn, Walk walk, Random& random) const {
  for (int rest : Rests)
    for (int tried = 0; tried < StartsPerRest && !starts_.empty(); ++tried) {
      walk.Rest = rest;
      walk.Patience = StepsPerStart;
      Ladder ladder{.Start = starts_[(turn + tried * 101) % starts_.size()]};
      if (Complete(ladder, walk, random)) return ladder;
    }
  throw ContentError(fmt::format("{}: the words make too few ladders", Answers::File));
}

// Adds rungs until the ladder is good. The words that have rested longest are tried first.
bool Ladders::Complete(Ladder& ladder, Walk& walk, Random& random) const {
  if (std::ssize(ladder.Rungs) == (walk.IsHard ? HardRungs : RegularRungs)) return IsGood(ladder, walk.IsHard);

  auto steps = StepsOn(ladder, walk);
  random.Shuffle(steps);
  std::ranges::stable_sort(steps, std::greater(), [&](auto step) { return words_.RestAround(step.Word, walk.Day); });
  for (auto [word, place] : steps) {
    if (--walk.Patience < 0) return false;
    const auto& clues = clues_[word];
    ladder.Rungs.push_back({.Word = word, .Place = place, .Clue = clues[words_.CountOf(word) % clues.size()]});
    if (Complete(ladder, walk, random)) return true;
    ladder.Rungs.pop_back();
  }
  return false;
}

// Leaves out words that are an earlier word of the ladder, or only one letter away from one.
std::vector<WordGraph::Step> Ladders::StepsOn(const Ladder& ladder, const Walk& walk) const {
  auto passed = WordsOf(ladder);
  int top = passed.back();
  passed.pop_back();
  auto isNearPassed = [&](int word) {
    return std::ranges::any_of(passed, [&](int earlier) {
      return earlier == word || std::ranges::count(graph_.StepsFrom(earlier), word, &WordGraph::Step::Word) > 0;
    });
  };
  auto steps = graph_.StepsFrom(top);
  std::erase_if(steps, [&](auto step) {
    if (isNearPassed(step.Word) || (isRare_[step.Word] && !walk.IsHard)) return true;
    return !passed.empty() && runs_.RestAround(RunOf(passed.back(), top, step.Word), walk.Day) < walk.Rest;
  });
  return steps;
}

// A good ladder has its full height, and each letter changes at least once. A hard one also has two rare words.
bool Ladders::IsGood(const Ladder& ladder, bool isHard) const {
  std::set<int> places;
  int rareWords = 0;
  for (const auto& rung : ladder.Rungs) {
    places.insert(rung.Place);
    if (isRare_[rung.Word]) ++rareWords;
  }
  if (places.size() < Length) return false;
  return isHard ? ladder.Rungs.size() == HardRungs && rareWords >= 2 : ladder.Rungs.size() == RegularRungs;
}

}
