#pragma once
#include <deque>
#include <memory>

#include "pelto/Pelto.h"
#include "platform/object/Component.h"

namespace Pelto {

// Lets the scenes change one at a time. No touch reaches any of them while a change lasts.
class SceneTransitions : public Component {
public:
  static constexpr const char* Refusal = "Transição entre cenas acontecendo simultaneamente";

  struct End {
    std::shared_ptr<Object> Memory;
    void operator()(SceneTransitions* all) const { all->EndTransitioning(); }
  };
  // Held as long as the change lasts.
  using Turn = std::unique_ptr<SceneTransitions, End>;

  // None while another change is under way. Those who `canWait` get theirs when it is over, in the order of asking.
  Task<Turn> TryStart(bool canWait);

  bool Transitioning() const { return Running; }

protected:
  void Created() override;

private:
  void EndTransitioning();
  void NextTurn();

  Ref<Node> InputBlocker;
  std::deque<Completion<>> Waiting;
  bool Running = false;
};

}
