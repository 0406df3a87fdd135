#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "pelto/Pelto.h"
#include "platform/object/Component.h"
#include "platform/object/Ref.h"
#include "platform/object/Signal.h"

namespace Pelto {

// A named target for flying items, such as a coin counter. Its status is Active while it is shown.
class BagItem : public Component {
public:
  enum class Status { Active = 0, Inactive = 1 };
  enum class EventType { OnCollect = 0, OnCollectFirstHit = 1, OnFocus = 20, OnUnfocus = 30 };

  explicit BagItem(std::string id) : Id(std::move(id)) {}

  const std::string Id;
  Status CurrentStatus = Status::Active;
  Ref<Node> TargetTransform;  // the point to aim at; default: this node

  Signal<> OnCollect, OnCollectFirstHit;  // emitted at every arrival, and at the first arrival of a group
  Signal<> OnFocus, OnUnfocus;            // emitted at the start and at the end of a burst
  Signal<>& GetEvent(EventType);
  void CallEvent(EventType);

protected:
  void Created() override;
  void Enabled() override { CurrentStatus = Status::Active; }
  void Disabled() override { CurrentStatus = Status::Inactive; }
  void Destroyed() override;
};

class Bag {
public:
  static bool BagItemExists(std::string_view id) { return !List(id).empty(); }
  static std::vector<Ref<BagItem>> List(std::string_view id);
  static std::vector<Ref<BagItem>> List(std::string_view id, BagItem::Status);

  // These throw if there is no such target. Single also throws if there are several.
  static BagItem& First(std::string_view id);
  static BagItem& First(std::string_view id, BagItem::Status);
  static BagItem& Single(std::string_view id);
};

}
