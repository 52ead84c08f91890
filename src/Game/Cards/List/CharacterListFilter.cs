/*
 * Narrows a list of cards by the player's conditions in two separate passes. Filter compares
 * values such as rarity, element and position with tables of on/off switches. FilterByStatus
 * splits a list into girls who meet the status conditions now and girls who would as their ideal
 * version. Both hand back new lists and leave the given one as it is.
 */
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.CharacterList;

public static class CharacterListFilter
{
    /// Keeps the cards whose values are all switched on.
    public static void Filter(List<Character> targetList, Conditions condition, out List<Character> includes)
    {
        (Dictionary<int, bool> Shown, Func<Character, int?> ValueOf)[] filters =
        [
            (condition.CurrentRarityDict, girl => (int)girl.Rarity),
            (condition.OriginalRarityDict, girl => (int)OriginalRarity(girl)),
            (condition.ElementDict, girl => (int?)girl.CharacterMaster?.Element),
            (condition.ConditionDict, girl => girl.condition),
            (condition.PositionGroupDict, girl => (int)girl.GetThumbnailPositionGroup()),
            (condition.MaterialDict, girl => (int)(girl.CharacterMaster?.IsMaterial() == true
                ? Conditions.LevelUpSelectFilterType.BearMax
                : Conditions.LevelUpSelectFilterType.Person)),
        ];
        // A table with no switch off is dropped, so a card without a value there, such as one with
        // no master data for its element, still passes.
        var narrowing = filters.Where(filter => filter.Shown.ContainsValue(false)).ToList();
        // In the remaining tables a card fails if its value is null or has no switch. With all
        // switches of one table off, nothing passes.
        includes = targetList.FindAll(girl => narrowing.TrueForAll(filter => filter.ValueOf(girl) is { } value && filter.Shown.GetValueOrDefault(value)));
    }

    /// Cards that can become UR count as UR.
    public static RarityEnum OriginalRarity(Character girl) => girl.CharacterMaster?.CanBeUR == true ? RarityEnum.UR : girl.BaseRarity;

    /// Finds the girls who meet all status conditions and, separately, those who would when fully raised.
    public static void FilterByStatus(
        List<Character> targetList, Conditions condition, out List<Character> fulfill, out List<Character> insufficientAbility, Position.Index targetPosition)
    {
        var wanted = condition.CharacterStatusConditions;
        (fulfill, insufficientAbility) = (targetList.FindAll(girl => wanted.TrueForAll(one => one.Valid(girl, targetPosition, null))), []);
        if (fulfill.Count == targetList.Count) return;

        var present = wanted.FindAll(one => one.ConditionNotForIdeal());
        // The requirements of all conditions are merged, so that one ideal girl is tested against
        // all of them together.
        var fielder = FielderStatus.Merge(wanted.Select(one => one.ToFielderStatus()));
        var pitcher = PitcherStatus.Merge(wanted.Select(one => one.ToPitcherStatus()));
        // Except works as a set: a card in fulfill isn't listed again, and a repeated one appears
        // once.
        insufficientAbility = [.. targetList.Except(fulfill).Where(CouldFulfill)];

        bool CouldFulfill(Character girl)
        {
            if (present.Exists(one => one.Valid(girl, targetPosition, null))) return false;
            var ideal = girl.GetIdealCharacter(fielder, pitcher, girl.isHallOfFame, targetPosition);
            return wanted.TrueForAll(one => one.Valid(girl, targetPosition, ideal));
        }
    }
}
