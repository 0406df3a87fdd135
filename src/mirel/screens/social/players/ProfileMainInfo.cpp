/*
 * Shows the picture, name, verified mark and ID of a player in any layout that has these parts.
 * The layout must set Avatar and call AddUsername before SetProfileInfo is used, while AddId is
 * optional. The picture is shown through ShowAvatar, which chooses a local icon by number and
 * passes the remote image along with it.
 */
#include "mirel/screens/social/players/ProfileMainInfo.h"

#include "pelto/design/DsImage.h"
#include "pelto/ui/TextController.h"
#include "platform/log/Log.h"
#include "platform/ui/Icons.h"

namespace Mirel::Social {

void ShowAvatar(RemotePicture& picture, int number, const Wire::ImageModel& image) {
  auto icon = fmt::format("avatar-{}", number);
  if (Icons::Has(icon)) return picture.Show(icon, image);
  // An unknown number is logged only if there is no address either, since a remote picture can do
  // without a known number.
  if (!image.Url) Log::Info("There is no avatar number {}.", number);
  picture.Show("avatar-1", image);
}

void SetProfileImage(RemotePicture& picture, const BaseProfile& profile) {
  // A default avatar or a missing image gives an empty ImageModel, so only the number counts. The
  // test for null also protects the dereference in the next line.
  bool isRemote = profile.AvatarType != Wire::ProfileAvatarType::Default && profile.AvatarImage;
  ShowAvatar(picture, profile.AvatarNum, isRemote ? *profile.AvatarImage : Wire::ImageModel());
}

Builder ProfileMainInfo::AddUsername(Builder& ui, std::string_view style) {
  auto row = ui.Row({.Spacing = 6, .Members = Align::Left, .Stretch = false});
  Username = row.PlayerText(style, "", {.Height = 32});
  Username->Owner().Name = "Username";
  VerifiedMark = row.Icon("verified", 21).Owner();
  return row;
}

void ProfileMainInfo::AddId(Builder& ui) { Id = ui.PlayerText("small", "", {.Align = HorizontalAlignment::Left}); }

void ProfileMainInfo::SetProfileInfo(const BaseProfile& profile) {
  SetProfileImage(*Avatar, profile);
  Username->SetText(GetArrobaUsername(profile, NameCharacterLimit));
  VerifiedMark->SetActive(profile.Verified);
  if (Id) Id->SetText("ID " + profile.Code);
}

}
