/*
 * Builds scenes by name as nodes below the root and removes them again. Load starts the coroutine
 * Bring, which waits for the next frame and for AllowActivation, destroys the old scenes in single
 * mode, builds the new one and reports it through OnLoaded and the shared Loading object. The list
 * holds weak references, so a scene that was destroyed elsewhere is skipped when the list is read.
 */
#include "platform/scene/Scenes.h"

#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/object/Guarded.h"
#include "platform/object/Node.h"

namespace Platform {

void Scenes::Define(std::string name, Author author) { authors_[std::move(name)] = std::move(author); }

std::shared_ptr<Scenes::Loading> Scenes::Load(std::string name, Mode mode) {
  // Checked before the coroutine is detached, so that the caller itself gets the exception.
  if (!Knows(name)) throw std::invalid_argument("There is no scene \"" + name + "\".");
  auto loading = std::make_shared<Loading>();
  Bring(loading, std::move(name), mode).Detach();
  return loading;
}

Task<> Scenes::Bring(std::shared_ptr<Loading> loading, std::string name, Mode mode) {
  co_await NextFrame();
  loading->Progress = 0.9f;
  if (!loading->AllowActivation) co_await Until([loading] { return loading->AllowActivation; });

  if (mode == Mode::Single)
    for (auto& scene : std::exchange(loaded_, {}))
      if (scene) scene->Destroy();

  Ref<Node> scene;
  auto& root = Engine::Current().Tree.Root();
  root.BuildBelow([&] {
    scene = root.AddChild(name);
    // If the author fails, the scene stays with what was built so far and still counts as loaded.
    Guarded("The scene \"" + name + "\" could not be built", authors_.at(name), *scene);
  });
  loaded_.push_back(scene);
  if (mode == Mode::Single) SetActive(*scene);

  // Listeners run before Loaded completes, so whoever waits for it continues after them.
  OnLoaded.Emit(*scene, mode);
  loading->Progress = 1;
  loading->Loaded.Complete(scene);
}

Task<> Scenes::Unload(Ref<Node> scene) {
  co_await NextFrame();
  if (!scene) co_return;
  std::erase(loaded_, scene);
  scene->Destroy();
}

std::vector<Ref<Node>> Scenes::Loaded() const {
  std::vector<Ref<Node>> loaded;
  std::ranges::copy_if(loaded_, std::back_inserter(loaded), [](auto& scene) { return bool(scene); });
  return loaded;
}

Node* Scenes::Find(const std::string& name) const {
  // Searches from the latest scene back, since a name can be loaded more than once.
  for (auto& scene : std::views::reverse(loaded_))
    if (scene && scene->Name == name) return scene.Get();
  return nullptr;
}

void Scenes::SetActive(Node& scene) {
  if (active_ == &scene) return;
  active_ = scene;
  OnActiveChanged.Emit(scene);
}

Node& Scenes::Persistent() {
  // This node is not in loaded_, so loading in single mode leaves it alone.
  if (!persistent_) persistent_ = Engine::Current().Tree.Root().AddChild("Persistent");
  return *persistent_;
}

}
