#pragma once
#include <memory>
#include <vector>

#include "platform/object/Component.h"

namespace Platform {

class Node;

// The top of the scene tree, and the turns that its components get in each frame.
class Stage {
public:
  Stage();
  ~Stage();

  Node& Root() const { return *Top; }

  void StartNew();
  void EachFrame();
  void AfterEachFrame();
  // Nothing else knows them any more: their memory goes with the result.
  std::vector<std::shared_ptr<Object>> TakeDestroyed();
  bool AnyoneWantsFrames() const { return !New.empty() || !Working.empty(); }

  // Something looks different from now on.
  static void Redraw() {
    if (Now) Now->NeedsDrawing = true;
  }
  bool NeedsDrawing = true;

  // The layout around this node has to be made anew before the next picture.
  static void LayoutChanged(Node&);
  static void PlaceChanged(Node&);
  void TellMoved();
  std::vector<Ref<Node>> NeedLayout;

private:
  friend class Node;
  friend class Component;

  static bool IsRoot(const Node& node) { return Now && Now->Top.get() == &node; }
  static void Enlist(Component&);
  static void Bury(std::shared_ptr<Object>);

  static inline Stage* Now = nullptr;

  std::shared_ptr<Node> Top;
  std::vector<std::shared_ptr<Component>> New, Working;
  std::vector<Ref<Node>> Moved;
  std::vector<std::shared_ptr<Object>> Buried;  // whose memory somebody further up the stack may still use
};

}
