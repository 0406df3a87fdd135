#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/ui/Builder.h"

// Where the controls of a game sit: under the thumb.
namespace Mirel::Play {

// All the room that is left above the tray, less a margin: for the board.
Builder AddBoardRoom(Builder& body, float margin = 14);

// A column at the foot of the screen, washed with the game's colour.
Builder AddTray(Builder& body, PuzzleType);
Builder AddKeyboardTray(Builder& body, PuzzleType);  // the same, packed closer: the letter keys take much room

// A button for a row in the tray, as wide as its neighbours. Gives its face, on which more can follow the label.
Builder AddTrayButton(Builder& row, std::string_view icon, const Words& label = {});

}
