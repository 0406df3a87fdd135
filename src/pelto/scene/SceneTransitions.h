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

  // Null while another change runs. With `canWait` it waits for that change instead, first come, first served.
  Task<Turn> TryStart(bool canWait);

  bool Transitioning() const { return transitioning_; }

protected:
  void Created() override;

private:
  void EndTransitioning();
  void NextTurn();

  Ref<Node> inputBlocker_;
  std::deque<Completion<>> waiting_;
  bool transitioning_ = false;
};

}
