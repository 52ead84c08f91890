namespace Quorvin.SuccessCardGame;

/// Why a card can't be played with those that were chosen with it.
static class MissingCards
{
    /// <param name="others">How many were chosen with it.</param>
    public static string Describe(ISuccessPlanningCard first, int others)
    {
        int needed = Math.Max(1, Limit(SuccessCardConditionEnum.BatchLowerCount));
        if (others < needed) return needed == 1 ? Localize.I.Get("SuccessNeedsPractice") : Localize.I.Format("SuccessNeedsCards", needed - others);
        if (Limit(SuccessCardConditionEnum.PartnerCountLowerLimit) is var partners && SuccessCardManager.I.GetPartnerNow().Count < partners)
            return Localize.I.Format("SuccessNeedsPartners", partners);
        return Localize.I.Get("SuccessNeedsAnotherDay");

        int Limit(SuccessCardConditionEnum kind) =>
            first.Conditions.Where(condition => condition.Condition == kind).Select(condition => condition.value).DefaultIfEmpty().Max();
    }
}
