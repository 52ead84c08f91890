using System.Globalization;
using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.LocalServer;

/// Sends presents on special occasions. Checked whenever the player comes home.
static class Occasions
{
    public static void Celebrate(Call c)
    {
        bool photos = Stairs.FlagsOf(c, c.Content.Record<Letters>().photosAfter).HasFlag(ChapterFlag.IsClear);
        if (photos) SendPhoto(c, $"photo {Renewal.Week.FirstDay(c.Today)}", "photo", c.Save.Mypage.playerTrustedCharacterProfileId);
        CelebrateBirthdays(c, photos);
        // The first day has enough other news.
        if (c.Today <= c.DayOf(c.Save.Login.founded)) return;
        Presents.SendOnce(c, "welcome", "welcome");
        SendLetters(c);
        foreach (int chapter in c.Save.Stair.chapters.Keys.Where(id => Stairs.IsMain(id) && Stairs.FlagsOf(c, id).HasFlag(ChapterFlag.IsComplete)).ToArray())
            Presents.SendOnce(c, $"chapter {chapter}", "chapter", CaptainOf(c, chapter));
        if (c.Save.Cards.All.Any(card => card.Rarity == RarityEnum.UR)) Presents.SendOnce(c, "bonds", "bonds");
    }

    /// Sends all due letters together, so that the player opens the box only once.
    static void SendLetters(Call c)
    {
        foreach (var letter in c.Content.Record<Letters>().letters.Where(letter => letter.youthRank > 0 && IsDue(c, letter))
            .OrderBy(letter => letter.youthRank))
            Presents.SendOnce(c, letter.name, letter.name);
    }

    /// Sends a photo that may show the girl. There are none of visitors.
    static void SendPhoto(Call c, string occasion, string letter, int girl)
    {
        if (MemorialPhotoLootBox.With(girl) is { } box && c.Save.Presents.occasions.Add(occasion))
            Presents.Put(c, letter, new($"{GiftableType.MemorialPhoto}::{ItemType.LootBox}", box.id, 1), girl);
    }

    static bool IsDue(Call c, Letters.Letter letter) => c.Save.User.youthRank >= letter.youthRank
        && !(letter.untried && new MissionBook(c).Total(letter.about, 0) > 0);

    // The last game of a chapter is against its main opponent.
    static int CaptainOf(Call c, int chapter)
    {
        var last = Master.OrivelleStairsGameStage.Where(stage => stage.chapterId == chapter).MaxBy(stage => stage.id)!;
        return Fixtures.SchoolOf(c.Content, last).captain;
    }

    static void CelebrateBirthdays(Call c, bool photos)
    {
        var today = DateOnly.FromDayNumber(c.Today);
        foreach (int girl in c.Save.Cards.All.Select(card => card.CharacterProfileId).Distinct().ToArray())
        {
            if (Master.CharacterProfile.Get(girl) is not { } profile || !IsBirthday(profile, today)) continue;
            if (c.Save.Presents.occasions.Add($"birthday {girl} {today.Year}")) SendWishes(c, girl);
            if (photos) SendPhoto(c, $"birthday photo {girl} {today.Year}", "photo-birthday", girl);
        }
    }

    /// With a present that she likes. More trust means a better one.
    static void SendWishes(Call c, int girl)
    {
        Presents.Send(c, "birthday", girl);
        var gifts = Master.TrustPoint.Where(gift => gift.characterProfileId == girl).OrderBy(gift => gift.point).ToArray();
        if (gifts.Length > 0)
            Presents.Put(c, "birthday",
                new($"{GiftableType.TrustPoint}", gifts[Math.Min((Trust.ProfileOf(c.Save, girl).trustRank - 1) / 2, gifts.Length - 1)].id, 1), girl);
    }

    // Accepts the date formats of both languages.
    static bool IsBirthday(CharacterProfile girl, DateOnly day) => girl.birthday == day.ToString("M月d日", CultureInfo.InvariantCulture)
        || girl.birthday == day.ToString("MMMM d", CultureInfo.InvariantCulture);
}
