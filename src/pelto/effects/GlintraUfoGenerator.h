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

  void SetAmount(int amount) { UfosAmount = amount; }
  void StartUfos() { StartUfos(UfosAmount); }
  void StartUfos(int amount);
  // Those that still fly burst. When the first of them is gone already, the others are let through.
  void CancelUfos();

  // Until the first of the latest flight has arrived, or none will.
  Task<> FirstTargetReached() const { return Latest ? Latest->First.Wait() : Ready(); }

  // Told of every flight, also of one of nothing or to nowhere: whoever waits goes on. Never within `StartUfos`.
  Signal<> OnFirstTargetReached, OnAllTargetsReached;
  Signal<> OnComplete;  // nothing of it is left to see
  Signal<> Fallback;    // there is nowhere to fly from, or nowhere to

  UfoSettings Settings;

protected:
  void Destroyed() override;

private:
  struct Burst {
    std::vector<Ref<BagItem>> Bag{};  // hear of it
    std::vector<Ref<GlintraUfo>> Ufos{};
    int Flying = 0, Left = 0;
    bool AllTold = false;
    Completion<> First{};

    void Tell(BagItem::EventType) const;
  };
  using Flight = std::shared_ptr<Burst>;

  Node& Sky();
  void Launch(const Flight&, Node& source, const std::vector<Ref<Node>>& targets, int amount);
  void Follow(const Flight&, GlintraUfo&, bool first);
  Task<> EndNothing(Flight);
  void TellFirst(const Flight&);
  void TellAll(const Flight&);
  void CountLanded(const Flight&);
  void CountGone(const Flight&);

  Flight Latest;
  Ref<Node> ItemsHolder;
  int UfosAmount = 0;
};

extern const Template<GlintraUfo> CoinUfo, StarUfo;

// Without a generator in the screen; done when the first arrives: `co_await FlyUfos(CoinUfo, button, "wallet", 10);`
Task<> FlyUfos(Template<GlintraUfo>, Ref<Node> from, TargetItem to, int amount);

}
