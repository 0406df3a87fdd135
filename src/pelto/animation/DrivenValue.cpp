/*
 * Translates between the amounts an animation works with and the values a property really has. The
 * link is the resting value, which is refreshed before use if the property no longer holds what
 * was last written.
 */
#include "pelto/animation/DrivenValue.h"

namespace Pelto {

namespace {

// With a resting value of 0 no factor can be worked out, so the share is 0 and there is no
// division by zero.
float Share(float part, float whole) { return whole == 0 ? 0 : part / whole; }
Vec2 Share(Vec2 part, Vec2 whole) { return {Share(part.X, whole.X), Share(part.Y, whole.Y)}; }

}

template <class V>
DrivenValue<V>::DrivenValue(ValueAccess<V> access)
    : access_(std::move(access)), rest_(access_.Get()), lastWritten_(rest_) {}

template <class V>
const V& DrivenValue<V>::Rest() {
  if (V now = access_.Get(); !(now == lastWritten_)) rest_ = lastWritten_ = now;
  return rest_;
}

template <class V>
V DrivenValue<V>::Amount(Relation relation) {
  if constexpr (Arithmetic<V>) {
    if (relation == Relation::AddedToRest) return access_.Get() - Rest();
    if (relation == Relation::TimesRest) return Share(access_.Get(), Rest());
  }
  return access_.Get();
}

template <class V>
void DrivenValue<V>::Put(const V& amount, Relation relation) {
  V now = amount;
  if constexpr (Arithmetic<V>) {
    if (relation == Relation::AddedToRest) now = Rest() + amount;
    if (relation == Relation::TimesRest) now = Rest() * amount;
  }
  access_.Set(now);
  // Reads the value back because a setter may store something slightly different, which `Rest`
  // would then take for a change by other code.
  lastWritten_ = access_.Get();
}

void DrivenValues::Reset() {
  // Entries whose node is gone are skipped.
  for (auto& entry : entries_)
    if (entry.Owner) entry.Value->Reset();
}

// The members are defined in this file, so each value type in use must be listed here to link.
template class DrivenValue<float>;
template class DrivenValue<Vec2>;
template class DrivenValue<bool>;
template class DrivenValue<int>;
template class DrivenValue<Color>;
template class DrivenValue<DsColorComponent>;
template class DrivenValue<DsSolidColors>;
template class DrivenValue<DsSolidComponent>;
template class DrivenValue<DsTextComponent>;

}
