#pragma once
#include <vector>

#include "platform/object/Ref.h"
#include "platform/task/Task.h"

namespace Platform {

class Node;
class Place;

// Behaviour of a node. It hears, in this order: created, once, when its node is active for the first time; enabled and
// disabled, as often as that changes; started, once, before the first frame that sees it; each frame; destroyed.
class Component : public Object {
public:
  Node& Owner() const;
  class Place& Place() const;
  template <class T>
  T* Find() const;  // on the same node
  template <class T>
  T* FindAbove() const;  // on this node or the nearest one above that has it

  bool IsEnabled() const { return Wanted; }
  void SetEnabled(bool);
  bool Working() const { return Active; }  // enabled, and its node active with all above it

  void Destroy();  // this component alone

  // For routines that end with this component.
  void Run(Task<>);

protected:
  // For those who override EachFrame or AfterEachFrame: nothing to do until something happens. An idle program sleeps.
  void WantFrames(bool);
  // For those who override PlaceChanged: to be told from now on.
  void MindPlace();

  virtual void Created() {}
  virtual void Enabled() {}
  virtual void Started() {}
  virtual void EachFrame();       // only those who override it are asked again
  virtual void AfterEachFrame();  // when all the others have had their turn
  virtual void PlaceChanged() {}  // the node may have moved or changed size, as the next layout finds it
  virtual void Disabled() {}
  virtual void Destroyed() {}

private:
  friend class Node;
  friend class Stage;

  void Wake();
  void UpdateActive();
  void End();

  Node* Home = nullptr;
  std::vector<Task<>> Routines;
  bool Wanted = true;
  bool Awake = false;
  bool Active = false;
  bool HasStarted = false;
  bool WantsFrames = true, WantsLateFrames = true;
};

}
