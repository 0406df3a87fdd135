#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "platform/object/Ref.h"
#include "platform/object/Signal.h"
#include "platform/task/Task.h"

namespace Platform {

class Node;

// The parts of the tree that come and go as a whole. Each is built by a function that is known by the scene's name.
class Scenes {
public:
  using Author = std::function<void(Node& scene)>;
  enum class Mode { Single, Additive };  // in place of all the others, or beside them

  // One scene on its way. It can be prepared and held back.
  struct Loading {
    float Progress = 0;  // up to 0.9 while it is prepared, 1 when it is there
    bool AllowActivation = true;
    Completion<Ref<Node>> Loaded;
  };

  void Define(std::string name, Author);
  bool Knows(const std::string& name) const { return authors_.contains(name); }

  // A name that nobody defined is an error of the program.
  std::shared_ptr<Loading> Load(std::string name, Mode = Mode::Single);
  Task<> Unload(Ref<Node> scene);

  std::vector<Ref<Node>> Loaded() const;
  Node* Find(const std::string& name) const;  // the latest of that name

  // Where new things belong.
  Node* Active() const { return active_.Get(); }
  void SetActive(Node& scene);

  // Stays when scenes are replaced.
  Node& Persistent();

  Signal<Node&, Mode> OnLoaded;
  Signal<Node&> OnActiveChanged;

private:
  Task<> Bring(std::shared_ptr<Loading>, std::string name, Mode);

  std::map<std::string, Author> authors_;
  std::vector<Ref<Node>> loaded_;
  Ref<Node> active_, persistent_;
};

}
