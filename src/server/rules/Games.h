#pragma once
#include "server/Server.h"
#include "wire/puzzle/PuzzleType.h"

namespace Server {

// The games of a day, as the home screen shows them.
inline constexpr Wire::PuzzleType GamesOfADay[] = {
    Wire::PuzzleType::RegularCrossword, Wire::PuzzleType::MiniCrossword, Wire::PuzzleType::Sudoku,
    Wire::PuzzleType::Permuto,          Wire::PuzzleType::Cryptogram,    Wire::PuzzleType::Connected,
    Wire::PuzzleType::WordChain,        Wire::PuzzleType::Search,        Wire::PuzzleType::Hashtag,
    Wire::PuzzleType::SecretWord,       Wire::PuzzleType::Consensus,     Wire::PuzzleType::Tangle,
    Wire::PuzzleType::Rungle,           Wire::PuzzleType::Password,
};

}
