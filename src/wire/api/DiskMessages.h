#pragma once
#include <string_view>

namespace Wire {

// What the server's refusals say when its disk doesn't take what it has to keep.
constexpr std::string_view DiskIsFull = "The disk is full", DiskIsClosed = "The disk can't be written",
                           FilesAreReplaced = "The files were replaced";

// Followed by the folder of a game whose server's file was replaced: this player has never played with it.
constexpr std::string_view PlayerIsNotIn = "This player isn't in ";

}
