#pragma once
#include <memory>
#include <vector>

#include "platform/object/Component.h"

namespace Platform {

class Node;

class Stage {
public:
  Stage();
  ~Stage();

  Node& Root() const { return *root_; }

  void StartNew();
  void EachFrame();
  void AfterEachFrame();
  // Returns the objects that were destroyed since the last call. They are freed when the caller drops them.
  std::vector<std::shared_ptr<Object>> TakeDestroyed();
  bool AnyoneWantsFrames() const { return !unstarted_.empty() || !frameListeners_.empty(); }

  static void Redraw() {
    if (current_) current_->NeedsDrawing = true;
  }
  bool NeedsDrawing = true;

  static void LayoutChanged(Node&);
  static void PlaceChanged(Node&);
  void ReportPlaceChanges();
  std::vector<Ref<Node>> NeedLayout;

private:
  friend class Node;
  friend class Component;

  static bool IsRoot(const Node& node) { return current_ && current_->root_.get() == &node; }
  static void Schedule(Component&);
  static void KeepUntilFrameEnd(std::shared_ptr<Object>);

  static inline Stage* current_ = nullptr;

  std::shared_ptr<Node> root_;
  std::vector<std::shared_ptr<Component>> unstarted_, frameListeners_;
  std::vector<Ref<Node>> moved_;
  // Kept until the end of the frame, because callers may still use them.
  std::vector<std::shared_ptr<Object>> destroyed_;
};

}
