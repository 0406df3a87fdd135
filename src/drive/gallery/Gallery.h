#pragma once
#include "drive/Drive.h"
#include "pelto/tabs/BaseTabBarController.h"

namespace Drive {

extern const Template<PlainTabBar> GalleryTemplate;

// Each page fills the space between the header and the tabs.
void BuildTodayPage(Builder& ui);  // a home screen
void BuildControlsPage(Builder& ui);
void BuildMotionPage(Builder& ui);   // the animations that screens share, alone and combined
void BuildEffectsPage(Builder& ui);  // flying items, shining and blurred pictures
void BuildListsPage(Builder& ui);    // very long lists
void BuildBoardPage(Builder& ui);    // the pieces of a board, placed into the interface

}
