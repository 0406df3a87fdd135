#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

// Parts that the pictures of several tutorials use.
namespace Mirel::Tutorial {

// Adds the column in which a step draws its picture. It fills the frame.
Builder AddPictureColumn(Builder& frame);

// Adds a pointing hand with scale 0. Its pivot is the fingertip.
Node& AddHand(Builder& parent);

// Adds a hand that taps on `target`, which must be in the picture.
void PointAt(Builder& picture, Node& target);

// Adds a row in the middle of the picture. Its members keep their sizes.
Builder AddCenteredRow(Builder& picture, float spacing = 12);

// Adds a large icon.
void AddEmblem(Builder& picture, std::string_view icon);

// Returns the last step of games with words and clues. It explains how to report a mistake in a puzzle.
TutorialStep ReportContentStep();

}
