#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/Providers.h"
#include "pelto/boot/IBootable.h"
#include "pelto/ui/Template.h"

namespace Pelto {
class TextController;
}

namespace Mirel::Consent {

// Explains why the system is going to ask whether the game may track the player.
class AllowToTrackModalController : public Component, public IManager, public IBootable {
public:
  AllowToTrackModalController& Init(const IServiceProvider&);

  Task<> TryToOpen();  // does nothing if the system can't ask any more
  Task<> Open();       // returns when the player has pressed the button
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
