namespace Quorvin.Model.Master;

/// What a tool does on the journey.
[MasterTable("adventure_support_effects")]
public class AdventureSupportEffect : MasterRecord
{
    public enum EffectType
    {
        Unknown, ScoutRedrawPolicy, ScoutAddPolicy, ScoutDiscount, MatchAddSkill, MatchCharacterCondition, MatchCharacterConditionRandom,
        MatchDefaultTide, MatchGuardTrustPoint, MatchAddPoint, TreasureBox,
    }

    /// So many slips can lie side by side.
    public const int MostPolicies = 3;

    public string type = ""; // a name whose last part is one of the above
    public int value1;
    public int value2;

    public EffectType Type => EnumNames.Read(type.Split("::")[^1], EffectType.Unknown);

    public bool CanUseCategory(AdventureSquareCategory category) => Type switch
    {
        >= EffectType.ScoutRedrawPolicy and <= EffectType.ScoutDiscount => category == AdventureSquareCategory.Scout,
        >= EffectType.MatchAddSkill and <= EffectType.MatchAddPoint => category == AdventureSquareCategory.Match,
        _ => false,
    };

    public bool CanUse(PlayerAdventureSquare? currentSquare) => currentSquare != null && CanUseCategory(currentSquare.Category)
        && (Type != EffectType.ScoutAddPolicy || currentSquare.AdventureSquareContentIds.Length < MostPolicies);

    /// What somebody costs with it.
    public int Discounted(int point) => Type == EffectType.ScoutDiscount ? point * (100 - value1) / 100 : point;
}
