/*
 * Supplies the JSON conversion for puzzle packs, and writes a pack's requests as text.
 */
#include "wire/puzzle/PuzzlePack.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PuzzleRequestData)
IN_JSON(PuzzleGetPackData)
IN_JSON(PuzzleGetPackModel)

static std::string_view NameOf(CrosswordDifficulty difficulty) {
  switch (difficulty) {
    case CrosswordDifficulty::Easy: return "Easy";
    case CrosswordDifficulty::Medium: return "Medium";
    case CrosswordDifficulty::Hard: return "Hard";
    // Covers Unknown and also a number that is no member of the enum.
    default: return "Unknown";
  }
}

std::string PuzzleGetPackData::ToString() const {
  std::string lines;
  // Easy 3 and Hard 1 give "Easy -> 3\nHard -> 1\n", so the last line ends with a break too.
  for (auto [difficulty, quantity] : PuzzleRequests) lines += fmt::format("{} -> {}\n", NameOf(difficulty), quantity);
  return lines.empty() ? "Empty" : lines;
}

}
