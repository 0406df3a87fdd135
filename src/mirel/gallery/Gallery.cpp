/*
 * Links tabs to pages by their index in Pages, which must be filled before Created runs, since
 * tabs are wired there once.
 */
#include "mirel/gallery/Gallery.h"

#include "pelto/design/DsButton.h"

namespace Mirel {

void Gallery::Created() {
  for (std::size_t i = 0; i < Pages.size(); i++) Pages[i].Tab->OnClick.push_back([this, i] { Open(i); });
  Open(0);
}

void Gallery::Open(std::size_t page) {
  for (std::size_t i = 0; i < Pages.size(); i++) {
    Pages[i].Tab->SetSelected(i == page);
    Pages[i].Content->SetActive(i == page);
  }
}

}
