#pragma once
#include "platform/motion/MotionState.h"

namespace Platform {

// A sequence stops at every time at which a part starts or ends, so that each part finds what the earlier ones leave.
class SequenceState final : public MotionState {
public:
  explicit SequenceState(Ref<Object> owner) : MotionState(std::move(owner), 0, Ease::Linear) {}
  ~SequenceState() override;

  void Add(double at, std::shared_ptr<MotionState>);
  void AddCall(double at, Action);
  void Wait(double seconds);

  double LatestStart = 0;

  void EndOrphans() override;
  void Measure() override;
  void StopRepeating() override;

private:
  struct Part {
    std::shared_ptr<MotionState> Motion;
    double At;
    double Start = 0, End = 0;  // Start includes the part's delay, End all its loops
  };
  static constexpr double BeforeStart = -1;

  void Prepare() override { Measure(); }
  void Show(int pass, double position, bool quiet) override;
  void Rewind() override { Play(BeforeStart, true); }
  void EndParts() override;

  bool Play(double to, bool quiet);
  void Step(double to, bool quiet);
  void Lead(const Part&, double to, bool forwards, bool quiet);
  double Shaped(double position) const;
  double NextStop(double to) const;

  std::vector<Part> parts_;
  std::vector<double> stops_;
  double pauses_ = 0;  // the end of the last pause
  double position_ = BeforeStart;
  bool measured_ = false;
};

}
