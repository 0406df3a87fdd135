/*
 * Keeps the tree of nodes and works out which of them are active. A node is active if it is
 * switched on, isn't being built and has an active parent, or is a root of the stage. UpdateActive
 * applies a change to the whole branch before it lets components run their hooks. Hooks may change
 * the tree, so the loops that lead to them go over copies of the lists, whose shared pointers keep
 * the members alive.
 */
#include "platform/object/Node.h"

#include "platform/object/SetterLog.h"
#include "platform/object/Stage.h"

namespace Platform {

namespace {

void ThrowIfGone(const Node& node) {
  if (node.Gone()) throw DestroyedObjectError("The node \"" + node.Name + "\" is destroyed.");
}

}

Node::Node(std::string name) : Name(std::move(name)), Place(*this) {}
// The children and components may outlive the node, and must not point to it any more.
Node::~Node() {
  for (auto& child : children_) child->parent_ = nullptr;
  for (auto& component : components_) component->owner_ = nullptr;
}

std::string Node::Path() const {
  if (!parent_) return Name;
  if (!parent_->parent_) return "(" + Name + ")";
  // Below the root, Home gives "(Home)", List under it "(Home) => List" and Card under that
  // "(Home) => List/Card". The root's own name is left out.
  return parent_->Path() + (parent_->parent_->parent_ ? "/" : " => ") + Name;
}

Node& Node::AddChild(std::string name) {
  auto child = std::make_shared<Node>(std::move(name));
  child->parent_ = this;
  // A child added during BuildBelow stays inactive until ActivateBuiltChildren clears this flag.
  child->beingBuilt_ = openBuilds_ > 0;
  children_.push_back(child);
  child->UpdateActive();
  return *child;
}

void Node::MoveTo(Node& parent, Keep keep) {
  ThrowIfGone(*this);
  ThrowIfGone(parent);
  auto self = std::static_pointer_cast<Node>(shared_from_this());
  // Read before the parent changes, because the place in the world depends on it.
  Matrix world = Place.ToWorld();

  if (parent_) {
    std::erase(parent_->children_, self);
    Stage::LayoutChanged(*parent_);
  }
  parent_ = &parent;
  parent.children_.push_back(self);
  // A node moved out of a running build is released at once, unless the new parent is building
  // too.
  beingBuilt_ = beingBuilt_ && parent.openBuilds_ > 0;
  Place.Invalidate();

  if (keep == Keep::WorldPlace) {
    auto local = parent.Place.ToWorld().Inverse() * world;
    Place.SetLocalPosition({local.X, local.Y});
    Place.SetRotation(std::atan2(local.B, local.A) * 180 / std::numbers::pi_v<float>);
    // The width is the length of the first axis. Dividing the determinant by it gives the height
    // with its sign, so mirroring survives: a scale of (-2, 3) comes back as half a turn and (2,
    // -3). A width of 0 can't be divided by, so the height is then the length of the second axis.
    float width = std::hypot(local.A, local.B);
    Place.SetScale({width, width > 0 ? local.Determinant() / width : std::hypot(local.C, local.D)});
  }
  UpdateActive();
}

int Node::SiblingIndex() const {
  if (!parent_) return 0;
  return int(std::ranges::find(parent_->children_, this, &std::shared_ptr<Node>::get) - parent_->children_.begin());
}

void Node::MoveLast() { SetSiblingIndex(std::numeric_limits<int>::max()); }

void Node::SetSiblingIndex(int index) {
  ThrowIfGone(*this);
  if (!parent_) return;
  auto& siblings = parent_->children_;
  auto self = std::static_pointer_cast<Node>(shared_from_this());
  std::erase(siblings, self);
  // The index counts without the node itself: in A, B, C, moving A to 1 gives B, A, C. Larger
  // numbers mean the end, which MoveLast uses.
  siblings.insert(siblings.begin() + std::clamp(index, 0, int(siblings.size())), self);
  Stage::Redraw();
  Stage::LayoutChanged(*parent_);
}

void Node::ActivateBuiltChildren() {
  for (auto& child : std::vector(children_))
    if (std::exchange(child->beingBuilt_, false)) child->UpdateActive();
}

void Node::SetActive(bool active) {
  SetterLog::Note(this);
  if (setActive_ == active) return;
  setActive_ = active;
  UpdateActive();
}

void Node::Destroy() {
  if (!parent_) return;
  auto self = std::static_pointer_cast<Node>(shared_from_this());
  // Kept in a reference, because a hook run by End may destroy this node as well and clear
  // parent_.
  auto& parent = *parent_;

  End();
  std::erase(parent.children_, self);
  parent_ = nullptr;
  Stage::KeepUntilFrameEnd(self);
  Stage::Redraw();
  Stage::LayoutChanged(parent);
}

// Each Destroy takes the child out of children_, which ends the loop.
void Node::DestroyChildren() {
  while (!children_.empty()) children_.back()->Destroy();
}

// Children end before their parent.
void Node::End() {
  if (gone_) return;
  active_ = false;  // components added from here on are never created
  for (auto& child : std::vector(children_)) child->End();
  for (auto& component : std::vector(components_)) component->End();
  gone_ = true;
}

void Node::Attach(std::shared_ptr<Component> component) {
  component->owner_ = this;
  components_.push_back(component);
  if (auto* drawable = dynamic_cast<Drawable*>(component.get())) drawables_.push_back(drawable);
  // On an inactive node the component waits until UpdateActive reaches it.
  if (!active_) return;
  component->CallCreated();
  component->UpdateActive();
}

void Node::UpdateActive() {
  bool active = setActive_ && !beingBuilt_ && (parent_ ? parent_->active_ : Stage::IsRoot(*this));
  // Done even if the node's state stays the same, since AddChild and MoveTo have changed the tree.
  Stage::Redraw();
  if (parent_) Stage::LayoutChanged(*parent_);
  if (active == active_) return;

  auto self = shared_from_this();  // a hook may destroy this node
  // Marks the branch before any hook runs, so that hooks see its new state throughout. A child
  // that is switched off stays inactive either way, and its branch is skipped.
  auto mark = [active](this auto&& mark, Node& node) -> void {
    node.active_ = active && node.setActive_ && !node.beingBuilt_;
    for (auto& child : node.children_)
      if (child->active_ != (node.active_ && child->setActive_)) mark(*child);
  };
  mark(*this);
  // The whole branch is created before any part of it is enabled, so Enabled can rely on the
  // Created of other components.
  if (active) CreateComponents();
  UpdateComponents();
}

void Node::CreateComponents() {
  // A hook may have switched off or destroyed this node since it was marked.
  if (!active_ || gone_) return;
  for (auto& component : std::vector(components_)) component->CallCreated();
  for (auto& child : std::vector(children_)) child->CreateComponents();
}

void Node::UpdateComponents() {
  if (gone_) return;
  for (auto& component : std::vector(components_)) component->UpdateActive();
  for (auto& child : std::vector(children_)) child->UpdateComponents();
}

}
