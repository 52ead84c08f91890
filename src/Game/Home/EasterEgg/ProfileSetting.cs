/*
 * Holds a profile id with its pitching and batting hands, right-handed by default.
 */
namespace Quorvin.Scene.MyPage.EasterEgg;

public sealed class ProfileSetting
{
    public int profileId;
    public bool rightHandedPitching = true, rightHandedBatting = true;
}
