#include "pelto/animation/DrivenValue.h"

namespace Pelto {

namespace {

// What rests at nothing stays there, however it is multiplied.
float Share(float part, float whole) { return whole == 0 ? 0 : part / whole; }
Vec2 Share(Vec2 part, Vec2 whole) { return {Share(part.X, whole.X), Share(part.Y, whole.Y)}; }

}

template <class V>
DrivenValue<V>::DrivenValue(ValueAccess<V> access) : Access(std::move(access)), Resting(Access.Get()), Left(Resting) {}

template <class V>
const V& DrivenValue<V>::Rest() {
  if (V now = Access.Get(); !(now == Left)) Resting = Left = now;
  return Resting;
}

template <class V>
V DrivenValue<V>::Amount(Relation meant) {
  if constexpr (Measured<V>) {
    if (meant == Relation::AddedToRest) return Access.Get() - Rest();
    if (meant == Relation::TimesRest) return Share(Access.Get(), Rest());
  }
  return Access.Get();
}

template <class V>
void DrivenValue<V>::Put(const V& amount, Relation meant) {
  V now = amount;
  if constexpr (Measured<V>) {
    if (meant == Relation::AddedToRest) now = Rest() + amount;
    if (meant == Relation::TimesRest) now = Rest() * amount;
  }
  Access.Set(now);
  Left = Access.Get();
}

void DrivenValues::Reset() {
  for (auto& known : All)
    if (known.Of) known.Value->Reset();
}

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
