#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/Providers.h"
#include "pelto/boot/IBootable.h"
#include "pelto/ui/Template.h"

namespace Pelto {
class TextController;
}

namespace Mirel::Consent {

// Tells the player why the system is about to ask whether the game may track him. He can only go on: the system asks.
class AllowToTrackModalController : public Component, public IManager, public IBootable {
public:
  AllowToTrackModalController& Init(const IServiceProvider&);

  Task<> TryToOpen();  // only where the system can still ask
  Task<> Open();       // until the player has read it
  Task<> Close();

  struct {
    Ref<Node> Canvas, Panel;
    Ref<TextController> Title, ModalText, ButtonLabel;
  } Parts;

private:
  const IServiceProvider* services_ = nullptr;
  Completion<> read_;
};

extern const Template<AllowToTrackModalController> AllowToTrackModalTemplate;

}
