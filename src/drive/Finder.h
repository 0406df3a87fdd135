#pragma once
#include <string>
#include <vector>

#include "drive/Drive.h"
#include "platform/object/Node.h"

// Finds things on the screen as a person would name them.
//
//   Accept       a node of this name, or a label with this text
//   Dialog/OK    OK somewhere below Dialog
//   Row#3        the third one, in the order of the tree
namespace Drive::Finder {

// The active nodes that match, seen or not, in the order of the tree.
std::vector<Node*> All(const std::string& what);
Node* Seen(const std::string& what);       // the last one that is seen, or none
Node* Reachable(const std::string& what);  // the last one that a press reaches, or none

// Active, not faded out or shrunk to nothing, and with its middle inside the window and all its masks.
bool IsSeen(const Node&);
// Why a press on the node's middle would not reach it. Empty if it would.
std::string ObstacleTo(const Node&);
// The buttons, switches and fields that a press reaches now, in the order of the tree.
std::vector<Node*> Controls();
bool AnyoneTakesKeys();  // a text field with the focus, or a keyboard that nothing covers

Vec2 PixelOf(const Node&);        // its middle
std::string TextOf(const Node&);  // of its label or the first one below it, without tags
std::string ActiveScene();
std::string Tree();  // all that is active, a line each

}
