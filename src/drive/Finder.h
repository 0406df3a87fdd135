#pragma once
#include <string>
#include <vector>

#include "drive/Drive.h"
#include "platform/object/Node.h"

// Finds nodes on the screen by names that a person would use:
//   Accept       a node of this name, or a label with this text
//   Dialog/OK    OK somewhere below Dialog
//   Row#3        the third Row, in the order of the tree
namespace Drive::Finder {

// Returns all active nodes that match, visible or not, in the order of the tree.
std::vector<Node*> All(const std::string& what);
Node* Seen(const std::string& what);       // the last one that is visible, or null
Node* Reachable(const std::string& what);  // the last one that a press reaches, or null

// True if the node is active, neither faded out nor shrunk away, and its middle lies inside the window and all masks.
bool IsSeen(const Node&);
// The text is empty if a press on the node's middle reaches it.
std::string ObstacleTo(const Node&);
// Returns the buttons, switches and fields that a press reaches now, in the order of the tree.
std::vector<Node*> Controls();
bool AnyoneTakesKeys();  // true if a text field has the focus, or a keyboard isn't covered

Vec2 PixelOf(const Node&);        // the node's middle
std::string TextOf(const Node&);  // the text of its label, or of the first label below it, without tags
std::string ActiveScene();
std::string Tree();  // has a line for each active node

}
