namespace Quorvin.Model.Master;

/// The effect of a tool on a journey.
[MasterTable("adventure_support_effects")]
public class AdventureSupportEffect : MasterRecord
{
    public enum EffectType
    {
        Unknown, ScoutRedrawPolicy, ScoutAddPolicy, ScoutDiscount, MatchAddSkill, MatchCharacterCondition, MatchCharacterConditionRandom,
        MatchDefaultTide, MatchGuardTrustPoint, MatchAddPoint, TreasureBox,
    }

    /// The maximum number of slips side by side.
    public const int MostPolicies = 3;

    public string type = ""; // a name that ends with one of the constants above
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

    /// The reduced cost of a girl.
    public int Discounted(int point) => Type == EffectType.ScoutDiscount ? point * (100 - value1) / 100 : point;
}
