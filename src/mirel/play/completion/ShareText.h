#pragma once
#include <string>

namespace Mirel {
struct BasePuzzleResult;
}

namespace Mirel::Play {

struct Game;

// Returns the title and the day, the game's own lines, and the streak.
std::string ShareText(const Game&, const BasePuzzleResult&);

std::string FromNumberToEmoji(int);  // the keycap of 0 to 9, or an empty text for other numbers

namespace Emoji {
inline constexpr const char *Star = "⭐", *Fire = "🔥", *Cross = "❌", *Dizzy = "😵";
inline constexpr const char *White = "⬜", *Black = "⬛", *Green = "🟩", *Yellow = "🟨";
inline constexpr const char *Orange = "🟧", *Blue = "🟦", *Purple = "🟪";
}

}
