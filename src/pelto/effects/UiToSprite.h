#pragma once
#include "pelto/effects/GlintraSpriteRender.h"
#include "pelto/ui/Builder.h"
#include "platform/task/Task.h"

namespace Pelto {

// What a node and all below it look like, as large as it is on the screen. It is caught when all that moves there has
// arrived, and in full, however much of it is faded or out of sight.
Task<Sprite::Ref> RenderSprite(Ref<Node>, RenderSettings = {});

// The same of something that is built for its picture, out of sight. It goes when that is taken, or with `home`:
//
//   board.SetSprite(co_await RenderSprite(Owner(), {540, 540}, [=](Builder ui) { ui.Add(SolvedBoardTemplate); }));
Task<Sprite::Ref> RenderSprite(Ref<Node> home, Vec2 size, std::function<void(Builder)> build, RenderSettings = {});

}
