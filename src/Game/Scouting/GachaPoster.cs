using System.Globalization;
using Quorvin.Card;
using Quorvin.Characters;

namespace Quorvin;

/// The contents of a scouting poster, which are encoded in the path of its background: "scouting/shrine/1410023-1550023-1490023".
public static class GachaPoster
{
    const int SlowToTrust = 3;

    extension(Gacha gacha)
    {
        public string Place => gacha.backgroundImagePath.Split('/') is [_, var place, _] ? place : "";

        /// The main girl stands in the middle.
        public List<Model.Master.Character> Girls => gacha.backgroundImagePath.Split('/') is [_, _, var cards]
            ? [.. cards.Split('-').Select(card => Master.Character.Get(int.Parse(card, CultureInfo.InvariantCulture))).OfType<Model.Master.Character>()]
            : [];
    }

    /// A girl as she arrives at the club. The pose depends on the rarity, so even a silhouette gives a hint. Not all girls smile at strangers.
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

    /// In the clothes of her card.
    public static Shot Standing(this Model.Master.Character card) =>
        new(PersonIds.Of(card.characterProfileId)) { Outfit = CardScenes.I.SceneOf(card.groupId)?.Outfit };
}
