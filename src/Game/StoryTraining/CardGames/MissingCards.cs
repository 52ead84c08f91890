using Quorvin.Model.Enum;

namespace Quorvin.SuccessCardGame;

/// Why cards can't be played, or not together.
static class MissingCards
{
    /// In a few words, for a card that can't join those that were chosen.
    public static string WhyApart(ISuccessPlanningCard card, ISuccessPlanningCard first, int chosen)
    {
        if (IsPractice(card) && first.Conditions.Any(limit => limit.Condition == SuccessCardConditionEnum.BatchUpperCount && chosen > limit.value))
            return Localize.I.Get("SuccessApartFull");
        return Localize.I.Get(IsPractice(card) || IsPractice(first) ? "SuccessApartColour" : "SuccessApartOneADay");
    }

    static bool IsPractice(ISuccessPlanningCard card) => card.TrainingCard || card.SpecialPracticeCard;

    /// <param name="others">How many were chosen with it.</param>
    public static string Describe(ISuccessPlanningCard first, int others)
    {
        int needed = Math.Max(1, Limit(SuccessCardConditionEnum.BatchLowerCount));
        var colour = (Element)(Limit(SuccessCardConditionEnum.BatchPlayGroup) - 1);
        if (others < needed && colour is >= Element.Flower and <= Element.Moon)
            return Localize.I.Format("SuccessNeedsColour", needed - others, colour.GetAttributeDescription());
        if (others < needed) return needed == 1 ? Localize.I.Get("SuccessNeedsPractice") : Localize.I.Format("SuccessNeedsCards", needed - others);
        if (Limit(SuccessCardConditionEnum.PartnerCountLowerLimit) is var partners && SuccessCardManager.I.GetPartnerNow().Count < partners)
            return Localize.I.Format("SuccessNeedsPartners", partners);
        return Localize.I.Get("SuccessNeedsAnotherDay");

        int Limit(SuccessCardConditionEnum kind) =>
            first.Conditions.Where(condition => condition.Condition == kind).Select(condition => condition.value).DefaultIfEmpty().Max();
    }
}
