#pragma once
#include "mirel/Mirel.h"
#include "pelto/ui/Template.h"

namespace Pelto {
class DsButton;
}

namespace Mirel {

// A living sample of everything that screens are made of, one page for each tab.
class Gallery : public Component {
public:
  struct Page {
    Ref<DsButton> Tab;
    Ref<Node> Content;
  };
  std::vector<Page> Pages;

  void Open(std::size_t page);

protected:
  void Created() override;
};

extern const Template<Gallery> GalleryTemplate;

// The pages. Each fills the room between header and tabs.
void BuildTodayPage(Builder& ui);     // a home screen
void BuildControlsPage(Builder& ui);  // everything that can be used, in all its states
void BuildMotionPage(Builder& ui);    // things that move
void BuildBoardPage(Builder& ui);     // pieces of a board, fitted into the interface

}
