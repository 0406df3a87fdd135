/*
 * Builds the loading overlay and switches it on and off. Show activates the canvas and lets
 * LoadingVfx fade in; Hide fades out first and deactivates the canvas afterwards.
 */
#include "mirel/widgets/loading/MirelLoadingController.h"

#include "mirel/widgets/loading/LoadingVfx.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Loading {

void MirelLoadingController::Show(std::function<void()> onShowComplete) {
  // The canvas has to be active before the animation starts on a node inside it.
  Canvas->SetActive(true);
  Vfx->Show();
  // Runs at once, without waiting for the fade-in.
  if (onShowComplete) onShowComplete();
}

void MirelLoadingController::Hide() {
  // Captures the canvas itself, so the callback doesn't need this controller.
  Vfx->Hide([canvas = Canvas] { canvas->SetActive(false); });
}

const Template<MirelLoadingController> LoadingTemplate = [](Builder& ui) -> MirelLoadingController& {
  constexpr int AboveAllScreens = 2000;
  auto overlay = ui.Child("Loading");
  auto& controller = overlay.Add<MirelLoadingController>();

  auto canvas = overlay.Child("Canvas");
  canvas.Add<Platform::Canvas>(AboveAllScreens);
  controller.Canvas = canvas.Here;

  auto veil = canvas.Filling("Veil").Boxed("veil");
  auto& vfx = veil.Add<LoadingVfx>();
  controller.Vfx = vfx;
  vfx.Group = veil.Add<CanvasGroup>();
  vfx.Group->SetAlpha(0);

  auto tiles = veil.Pinned("Tiles", {}, {});
  vfx.Rect = tiles.Here;
  // Opposite tiles have the same colour, because the animation begins anew after half a turn.
  for (std::size_t i = 0; auto color : {"brand", "coin", "brand", "coin"})
    vfx.Quads[i++] = tiles.Pinned("Tile", {}, {35, 35}).Boxed("tile", color).Here;
  return controller;
};

}
