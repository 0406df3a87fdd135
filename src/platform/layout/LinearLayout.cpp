/*
 * Arranges members one after another along Direction and side by side with the padding across it.
 * MembersAlong gathers each member's wishes, Measure sums them up for the group, and PlaceAlong or
 * PlaceAcross turns them into lengths and positions. Measuring and placing share the same list, so
 * both see the same members and wishes.
 */
#include "platform/layout/LinearLayout.h"

#include "platform/object/Node.h"
#include "platform/object/SetterLog.h"

namespace Platform {

void LinearLayout::Set(const Options& options) {
  SetterLog::Note(this);
  if (options_ == options) return;
  options_ = options;
  Changed();
}

float LinearLayout::PaddingBoth(Axis axis) const {
  auto& p = options_.Padding;
  return axis == Axis::Horizontal ? p.Left + p.Right : p.Top + p.Bottom;
}

std::vector<LinearLayout::Member> LinearLayout::MembersAlong(Axis axis) const {
  std::vector<Member> members;
  for (auto* node : Members()) {
    Member member{node, {}, 1};
    if (Controls(axis)) {
      member.Wanted = Layout::Wanted(*node, axis);
    } else {
      float length = axis == Axis::Horizontal ? node->Place.Size().X : node->Place.Size().Y;
      // A member whose size is not controlled keeps its length, so it can neither shrink nor grow.
      member.Wanted = {length, length, 0};
    }
    // Expanding gives each member at least one share of the spare room.
    if (Expands(axis)) member.Wanted.Flexible = std::max(member.Wanted.Flexible, 1.0f);
    if (Scales(axis)) member.Scale = axis == Axis::Horizontal ? node->Place.Scale().X : node->Place.Scale().Y;
    members.push_back(member);
  }
  if (options_.Reverse) std::ranges::reverse(members);
  return members;
}

Extent LinearLayout::Measure(Axis axis) const {
  Extent total{0, 0, 0};
  auto members = MembersAlong(axis);
  for (auto& member : members) {
    // Lengths add up along the direction; across it the largest member decides.
    auto add = [&](float& sum, float part) { sum = axis == Direction ? sum + part : std::max(sum, part); };
    add(total.Min, member.Wanted.Min * member.Scale);
    add(total.Preferred, member.Wanted.Preferred * member.Scale);
    add(total.Flexible, member.Wanted.Flexible);
  }
  float around = PaddingBoth(axis);
  // Members of 100 and 50 with a spacing of 10 and a padding of 5 at both ends need 170.
  if (axis == Direction && !members.empty()) around += options_.Spacing * float(members.size() - 1);
  return {total.Min + around, std::max(total.Min, total.Preferred) + around, total.Flexible};
}

void LinearLayout::PlaceChildren(Axis axis) { axis == Direction ? PlaceAlong(axis) : PlaceAcross(axis); }

void LinearLayout::PlaceAlong(Axis axis) {
  auto members = MembersAlong(axis);
  Extent total = Measure(axis);
  float length = Length(axis), from = PaddingBefore(axis);

  float spare = length - total.Preferred;
  // With a length of 400, two members preferring 100 each and flexible shares of 1 and 3, the
  // spare 200 gives 50 per share, so the slots are 150 and 250.
  float perFlexible = spare > 0 && total.Flexible > 0 ? spare / total.Flexible : 0;
  // Only when no member takes the spare room does alignment move the whole line.
  if (spare > 0 && total.Flexible == 0) from += spare * Share(options_.ChildAlignment, axis);

  // If there is too little room, all members shrink from their preferred towards their least length by the same share.
  float fullness =
      total.Preferred > total.Min ? std::clamp((length - total.Min) / (total.Preferred - total.Min), 0.f, 1.f) : 1;

  // If two members want at least 50 and prefer 100, a length of 150 gives a fullness of 0.5 and
  // slots of 75. Below the least total they keep their least length and run over the end.
  for (auto& [node, wanted, scale] : members) {
    float slot = std::lerp(wanted.Min, wanted.Preferred, fullness) + wanted.Flexible * perFlexible;
    // An uncontrolled member keeps its size and is aligned within its slot instead.
    if (Controls(axis))
      Put(*node, axis, from, slot, scale);
    else
      Move(*node, axis, from + (slot - wanted.Preferred) * Share(options_.ChildAlignment, axis), scale);
    from += slot * scale + options_.Spacing;
  }
}

void LinearLayout::PlaceAcross(Axis axis) {
  float room = Length(axis) - PaddingBoth(axis);
  for (auto& [node, wanted, scale] : MembersAlong(axis)) {
    float most = wanted.Flexible > 0 ? room : wanted.Preferred;
    // In a room of 100, a member preferring 60 gets 60, or 100 if it is flexible. A least length
    // of 120 wins over the room.
    float length = Controls(axis) ? std::max(wanted.Min, std::min(room, most)) : wanted.Preferred;
    float from = PaddingBefore(axis) + (room - length * scale) * Share(options_.ChildAlignment, axis);
    if (Controls(axis))
      Put(*node, axis, from, length, scale);
    else
      Move(*node, axis, from, scale);
  }
}

}
