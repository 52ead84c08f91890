/*
 * Turns a kind of link and its level into texts for the player. TypeDescription takes the rules
 * from SharedConstants, lets LinkInheritance pick the one for the level, and formats it in the way
 * that fits the kind. Where no rule is found, the kinds fall back to 0 percent, a blank skill rule
 * or an empty text.
 */
namespace Quorvin.Model.Master;

/// The texts about the kinds of links.
public static class MemorialLinkExtensions
{
    /// <summary>
    /// The enum member's name completes the key, so Type.Skill reads MemorialLinkTypeSkill, and
    /// renaming a member needs a new text key.
    /// </summary>
    const string TypeLocalizeFormat = "MemorialLinkType{0}";

    public static string TypeText(this MemorialLink.Type type) => Localize.I.Get(string.Format(TypeLocalizeFormat, type));

    /// <summary>
    /// A status coefficient is a fraction and is shown as a percentage with at most two decimals:
    /// 0.125 becomes 12.5.
    /// </summary>
    public static string TypeDescription(this MemorialLink.Type type, int level)
    {
        var rules = SharedConstants.I.memorialLink.inheritAbility;
        return type switch
        {
            MemorialLink.Type.Status =>
                Localize.I.Format("MemorialLinkTypeDescriptionStatus", MathF.Round((LinkInheritance.At(rules.statuses, level)?.upCoefficient ?? 0) * 100, 2)),
            MemorialLink.Type.Skill => SkillDescription(LinkInheritance.At(rules.skills, level) ?? new()),
            MemorialLink.Type.Suitability => string.Concat((LinkInheritance.At(rules.suitabilities, level)?.consts ?? []).Select(SuitabilityDescription)),
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
        };
    }

    public static string SuitabilityText(int suitability) => suitability switch { 1 => "△", 2 => "◯", 3 => "◎", 4 => "☆", _ => "-" };

    static string SkillDescription(Constants.MemorialLink.InheritAbility.SkillInheritCondition rule) => Localize.I.Format(
        "MemorialLinkTypeDescriptionSkill", rule.rarityList.Length > 0 ? Localize.I.Get("MemorialLinkSomeSkills") : "", rule.num);

    /// <summary>
    /// A limit break names the suitability before and after. An inherit detail can give two texts,
    /// for one position and for all, and skips the part whose value is 0. Other types add nothing.
    /// </summary>
    static string SuitabilityDescription(Constants.MemorialLink.InheritAbility.SuitabilityInheritCondition.SuitabilityInheritDetail detail)
    {
        if (detail.type == "limit_break")
            return Localize.I.Format("MemorialLinkTypeDescriptionSuitabilityLimitBreak",
                SuitabilityText(detail.beforeSuitability), SuitabilityText(detail.afterSuitability));
        string text = "";
        if (detail.type != "inherit") return text;
        if (detail.primaryPositionSuitability > 0) text += Inherited(detail.primaryPositionSuitability, "MemorialLinkOnePosition");
        if (detail.allPositionSuitability > 0) text += Inherited(detail.allPositionSuitability, "MemorialLinkAllPositions");
        return text;
    }

    static string Inherited(int suitability, string positions) =>
        Localize.I.Format("MemorialLinkTypeDescriptionSuitability", SuitabilityText(suitability), Localize.I.Get(positions));
}
