#pragma once
#include <vector>

#include "pelto/effects/GlintraSpriteRender.h"
#include "platform/draw/Material.h"
#include "platform/motion/Motion.h"

namespace Pelto {

// Effects on a whole piece of interface: it is drawn into a picture, and that is shown through one material after
// another. The piece stays what it is; its buttons can be pressed.
//
//   auto& glow = card.Add<GlintraMaterialLayer>("Outline");
//   co_await glow.Move("_OutlineWidth", 6, 0.2f);
class GlintraMaterialLayer : public Lens {
public:
  enum class LayerOrder { Front = 0, Back = 1 };
  struct Layer {
    Material Look;
    LayerOrder Order = LayerOrder::Front;
  };

  // When the picture is taken anew. What moves inside shows as often as that.
  enum class UpdateMode { OnMethodCall = 0, OnStart = 1, FixedFramerate = 2, UpdateSkipFrame = 3, OnLateUpdate = 4 };

  struct Options {
    bool HideContent = true;  // only the layers show
    UpdateMode Mode = UpdateMode::OnLateUpdate;
    float Fps = 30;
    int FrameSkip = 1;
    RenderSettings Picture{.Margins = Margins::All(24)};
  };

  explicit GlintraMaterialLayer(std::string_view effect);
  GlintraMaterialLayer(std::string_view effect, const Options&);
  GlintraMaterialLayer(std::vector<Layer>, const Options&);

  const Material& Look(int layer = 0) const { return layers_[std::size_t(layer)].Look; }
  void Set(std::string_view property, MaterialValue, int layer = 0);
  Motion Move(std::string_view property, float to, float seconds, int layer = 0);

  // Takes the picture anew, with the next frame.
  void PreRenderUpdate();

  void Show(Drawing&) override;

private:
  bool IsDue();
  void Render(Drawing&, const Matrix& toPixels);
  void ShowLayers(Drawing&, const Matrix& moved, LayerOrder) const;

  std::vector<Layer> layers_;
  Options options_;
  GlintraSpriteRender render_;
  Rect taken_;        // the pixels that the picture shows
  Matrix takenFrom_;  // where the node was then
  double takenAt_ = 0;
  int currentFrame_ = 0;
  bool renderRequested_ = false;
};

// For an effect that passes: `co_await PlayEffect(card, "Shine", "_Slide", 1, 0.9f);`
Motion PlayEffect(Node& piece, std::string_view effect, std::string_view property, float to, float seconds);

}
