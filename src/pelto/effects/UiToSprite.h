#pragma once
#include "pelto/effects/GlintraSpriteRender.h"
#include "pelto/ui/Builder.h"
#include "platform/task/Task.h"

namespace Pelto {

// Makes a picture of a node at its size on the screen. Fades and masks above the node are ignored.
Task<Sprite::Ref> RenderSprite(Ref<Node>, RenderSettings = {});

// The tree is built invisibly under `home`, its animations are completed, and it is destroyed afterwards:
//   board.SetSprite(co_await RenderSprite(Owner(), {540, 540}, [=](Builder ui) { ui.Add(SolvedBoardTemplate); }));
Task<Sprite::Ref> RenderSprite(Ref<Node> home, Vec2 size, std::function<void(Builder)> build, RenderSettings = {});

}
