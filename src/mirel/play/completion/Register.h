/*
 * Offers the call that registers the completion screen by name.
 */
#pragma once

namespace Mirel::Play {

void RegisterScenes();

}
