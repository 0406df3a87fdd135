#pragma once
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "pelto/Pelto.h"
#include "platform/object/Component.h"
#include "platform/object/Ref.h"
#include "platform/object/Signal.h"

namespace Pelto {

// Where things on the screen fly to: a coin counter, a slot for a word. It is in the bag as long as it exists, and
// receives while it is shown.
class BagItem : public Component {
public:
  enum class Status { Active = 0, Inactive = 1 };
  enum class EventType { OnCollect = 0, OnCollectFirstHit = 1, OnFocus = 20, OnUnfocus = 30 };

  explicit BagItem(std::string id) : Id(std::move(id)) {}

  const std::string Id;
  Status CurrentStatus = Status::Active;
  Ref<Node> TargetTransform;  // the point to aim at; this node where nothing is said

  Signal<> OnCollect, OnCollectFirstHit;  // at every arrival; at the first of a group
  Signal<> OnFocus, OnUnfocus;            // when something sets out, and when all of it is done
  Signal<>& GetEvent(EventType);
  void CallEvent(EventType);

protected:
  void Created() override;
  void Enabled() override { CurrentStatus = Status::Active; }
  void Disabled() override { CurrentStatus = Status::Inactive; }
  void Destroyed() override;
};

// Finds targets by their id, in the order in which they came.
class Bag {
public:
  static bool BagItemExists(std::string_view id) { return !List(id).empty(); }
  static std::vector<Ref<BagItem>> List(std::string_view id);
  static std::vector<Ref<BagItem>> List(std::string_view id, BagItem::Status);

  // Ask first: it is an error when there is none, or for a single one when there are more.
  static BagItem& First(std::string_view id);
  static BagItem& First(std::string_view id, BagItem::Status);
  static BagItem& Single(std::string_view id);
};

}
