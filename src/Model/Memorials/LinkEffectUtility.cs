namespace Quorvin.Model;

/// The positions that links add. If one of them brings the highest grade, it is shown separately.
public static class LinkEffectUtility
{
    /// <param name="accumulator">The effects of earlier links. It is changed.</param>
    public static FielderSuitability GetFielderSuitabilityWithStar(MemorialLink link, FielderSuitability? accumulator = null)
    {
        var own = link.BaseCharacter?.FielderStatus?.suitability;
        var result = link.ToFielderSuitability(accumulator ?? new());
        if (own == null || link.SuitabilityLimitBreakParameter is not { } limit) return result;
        foreach (var position in Position.FielderIndices)
            if (own[position] == limit.afterSuitability && result[position] >= limit.beforeSuitability) result[position] = limit.afterSuitability;
        return result;
    }

    /// <param name="accumulator">The effects of earlier links. It is changed.</param>
    public static PitcherSuitability GetPitcherSuitabilityWithStar(MemorialLink link, PitcherSuitability? accumulator = null)
    {
        var own = link.BaseCharacter?.PitcherStatus?.suitability;
        var result = link.ToPitcherSuitability(accumulator ?? new());
        if (own == null || link.SuitabilityLimitBreakParameter is not { } limit) return result;
        foreach (var turn in (Position.PitcherTurn[])[Position.PitcherTurn.Starter, Position.PitcherTurn.Relief, Position.PitcherTurn.Stopper])
            if (own[turn] == limit.afterSuitability && result[turn] >= limit.beforeSuitability) result[turn] = limit.afterSuitability;
        return result;
    }
}
