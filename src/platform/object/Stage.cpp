/*
 * Owns the root of the tree and the lists from which components get their calls. StartNew turns
 * unstarted components into frame listeners, EachFrame and AfterEachFrame walk these, and
 * ReportPlaceChanges passes on the moves collected since its last call. The static functions act
 * on the current stage and do nothing without one. Destroyed objects stay in a list until
 * TakeDestroyed hands them to the caller.
 */
#include "platform/object/Stage.h"

#include "platform/object/Guarded.h"
#include "platform/object/Node.h"

namespace Platform {

Stage::Stage() {
  current_ = this;
  root_ = std::make_shared<Node>("Stage");
  root_->UpdateActive();
}

Stage::~Stage() {
  // current_ is still set here, so what is destroyed can still reach the stage through the static
  // functions.
  root_->DestroyChildren();
  current_ = nullptr;
}

void Stage::StartNew() {
  // The list is taken out first, because Started may schedule more components. Those wait for the
  // next StartNew.
  auto started = std::move(unstarted_);
  unstarted_.clear();
  for (auto& component : started) {
    // A component that is not working leaves the list with started_ still false, so Schedule can
    // queue it again. One that was queued twice is started once.
    if (!component->working_ || std::exchange(component->started_, true)) continue;
    frameListeners_.push_back(component);
    Guarded("A component failed when it started", [&] { component->Started(); });
  }
}

void Stage::EachFrame() {
  // The count is fixed before the loop, so listeners that join meanwhile wait. The index and the
  // copied pointer stay valid even if the vector grows.
  for (size_t i = 0, count = frameListeners_.size(); i < count; i++) {
    auto component = frameListeners_[i];
    if (component->working_ && component->wantsFrames_)
      Guarded("A component failed in its frame", [&] { component->EachFrame(); });
  }
}

void Stage::AfterEachFrame() {
  for (size_t i = 0, count = frameListeners_.size(); i < count; i++) {
    auto component = frameListeners_[i];
    if (component->working_ && component->wantsLateFrames_)
      Guarded("A component failed late in its frame", [&] { component->AfterEachFrame(); });
  }
  // StartNew adds every component that it starts, even one that wants no frames. Such components
  // leave the list here, after the loop, where erasing cannot shift the indices.
  std::erase_if(frameListeners_, [](auto& component) {
    return !component->working_ || !(component->wantsFrames_ || component->wantsLateFrames_);
  });
}

std::vector<std::shared_ptr<Object>> Stage::TakeDestroyed() {
  if (destroyed_.empty()) return {};
  // These lists own their components too and would otherwise keep the memory of destroyed ones.
  std::erase_if(frameListeners_, [](auto& component) { return component->Gone(); });
  std::erase_if(unstarted_, [](auto& component) { return component->Gone(); });
  return std::exchange(destroyed_, {});
}

void Stage::LayoutChanged(Node& node) {
  if (current_ && node.IsActive()) current_->NeedLayout.emplace_back(node);
}

void Stage::PlaceChanged(Node& node) {
  if (current_ && node.IsActive()) current_->moved_.emplace_back(node);
}

void Stage::ReportPlaceChanges() {
  for (auto& moved : std::exchange(moved_, {})) {
    auto* node = moved.Get();
    if (!node) continue;
    node->Place.ToWorld();  // a place reports its next change only after it was resolved
    for (size_t i = 0; i < node->components_.size(); i++)
      if (auto component = node->components_[i]; component->working_)
        Guarded("A component failed when its place changed", [&] { component->PlaceChanged(); });
  }
}

void Stage::Schedule(Component& component) {
  if (!current_) return;
  auto self = std::static_pointer_cast<Component>(component.shared_from_this());
  if (!component.started_)
    current_->unstarted_.push_back(self);
  else if (!component.wantsFrames_ && !component.wantsLateFrames_)
    return;
  else if (std::ranges::find(current_->frameListeners_, self) == current_->frameListeners_.end())
    current_->frameListeners_.push_back(self);
}

void Stage::KeepUntilFrameEnd(std::shared_ptr<Object> object) {
  if (current_) current_->destroyed_.push_back(std::move(object));
}

}
