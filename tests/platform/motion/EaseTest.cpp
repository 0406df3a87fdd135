/*
 * Compares easing functions and keyed curves with known values at chosen times, and checks that
 * they meet their ends.
 */
#include "platform/motion/Curve.h"
#include "platform/motion/Ease.h"

namespace Platform {

TEST(Ease, RunsFromStartToEnd) {
  struct {
    int number;
    Ease ease;
    float quarter, half;
  } cases[] = {
      {1, Ease::Linear, 0.25f, 0.5f},           {2, Ease::InSine, 0.0761f, 0.2929f},
      {3, Ease::OutSine, 0.3827f, 0.7071f},     {4, Ease::InOutSine, 0.1464f, 0.5f},
      {5, Ease::InQuad, 0.0625f, 0.25f},        {6, Ease::OutQuad, 0.4375f, 0.75f},
      {7, Ease::InOutQuad, 0.125f, 0.5f},       {10, Ease::InOutCubic, 0.0625f, 0.5f},
      {12, Ease::OutQuart, 0.6836f, 0.9375f},   {15, Ease::OutQuint, 0.7627f, 0.9688f},
      {18, Ease::OutExpo, 0.8232f, 0.9688f},    {21, Ease::OutCirc, 0.6614f, 0.8660f},
      {24, Ease::OutElastic, 0.9116f, 1.0156f}, {26, Ease::InBack, -0.0641f, -0.0877f},
      {27, Ease::OutBack, 0.8174f, 1.0877f},    {28, Ease::InOutBack, -0.0997f, 0.5f},
      {30, Ease::OutBounce, 0.4727f, 0.7656f},  {31, Ease::InOutBounce, 0.1172f, 0.5f},
      {32, Ease::Flash, 0.75f, 0.5f},           {33, Ease::InFlash, 0.1875f, 0.25f},
      {35, Ease::InOutFlash, 0.125f, 0.5f},
  };
  for (auto [number, ease, quarter, half] : cases) {
    // The numbers are pinned as well as the shapes, since an Ease can also be made from a plain
    // int, as the loop below does.
    EXPECT_EQ(int(ease), number);
    EXPECT_NEAR(Eased(ease, 0.25f), quarter, 1e-3) << number;
    EXPECT_NEAR(Eased(ease, 0.5f), half, 1e-3) << number;
  }
  // Covers the numbers that have no row above. Both ends must be hit exactly, and the values just
  // beside them must be close, which rules out a jump at the start or end.
  for (int number = 0; number <= 35; number++) {
    EXPECT_EQ(Eased(Ease(number), 0), 0) << number;
    EXPECT_EQ(Eased(Ease(number), 1), 1) << number;
    EXPECT_NEAR(Eased(Ease(number), 0.001f), 0, 0.05) << number;
    EXPECT_NEAR(Eased(Ease(number), 0.999f), 1, 0.05) << number;
  }
}

TEST(Curve, RunsThroughItsKeys) {
  // The default curve is 3t² - 2t³: at 0.25 that is 0.1875 - 0.03125 = 0.15625. Outside its keys a
  // curve holds the end values. In `high`, the slope 2 leaving the first key gives about 0.02 at
  // 0.01, and the slope -1 arriving at the last gives 1.01 at 0.99.
  Curve soft, high{{{0, 0, 0, 2}, {0.5f, 1.5f}, {1, 1, -1, 0}}};
  struct {
    const Curve& curve;
    float time, value;
  } cases[] = {
      {soft, -1, 0},          {soft, 0.25f, 0.15625f}, {soft, 0.5f, 0.5f},   {soft, 2, 1}, {high, 0, 0},
      {high, 0.01f, 0.0213f}, {high, 0.5f, 1.5f},      {high, 0.99f, 1.01f}, {high, 1, 1},
  };
  for (auto& [curve, time, value] : cases) EXPECT_NEAR(curve.At(time), value, 2e-3) << time;
}

}
