/*
 * Fills one block from the cards of a group, with the names and picture of the first card and a
 * plate for each rarity.
 */
using Quorvin.Match;

namespace Quorvin.QKL;

/// The bonuses for a girl's cards in a ranking, by rarity.
public sealed class QKLScoreBonusCharacter : Component
{
    [Layout] readonly Text charaName = null!, knownName = null!;
    [Layout] readonly CharacterThumbnailBasis thumbnail = null!;
    [Layout] readonly SceneObject questionCharacterIcon = null!;

    /// Starts with rarity N.
    [Layout] readonly List<SceneObject> rarityObjArray = [];

    /// <summary>
    /// The list must not be empty, and its order counts: the first card stands for the group, and
    /// of two with the same rarity only the earlier is shown.
    /// </summary>
    public void InitData(List<QKLScoreBonus.ScoreBonusCharacter> cards, int maxCharacterCoefficient)
    {
        var first = cards[0];
        (charaName.Value, knownName.Value) = (first.CharaName, first.KnownName);
        var card = first.IsSecret ? null : Master.Character.Get(first.TargetId)?.CreateCharacter(1);
        (thumbnail.Object.Active, questionCharacterIcon.Active) = (card != null, card == null);
        thumbnail.SetCharacter(card, skinOn: false);
        // The position in the list is the rarity, so a card of rarity 2 fills the third plate.
        foreach (var (rarity, plate) in rarityObjArray.Index())
        {
            var worth = cards.Find(card => card.Rarity == rarity);
            plate.Active = worth != null;
            if (worth == null) continue;
            var number = plate.Find<Text>("percent");
            number.Value = MatchCommon.GetPercentString(worth.Coefficient);
            if (worth.Coefficient == maxCharacterCoefficient) number.Color = Theme.Color("danger.fill");
        }
    }
}
