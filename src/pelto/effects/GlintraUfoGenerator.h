#pragma once
#include "pelto/design/Bag.h"
#include "pelto/effects/GlintraUfo.h"
#include "pelto/effects/Spread.h"
#include "platform/object/Signal.h"

namespace Pelto {

// Where flying items start or end: at a node, at the bag items of a name, or, if neither is set, at the generator.
struct TargetItem {
  TargetItem() = default;
  TargetItem(Node& node, const SpreadSetup& spread = {}) : Item(node), Spread(spread) {}
  TargetItem(std::string_view bagId, const SpreadSetup& spread = {}) : BagId(bagId), Spread(spread) {}
  TargetItem(const char* bagId) : TargetItem(std::string_view(bagId)) {}

  std::optional<Ref<Node>> Item;
  std::string BagId;
  bool FirstOnly = true;                      // uses only the first bag item of the name
  std::optional<BagItem::Status> ItemStatus;  // empty for bag items of any status
  SpreadSetup Spread;

  std::vector<Ref<BagItem>> InBag() const;
  std::vector<Ref<Node>> Objects(Node& self) const;
};

struct UfoSettings {
  Template<GlintraUfo> Ufo;
  TargetItem From, To;
  std::vector<GlintraCustomizeProperties> Looks{};

  int MaxInstances = 20;  // the most items that one source launches
  float InstancingDelay = 0.1f;
  float WaitingSeconds = 0;                    // seconds before the items start to fly
  bool CenterOutAnimation = false;             // the items come out of the middle of their source
  bool UseDefaultFallbackPopAnimation = true;  // items without a target burst where they are
};

// Lets coins, stars and letters fly over the screen. Sources and targets are looked up when the flight starts.
class GlintraUfoGenerator : public Component {
public:
  explicit GlintraUfoGenerator(UfoSettings settings) : Settings(std::move(settings)) {}

  void SetAmount(int amount) { ufosAmount_ = amount; }
  void StartUfos() { StartUfos(ufosAmount_); }
  void StartUfos(int amount);
  // Lets all flying items burst. Once the first item is gone, the others fly on to their targets instead.
  void CancelUfos();

  // The task always ends: with true when the first item of the latest burst arrives, with false if none will.
  Task<bool> FirstTargetReached() const { return firstArrival_; }

  // Emitted only when items really arrive, and never inside `StartUfos`.
  Signal<> OnFirstTargetReached, OnAllTargetsReached;
  Signal<> OnComplete;  // emitted when the last item is gone, but not if none was launched
  Signal<> Fallback;    // emitted if there is no source or no target

  UfoSettings Settings;

protected:
  void Destroyed() override;

private:
  struct Burst {
    std::vector<Ref<BagItem>> Bag{};  // these get the events of the burst
    std::vector<Ref<GlintraUfo>> Ufos{};
    int Flying = 0, Left = 0;
    Completion<bool> First{};

    void Tell(BagItem::EventType) const;
  };
  using Flight = std::shared_ptr<Burst>;

  Node& Sky();
  void Launch(const Flight&, Node& source, const std::vector<Ref<Node>>& targets, int amount);
  void Follow(const Flight&, GlintraUfo&, bool first);

  void CountLanded(const Flight&);
  void CountGone(const Flight&);

  Flight latest_;
  Task<bool> firstArrival_ = Ready(false);
  Ref<Node> itemsHolder_;
  int ufosAmount_ = 0;
};

extern const Template<GlintraUfo> CoinUfo, StarUfo;

// Ends when the first item arrives: `co_await FlyUfos(CoinUfo, button, "wallet", 10);`
// If the target's page is destroyed before, the items disappear with it, and whoever waits is dropped.
Task<> FlyUfos(Template<GlintraUfo>, Ref<Node> from, TargetItem to, int amount);

}
