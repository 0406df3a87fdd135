#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/ui/Builder.h"

// The tray has the controls of a game, at the bottom of the screen.
namespace Mirel::Play {

// Adds the room for the board, which takes everything above the tray except for a margin.
Builder AddBoardRoom(Builder& body, float margin = 14);

Builder AddTray(Builder& body, PuzzleType);
// This tray has smaller gaps, because the letter keys take much room.
Builder AddKeyboardTray(Builder& body, PuzzleType);

// Returns the button's face, to which more can be added.
Builder AddTrayButton(Builder& row, std::string_view icon, const Words& label = {});

}
