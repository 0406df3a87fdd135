#pragma once
#include <string>

namespace Mirel {
struct BasePuzzleResult;
}

namespace Mirel::Play {

struct Game;

// What a player tells friends of a puzzle: its title and day, the game's own lines, and the streak.
std::string ShareText(const Game&, const BasePuzzleResult&);

std::string FromNumberToEmoji(int);  // the keycap of 0 to 9; empty for any other number

// What games draw their boards with in such a text.
namespace Emoji {
inline constexpr const char *Star = "⭐", *Fire = "🔥", *Cross = "❌", *Dizzy = "😵";
inline constexpr const char *White = "⬜", *Black = "⬛", *Green = "🟩", *Yellow = "🟨";
inline constexpr const char *Orange = "🟧", *Blue = "🟦", *Purple = "🟪";
}

}
