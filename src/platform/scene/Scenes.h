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

class Scenes {
public:
  using Author = std::function<void(Node& scene)>;
  enum class Mode { Single, Additive };  // replaces all other scenes, or is added to them

  // While AllowActivation is false, the scene is prepared but not shown.
  struct Loading {
    float Progress = 0;  // up to 0.9 while the scene is prepared, 1 when it is shown
    bool AllowActivation = true;
    Completion<Ref<Node>> Loaded;
  };

  void Define(std::string name, Author);
  bool Knows(const std::string& name) const { return authors_.contains(name); }

  // Throws if no scene of this name is defined.
  std::shared_ptr<Loading> Load(std::string name, Mode = Mode::Single);
  Task<> Unload(Ref<Node> scene);

  std::vector<Ref<Node>> Loaded() const;
  Node* Find(const std::string& name) const;  // the latest scene of that name

  // The scene to which new nodes are added.
  Node* Active() const { return active_.Get(); }
  void SetActive(Node& scene);

  // A node that stays when scenes are replaced.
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
