#include "server/games/permuto/Wheels.h"

namespace Server::Permuto {

namespace {

// Returns a bit for each letter of the word. Comparing the bits is a fast way to rule out most words.
std::uint64_t LetterBits(const Letters& word) {
  std::uint64_t bits = 0;
  for (auto letter : word) bits |= std::uint64_t{1} << (letter % 64);
  return bits;
}

struct Recipe {
  int Shortest = 0;
  int Size = 0;  // the number of letters on the wheel
  int FewestWords = 0;
  int MostCommonWords = 0;
};

int CountCommon(const Wheel& wheel) {
  return int(std::ranges::count(wheel.Others, WordKind::Common, &Answer::Kind)) +
         int(wheel.Whole.Kind == WordKind::Common);
}

std::vector<Wheel> FindWheels(const Answers& answers, std::initializer_list<WordKind> kinds, Recipe recipe) {
  std::vector<std::pair<std::uint64_t, Answer>> words;
  for (int length = recipe.Shortest; length <= recipe.Size; ++length)
    for (const auto& answer : answers.Of(length, kinds)) words.emplace_back(LetterBits(answer.Word), answer);

  std::vector<Wheel> wheels;
  std::set<Letters> taken;
  for (const auto& whole : answers.Of(recipe.Size, kinds)) {
    auto letters = whole.Word;
    std::ranges::sort(letters);
    if (!taken.insert(letters).second) continue;

    Wheel wheel{.Whole = whole};
    auto missing = ~LetterBits(letters);
    for (const auto& [bits, answer] : words)
      if (!(bits & missing) && answer.Word != whole.Word && CanForm(answer.Word, letters))
        wheel.Others.push_back(answer);
    bool isEnough = std::ssize(wheel.Others) + 1 >= recipe.FewestWords;
    if (isEnough && CountCommon(wheel) <= recipe.MostCommonWords) wheels.push_back(std::move(wheel));
  }
  return wheels;
}

}

bool CanForm(Letters word, Letters wheel) {
  std::ranges::sort(word);
  std::ranges::sort(wheel);
  return std::ranges::includes(wheel, word);
}

Wheels::Wheels(const std::filesystem::path& languageFolder) {
  // If a wheel has many more common words than the board, most words that a player finds aren't on it.
  Answers answers(languageFolder);
  Regular = FindWheels(answers, {WordKind::Common},
                       {.Shortest = 3, .Size = 6, .FewestWords = RegularWords, .MostCommonWords = 13});
  Hard = FindWheels(answers, {WordKind::Common, WordKind::Rare},
                    {.Shortest = 4, .Size = 7, .FewestWords = HardWords, .MostCommonWords = 16});
}

}
