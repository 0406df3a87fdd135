/*
 * Registers under a name the function that fills a scene's root node; the function keeps its own
 * copy of the template.
 */
#pragma once
#include "pelto/scene/BaseScene.h"
#include "pelto/ui/Template.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Canvas.h"

namespace Pelto {

// The screen gets a paper background.
template <std::derived_from<BaseScene> T>
void DefineScene(const std::string& name, Template<T> screen) {
  Engine::Current().Scenes.Define(name, [screen](Node& scene) { Builder(scene).Sheet().Add(screen); });
}

// The overlay gets no background.
template <std::derived_from<BaseScene> T>
void DefineOverlay(const std::string& name, Template<T> overlay) {
  Engine::Current().Scenes.Define(name, [overlay](Node& scene) {
    // This canvas is a direct child of the root, where SceneLifecycle looks for it.
    auto canvas = Builder(scene).Child("Canvas");
    canvas.Add<Canvas>();
    canvas.Filling("Page").Add(overlay);
  });
}

}
