#pragma once
#include <filesystem>

#include "server/games/crossword/Grid.h"

namespace Server::Crossword {

// The four crosswords of a day.
enum class Kind { Mini, HardMini, Regular, Hard };
inline constexpr int KindCount = 4;

// The patterns of a kind, from the folder "crossword" of the server's content. Every letter of theirs is crossed.
std::vector<Grid> ReadPatterns(const std::filesystem::path& content, Kind);

}
