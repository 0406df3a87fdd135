#pragma once
#include "platform/motion/MotionState.h"

namespace Platform {

template <class Value>
Value Blend(const Value& from, const Value& to, float part) {
  if (part == 1) return to;
  if constexpr (std::integral<Value>)
    return Value(from + std::llround((double(to) - double(from)) * part));
  else if constexpr (std::floating_point<Value>)
    return from + (to - from) * part;
  else
    return Lerp(from, to, part);
}

// Writes one value in every frame.
template <class Read, class Write, class Way>
class ValueMotion final : public MotionState {
public:
  ValueMotion(Ref<Object> owner, double seconds, Read read, Write write, Way way)
      : MotionState(std::move(owner), seconds, Ease::OutQuad), Get(read), Set(write), At(way) {}

private:
  void Prepare() override { From = Get(); }
  void Show(int pass, double position, bool) override {
    Pass = pass;
    Set(At(From, Done(position)));
  }
  void Rewind() override { Set(From); }

  Read Get;
  Write Set;
  Way At;
  std::decay_t<std::invoke_result_t<Read&>> From{};
};

template <class Read, class Write, class Way>
std::shared_ptr<MotionState> MakeValueMotion(Object& owner, double seconds, Read read, Write write, Way way) {
  return std::make_shared<ValueMotion<Read, Write, Way>>(owner, seconds, read, write, way);
}

}
