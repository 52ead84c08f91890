/*
 * Chooses and plays the greeting after a login. MyPageCharacterVoice checks the per-world flag
 * and, while it is up, calls PlayVoiceAtFirstAfterLoggedIn instead of taking the next line. That
 * lowers the flag and lets Choose weigh a stored mark of long absence, unopened gifts, unread news
 * and a random number.
 */
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Scene;

/// The greeting that is played once per login.
public static class AtFirstAfterLoggedInVoice
{
    const string CharacterVoiceLongAbsenceKey = "CharacterVoiceIdLongAbsence";
    const string Announcement = "voice_011", LoggedIn = "voice_015", LongAbsence = "voice_016", Tap = "voice_005";

    static readonly PerWorld<bool> AtFirst = new(() => false);

    public static bool IsAtFirstAfterLoggedIn { get => AtFirst.Value; set => AtFirst.Value = value; }

    public static bool GetCharacterVoiceLongAbsence() => Preferences.GetInt(CharacterVoiceLongAbsenceKey) == 1;

    public static void SetCharacterVoiceLongAbsence(bool absent)
    {
        Preferences.SetInt(CharacterVoiceLongAbsenceKey, absent ? 1 : 0);
        Preferences.Save();
    }

    public static void PlayVoiceAtFirstAfterLoggedIn(Character character, CharacterVoiceText? voiceText)
    {
        IsAtFirstAfterLoggedIn = false;
        // Next(100) yields 0 to 99, so the limits in Choose read as percentages.
        string file = Choose(World.Current.Random.Next(100));
        // The mark outlives the session, so it is cleared once its greeting is chosen. Otherwise
        // it would win again after the next login.
        if (file == LongAbsence) SetCharacterVoiceLongAbsence(false);
        MyPageCharacterVoice.Status.Say(file == Tap
            ? new MyPageVoice.CardVoice(character.soundId, file, new())
            : new MyPageVoice.ProfileVoice(character.characterProfileId, file, new()), voiceText);
    }

    /// <summary>
    /// With gifts and news waiting, 0 to 39 gives the gift line, 40 to 54 the news, 55 to 69 the
    /// login line and 70 to 99 the tap line. Missing home data counts as neither.
    /// </summary>
    static string Choose(int chance)
    {
        var home = Player.Mypage.Data?.mypage;
        return (GetCharacterVoiceLongAbsence(), home is { icon.unreceivedGiftCount: > 0 }, home is { ExistUnreadAnnouncement: true }) switch
        {
            (true, _, _) => LongAbsence,
            (_, true, true) => chance switch { < 40 => AudioManager.GiftVoice, < 55 => Announcement, < 70 => LoggedIn, _ => Tap },
            (_, true, false) => chance switch { < 40 => AudioManager.GiftVoice, < 60 => LoggedIn, _ => Tap },
            (_, false, true) => chance switch { < 40 => Announcement, < 60 => LoggedIn, _ => Tap },
            _ => chance < 35 ? LoggedIn : Tap,
        };
    }
}
