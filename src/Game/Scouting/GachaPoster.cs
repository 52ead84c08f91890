using System.Globalization;
using Quorvin.Card;
using Quorvin.Characters;

namespace Quorvin;

/// The contents of a scouting poster, which are encoded in the path of its background: "scouting/shrine/1410023-1550023-1490023".
public static class GachaPoster
{
    extension(Gacha gacha)
    {
        public string Place => gacha.backgroundImagePath.Split('/') is [_, var place, _] ? place : "";

        /// The main girl stands in the middle.
        public List<Model.Master.Character> Girls => gacha.backgroundImagePath.Split('/') is [_, _, var cards]
            ? [.. cards.Split('-').Select(card => Master.Character.Get(int.Parse(card, CultureInfo.InvariantCulture))).OfType<Model.Master.Character>()]
            : [];
    }

    /// In the clothes of her card.
    public static Shot Standing(this Model.Master.Character card) =>
        new(PersonIds.Of(card.characterProfileId)) { Outfit = CardScenes.I.SceneOf(card.groupId)?.Outfit };
}
