#pragma once
#include "pelto/design/Bag.h"
#include "pelto/effects/GlintraUfo.h"
#include "pelto/effects/Spread.h"
#include "platform/object/Signal.h"

namespace Pelto {

// Where flying items come from or go to: a node, what the bag has under a name, or where the generator is.
struct TargetItem {
  TargetItem() = default;
  TargetItem(Node& node, const SpreadSetup& spread = {}) : Item(node), Spread(spread) {}
  TargetItem(std::string_view bagId, const SpreadSetup& spread = {}) : BagId(bagId), Spread(spread) {}
  TargetItem(const char* bagId) : TargetItem(std::string_view(bagId)) {}

  std::optional<Ref<Node>> Item;
  std::string BagId;
  bool FirstOnly = true;                      // of those in the bag
  std::optional<BagItem::Status> ItemStatus;  // whatever it is, where nothing is said
  SpreadSetup Spread;

  std::vector<Ref<BagItem>> InBag() const;
  std::vector<Ref<Node>> Objects(Node& self) const;
};

struct UfoSettings {
  Template<GlintraUfo> Ufo;
  TargetItem From, To;
  std::vector<GlintraCustomizeProperties> Looks{};

  int MaxInstances = 20;  // from one source
  float InstancingDelay = 0.1f;
  float WaitingSeconds = 0;                    // before they set out
  bool CenterOutAnimation = false;             // they come out of the source's middle
  bool UseDefaultFallbackPopAnimation = true;  // without a target they burst where they are
};

// Lets things fly over the screen: coins to the wallet, stars to the level. Sources and targets are those of the
// moment in which the flight starts.
class GlintraUfoGenerator : public Component {
public:
  explicit GlintraUfoGenerator(UfoSettings settings) : Settings(std::move(settings)) {}

  void SetAmount(int amount) { ufosAmount_ = amount; }
  void StartUfos() { StartUfos(ufosAmount_); }
  void StartUfos(int amount);
  // The items that still fly burst. But once the first one is gone, the others fly on to their targets.
  void CancelUfos();

  // Ends in every case: true when the first item of the latest burst arrives, false if none will.
  Task<bool> FirstTargetReached() const { return firstArrival_; }

  // Only for real arrivals: not for an empty or cancelled burst, nor for items that pop. Never inside `StartUfos`.
  Signal<> OnFirstTargetReached, OnAllTargetsReached;
  Signal<> OnComplete;  // the last item is gone; not emitted if none was launched
  Signal<> Fallback;    // there is nowhere to fly from, or nowhere to

  UfoSettings Settings;

protected:
  void Destroyed() override;

private:
  struct Burst {
    std::vector<Ref<BagItem>> Bag{};  // get the events of the burst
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

  Flight latest_;  // the last burst that was launched
  Task<bool> firstArrival_ = Ready(false);
  Ref<Node> itemsHolder_;
  int ufosAmount_ = 0;
};

extern const Template<GlintraUfo> CoinUfo, StarUfo;

// Without a generator in the screen; done when the first arrives: `co_await FlyUfos(CoinUfo, button, "wallet", 10);`
Task<> FlyUfos(Template<GlintraUfo>, Ref<Node> from, TargetItem to, int amount);

}
