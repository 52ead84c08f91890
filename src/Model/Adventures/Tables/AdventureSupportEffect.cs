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

    public string type = ""; // a name whose last part is one of the above
    public int value1;
    public int value2;

    public EffectType Type => EnumNames.Read(type.Split("::")[^1], EffectType.Unknown);
}
