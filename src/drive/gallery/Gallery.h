#pragma once
#include "drive/Drive.h"
#include "pelto/tabs/BaseTabBarController.h"

namespace Drive {

// A living sample of everything that screens are made of, one page for each tab.
extern const Template<PlainTabBar> GalleryTemplate;

// The pages. Each fills the room between header and tabs.
void BuildTodayPage(Builder& ui);     // a home screen
void BuildControlsPage(Builder& ui);  // everything that can be used, in all its states
void BuildMotionPage(Builder& ui);    // the animations that screens share, and some that work together
void BuildEffectsPage(Builder& ui);   // what flies, shines and blurs
void BuildListsPage(Builder& ui);     // more rows than anybody will read
void BuildBoardPage(Builder& ui);     // pieces of a board, fitted into the interface

}
