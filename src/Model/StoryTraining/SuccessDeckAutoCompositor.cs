/*
 * Builds a line-up greedily from two shared tables: how many cards of each element are still
 * wanted, and who has which place. The constructor computes the wanted numbers, then Compose
 * places the target, the helpful girls in positions that suit them, more helpful girls in free
 * places, and at last anybody. All of them go through TryFill, which keeps both tables in step. As
 * Compose uses up this state, an instance is good for one call.
 */
using Quorvin.Model.Enum;

namespace Quorvin.Model;

/// Finds nine girls whose practice cards bring the points for a skill: flower power, butterfly speed, wind technique.
public sealed class SuccessDeckAutoCompositor
{
    const int Places = 9, MoonAutoCompositionLimit = 5, WeightOfEvidence = 1000;

    /// <summary>
    /// Fill goes through the places in this order, so earlier ones have first pick of the girls and
    /// of the wanted elements. The result is built in the same order.
    /// </summary>
    static readonly Position.Index[] Positions =
    [
        Position.Index.Pitcher, Position.Index.Catcher, Position.Index.ShortStop, Position.Index.Second, Position.Index.Center,
        Position.Index.Third, Position.Index.First, Position.Index.Right, Position.Index.Left,
    ];

    readonly List<Character> everybody;
    /// <summary>
    /// Can fall below 0, because the target and the girls of the last step are placed without being
    /// wanted.
    /// </summary>
    readonly Dictionary<Element, int> wanted; // the number of cards that are still needed
    readonly Dictionary<Position.Index, Character> chosen = [];

    /// <param name="isMoonComposition">Reserves places for moon cards, which bring some of all points.</param>
    public SuccessDeckAutoCompositor(List<Character> everybody, Master.SuccessPointExchange exchange, bool isMoonComposition)
    {
        this.everybody = everybody;
        int moon = isMoonComposition ? MoonAutoCompositionLimit : 0;
        // With moon cards, 9 - 5 = 4 places are left to be shared among the other three elements.
        wanted = UpperLimits(exchange, Places - moon);
        wanted[Element.Moon] = moon;
    }

    /// The number of cards of each element that are needed for a skill.
    public static Dictionary<Element, int> UpperLimits(Master.SuccessPointExchange exchange, int places)
    {
        (Element Element, int Points, int Evidence)[] kinds =
        [
            (Element.Flower, exchange.requirePointPower, exchange.requireBondsEvidencePower),
            (Element.Butterfly, exchange.requirePointSpeed, exchange.requireBondsEvidenceSpeed),
            (Element.Wind, exchange.requirePointTechnique, exchange.requireBondsEvidenceTechnique),
        ];
        // One bond evidence weighs as much as 1000 points. The total is 0 when the skill requires
        // neither, and then no element is wanted.
        float total = kinds.Sum(kind => kind.Points + WeightOfEvidence * kind.Evidence);
        return kinds.ToDictionary(kind => kind.Element, kind =>
        {
            float share = total == 0 ? 0 : (kind.Points + WeightOfEvidence * kind.Evidence) / total * places;
            // A kind that needs evidence gets at least one card, even if its share would round to
            // 0. For 19000 power points and one technique evidence, the shares of 9 places are
            // 8.55 and 0.45, which become 9 and 1. The numbers can therefore add up to more than
            // the places.
            return (int)(kind.Evidence > 0 && share < 1 ? MathF.Ceiling(share) : MathF.Round(share, MidpointRounding.AwayFromZero));
        });
    }

    /// The girls by position. Positions without a girl are missing.
    public IReadOnlyDictionary<Position.Index, Character> Compose(Character target)
    {
        var helpful = Helpful();
        // She comes first, so that no other girl can take her place or bring another card of her
        // group.
        TryFill(target, target.GetThumbnailPositionIndex());
        foreach (var girl in helpful.Where(girl => girl.GetSuccessDeckCard() is not ISuccessPlanningCard { Rarity: 0, TrainingCard: true }))
            if (IsWanted(girl)) _ = WishesOf(girl).Any(position => TryFill(girl, position));
        // Takes the remaining helpful girls, including those with basic training cards that the
        // loop above passes over, as long as their element is still wanted.
        Fill(helpful, IsWanted);
        // Closes the gaps regardless of element. A place stays empty if nobody suitable is left.
        Fill(everybody, _ => true);
        return Positions.Where(chosen.ContainsKey).ToDictionary(position => position, position => chosen[position]);
    }

    // One card per girl, if its practice card has the same color. The best practice cards come first.
    List<Character> Helpful() =>
    [
        .. everybody.Where(girl => wanted.GetValueOrDefault(ElementOf(girl)) > 0 && girl.GetSuccessDeckCard() is ISuccessPlanningCard card
                && (!card.TrainingCard || card.CardGroups.Contains((int)ElementOf(girl) + 1)))
            .GroupBy(girl => girl.CharacterMaster!.groupId).OrderBy(cards => cards.Key).Select(cards => cards.MaxBy(card => card.level)!)
            .OrderByDescending(girl => girl.GetSuccessDeckCard()!.Rarity).ThenByDescending(girl => girl.Rarity - girl.AwakedCount)
            .ThenByDescending(girl => girl.level),
    ];

    /// <summary>
    /// Fielders without a status have no wishes, so they can come in only through Fill.
    /// </summary>
    static IEnumerable<Position.Index> WishesOf(Character girl) =>
        girl.IsPitcher() ? [Position.Index.Pitcher] : girl.FielderStatus?.suitability.PositionWithSuitability() ?? [];

    void Fill(List<Character> candidates, Func<Character, bool> fits)
    {
        // The query is lazy, but it stays valid while TryFill adds to chosen, because it
        // enumerates Positions and just looks up chosen.
        foreach (var position in Positions.Where(position => !chosen.ContainsKey(position)))
        {
            bool pitches = position == Position.Index.Pitcher;
            _ = candidates.Where(girl => girl.IsPitcher() == pitches)
                .OrderByDescending(girl => girl.GetAutoCompositionScore(pitches, position, OrderRecommendEnum.Balance))
                .Any(girl => fits(girl) && TryFill(girl, position));
        }
    }

    bool IsWanted(Character girl) => wanted.GetValueOrDefault(ElementOf(girl)) > 0;

    // Only UR pitchers can also play in the field.
    bool TryFill(Character girl, Position.Index position)
    {
        // All pitching roles share the one pitcher's place.
        if (Position.IsPositionRelatePitcher(position)) position = Position.Index.Pitcher;
        else if (girl.IsPitcher() && girl.Rarity < RarityEnum.UR) return false;
        // These checks come before TryAdd, and TryAdd fails for a taken place, so a refused girl
        // changes neither table.
        if (!Positions.Contains(position) || chosen.Values.Any(other => other.CharacterMaster!.IsSameGroup(girl.CharacterMaster!))
            || !chosen.TryAdd(position, girl)) return false;
        wanted[ElementOf(girl)] = wanted.GetValueOrDefault(ElementOf(girl)) - 1;
        return true;
    }

    /// <summary>
    /// Girls without master data count as None, for which the constructor sets no number. They are
    /// never wanted, so Helpful can rely on CharacterMaster after its filter.
    /// </summary>
    static Element ElementOf(Character girl) => girl.CharacterMaster?.Element ?? Element.None;
}
