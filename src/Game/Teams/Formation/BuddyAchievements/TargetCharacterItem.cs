/*
 * Fills one row with a girl's face, first name and line-up mark; if no profile is found, the name
 * stays empty.
 */
namespace Quorvin.Scene.OrderFormation.UI.BuddyAchievement;

public sealed class TargetCharacterItem : Component
{
    const int FaceId = 1;

    [Layout] readonly Image characterImage = null!;
    [Layout] readonly Text nameText = null!;
    [Layout] readonly SceneObject orderedObj = null!;

    public void Set(int profileId, bool isOrdered)
    {
        RoundSdFace.SetImage(characterImage, profileId, FaceId);
        nameText.Value = Manager.Master.CharacterProfile.Get(profileId)?.firstName ?? "";
        orderedObj.Active = isOrdered;
    }
}
