#include "platform/object/Node.h"

#include "platform/object/Stage.h"

namespace Platform {

Node::Node(std::string name) : Name(std::move(name)), Place(*this) {}
// Whoever still holds a part of a node that is gone finds no node behind it.
Node::~Node() {
  for (auto& child : Below) child->Above = nullptr;
  for (auto& part : Parts) part->Home = nullptr;
}

std::string Node::Path() const {
  if (!Above) return Name;
  if (!Above->Above) return "(" + Name + ")";
  return Above->Path() + (Above->Above->Above ? "/" : " => ") + Name;
}

Node& Node::AddChild(std::string name) {
  auto child = std::make_shared<Node>(std::move(name));
  child->Above = this;
  child->UnderWay = Builders > 0;
  Below.push_back(child);
  child->UpdateActive();
  return *child;
}

void Node::MoveTo(Node& parent, Keep keep) {
  auto self = std::static_pointer_cast<Node>(shared_from_this());
  Matrix world = Place.ToWorld();

  if (Above) {
    std::erase(Above->Below, self);
    Stage::LayoutChanged(*Above);
  }
  Above = &parent;
  parent.Below.push_back(self);
  UnderWay = UnderWay && parent.Builders > 0;
  Place.Touch();

  if (keep == Keep::WorldPlace) {
    auto local = parent.Place.ToWorld().Inverse() * world;
    Place.SetLocalPosition({local.X, local.Y});
    Place.SetRotation(std::atan2(local.B, local.A) * 180 / std::numbers::pi_v<float>);
    float width = std::hypot(local.A, local.B);
    Place.SetScale({width, width > 0 ? local.Determinant() / width : std::hypot(local.C, local.D)});
  }
  UpdateActive();
}

int Node::SiblingIndex() const {
  if (!Above) return 0;
  return int(std::ranges::find(Above->Below, this, &std::shared_ptr<Node>::get) - Above->Below.begin());
}

void Node::SetSiblingIndex(int index) {
  auto& row = Above->Below;
  auto self = std::static_pointer_cast<Node>(shared_from_this());
  std::erase(row, self);
  row.insert(row.begin() + std::clamp(index, 0, int(row.size())), self);
  Stage::Redraw();
  Stage::LayoutChanged(*Above);
}

void Node::ShowBuilt() {
  for (auto& child : std::vector(Below))
    if (std::exchange(child->UnderWay, false)) child->UpdateActive();
}

void Node::SetActive(bool active) {
  if (Shown == active) return;
  Shown = active;
  UpdateActive();
}

void Node::Destroy() {
  if (!Above) return;
  auto self = std::static_pointer_cast<Node>(shared_from_this());
  auto& parent = *Above;

  End();
  std::erase(parent.Below, self);
  Above = nullptr;
  Stage::Bury(self);
  Stage::Redraw();
  Stage::LayoutChanged(parent);
}

void Node::DestroyChildren() {
  while (!Below.empty()) Below.back()->Destroy();
}

// From the leaves up, so that nobody is told of the end of something that still has a part below it.
void Node::End() {
  if (IsGone) return;
  Live = false;  // what is still added comes too late
  for (auto& child : std::vector(Below)) child->End();
  for (auto& part : std::vector(Parts)) part->End();
  IsGone = true;
}

void Node::Attach(std::shared_ptr<Component> part) {
  part->Home = this;
  Parts.push_back(part);
  if (auto* shows = dynamic_cast<Drawable*>(part.get())) Shows.push_back(shows);
  if (!Live) return;
  part->Wake();
  part->UpdateActive();
}

void Node::UpdateActive() {
  bool live = Shown && !UnderWay && (Above ? Above->Live : Stage::IsRoot(*this));
  Stage::Redraw();
  if (Above) Stage::LayoutChanged(*Above);
  if (live == Live) return;

  auto self = shared_from_this();  // what is told may destroy it
  auto mark = [live](this auto&& mark, Node& node) -> void {
    node.Live = live && node.Shown && !node.UnderWay;
    for (auto& child : node.Below)
      if (child->Live != (node.Live && child->Shown)) mark(*child);
  };
  mark(*this);
  if (live) WakeComponents();
  TellComponents();
}

void Node::WakeComponents() {
  if (!Live || IsGone) return;
  for (auto& part : std::vector(Parts)) part->Wake();
  for (auto& child : std::vector(Below)) child->WakeComponents();
}

void Node::TellComponents() {
  if (IsGone) return;
  for (auto& part : std::vector(Parts)) part->UpdateActive();
  for (auto& child : std::vector(Below)) child->TellComponents();
}

}
