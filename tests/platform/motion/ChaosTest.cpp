/*
 * Throws random operations at the motion system, many from inside its own callbacks, and then
 * checks that nothing is left over. Something picks an operation, Start creates motions and
 * attaches counters to them, and their callbacks come back to Something through Trouble. At the
 * end each counted motion must have been killed, released and waited for exactly once.
 */
#include <random>

#include "tests/platform/motion/Motions.h"

namespace Platform {

// A board whose pieces come and go while everything moves. Whatever happens inside a callback may happen to any motion,
// the one that calls included.
struct Chaos : Motions {
  // The destructor wipes Alive, so a callback that runs after its piece is gone has a good chance
  // of being noticed by Touch.
  struct Piece : Component {
    int Alive = 0x5eed;
    void Touch() { EXPECT_EQ(Alive, 0x5eed); }
    ~Piece() override { Alive = 0; }
  };

  // The seed is fixed, so the same code rolls the same dice and a failure can be repeated.
  std::mt19937 Dice{20240607};
  std::vector<Ref<Piece>> Pieces;
  std::vector<Motion> Known;
  int Started = 0, Ended = 0, Released = 0, Waited = 0, Depth = 0;

  int Roll(int sides) { return int(Dice() % unsigned(sides)); }
  float Seconds() { return float(Roll(5)) * 0.03f; }

  // Mostly returns a piece that still lives; one time in ten it makes a new one. Dead references
  // met on the way are swapped to the end and dropped. New pieces often hang below the first, so
  // destroying that one takes others with it.
  Piece& Any() {
    if (Pieces.size() > 30) Pieces.erase(Pieces.begin());
    while (!Pieces.empty()) {
      auto& piece = Pieces[size_t(Roll(int(Pieces.size())))];
      if (piece && Roll(10)) return *piece;
      if (piece) break;
      std::swap(piece, Pieces.back());
      Pieces.pop_back();
    }
    auto& parent = !Pieces.empty() && Pieces[0] && Roll(3) ? Pieces[0]->Owner() : Running.Tree.Root();
    return *Pieces.emplace_back(parent.AddChild("Piece").Add<Piece>());
  }

  std::function<void()> Mischief(Piece& piece) {
    return [this, &piece] {
      piece.Touch();
      Trouble();
    };
  }
  // At most four calls nest, at depths 0 to 3. Without this bound one callback could set off
  // others without end.
  void Trouble() {
    if (Depth > 3) return;
    Depth++;
    Something();
    Depth--;
  }

  Motion Simple() {
    auto& piece = Any();
    switch (Roll(5)) {
      case 0: return Animate(piece).AnchoredPosition({float(Roll(9)), 1}, Seconds()).With(Ease(Roll(36)));
      case 1: return Animate(piece).PunchScale({1, 1}, Seconds()).OnUpdate(Mischief(piece));
      case 2: return Animate(piece).Turn(float(Roll(360)), Seconds()).OnStart(Mischief(piece)).After(Seconds());
      case 3:
        return Animate(piece).Between(0, 9, Seconds(), [call = Mischief(piece)](int now) {
          if (now > 7) call();
        });
      default: return Animate(piece).Scale(2, Seconds()).OnComplete(Mischief(piece)).Loop(Roll(4) - 1);
    }
  }

  // Each level passes on a smaller depth, and at 0 only simple motions are added. Parts go into
  // Known too, so they may later be killed or restarted behind the back of their sequence. Loop
  // gets -1 to 4, which covers endless and no loops at all.
  Motion Whole(int depth) {
    auto& piece = Any();
    Sequence all(piece);
    for (int parts = Roll(5); parts > 0; parts--) {
      auto part = depth > 0 && !Roll(3) ? Whole(depth - 1) : Simple();
      switch (Roll(5)) {
        case 0: all.Append(part); break;
        case 1: all.Join(part); break;
        case 2: all.Insert(Seconds(), part); break;
        case 3: all.Call(Mischief(piece)).Append(part); break;
        default: all.Wait(Seconds()).Append(part);
      }
      Known.push_back(part);
    }
    if (!Roll(3)) all.BackAndForth();
    return all.Loop(Roll(6) - 1);
  }

  void Start() {
    auto motion = Roll(2) ? Simple() : Whole(2);
    if (!motion.Active()) return;
    Started++;
    // A shared_ptr runs its deleter even for a null pointer, once the last copy is gone. Released
    // therefore counts destroyed callbacks, and makes trouble at that moment too.
    std::shared_ptr<void> guard(nullptr, [this](void*) { Released++, Trouble(); });
    motion.OnKill([this, guard] { Ended++, Trouble(); });
    WaitFor(motion).Detach();
    Known.push_back(motion);
  }

  Task<> WaitFor(Motion motion) {
    co_await motion;
    Waited++;
  }

  void Something() {
    // This is a copy, because the calls below may add to Known or erase from it.
    auto any = Known.empty() ? Motion() : Known[size_t(Roll(int(Known.size())))];
    switch (Roll(12)) {
      case 0: any.Kill(); break;
      case 1: any.Complete(); break;
      case 2: any.Restart(); break;
      case 3: any.Pause(); break;
      case 4: any.Play(); break;
      case 5: Any().Owner().Destroy(); break;
      case 6: Any().Destroy(); break;
      case 7: Any().Owner().SetActive(Roll(2)); break;
      case 8: Running.Motions.FinishBelow(Any().Owner()); break;
      default: Start();
    }
    if (Known.size() > 200) Known.erase(Known.begin(), Known.begin() + 100);
  }
};

TEST_F(Chaos, LeavesNothingBehind) {
  for (int frame = 0; frame < 4'000; frame++) {
    for (int i = 0; i < 5; i++) Something();
    Running.Frame(float(Roll(4)) * 0.02f);
    if (Running.Motions.Count() > 300) Running.Motions.KillAll();
  }
  // Any depth above 3 silences Trouble, so the cleanup starts no new motions and the counts can
  // settle.
  Depth = 9;  // calm at last
  Running.Tree.Root().DestroyChildren();
  Run(0.1);
  EXPECT_EQ(Running.Motions.Count(), 0);
  EXPECT_GT(Started, 10'000);
  EXPECT_EQ(Ended, Started);
  EXPECT_EQ(Released, Started);
  EXPECT_EQ(Waited, Started);
}

}
