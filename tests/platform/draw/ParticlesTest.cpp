/*
 * Checks color gradients, and moves bursts and trails by fixed time steps to see where they are
 * drawn and when they end.
 */
#include "platform/draw/particles/Emitter.h"
#include "platform/draw/particles/Trail.h"
#include "tests/platform/draw/DrawingTest.h"

namespace Platform {

struct ParticlesTest : DrawingTest {};

TEST_F(ParticlesTest, GradientsMixBetweenTheirKeys) {
  // The keys may come in any order. Outside of them the nearest color holds, and 0.75 lies halfway
  // between 0.5 and 1.
  Gradient gradient({{1, Color::White}, {0.5f, Color::Black}});
  for (auto [at, light] : {std::pair{-1.0f, 0.0f}, {0.5f, 0.0f}, {0.75f, 0.5f}, {2.0f, 1.0f}}) {
    EXPECT_EQ(gradient.At(at).R, light) << at;
  }
}

TEST_F(ParticlesTest, ABurstFliesFallsAndEnds) {
  Emitter emitter({.StartColor = Red, .Burst = 30, .Lifetime = 1, .Speed = 0, .Size = 10, .Gravity = {0, -100}});
  emitter.Origin = {50, 90};
  EXPECT_FALSE(emitter.IsAlive());
  emitter.Play();
  auto start = Draw([&] { emitter.Draw(*Brush, {}); });
  // After 0.9 seconds the fall is about half of 100 * 0.81, or 40, from y 90 to about 50; the size
  // of 10 covers (50, 45).
  for (int i = 0; i < 9; ++i) emitter.Step(0.1f);
  auto end = Draw([&] { emitter.Draw(*Brush, {}); });
  Expect(start, {{50, 90, Red, "at the start"}});
  Expect(end, {{50, 90, Color::White, "fallen"}, {50, 45, Red, "where they fell"}});

  // Now 1.1 seconds have passed, more than the lifetime of 1.
  emitter.Step(0.2f);
  EXPECT_EQ(emitter.Count(), 0u);
  EXPECT_FALSE(emitter.IsAlive());
}

TEST_F(ParticlesTest, ATrailFollowsAndFades) {
  Trail trail;
  trail.Paint = Red;
  trail.Width = trail.EndWidth = 20;
  trail.Lifetime = 1;
  for (int i = 0; i < 10; ++i) trail.Step({float(i) * 10, 50}, 0.1f);
  auto seen = Draw([&] { trail.Draw(*Brush, {}); });
  Expect(seen, {{45, 50, Red, "on the way"}, {45, 58, Red, "its width"}, {45, 62, Color::White, "beside it"}});
  // 1.2 seconds without moving outlast every point of the trail.
  for (int i = 0; i < 12; ++i) trail.Step({90, 50}, 0.1f);
  EXPECT_FALSE(trail.IsAlive());
}

}
