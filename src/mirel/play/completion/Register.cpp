/*
 * Ties the scene's name to the template that builds it.
 */
#include "mirel/play/completion/Register.h"

#include "mirel/play/completion/PuzzleCompleteScene.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Play {

void RegisterScenes() { DefineScene("PuzzleComplete", PuzzleCompleteSceneTemplate); }

}
