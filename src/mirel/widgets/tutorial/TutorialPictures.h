#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

// What the pictures of several tutorials are made of.
namespace Mirel::Tutorial {

// The column that a step builds its picture in. It fills the frame.
Builder AddPictureColumn(Builder& frame);

// A pointing hand at scale 0. Its pivot is the fingertip.
Node& AddHand(Builder& parent);

// Adds a hand that taps on `target`, which lies somewhere in the picture.
void PointAt(Builder& picture, Node& target);

// A row in the middle of the picture whose members keep their own sizes.
Builder AddCenteredRow(Builder& picture, float spacing = 12);

// One large icon.
void AddEmblem(Builder& picture, std::string_view icon);

// Tells where a mistake in a puzzle is reported. For games made of words and clues, as their last step.
TutorialStep ReportContentStep();

}
