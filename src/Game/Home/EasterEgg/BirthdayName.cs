/*
 * Fills the text once, on creation, so the player's list of birthdays must be ready; without a
 * birthday or profile it stays untouched.
 */
namespace Quorvin.Scene.MyPage.EasterEgg;

/// Shows whose birthday it is.
public sealed class BirthdayName : Component
{
    [Layout] readonly Text words = null!;

    protected override void OnCreated()
    {
        if (BirthdayJackPlayer.AvailableJackList.FirstOrDefault() is { } day && Master.CharacterProfile.Get(day.profileId) is { } girl)
            words.Value = Localize.I.Format("BirthdayOf", girl.FullName, girl.birthday);
    }
}
