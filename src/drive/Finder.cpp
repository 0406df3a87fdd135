/*
 * Looks up nodes by name or text and judges whether a press on their middle would reach them.
 * `All` searches the active part of the tree, and `Seen` and `Reachable` pick the last match that
 * passes `IsSeen` or has no obstacle. `ObstacleTo` asks `IsSeen` first and then compares the
 * target with what the hit test finds at its pixel. The nodes belong to the tree and nothing is
 * remembered between calls, so ask again after a frame has run.
 */
#include "drive/Finder.h"

#include <boost/algorithm/string/erase.hpp>

#include "platform/frame/Engine.h"
#include "platform/input/HitTest.h"
#include "platform/input/KeyboardShortcuts.h"
#include "platform/scene/Camera.h"
#include "platform/scene/SpriteRenderer.h"
#include "platform/type/Markup.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/Label.h"
#include "platform/ui/Mask.h"
#include "platform/ui/ScrollView.h"
#include "platform/ui/Selectable.h"

namespace Drive::Finder {

namespace {

constexpr float Invisible = 0.01f;

Node& Root() { return Engine::Current().Tree.Root(); }

// Visits a node before its children, which gives the results the order of the tree. An inactive
// node hides everything below it.
void ForEachActive(Node& node, const auto& visit) {
  if (!node.IsActive()) return;
  visit(node);
  for (auto& child : node.Children()) ForEachActive(*child, visit);
}

const Label* LabelOf(const Node& node) {
  for (auto* part : node.Drawables())
    if (auto* label = dynamic_cast<Label*>(part)) return label;
  return nullptr;
}

std::string OwnText(const Node& node) {
  auto* label = LabelOf(node);
  if (!label) return "";
  auto text = label->Style().ReadTags ? WithoutTags(label->Text()) : label->Text();
  return boost::erase_all_copy(text, "\u200b");  // an invisible character that marks where a line may end
}

// A node counts as within itself, and null is within nothing.
bool IsWithin(const Node* node, const Node& ancestor) {
  while (node && node != &ancestor) node = node->Parent();
  return node;
}

std::vector<Node*> Named(Node& top, const std::string& what) {
  std::vector<Node*> found;
  ForEachActive(top, [&](Node& node) {
    if (node.Name == what || OwnText(node) == what) found.push_back(&node);
  });
  return found;
}

std::vector<Node*> Numbered(Node& top, const std::string& what) {
  auto mark = what.rfind('#');
  // Without a number, or with one below 1, nothing is found.
  int number = mark == what.npos ? 0 : std::atoi(what.c_str() + mark + 1);
  if (number < 1) return {};

  // A button often contains a label with the same name. They count as one.
  std::vector<Node*> outermost;
  // Comparing with the last kept node is enough, because the tree's order puts all descendants of
  // a node directly after it. Two buttons "OK" that each contain a label "OK" give four matches,
  // of which two are kept, so "OK#2" is the second button.
  for (auto* node : Named(top, what.substr(0, mark)))
    if (outermost.empty() || !IsWithin(node, *outermost.back())) outermost.push_back(node);
  if (number > std::ssize(outermost)) return {};
  return {outermost[number - 1]};
}

// The whole text is tried first, because a label may contain "/" or "#".
std::vector<Node*> Below(Node& top, const std::string& what) {
  // An empty name would match each node that has no text.
  if (what.empty()) return {};
  auto found = Named(top, what);
  if (!found.empty()) return found;

  auto slash = what.find('/');
  if (slash == what.npos) return Numbered(top, what);
  // "Row#2/Accept" first finds the second Row and then looks for Accept in that part of the tree
  // alone. The rest of the name may contain further slashes and numbers.
  for (auto* parent : Below(top, what.substr(0, slash)))
    std::ranges::copy(Below(*parent, what.substr(slash + 1)), std::back_inserter(found));
  return found;
}

Vec2 WorldMiddle(const Node& node) {
  auto* sprite = node.Find<SpriteRenderer>();
  return (sprite ? sprite->WorldBounds() : node.Place.WorldArea()).Center();
}

bool IsClippedOrShrunk(const Node& node) {
  Vec2 middle = WorldMiddle(node);
  // Starts at the node itself, so its own scale and mask count as well. Only the middle has to lie
  // inside a mask, since that is where the press goes.
  for (auto* above = &node; above; above = above->Parent()) {
    Vec2 scale = above->Place.Scale();
    if (scale.X == 0 || scale.Y == 0) return true;
    auto* mask = above->Find<Mask>();
    if (mask && mask->Working() && !above->Place.WorldArea().Contains(middle)) return true;
  }
  return false;
}

// The press goes to what lies beneath labels, tiles and sprites, or to a listener around them.
bool GetsPress(const Node& target, const Node* hit) {
  if (CanReach(target, PixelOf(target))) return true;
  auto* listener = hit ? dynamic_cast<Component*>(hit->FindAbove<PointerListener>()) : nullptr;
  // A scroll view around the target is no proof, or else whatever lies in a list would seem to get
  // the presses that the list hears.
  return listener && !dynamic_cast<ScrollView*>(listener) && IsWithin(&target, listener->Owner());
}

Node* Last(const std::vector<Node*>& nodes, const auto& condition) {
  for (auto* node : std::views::reverse(nodes))
    if (condition(*node)) return node;
  return nullptr;
}

void Describe(const Node& node, int depth, std::string& text) {
  if (!node.IsActive()) return;
  auto area = node.Place.Size();
  auto words = OwnText(node);
  // The empty text is padded to two spaces for each level of depth.
  text += fmt::format("{:{}}{} {:.0f}×{:.0f}{}\n", "", depth * 2, node.Name, area.X, area.Y,
                      words.empty() ? "" : " \"" + words + "\"");
  for (auto& child : node.Children()) Describe(*child, depth + 1, text);
}

}

std::vector<Node*> All(const std::string& what) { return Below(Root(), what); }

Node* Seen(const std::string& what) { return Last(All(what), IsSeen); }

Node* Reachable(const std::string& what) {
  return Last(All(what), [](const Node& node) { return ObstacleTo(node).empty(); });
}

bool IsSeen(const Node& node) {
  if (!node.IsActive() || CanvasGroup::Above(node) <= Invisible) return false;
  auto* label = LabelOf(node);
  if (label && label->Alpha() <= Invisible) return false;

  Vec2 screen = Engine::Current().ScreenSize;
  return Rect{0, 0, screen.X, screen.Y}.Contains(PixelOf(node)) && !IsClippedOrShrunk(node);
}

std::string ObstacleTo(const Node& target) {
  if (!IsSeen(target)) return "it can't be seen";

  auto* hit = TopmostAt(PixelOf(target));
  auto* pressed = hit ? hit->FindAbove<Selectable>() : nullptr;
  // If the hit lies inside the target, the control found there counts. Otherwise it is the control
  // around the target: for a label on a button, the hit may be the button's background, and both
  // then lead to the same button. If a dialog covers them, the hit leads elsewhere and the target
  // isn't reached.
  auto* control = IsWithin(hit, target) ? pressed : target.FindAbove<Selectable>();
  bool reached = control ? control == pressed : GetsPress(target, hit);
  if (!reached) return hit ? "the press goes to " + hit->Path() : "nothing takes a press there";
  if (control && !control->IsInteractable()) return "it is disabled";
  return "";
}

std::vector<Node*> Controls() {
  std::vector<Node*> found;
  ForEachActive(Root(), [&](Node& node) {
    if (node.Find<Selectable>() && ObstacleTo(node).empty()) found.push_back(&node);
  });
  return found;
}

bool AnyoneTakesKeys() {
  auto* focused = dynamic_cast<Component*>(Engine::Current().Input.Focus().Get());
  // A field that has the focus but is covered doesn't count.
  if (focused && CanReach(focused->Owner())) return true;
  return std::ranges::any_of(Root().FindAllBelow<KeyboardShortcuts>(),
                             [](auto* keys) { return keys->Working() && CanReach(keys->Owner()); });
}

Vec2 PixelOf(const Node& node) {
  auto* camera = Camera::Main();
  // Without a camera the pixel lies outside the window, so `IsSeen` is false for the node.
  return camera ? camera->ToScreen(WorldMiddle(node)) : Vec2{-1, -1};
}

std::string TextOf(const Node& node) {
  if (LabelOf(node)) return OwnText(node);
  // Goes depth first and passes over labels without text.
  for (auto& child : node.Children())
    if (auto text = child->IsActive() ? TextOf(*child) : ""; !text.empty()) return text;
  return "";
}

std::string ActiveScene() {
  auto* scene = Engine::Current().Scenes.Active();
  return scene ? scene->Name : "";
}

std::string Tree() {
  std::string text;
  Describe(Root(), 0, text);
  return text;
}

}
