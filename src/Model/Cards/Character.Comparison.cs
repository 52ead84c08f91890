/*
 * Works out how good a card could become, whether two cards go together, and what a numbered
 * ability or attribute is worth. GetIdealCharacter gets its limit breaks from
 * GetExcessesCloseToIdeal, which runs Approach first for the fielder's values and then, for cards
 * with pitcher data, for the pitcher's. The compatibility checks gather master data, rarity and
 * linked groups and leave the decision to LineUpRules.
 */
using Quorvin.Model.Constants;
using Quorvin.Scene.Order;

namespace Quorvin.Model;

// Comparisons: her potential, her compatibility, and her values by the server's numbers.
public partial class Character
{
    /// The last card of her group, fully raised, with the limit breaks that come closest to the required values.
    public Character GetIdealCharacter(FielderStatus idealFielderStatus, PitcherStatus idealPitcherStatus, bool isHallOfFame, Position.Index targetPosition)
    {
        // Without master data nothing can be raised, so the caller gets a copy of the card as it
        // is.
        if (CharacterMaster?.GetMaxRarityMaster() is not { } master) return DeepCopy();
        // None and Bench have no suitability of their own, so her best position is used for the
        // weighting.
        if (targetPosition is Position.Index.None or Position.Index.Bench) targetPosition = GetMaximumSuitabilityPosition();
        int lastLevel = master.GetMaxLevel(isHallOfFame);
        var trust = Manager.Master.TrustEffect.GetMaximumEffect(CharacterProfileId);
        var ideal = GetExcessesCloseToIdeal(master, idealFielderStatus, idealPitcherStatus, isHallOfFame, GetPositionCoefficient(targetPosition));
        // The statuses are built with the same level, trust and limit breaks as the search used,
        // so they fit the chosen excesses. A card that is no pitcher gets no pitcher status.
        return new()
        {
            id = id,
            level = lastLevel,
            characterId = master.id,
            condition = condition,
            exp = GetTotalExpLevelAt(lastLevel),
            potential = Potential.GetMaximum(),
            skills = [.. Manager.Master.CharacterSkill.GetByCharacterId(master.id).Select(row => Active(row.skillId, row.isInborn))],
            awakedCount = master.Rarity - BaseRarity,
            breakingBalls = [.. BreakingBalls],
            excesses = ideal,
            fielderStatus = FielderStatus.Build(master, lastLevel, isHallOfFame, ideal, trust, null, null),
            pitcherStatus = master.IsPitcher() ? PitcherStatus.Build(master, lastLevel, isHallOfFame, ideal, trust, null, null) : null,
        };
    }

    internal static Excesses GetExcessesCloseToIdeal(
        Master.Character master, FielderStatus idealFielderStatus, PitcherStatus idealPitcherStatus, bool isHallOfFame, float positionCoefficient)
    {
        int level = master.GetMaxLevel(isHallOfFame);
        var trust = Manager.Master.TrustEffect.GetMaximumEffect(master.characterProfileId);
        var excesses = Approach(new(), tried =>
        {
            // Despite its name, this is the weighted value minus the required one, so a shortfall
            // is negative: 100 * 0.8 - 90 = -10.
            var missing = (FielderStatus.Build(master, level, isHallOfFame, tried, trust, null, null) ?? new()) * positionCoefficient - idealFielderStatus;
            // An empty result tells Approach to stop, so limit breaks can remain unused once all
            // requirements are met.
            return missing.IsAllZeroOrMore ? [] : missing.ToDictionary();
        });
        // Starts from the fielder's result, so the pitcher's values only get the limit breaks that
        // are left below Excesses.Max.
        return master.CharacterPitcherStatusMaster == null ? excesses : Approach(excesses, tried =>
        {
            var missing = (PitcherStatus.Build(master, level, isHallOfFame, tried, trust, null, null) ?? new()) * positionCoefficient - idealPitcherStatus;
            return missing.IsAllZeroOrMore ? [] : missing.ToDictionary();
        });
    }

    // Adds one limit break at a time to the value that is furthest below the required one.
    static Excesses Approach(Excesses excesses, Func<Excesses, Dictionary<int, int>> difference)
    {
        // The difference is computed anew in each round, because the last limit break has changed
        // the values.
        while (excesses.Count() < Excesses.Max)
        {
            var counts = excesses.ToDictionary();
            // Values at the cap drop out, and the next lowest is raised even if it already meets
            // its requirement: with -10 at the cap and +5 open, the +5 gets the limit break. This
            // goes on while any value falls short.
            var open = difference(excesses).Where(status => counts[status.Key] < Excesses.Cap).ToList();
            if (open.Count == 0) break;
            excesses = excesses.IncrByStatusType(open.MinBy(status => status.Value).Key);
        }
        return excesses;
    }

    /// Whether two cards can be in the same team.
    public static bool CanCoexistWith(Character a, Character b) =>
        a.CharacterMaster is not { } first || b.CharacterMaster is not { } second
        || LineUpRules.CanCoexist(first, a.Rarity, a.LinkedGroups(), second, b.Rarity, b.LinkedGroups());

