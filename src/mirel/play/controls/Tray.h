#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/ui/Builder.h"

// The controls of a game sit in a tray at the foot of the screen, under the thumb.
namespace Mirel::Play {

// Adds the room for the board: all that is left above the tray, less a margin.
Builder AddBoardRoom(Builder& body, float margin = 14);

// A column at the foot of the screen, washed with the game's colour.
Builder AddTray(Builder& body, PuzzleType);
// The same with smaller gaps, because the letter keys take much room.
Builder AddKeyboardTray(Builder& body, PuzzleType);

// A button for a row in the tray, as wide as its neighbours. Gives its face, on which more can follow the label.
Builder AddTrayButton(Builder& row, std::string_view icon, const Words& label = {});

}
