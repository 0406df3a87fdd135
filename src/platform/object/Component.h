#pragma once
#include <vector>

#include "platform/object/Ref.h"
#include "platform/task/Task.h"

namespace Platform {

class Node;
class Place;

// The behaviour of a node. Its hooks run in this order: Created (once, when its node first becomes active), Enabled and
// Disabled (at every change), Started (once, before its first frame), EachFrame, Destroyed.
class Component : public Object {
public:
  Node& Owner() const;
  class Place& Place() const;
  template <class T>
  T* Find() const;  // on the same node
  template <class T>
  T* FindAbove() const;  // on this node or the nearest ancestor that has one

  bool IsEnabled() const { return enabled_; }
  void SetEnabled(bool);
  bool Working() const { return working_; }  // enabled, and its node and all ancestors are active

  void Destroy();  // destroys this component, but not its node

  // Runs the routine, and stops it when this component is destroyed.
  void Run(Task<>);

protected:
  // Switches the calls of EachFrame and AfterEachFrame on or off. The program sleeps while no component wants frames.
  void WantFrames(bool);
  void MindPlace();

  virtual void Created() {}
  virtual void Enabled() {}
  virtual void Started() {}
  virtual void EachFrame();       // a class that doesn't override it gets no further calls
  virtual void AfterEachFrame();  // called after EachFrame of all components
  virtual void PlaceChanged() {}  // called by the layout pass after the node moved or was resized
  virtual void Disabled() {}
  virtual void Destroyed() {}

private:
  friend class Node;
  friend class Stage;

  void CallCreated();
  void UpdateActive();
  void End();

  Node* owner_ = nullptr;
  std::vector<Task<>> routines_;
  bool enabled_ = true;
  bool created_ = false;
  bool working_ = false;
  bool started_ = false;
  bool wantsFrames_ = true, wantsLateFrames_ = true;
};

}
