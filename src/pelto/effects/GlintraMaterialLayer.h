#pragma once
#include <vector>

#include "pelto/effects/GlintraSpriteRender.h"
#include "platform/draw/Material.h"
#include "platform/motion/Motion.h"

namespace Pelto {

// Shows effects on a node and everything below it. Buttons in it can still be pressed.
//   auto& glow = card.Add<GlintraMaterialLayer>("Outline");
//   co_await glow.Move("_OutlineWidth", 6, 0.2f);
class GlintraMaterialLayer : public Lens {
public:
  enum class LayerOrder { Front = 0, Back = 1 };
  struct Layer {
    Material Look;
    LayerOrder Order = LayerOrder::Front;
  };

  // Says when the picture is drawn again. Changes inside the node are visible only after that.
  enum class UpdateMode { OnMethodCall = 0, OnStart = 1, FixedFramerate = 2, UpdateSkipFrame = 3, OnLateUpdate = 4 };

  struct Options {
    bool HideContent = true;  // if true, only the layers are shown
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

  void PreRenderUpdate();

  void Show(Drawing&) override;

private:
  bool IsDue();
  void Render(Drawing&, const Matrix& toPixels);
  void ShowLayers(Drawing&, const Matrix& moved, LayerOrder) const;

  std::vector<Layer> layers_;
  Options options_;
  GlintraSpriteRender render_;
  Rect taken_;        // the part of the screen that the picture shows, in pixels
  Matrix takenFrom_;  // the node's place when the picture was drawn
  double takenAt_ = 0;
  int currentFrame_ = 0;
  bool renderRequested_ = false;
};

// Plays an effect once and removes it: `co_await PlayEffect(card, "Shine", "_Slide", 1, 0.9f);`
Motion PlayEffect(Node& piece, std::string_view effect, std::string_view property, float to, float seconds);

}
