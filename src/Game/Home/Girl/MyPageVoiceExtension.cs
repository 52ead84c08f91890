/*
 * Turns rows of the voice tables into playable lines and tells which of them suit the moment.
 * MyPageCharacterVoice.Status filters the card rows by rarity, converts both kinds with ToVoice
 * and tests the results against the dictionary from MyPageCondition. A condition whose name is
 * missing there counts as not met.
 */
using System.Globalization;
using Quorvin.Model.Master;

namespace Quorvin.Scene;

public static class MyPageVoiceExtension
{
    /// <summary>
    /// For cards up to SR, the number after the last underscore must be lower: voice_009 stays,
    /// voice_010 goes, and so does a name without a number at its end.
    /// </summary>
    const int FirstRareVoice = 10;

    /// Leaves out voices with an unknown condition.
    public static IEnumerable<MyPageVoice.Voice> ToVoice(this IEnumerable<CharacterCardVoice> rows) =>
        from row in rows
        let condition = Master.CharacterVoiceCondition.Get(row.characterVoiceConditionId)
        where condition != null
        select new MyPageVoice.CardVoice(row.soundId, row.file, condition);

    /// <summary>
    /// Uses the profile id where the card version uses the sound id, since the two kinds are looked
    /// up and played by different keys.
    /// </summary>
    public static IEnumerable<MyPageVoice.Voice> ToVoice(this IEnumerable<CharacterProfileVoice> rows) =>
        from row in rows
        let condition = Master.CharacterVoiceCondition.Get(row.characterVoiceConditionId)
        where condition != null
        select new MyPageVoice.ProfileVoice(row.characterProfileId, row.file, condition);

    /// Common cards have only the first voices.
    public static IEnumerable<CharacterCardVoice> FilterByRarity(this IEnumerable<CharacterCardVoice> rows, RarityEnum rarity) =>
        rows.Where(row => rarity > RarityEnum.SR || int.TryParse(row.file.AsSpan(row.file.LastIndexOf('_') + 1), CultureInfo.InvariantCulture, out int number)
            && number < FirstRareVoice);

    /// The conditions of the voices, by name.
    public static Dictionary<string, Func<bool>> MyPageCondition(bool login)
    {
        // Read once per dictionary, while gifts and news are read when tested. A dictionary that
        // is kept would go on using the old hour, so Status.Next builds a new one for each choice.
        // From 14 to 16 o'clock none of the four times of day applies.
        int hour = TimeManager.Now.Hour;
        return new()
        {
            ["Always"] = () => true,
            ["NewGiftExists"] = () => Player.Mypage.Data?.mypage is { icon.unreceivedGiftCount: > 0 },
            ["NewAnnouncementExists"] = () => Player.Mypage.Data?.mypage is { ExistUnreadAnnouncement: true },
            ["NiceToMeet"] = () => true,
            ["Login"] = () => login,
            ["AtMorning"] = () => hour is >= 5 and < 10,
            ["AtNoon"] = () => hour is >= 10 and < 14,       // these lines mention lunch
            ["AtEvening"] = () => hour is 17 or 18,
            ["AtNight"] = () => hour is >= 19 or < 5,
        };
    }
}
