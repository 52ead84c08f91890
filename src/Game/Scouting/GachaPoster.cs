using System.Globalization;
using Quorvin.Card;
using Quorvin.Characters;

namespace Quorvin;

/// What the poster of a scouting shows. The path of its background says it: "scouting/shrine/1410023-1550023-1490023".
public static class GachaPoster
{
    const int SlowToTrust = 3;

    extension(Gacha gacha)
    {
        public string Place => gacha.backgroundImagePath.Split('/') is [_, var place, _] ? place : "";

        /// The one in the middle is whom it is about most of all.
        public List<Model.Master.Character> Girls => gacha.backgroundImagePath.Split('/') is [_, _, var cards]
            ? [.. cards.Split('-').Select(card => Master.Character.Get(int.Parse(card, CultureInfo.InvariantCulture))).OfType<Model.Master.Character>()]
            : [];
    }

    /// As she comes to the club, in a pose of her own at each rarity: a shadow already tells something about her.
    /// Not everybody laughs at strangers.
    public static Shot Arriving(this Model.Master.Character card)
    {
        string[] poses = (card.IsPitcher(), card.Rarity) switch
        {
            (true, <= RarityEnum.R) => ["glove", "toss", "wave", "cheer"],
            (true, RarityEnum.SR) => ["wave", "cheer", "glove", "toss"],
            (true, _) => ["cheer", "toss", "wave", "folded"],
            (false, <= RarityEnum.R) => ["shoulder", "cheer", "bat", "wave", "akimbo"],
            (false, RarityEnum.SR) => ["bat", "wave", "shoulder", "cheer", "folded"],
            _ => ["cheer", "folded", "offer", "bat", "wave"],
        };
        return new(PersonIds.Of(card.characterProfileId))
        {
            Pose = poses[card.characterProfileId % poses.Length],
            Expression = card.GetCharacterProfile()?.trustGrowthGroup == SlowToTrust ? "normal" : "laugh",
        };
    }

    /// In the clothes that she wears on her card.
    public static Shot Standing(this Model.Master.Character card) =>
        new(PersonIds.Of(card.characterProfileId)) { Outfit = CardScenes.I.SceneOf(card.groupId)?.Outfit };
}
