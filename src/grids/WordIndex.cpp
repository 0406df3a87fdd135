#include "grids/WordIndex.h"

namespace Grids {

WordIndex::WordIndex(const ClueBank& bank, const std::filesystem::path& languageFolder)
    : Bank(bank), Stems(StemsOf(bank, languageFolder)) {
  Spell();
  RateRarity();

  for (const auto& word : bank.Words) ++groups_[word.Word.size()].Count;
  int id = 0;
  for (int length = ClueBank::Shortest; length <= ClueBank::Longest; ++length) {
    auto& group = groups_[length];
    group.FirstId = id;
    group.SetSize = (group.Count + 63) / 64;
    group.Sets.resize(length * Alphabet.size() * group.SetSize);
    for (int bit = 0; bit < group.Count; ++bit, ++id)
      for (int position = 0; position < length; ++position)
        group.Sets[OffsetOf(group, position, LetterOf(id, position)) + bit / 64] |= Bits(1) << bit % 64;
  }
}

std::span<const Bits> WordIndex::With(int length, int position, int letter) const {
  const auto& group = groups_[length];
  return std::span(group.Sets).subspan(OffsetOf(group, position, letter), group.SetSize);
}

std::size_t WordIndex::OffsetOf(const Group& group, int position, int letter) const {
  return (position * Alphabet.size() + letter) * group.SetSize;
}

void WordIndex::Spell() {
  for (const auto& word : Bank.Words) {
    auto* next = spellings_.emplace_back().data();
    for (char32_t letter : word.Word) {
      if (!Alphabet.contains(letter)) Alphabet += letter;
      *next++ = std::uint8_t(Alphabet.find(letter));
    }
  }
  if (Alphabet.size() > 64) throw std::length_error("The words have more than 64 different letters");
}

void WordIndex::RateRarity() {
  std::vector<int> uses(Alphabet.size());
  for (int id = 0; id < std::ssize(Bank.Words); ++id)
    for (int position = 0; position < std::ssize(Bank.Words[id].Word); ++position) ++uses[LetterOf(id, position)];

  int most = std::ranges::max(uses);
  for (int id = 0; id < std::ssize(Bank.Words); ++id) {
    int length = int(Bank.Words[id].Word.size());
    int sum = 0;
    for (int position = 0; position < length; ++position) sum += uses[LetterOf(id, position)];
    Rarity.push_back(100 - 100 * sum / (most * length));
  }
}

}
