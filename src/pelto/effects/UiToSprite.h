#pragma once
#include "pelto/effects/GlintraSpriteRender.h"
#include "pelto/ui/Builder.h"
#include "platform/task/Task.h"

namespace Pelto {

// A picture of a node and its descendants as they look in the next frame, at their size on the screen. Fades and masks
// above the node are ignored. Its animations go on undisturbed.
Task<Sprite::Ref> RenderSprite(Ref<Node>, RenderSettings = {});

// A picture of a tree that is built out of sight under `home`, with its animations finished, and then destroyed:
//
//   board.SetSprite(co_await RenderSprite(Owner(), {540, 540}, [=](Builder ui) { ui.Add(SolvedBoardTemplate); }));
Task<Sprite::Ref> RenderSprite(Ref<Node> home, Vec2 size, std::function<void(Builder)> build, RenderSettings = {});

}
