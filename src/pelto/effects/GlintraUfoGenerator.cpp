/*
 * Launches bursts of flying items from source nodes to target nodes and reports their arrival and
 * their end. StartUfos looks up both sides and makes a Burst, Launch creates the items of one
 * source, and Follow ties each item to the burst. The callbacks of the items then count the burst
 * down and emit the signals. They share ownership of their Burst, so an earlier one goes on after
 * `latest_` has moved to the next.
 */
#include "pelto/effects/GlintraUfoGenerator.h"

#include "platform/frame/Wait.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/CanvasGroup.h"

namespace Pelto {

namespace {

constexpr int AboveScreens = 900;  // the order of the canvas in which items fly

}

std::vector<Ref<BagItem>> TargetItem::InBag() const {
  if (BagId.empty()) return {};
  auto found = ItemStatus ? Bag::List(BagId, *ItemStatus) : Bag::List(BagId);
  if (FirstOnly && found.size() > 1) found.resize(1);
  return found;
}

// The generator itself is used only if neither a node nor a name is set. If both are set, the node
// comes first and the bag items follow. A node that was set but is gone adds nothing, and the
// generator doesn't replace it.
std::vector<Ref<Node>> TargetItem::Objects(Node& self) const {
  std::vector<Ref<Node>> objects;
  if (BagId.empty() && !Item) objects.push_back(self);
  if (Item && *Item) objects.push_back(*Item);
  for (auto& item : InBag()) objects.push_back(item->TargetTransform);
  return objects;
}

void GlintraUfoGenerator::Burst::Tell(BagItem::EventType event) const {
  for (auto& item : Bag)
    if (item) item->CallEvent(event);
}

void GlintraUfoGenerator::StartUfos(int amount) {
  auto sources = Settings.From.Objects(Owner()), targets = Settings.To.Objects(Owner());
  auto flight = std::make_shared<Burst>();
  // Taken before the early returns, so that whoever waits gets an answer even if nothing is
  // launched.
  firstArrival_ = flight->First.Wait();
  if (sources.empty() || (targets.empty() && !Settings.UseDefaultFallbackPopAnimation)) {
    flight->First.Complete(false);
    return Fallback.Emit();
  }
  latest_ = flight;

  // The bag items at the target get the events. If the target isn't given by a bag name, those at
  // the source get them.
  flight->Bag = targets.empty() || Settings.To.BagId.empty() ? Settings.From.InBag() : Settings.To.InBag();
  // With MaxInstances 20, an amount of 50 becomes 20, and a negative one becomes 0.
  flight->Flying = flight->Left = std::clamp(amount, 0, Settings.MaxInstances);
  flight->Tell(BagItem::EventType::OnFocus);
  if (!flight->Left) return flight->First.Complete(false);
  for (int n = flight->Left; auto& source : sources) Launch(flight, *source, targets, n);
}

Node& GlintraUfoGenerator::Sky() {
  // The holder is made for the first item and shared by later bursts.
  if (itemsHolder_) return *itemsHolder_;
  auto sky = Builder(Owner()).Pinned("Ufos", {}, {});
  sky.Add<Canvas>(AboveScreens).OverrideSorting(true);
  sky.Add<CanvasGroup>().BlocksPointer = false;
  itemsHolder_ = sky.Here;
  return sky.Here;
}

void GlintraUfoGenerator::Launch(const Flight& flight, Node& source, const std::vector<Ref<Node>>& targets,
                                 int amount) {
  auto starts = Settings.From.Spread.PositionsAround(source, amount);
  std::vector<std::vector<Vec2>> ends;
  // Each target gets a full set of positions, as `ends[target][position]`.
  for (auto& target : targets) ends.push_back(Settings.To.Spread.PositionsAround(*target, amount));

  for (int i = 0; i < amount; i++) {
    auto& ufo = Settings.Ufo.Under(Sky());
    ufo.Setup(Settings.Looks);
    ufo.Place().SetPosition(Settings.CenterOutAnimation ? source.Place.WorldArea().Center() : starts[i]);
    // The callbacks must be in place before the animation starts, since the item calls OnComplete
    // without checking it.
    Follow(flight, ufo, i == 0);
    // Items take turns among the targets. With two targets, items 0, 1 and 2 go to position 0 of
    // the first, position 0 of the second and position 1 of the first.
    ufo.PlayAnimation({.StartingPos = starts[i],
                       .TargetPos = ends.empty() ? Vec2{} : ends[i % ends.size()][i / ends.size()],
                       .StartDelay = Settings.InstancingDelay * float(i),
                       .GotoDelay = Settings.WaitingSeconds,
                       .CenterOut = Settings.CenterOutAnimation,
                       .Pops = ends.empty()});
  }
}

// `first` marks the item that its source launches first, not the one that happens to arrive first.
// If that item bursts on the way, First stays open until CountGone completes it with false.
void GlintraUfoGenerator::Follow(const Flight& flight, GlintraUfo& ufo, bool first) {
  flight->Ufos.push_back(ufo);
  ufo.OnTargetReached.Subscribe(*this, [this, flight, first] {
    flight->Tell(BagItem::EventType::OnCollect);
    // Counted before the first hit is told, so a burst of one item emits OnAllTargetsReached
    // before OnFirstTargetReached.
    CountLanded(flight);
    if (!first) return;
    flight->Tell(BagItem::EventType::OnCollectFirstHit);
    OnFirstTargetReached.Emit();
    flight->First.Complete(true);
  });
  ufo.OnComplete = [this, flight, &ufo] {
    ufo.Owner().Destroy();
    CountGone(flight);
  };
}

// Each source launches the full number of items. All count as arrived when as many have as one source launches.
void GlintraUfoGenerator::CountLanded(const Flight& flight) {
  if (--flight->Flying <= 0) OnAllTargetsReached.Emit();
}

void GlintraUfoGenerator::CountGone(const Flight& flight) {
  if (--flight->Left > 0) return;
  flight->First.Complete(false);  // has no effect if an item has arrived
  flight->Tell(BagItem::EventType::OnUnfocus);
  // Comes last, because a listener may destroy the generator, as the one in FlyUfos does.
  OnComplete.Emit();
}

void GlintraUfoGenerator::CancelUfos() {
  if (!latest_) return;
  // Walks over a copy, so that changes to the list or to `latest_` don't disturb the loop.
  for (auto& ufo : std::vector(latest_->Ufos)) {
    if (!ufo) break;
    ufo->PlayCancelAnim();
  }
}

void GlintraUfoGenerator::Destroyed() {
  if (itemsHolder_) itemsHolder_->Destroy();
}

const Template<GlintraUfo> CoinUfo = UfoOf("coin", "coin"), StarUfo = UfoOf("star-gold", "coin");

Task<> FlyUfos(Template<GlintraUfo> ufo, Ref<Node> from, TargetItem to, int amount) {
  // The flight lives beside the first target and so shares the life of its page. at(0) throws if
  // `to` leads to no node.
  auto& besideTarget = *to.Objects(*from).at(0)->Parent();
  auto& home = Builder(besideTarget).Pinned("Flight", {}, {}).Here;
  SpreadSetup around{.SpreadType = SpreadSetup::Type::Circle, .InnerRadius = 20, .OuterRadius = 60};
  auto& generator = home.Add<GlintraUfoGenerator>(
      UfoSettings{.Ufo = ufo, .From = {*from, around}, .To = to, .InstancingDelay = 0.05f, .CenterOutAnimation = true});
  generator.OnComplete.Subscribe([&home] { home.Destroy(); });
  generator.StartUfos(amount);
  // Must follow StartUfos, which replaces the task. The first arrival ends the wait, while `home`
  // stays until OnComplete so that the other items can finish.
  auto arrival = generator.FirstTargetReached();
  if (arrival.Done()) home.Destroy();  // no item was launched
  co_await arrival;
}

}
