/*
 * Shows the icon, group colour and group symbol of the partner whose special practice is next, or
 * hides itself when there is none.
 */
namespace Quorvin.SuccessCardGame.UI;

/// The partner with the next special practice.
public sealed class SuccessNextPracticeDisplay : Component
{
    [Layout] readonly Image characterIcon = null!, practiceType = null!;
    [Layout] readonly Shape characterIconFrame = null!;

    public void SetNextCharacter()
    {
        var next = SuccessCardManager.I.GetNextSpecialPractice();
        Object.Active = next != null;
        if (next == null) return;
        characterIconFrame.Fill = SuccessCardResources.GroupColor(next.CardGroup);
        practiceType.Picture = SuccessCardResources.GetGroupIcon(next.CardGroup);
        // The id is padded to seven digits: 1234 gives "thum_0001234_small".
        characterIcon.Picture = IconAtlasManager.I.GetCardThumbnailSmall($"thum_{next.ImageId:D7}_small");
    }
}
