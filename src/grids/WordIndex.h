#pragma once
#include <array>
#include <cstdint>
#include <span>

#include "grids/Stems.h"

namespace Grids {

using Bits = std::uint64_t;

// Finds words by the letters at their positions. A word's id is its position in the bank, a letter's that in
// `Alphabet`.
class WordIndex {
public:
  // The words of one length. Bit n of a set stands for the word with the id `FirstId + n`.
  struct Group {
    int FirstId = 0, Count = 0;
    int SetSize = 0;  // the number of `Bits` in a set
    std::vector<Bits> Sets;
  };

  WordIndex(const ClueBank&, const std::filesystem::path& languageFolder);

  const Group& OfLength(int length) const { return groups_[length]; }
  std::span<const Bits> With(int length, int position, int letter) const;
  int LetterOf(int id, int position) const { return spellings_[id][position]; }

  const ClueBank& Bank;
  std::u32string Alphabet;  // at most 64 letters
  const std::vector<std::string> Stems;
  std::vector<int> Rarity;  // how rare each word's letters are, from 0 to 100

private:
  std::size_t OffsetOf(const Group&, int position, int letter) const;
  void Spell();
  void RateRarity();

  std::vector<std::array<std::uint8_t, ClueBank::Longest>> spellings_;
  std::array<Group, ClueBank::Longest + 1> groups_;
};

}
