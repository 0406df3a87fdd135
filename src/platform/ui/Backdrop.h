#pragma once

// A backdrop is a box that covers the whole column of the game. In a wider window it reaches to the window's edges.
namespace Platform {

class Node;
class Painter;

bool IsBackdrop(const Node&);
void DrawBackdropsBesideColumn(Painter&);

}
