/*
 * Spreads the prices by index over the child objects that the layout already holds, and compares
 * each with what the player owns.
 */
using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// What a lesson costs.
public sealed class PriceHave : Component
{
    public void Set(IReadOnlyList<SkillFormula> prices)
    {
        if (prices.Count > Object.Children.Count) Log.Warning($"There are {prices.Count} prices, but only {Object.Children.Count} are shown");
        foreach (var (i, item) in Object.Children.Index())
        {
            // With 2 prices and 3 children the third child is hidden; a fourth price would have no
            // child and is only logged.
            item.Active = i < prices.Count;
            if (i < prices.Count) Show(item, prices[i]);
        }
    }

    static void Show(SceneObject item, SkillFormula price)
    {
        var (type, id, amount) = (price.consumableType, price.consumableId, price.consumableAmount);
        int owned = GiftableTypeHelper.GetAmount(type, id);
        item.Get<GiftableObjectIconWithObtainingRoute>()!.Set(type, id, isActiveLackAnimation: owned < amount);
        item.Find<Text>("amount").Value = NeededAmount.Write(owned, amount);
    }
}
