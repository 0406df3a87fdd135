#pragma once

// A backdrop is a box that covers the whole column of the game, such as the scrim behind a dialog. In a window that is
// wider than the column it goes on to the window's edges, and takes the presses there.
namespace Platform {

class Node;
class Painter;

bool IsBackdrop(const Node&);
void DrawBackdropsBesideColumn(Painter&);

}
