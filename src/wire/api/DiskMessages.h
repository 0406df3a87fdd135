#pragma once
#include <string_view>

namespace Wire {

// What the server's refusals say when its disk doesn't take what it has to keep.
constexpr std::string_view DiskIsFull = "The disk is full", DiskIsClosed = "The disk can't be written";

// Followed by the folder of a game whose server has never known this player.
constexpr std::string_view PlayerIsNotIn = "This player isn't in ";

}
