#pragma once

// A backdrop is a box that covers the whole column of the game, such as the dark layer behind a dialog. In a window
// that is wider than the column, the backdrop is drawn up to the window's edges and catches the presses there.
namespace Platform {

class Node;
class Painter;

bool IsBackdrop(const Node&);
void DrawBackdropsBesideColumn(Painter&);

}
