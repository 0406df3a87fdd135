/*
 * Checks that an inverted matrix undoes a chain of places and that colours are read from hex
 * digits.
 */
#include "platform/geometry/Color.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

TEST(Geometry, InverseLeadsBack) {
  auto place = Matrix::Of({3, -2}, 30, {2, 0.5f}) * Matrix::Of({1, 1}, -75, {1, 3});
  Vec2 back = place.Inverse() * (place * Vec2{7, 11});
  EXPECT_NEAR(back.X, 7, 1e-3);
  EXPECT_NEAR(back.Y, 11, 1e-3);
  // A scale of 0 can't be undone; the inverse takes the point to the origin instead.
  EXPECT_EQ(Matrix::Of({3, 3}, 0, {0, 1}).Inverse() * (Vec2{5, 5}), (Vec2{0, 0}));
  EXPECT_TRUE(Matrix::Of({3, 3}, -720, {1, 1}).Upright());
}

TEST(Color, ReadsWhatPeopleWrite) {
  // An empty hex stands for a text that is no colour.
  struct {
    const char* text;
    const char* hex;
  } cases[] = {
      {"#0E8F7E", "#0E8F7EFF"}, {"fff", "#FFFFFFFF"}, {"#11223344", "#11223344"}, {"#12", ""}, {"teal", ""}, {"", ""},
  };
  for (auto [text, hex] : cases) {
    auto color = Color::Parse(text);
    EXPECT_EQ(color ? color->Hex() : "", hex) << text;
  }
}

}
