/*
 * Orders cards by three sort keys and two fixed tie-breakers. Sort turns each key into a function
 * that yields a number, taken from SortFunctions or, where the position or ranking matters, from a
 * rule of its own. The three keys share one direction, and each later key decides only among cards
 * that are equal so far.
 */
namespace Quorvin.Scene.CharacterList;

/// <summary>
/// In SortFunctions, a girl without fielder or pitcher status counts as 0 for its values. Profile
/// is negated, so ascending order puts the highest priority first. TrustValue packs two numbers
/// into one: rank 3 with level 25 gives 30025, so the rank decides first as long as levels stay
/// below 10000. For PrimaryPosition, an unlisted position gets 12, the size of its table, and so
/// comes after Right with 10.
/// </summary>
public static class CharacterListSorter
{
    /// From the pitcher outwards.
    static readonly Dictionary<int, int> PrimaryPositionSortOrder = new()
    {
        [(int)Position.Index.Pitcher] = 0,
        [(int)Position.Index.Starting] = 0,
        [(int)Position.Index.Receiver] = 1,
        [(int)Position.Index.Closer] = 2,
        [(int)Position.Index.Catcher] = 3,
        [(int)Position.Index.First] = 4,
        [(int)Position.Index.Second] = 5,
        [(int)Position.Index.Third] = 6,
        [(int)Position.Index.ShortStop] = 7,
        [(int)Position.Index.Left] = 8,
        [(int)Position.Index.Center] = 9,
        [(int)Position.Index.Right] = 10,
    };

    /// The sort keys that don't depend on a position.
    static readonly Dictionary<SortItem, Func<Character, long>> SortFunctions = new()
    {
        [SortItem.CurrentRarity] = girl => (int)girl.Rarity,
        [SortItem.OriginalRarity] = girl => (int)CharacterListFilter.OriginalRarity(girl),
        [SortItem.Element] = girl => (int)(girl.CharacterMaster?.Element ?? Model.Enum.Element.None),
        [SortItem.Profile] = girl => -(girl.ProfileMaster?.priority ?? 0),
        [SortItem.NewArrival] = girl => (long)girl.id,
        [SortItem.Condition] = girl => girl.condition,
        [SortItem.Level] = girl => girl.level,
        [SortItem.SkillGrade] = girl => girl.AvailableSkills.GetSkillEvaluation(),
        [SortItem.LimitExcess] = girl => girl.Excesses.Count(),
        [SortItem.TrustValue] = girl => girl.GetPlayerCharacterProfile() is { } trust ? trust.trustRank * 10000 + trust.trustLevel : 0,
        [SortItem.PrimaryPosition] = girl => PrimaryPositionSortOrder.GetValueOrDefault(girl.CharacterMaster?.thumbnailPrimaryPosition ?? 0,
            PrimaryPositionSortOrder.Count),
        [SortItem.BattingHand] = girl => girl.CharacterMaster?.battingHand ?? 0,
        [SortItem.ThrowingHand] = girl => girl.CharacterMaster?.throwingHand ?? 0,
        [SortItem.SchoolGrade] = girl => girl.ProfileMaster?.schoolGrade ?? 0,
        [SortItem.Meet] = girl => girl.FielderStatus?.meet ?? 0,
        [SortItem.Power] = girl => girl.FielderStatus?.power ?? 0,
        [SortItem.Agility] = girl => girl.FielderStatus?.agility ?? 0,
        [SortItem.Defence] = girl => girl.FielderStatus?.defence ?? 0,
        [SortItem.BallSpeed] = girl => girl.PitcherStatus?.ballSpeed ?? 0,
        [SortItem.Accuracy] = girl => girl.PitcherStatus?.accuracy ?? 0,
        [SortItem.Stamina] = girl => girl.PitcherStatus?.stamina ?? 0,
        [SortItem.Throwing] = girl => girl.Potential.Throwing.Value,
        [SortItem.BaseRunning] = girl => girl.Potential.BaseRunning.Value,
        [SortItem.BaseStealing] = girl => girl.Potential.BaseStealing.Value,
        [SortItem.Leadership] = girl => girl.Potential.Leadership.Value,
        [SortItem.Lucky] = girl => girl.Potential.Lucky.Value,
        [SortItem.Durability] = girl => girl.Potential.Durability.Value,
        [SortItem.Willpower] = girl => girl.Potential.Willpower.Value,
        [SortItem.Intelligence] = girl => girl.Potential.Intelligence.Value,
        [SortItem.Resiliency] = girl => girl.IsPitcher() ? girl.Potential.Resiliency.Value : 0,
        [SortItem.Stretch] = girl => girl.IsPitcher() ? girl.Potential.Stretch.Value : 0,
        [SortItem.Sharpness] = girl => girl.IsPitcher() ? girl.Potential.Sharpness.Value : 0,
        [SortItem.Quick] = girl => girl.IsPitcher() ? girl.Potential.Quick.Value : 0,
    };

    /// Sorts by the three chosen keys, then by the order of the girls. The given list stays unchanged.
    /// <param name="position">The position that a girl is chosen for, if any.</param>
    public static List<Character> Sort(List<Character> targetList, Conditions condition, Position.Index position)
    {
        // The sort is always ascending and the values change sign instead: with Desc, levels 10
        // and 30 become -10 and -30, so 30 comes first.
        int direction = condition.Desc ? -1 : 1;
        // The last two keys ignore the direction, so ties fall the same way in either order.
        // LINQ's sort is stable, so cards that are still equal, such as two of the same girl, keep
        // the order they came in.
        return
        [
            .. targetList.OrderBy(Key(condition.SortPriority1)).ThenBy(Key(condition.SortPriority2)).ThenBy(Key(condition.SortPriority3))
                .ThenByDescending(girl => girl.ProfileMaster?.priority ?? 0).ThenBy(girl => girl.characterId),
        ];

        Func<Character, long> Key(SortItem item)
        {
            // A key without a rule, or the ranking bonus without a ranking, gives 0 for every card
            // and leaves the order to the next key.
            Func<Character, long> value = item switch
            {
                SortItem.RankingCharacterBonus when condition.RankingId is { } ranking => girl => girl.GetRankingScoreBonusCoefficient(ranking),
                SortItem.DefenceSuitability => girl => SuitabilityAt(position, girl),
                SortItem.EvaluationScore => girl => StrengthAt(position, girl),
                _ => SortFunctions.GetValueOrDefault(item, _ => 0),
            };
            return girl => direction * value(girl);
        }
    }

    /// <summary>
    /// Rounding up makes close scores equal: 850.2 and 850.85 both become 851, and the next key
    /// decides.
    /// </summary>
    static long StrengthAt(Position.Index position, Character girl) =>
        (long)MathF.Ceiling(girl.GetPositionCoefficientForEvaluationScore(position) * girl.Evaluation.EvaluationScore);

    /// <summary>
    /// The arms are tried from the top. None and Bench have to come first, or they would reach the
    /// fielder's table as if they were positions; with them this key leaves all cards equal. A
    /// missing status counts as 0.
    /// </summary>
    static long SuitabilityAt(Position.Index position, Character girl) => position switch
    {
        _ when TargetIsNoPosition(position) => 0,
        _ when Position.IsPositionRelatePitcher(position) => girl.PitcherStatus?.suitability.GetSuitabilityByPositionIndex(position) ?? 0,
        _ => girl.FielderStatus?.suitability[position] ?? 0,
    };

    static bool TargetIsNoPosition(Position.Index position) => position is Position.Index.None or Position.Index.Bench;
}
