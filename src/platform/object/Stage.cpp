#include "platform/object/Stage.h"

#include "platform/object/Guarded.h"
#include "platform/object/Node.h"

namespace Platform {

Stage::Stage() {
  Now = this;
  Top = std::make_shared<Node>("Stage");
  Top->UpdateActive();
}

Stage::~Stage() {
  Top->DestroyChildren();
  Now = nullptr;
}

void Stage::StartNew() {
  auto started = std::move(New);
  New.clear();
  for (auto& part : started) {
    if (!part->Active || std::exchange(part->HasStarted, true)) continue;
    Working.push_back(part);
    Guarded("A component failed when it started", [&] { part->Started(); });
  }
}

void Stage::EachFrame() {
  for (size_t i = 0, count = Working.size(); i < count; i++) {
    auto part = Working[i];
    if (part->Active && part->WantsFrames) Guarded("A component failed in its frame", [&] { part->EachFrame(); });
  }
}

void Stage::AfterEachFrame() {
  for (size_t i = 0, count = Working.size(); i < count; i++) {
    auto part = Working[i];
    if (part->Active && part->WantsLateFrames)
      Guarded("A component failed late in its frame", [&] { part->AfterEachFrame(); });
  }
  std::erase_if(Working, [](auto& part) { return !part->Active || !(part->WantsFrames || part->WantsLateFrames); });
}

std::vector<std::shared_ptr<Object>> Stage::TakeDestroyed() {
  if (Buried.empty()) return {};
  std::erase_if(Working, [](auto& part) { return part->Gone(); });
  std::erase_if(New, [](auto& part) { return part->Gone(); });
  return std::exchange(Buried, {});
}

void Stage::LayoutChanged(Node& node) {
  if (Now && node.IsActive()) Now->NeedLayout.emplace_back(node);
}

void Stage::PlaceChanged(Node& node) {
  if (Now && node.IsActive()) Now->Moved.emplace_back(node);
}

void Stage::TellMoved() {
  for (auto& moved : std::exchange(Moved, {})) {
    auto* node = moved.Get();
    if (!node) continue;
    node->Place.ToWorld();  // only a place that somebody has looked at tells of its next change
    for (size_t i = 0; i < node->Parts.size(); i++)
      if (auto part = node->Parts[i]; part->Active)
        Guarded("A component failed when its place changed", [&] { part->PlaceChanged(); });
  }
}

void Stage::Enlist(Component& part) {
  if (!Now) return;
  auto self = std::static_pointer_cast<Component>(part.shared_from_this());
  if (!part.HasStarted)
    Now->New.push_back(self);
  else if (!part.WantsFrames && !part.WantsLateFrames)
    return;
  else if (std::ranges::find(Now->Working, self) == Now->Working.end())
    Now->Working.push_back(self);
}

void Stage::Bury(std::shared_ptr<Object> object) {
  if (Now) Now->Buried.push_back(std::move(object));
}

}
