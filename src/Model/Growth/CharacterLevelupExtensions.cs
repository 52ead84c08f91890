/*
 * Calculates what a used-up card gives the girl in training: experience, limit breaks or
 * potentials. GetLevelupExp starts from the card's base value and applies the bonuses for
 * similarity, then the card's own level, then the campaign. Mind the name baseCharacter: it is the
 * used-up card in GetLevelupExp and ApplyLevelBasedExp, but the girl in the other methods.
 */
using Quorvin.Model.Constants;

namespace Quorvin.Model;

/// What a card gains from another one that is used up.
public static class CharacterLevelupExtensions
{
    /// The experience from one piece of material. Each step is rounded down, as on the server.
    public static int GetLevelupExp(ICharacter baseCharacter, ICharacter targetPlayerCharacter, LevelupCampaign? campaign)
    {
        double exp = baseCharacter.CharacterMaster?.baseCombineExp ?? 0;
        // Rounding between the steps changes the result. With a base of 101, a bonus of 1.5 and
        // level 46 of 60, 151.5 becomes 151 and 188.75 becomes 188; rounding only at the end would
        // give 189.
        exp = Math.Truncate(ApplySameCharacterExpBonus(baseCharacter, exp, targetPlayerCharacter));
        exp = Math.Truncate(ApplyLevelBasedExp(baseCharacter, exp));
        return (int)(exp * (campaign?.SupplyExpBonus ?? 1));
    }

    /// <summary>
    /// If either side has no master data, the experience stays unchanged.
    /// </summary>
    public static double ApplySameCharacterExpBonus(ICharacter character, double exp, ICharacter baseCharacter) =>
        character.CharacterMaster is { } material && baseCharacter.CharacterMaster is { } target
            ? exp * SameCharacterBonus(material, target, baseCharacter.CanExcess(character), SharedConstants.I.character.combine)
            : exp;

    /// The factors of the three bonuses are multiplied.
    public static double SameCharacterBonus(Master.Character material, Master.Character target, bool canExcess, Combine rules)
    {
        double bonus = 1;
        if (material.element == target.element) bonus *= rules.sameElementExpBonus;
        if (material.characterProfileId == target.characterProfileId) bonus *= rules.sameProfileExpBonus;
        if (canExcess) bonus *= rules.sameGroupExpBonus;
        return bonus;
    }

    public static double ApplyLevelBasedExp(ICharacter baseCharacter, double exp) => LevelBasedExp(exp, baseCharacter.Level, baseCharacter.GetMaxLevel());

    /// <summary>
    /// Level 1 adds nothing, and the highest level almost a third: 400 at level 46 of 60 becomes
    /// 400 * (1 + 45 / 180) = 500. A levelMax of 0 would divide by zero, so it skips the step.
    /// </summary>
    public static double LevelBasedExp(double exp, int level, int levelMax) => levelMax == 0 ? exp : exp * (1 + (level - 1) / (levelMax * 3.0));

    public static List<LevelupBonusEnum> GetLevelupBonus(ICharacter character, Character baseCharacter)
    {
        var bonuses = new List<LevelupBonusEnum>();
        // With an experience of 1 the result is the bare factor, so anything above 1 means a
        // bonus.
        if (ApplySameCharacterExpBonus(character, 1, baseCharacter) > 1 && !baseCharacter.IsMaxLevel()) bonuses.Add(LevelupBonusEnum.Exp);
        if (IsPossibleExcesses(character, baseCharacter)) bonuses.Add(LevelupBonusEnum.Excess);
        if (baseCharacter.Potential.ContainsLevelup(character.Potential, baseCharacter.IsPitcher()) && !baseCharacter.IsMaxPotential())
            bonuses.Add(LevelupBonusEnum.Ability);
        return bonuses;
    }

    /// Whether the material has any effect on her.
    public static bool Helps(CharacterMaterial material, Character target) => material.CharacterMaster?.SupplyKind switch
    {
        SupplyKind.Levels => !target.IsMaxLevel(),
        SupplyKind.Potentials or SupplyKind.ExtraPotentials =>
            !target.IsMaxPotential() && target.Potential.ContainsLevelup(material.Potential, target.IsPitcher()),
        SupplyKind.Limits => IsPossibleExcesses(material, target),
        _ => false,
    };

    /// <summary>
    /// Accepts null on both sides, and is false once her limit breaks are at their maximum.
    /// </summary>
    public static bool IsPossibleExcesses(ICharacter? character, Character? baseCharacter) =>
        character != null && baseCharacter != null && baseCharacter.CanExcess(character) && !baseCharacter.Excesses.IsMax();
}
