using System.Globalization;
using Quorvin.Model.Master;

namespace Quorvin.Scene;

public static class MyPageVoiceExtension
{
    const int FirstRareVoice = 10;

    /// Voices whose condition nobody knows are left out.
    public static IEnumerable<MyPageVoice.Voice> ToVoice(this IEnumerable<CharacterCardVoice> rows) =>
        from row in rows
        let condition = Master.CharacterVoiceCondition.Get(row.characterVoiceConditionId)
        where condition != null
        select new MyPageVoice.CardVoice(row.soundId, row.file, condition);

    public static IEnumerable<MyPageVoice.Voice> ToVoice(this IEnumerable<CharacterProfileVoice> rows) =>
        from row in rows
        let condition = Master.CharacterVoiceCondition.Get(row.characterVoiceConditionId)
        where condition != null
        select new MyPageVoice.ProfileVoice(row.characterProfileId, row.file, condition);

    /// The common cards have only the first voices.
    public static IEnumerable<CharacterCardVoice> FilterByRarity(this IEnumerable<CharacterCardVoice> rows, RarityEnum rarity) =>
        rows.Where(row => rarity > RarityEnum.SR || int.TryParse(row.file.AsSpan(row.file.LastIndexOf('_') + 1), CultureInfo.InvariantCulture, out int number)
            && number < FirstRareVoice);

    /// When a voice fits, by the name of its condition.
    public static Dictionary<string, Func<bool>> MyPageCondition(bool login)
    {
        int hour = TimeManager.Now.Hour;
        return new()
        {
            ["Always"] = () => true,
            ["NewGiftExists"] = () => Player.Mypage.Data?.mypage is { icon.unreceivedGiftCount: > 0 },
            ["NewAnnouncementExists"] = () => Player.Mypage.Data?.mypage is { ExistUnreadAnnouncement: true },
            ["NiceToMeet"] = () => true,
            ["Login"] = () => login,
            ["AtMorning"] = () => hour is >= 5 and < 10,
            ["AtNoon"] = () => hour is >= 10 and < 14,       // they speak of lunch
            ["AtEvening"] = () => hour is 17 or 18,
            ["AtNight"] = () => hour is >= 19 or < 5,
        };
    }
}