    /// <summary>
    /// Like CanCoexistWith, but by the rule for the highest rarity. In both, a card without master
    /// data conflicts with nothing.
    /// </summary>
    public static bool CanCoexistUrWith(Character a, Character b) =>
        a.CharacterMaster is not { } first || b.CharacterMaster is not { } second
        || LineUpRules.CanCoexistWithHighest(first, a.Rarity, a.LinkedGroups(), second, b.Rarity, b.LinkedGroups());

    // Only evaluated when necessary, because whole rosters are compared.
    IEnumerable<int> LinkedGroups()
    {
        foreach (var link in MemorialLinks)
            if (link.LinkCharacter?.CharacterMaster is { } card) yield return card.groupId;
    }

    /// <summary>
    /// Only Condition changes the result; every other recommendation gets the same plain score.
    /// </summary>
    public int GetAutoCompositionScore(bool isPitcher, Position.Index positionIndex, OrderRecommendEnum importanceStatus)
    {
        var calculator = new AutoCompositionCalculator(new SimulatableCharacter(this, positionIndex), isPitcher);
        return importanceStatus == OrderRecommendEnum.Condition ? calculator.ScoreWithCondition : calculator.Score;
    }

    public int GetRankingScoreBonusCoefficient(uint rankingId) =>
        Manager.Master.RankingScoreBonus.GetCoefficient(rankingId, characterId, Skills);

    /// A value by the server's number. With a position, it is weighted with her suitability.
    public float FetchStatusByType(int type, Position.Index position)
    {
        // The numbers are read from the shared constants at run time, so they can't be labels of a
        // switch.
        var types = SharedConstants.I.statusType;
        if (type == types.meet) return Weighted(FielderStatus?.meet);
        if (type == types.power) return Weighted(FielderStatus?.power);
        if (type == types.agility) return Weighted(FielderStatus?.agility);
        if (type == types.defence) return Weighted(FielderStatus?.defence);
        if (type == types.ballSpeed) return Weighted(PitcherStatus?.ballSpeed);
        if (type == types.control) return Weighted(PitcherStatus?.accuracy);
        if (type == types.stamina) return Weighted(PitcherStatus?.stamina);
        // From here on the position plays no part: grades, potential and trust are returned
        // unweighted.
        if (type == types.skillGradeRank) return AvailableSkills.GetSkillGrade();
        if (types.IsAlphabetValue(type)) return Potential.RankOf(type).Value;
        if (type == types.trustRank) return GetPlayerCharacterProfile()?.trustRank ?? 0;
        if (type == types.trustLevel) return GetPlayerCharacterProfile()?.trustLevel ?? 0;
        // An unknown number throws, while missing data behind a known number counts as 0.
        throw new ArgumentException("There is no such ability", nameof(type));

        // A missing status gives 0, so asking for the ball speed of a card without pitcher status
        // is allowed. A value of 80 with a coefficient of 0.5 gives 40.
        float Weighted(int? value) => (value ?? 0) * GetPositionCoefficient(position);
    }

    /// An unchangeable attribute of the card, by the server's number.
    public int FetchByAttributeType(int type)
    {
        // A card without master data has 0 here, which callers can't tell from a real 0.
        var types = SharedConstants.I.attributeType;
        if (type == types.rarity) return CharacterMaster?.rarity ?? 0;
        if (type == types.throwingHand) return CharacterMaster?.throwingHand ?? 0;
        if (type == types.battingHand) return CharacterMaster?.battingHand ?? 0;
        if (type == types.schoolGrade) return ProfileMaster?.schoolGrade ?? 0;
        if (type == types.schoolGradeAndClass) return ProfileMaster?.SchoolGradeAndClass ?? 0;
        if (type == types.element) return CharacterMaster?.element ?? 0;
        if (type == types.profileId) return CharacterProfileId;
        throw new ArgumentException("There is no such attribute", nameof(type));
    }

    /// <summary>
    /// Null when the card has no deck entry or the entry has no planning card.
    /// </summary>
    public SuccessPlanningCard? GetSuccessDeckCard() => Manager.Master.SuccessCharacterCard.GetDeckCardByCharacterId(characterId)?.PlanningCard;

    /// <summary>
    /// Entries whose planning card isn't found are left out, so the list can be shorter than the
    /// shop's rows.
    /// </summary>
    public List<SuccessPlanningCard> GetSuccessShopCards() =>
        [.. Manager.Master.SuccessCharacterCard.GetShopCardsByCharacterId(characterId).Select(card => card.PlanningCard).OfType<SuccessPlanningCard>()];

    /// <summary>
    /// Takes the ids straight from the rows without looking up the planning cards, so an id here
    /// may have no card.
    /// </summary>
    public List<int> GetSuccessCardIds() =>
        [.. Manager.Master.SuccessCharacterCard.GetByCharacterId(characterId).Select(card => card.planningCardId)];
}
