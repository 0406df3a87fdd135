/*
 * Decides which trees need arranging and gathers what the components of a node ask for. Update
 * collects the waiting nodes, climbs from each to its topmost controlled parent and arranges from
 * there, first all widths and then all heights. Layout groups call Wanted for their members, so a
 * measurement can run down through nested groups.
 */
#include "platform/layout/Layout.h"

#include "platform/frame/Engine.h"
#include "platform/object/Node.h"

namespace Platform {

namespace {

// Nested layouts never need this many rounds. The limit ends the pass if two layouts contradict each other.
constexpr int MostRounds = 8;

bool HasController(const Node& node) {
  for (auto& part : node.Components())
    if (part->Working() && dynamic_cast<LayoutController*>(part.get())) return true;
  return false;
}

// A change below a row may move everything in the row, and in the row around that one.
Node& Topmost(Node& node) {
  auto* top = &node;
  while (top->Parent() && HasController(*top->Parent())) top = top->Parent();
  return *top;
}

// The node's own controllers run before its children, so the children arrange themselves within
// the lengths they have just been given.
void Arrange(Node& node, Axis axis) {
  for (auto& part : node.Components())
    if (auto* controller = dynamic_cast<LayoutController*>(part.get()); controller && part->Working())
      controller->Arrange(axis);
  for (auto& child : node.Children())
    if (child->IsActive()) Arrange(*child, axis);
}

float Pick(float value, float fallback) { return value < 0 ? fallback : value; }

}

Extent Layout::Wanted(const Node& node, Axis axis) {
  Extent wanted;
  int minPriority = INT_MIN, preferredPriority = INT_MIN, flexiblePriority = INT_MIN;

  for (auto& part : node.Components()) {
    auto* item = dynamic_cast<LayoutItem*>(part.get());
    if (!item || !part->Working()) continue;

    Extent said = item->Wanted(axis);
    int priority = item->LayoutPriority();
    // Min, Preferred and Flexible each keep their own best priority. If a component of priority 0
    // prefers 80 and one of priority 1 says 120, the result is 120. If the second leaves Min
    // negative, the first one's Min still counts. At equal priority the larger value wins.
    auto consider = [&](float value, float& best, int& bestPriority) {
      if (value < 0 || priority < bestPriority) return;
      best = priority > bestPriority ? value : std::max(best, value);
      bestPriority = priority;
    };
    consider(said.Min, wanted.Min, minPriority);
    consider(said.Preferred, wanted.Preferred, preferredPriority);
    consider(said.Flexible, wanted.Flexible, flexiblePriority);
  }
  wanted.Min = Pick(wanted.Min, 0);
  wanted.Preferred = std::max(Pick(wanted.Preferred, 0), wanted.Min);
  wanted.Flexible = Pick(wanted.Flexible, 0);
  return wanted;
}

bool Layout::Takes(const Node& node) {
  if (!node.IsActive()) return false;
  for (auto& part : node.Components())
    if (auto* item = dynamic_cast<LayoutItem*>(part.get()); item && part->Working() && item->IgnoresLayout())
      return false;
  return true;
}

void Layout::ArrangeNow(Node& node) {
  auto& top = Topmost(node);
  Arrange(top, Axis::Horizontal);
  Arrange(top, Axis::Vertical);
}

void Layout::Update() {
  auto& stage = Engine::Current().Tree;
  auto& waiting = stage.NeedLayout;
  for (int round = 0; round < MostRounds; round++) {
    stage.ReportPlaceChanges();
    if (waiting.empty()) return;

    std::set<Node*> tops;
    // Takes the whole list first, so requests made while arranging land in a fresh list for the
    // next round.
    for (auto& node : std::exchange(waiting, {}))
      if (node) tops.insert(&Topmost(*node));

    for (auto* top : tops) {
      bool covered = false;
      // A top inside another top's tree is skipped, because the outer pass goes through it too.
      for (auto* above = top->Parent(); above && !covered; above = above->Parent()) covered = tops.contains(above);
      if (!covered) ArrangeNow(*top);
    }
  }
  // Requests left after the last round are dropped and do not carry over to the next call.
  waiting.clear();
}

void Layout::Changed(const Component& part) { Stage::LayoutChanged(part.Owner()); }

}
