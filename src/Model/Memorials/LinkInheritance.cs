namespace Quorvin.Model;

using Rules = Constants.MemorialLink.InheritAbility;

/// What a linked card passes on, depending on the level of the link.
public static class LinkInheritance
{
    /// Levels after the end of the list count as the last one.
    public static T? At<T>(List<T> levels, int level) where T : class => levels.Count == 0 ? null : levels[Math.Clamp(level - 1, 0, levels.Count - 1)];

    /// One level higher for a linked card of a high rarity with all limit breaks.
    public static int EffectiveLevel(int level, RarityEnum linkedBaseRarity, bool allLimitsBroken) =>
        linkedBaseRarity >= RarityEnum.SSR && allLimitsBroken ? level + 1 : level;

    public static FielderStatus Share(FielderStatus linked, Rules rules, int level) => linked * (At(rules.statuses, level)?.upCoefficient ?? 0);

    public static PitcherStatus Share(PitcherStatus linked, Rules rules, int level) => linked * (At(rules.statuses, level)?.upCoefficient ?? 0);

    public static void Inherit(FielderSuitability own, FielderSuitability linked, Position.Index linkedPosition, Rules.SuitabilityInheritCondition? rule)
    {
        if (LimitBreakOf(rule) is { } limit) own.LimitBreak(linked, limit.beforeSuitability, limit.afterSuitability);
        if (InheritOf(rule) is not { } inherit) return;
        if (inherit.allPositionSuitability > 0) own.InheritAll(linked, inherit.allPositionSuitability);
        if (inherit.primaryPositionSuitability > 0) own.InheritPrimary(linkedPosition, inherit.primaryPositionSuitability);
    }

    public static void Inherit(PitcherSuitability own, PitcherSuitability linked, Position.Index linkedPosition, Rules.SuitabilityInheritCondition? rule)
    {
        if (LimitBreakOf(rule) is { } limit) own.LimitBreak(linked, limit.beforeSuitability, limit.afterSuitability);
        if (InheritOf(rule) is not { } inherit) return;
        if (inherit.allPositionSuitability > 0) own.InheritAll(linked, inherit.allPositionSuitability);
        if (inherit.primaryPositionSuitability > 0) own.InheritPrimary(linkedPosition, inherit.primaryPositionSuitability);
    }

    public static Rules.SuitabilityInheritCondition.SuitabilityInheritDetail? LimitBreakOf(Rules.SuitabilityInheritCondition? rule) =>
        rule?.consts.Find(detail => detail.type == "limit_break");

    static Rules.SuitabilityInheritCondition.SuitabilityInheritDetail? InheritOf(Rules.SuitabilityInheritCondition? rule) =>
        rule?.consts.Find(detail => detail.type == "inherit");
}
