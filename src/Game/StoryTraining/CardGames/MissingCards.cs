using Quorvin.Model.Enum;

namespace Quorvin.SuccessCardGame;

/// Explains why cards can't be played, or not together.
public static class MissingCards
{
    /// A short reason why a card can't be added to the selected ones.
    public static string WhyApart(ISuccessPlanningCard card, ISuccessPlanningCard first, int chosen)
    {
        if (IsPractice(card) && first.Conditions.Any(limit => limit.Condition == SuccessCardConditionEnum.BatchUpperCount && chosen > limit.value))
            return Localize.I.Get("SuccessApartFull");
        return Localize.I.Get(IsPractice(card) || IsPractice(first) ? "SuccessApartColor" : "SuccessApartOneADay");
    }

    /// What is missing for a card that suits the selected ones.
    /// <param name="chosen">How many selected cards it can be combined with.</param>
    public static string TooFew(ISuccessPlanningCard card, int chosen) => WrongDay(card, "SuccessApartPartners")
        ?? Localize.I.Format("SuccessApartTooFew", Math.Max(1, LimitOf(card, SuccessCardConditionEnum.BatchLowerCount) - chosen));

    static bool IsPractice(ISuccessPlanningCard card) => card.TrainingCard || card.SpecialPracticeCard;

    /// What has to be added before the cards can be played.
    /// <param name="others">How many other cards are selected.</param>
    public static string ToAdd(ISuccessPlanningCard first, int others)
    {
        int needed = Math.Max(1, LimitOf(first, SuccessCardConditionEnum.BatchLowerCount));
        var color = (Element)(LimitOf(first, SuccessCardConditionEnum.BatchPlayGroup) - 1);
        if (color is >= Element.Flower and <= Element.Moon)
            return Localize.I.Format("SuccessAddColor", Math.Max(1, needed - others), color.GetAttributeDescription());
        return needed == 1 ? Localize.I.Get("SuccessAddPractice") : Localize.I.Format("SuccessAddCards", Math.Max(1, needed - others));
    }

    /// Why no card in the hand can help.
    public static string WhyNotToday(ISuccessPlanningCard first) =>
        WrongDay(first, "SuccessNeedsPartners") ?? Localize.I.Get("SuccessNeedsOtherCards");

    // Null when other cards could help.
    static string? WrongDay(ISuccessPlanningCard card, string fewPartners)
    {
        var (partners, there) = (LimitOf(card, SuccessCardConditionEnum.PartnerCountLowerLimit), SuccessCardManager.I.GetPartnerNow().Count);
        if (there < partners) return Localize.I.Format(fewPartners, partners, there);
        return SuccessCardManager.I.RemainTurnThisSection < LimitOf(card, SuccessCardConditionEnum.RemainTurnLowerLimit)
            ? Localize.I.Get("SuccessTooLate") : null;
    }

    static int LimitOf(ISuccessPlanningCard card, SuccessCardConditionEnum kind) =>
        card.Conditions.Where(condition => condition.Condition == kind).Select(condition => condition.value).DefaultIfEmpty().Max();
}
