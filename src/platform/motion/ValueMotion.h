/*
 * Moves a value over time through functions its creator passes in: Prepare reads the starting
 * value, Show writes what the way function makes of that start and the part done, and Rewind
 * writes the start back.
 */
#pragma once
#include "platform/motion/MotionState.h"

namespace Platform {

template <class Value>
Value Blend(const Value& from, const Value& to, float part) {
  /* The end is returned as it is, because from + (to - from) can miss it by a rounding error. */
  if (part == 1) return to;
  /* Integers are blended as double and rounded: from 0 to 5, a part of 0.5 gives 2.5 and so 3. */
  if constexpr (std::integral<Value>)
    return Value(from + std::llround((double(to) - double(from)) * part));
  else if constexpr (std::floating_point<Value>)
    return from + (to - from) * part;
  else
    return Lerp(from, to, part);
}

template <class Read, class Write, class Way>
class ValueMotion final : public MotionState {
public:
  ValueMotion(Ref<Object> owner, double seconds, Read read, Write write, Way way)
      : MotionState(std::move(owner), seconds, Ease::OutQuad), get_(read), set_(write), at_(way) {}

private:
  void Prepare() override { from_ = get_(); }
  void Show(int pass, double position, bool) override {
    Pass = pass;
    set_(at_(from_, Done(position)));
  }
  void Rewind() override { set_(from_); }

  Read get_;
  Write set_;
  Way at_;
  std::decay_t<std::invoke_result_t<Read&>> from_{};
};

template <class Read, class Write, class Way>
std::shared_ptr<MotionState> MakeValueMotion(Object& owner, double seconds, Read read, Write write, Way way) {
  return std::make_shared<ValueMotion<Read, Write, Way>>(owner, seconds, read, write, way);
}

}
