/*
 * Shows both girls of a pair, a locked image while their level is too low, and a balloon for the
 * one who speaks. Init starts without balloons; afterwards Say and Hush change only the balloons
 * and their words.
 */
using Quorvin.Characters;

namespace Quorvin.Scene.BuddyAlbum;

/// Two small figures in front of a place they like. Their words appear above them.
public sealed class BuddyPhotoFrame : Component
{
    [Layout] readonly SmallFigure primaryChara = null!, secondaryChara = null!;
    [Layout] readonly SceneObject lockedImage = null!, primaryBalloon = null!, secondaryBalloon = null!;
    [Layout] readonly Text unlockConditionText = null!, primaryWords = null!, secondaryWords = null!;

    public void Init(bool unlocked, int displayLevel, int primaryProfileId, int secondaryProfileId)
    {
        (primaryChara.Person, secondaryChara.Person) = (PersonIds.Of(primaryProfileId), PersonIds.Of(secondaryProfileId));
        lockedImage.Active = !unlocked;
        unlockConditionText.Value = Localize.I.Format("BuddyDetailUnlockCondition", displayLevel);
        Hush();
    }

    public void Say(bool left, string words)
    {
        // Takes away both balloons first, so at most one is visible even if the speaker changes.
        // Empty words leave none.
        Hush();
        (left ? primaryWords : secondaryWords).Value = words;
        (left ? primaryBalloon : secondaryBalloon).Active = words != "";
    }

    public void Hush() => primaryBalloon.Active = secondaryBalloon.Active = false;
}
