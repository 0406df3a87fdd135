/*
 * Keeps a list of the bag items that exist, in the order of their creation, and finds them by Id.
 * An item enters the list in Created and must leave it in Destroyed, because the list holds plain
 * pointers. Each lookup scans the whole list, and First takes the oldest match.
 */
#include "pelto/design/Bag.h"

#include "platform/object/Node.h"

namespace Pelto {

namespace {

std::vector<BagItem*> Items;

BagItem& FirstOf(const std::vector<Ref<BagItem>>& items, std::string_view id) {
  if (items.empty()) throw std::out_of_range(fmt::format("The bag has no such item: {}", id));
  return *items.front();
}

}

Signal<>& BagItem::GetEvent(EventType type) {
  switch (type) {
    case EventType::OnCollect: return OnCollect;
    case EventType::OnCollectFirstHit: return OnCollectFirstHit;
    case EventType::OnFocus: return OnFocus;
    case EventType::OnUnfocus: return OnUnfocus;
  }
  throw std::out_of_range("eventType");
}

void BagItem::CallEvent(EventType type) { GetEvent(type).Emit(); }

void BagItem::Created() {
  // A target that was set before creation is kept.
  if (!TargetTransform) TargetTransform = Owner();
  Items.push_back(this);
}

void BagItem::Destroyed() { std::erase(Items, this); }

std::vector<Ref<BagItem>> Bag::List(std::string_view id) {
  std::vector<Ref<BagItem>> found;
  for (auto* item : Items)
    if (item->Id == id) found.emplace_back(*item);
  return found;
}

// Disabled items stay in the list, so only this overload can leave them out.
std::vector<Ref<BagItem>> Bag::List(std::string_view id, BagItem::Status status) {
  auto found = List(id);
  std::erase_if(found, [&](auto& item) { return item->CurrentStatus != status; });
  return found;
}

BagItem& Bag::First(std::string_view id) { return FirstOf(List(id), id); }
BagItem& Bag::First(std::string_view id, BagItem::Status status) { return FirstOf(List(id, status), id); }

BagItem& Bag::Single(std::string_view id) {
  auto found = List(id);
  if (found.size() > 1) throw std::logic_error("Bag contem mais do que 1 elemento com esse Id");
  // An empty result passes the check above and throws std::out_of_range here.
  return FirstOf(found, id);
}

}
