using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// What a lesson costs, and what of it the player has. What is missing is red.
public sealed class PriceHave : Component
{
    public void Set(IReadOnlyList<SkillFormula> prices)
    {
        if (prices.Count > Object.Children.Count) Log.Warning($"There are {prices.Count} prices, but only {Object.Children.Count} are shown");
        foreach (var (i, item) in Object.Children.Index())
        {
            item.Active = i < prices.Count;
            if (i < prices.Count) Show(item, prices[i]);
        }
    }

    static void Show(SceneObject item, SkillFormula price)
    {
        var (type, id, amount) = (price.consumableType, price.consumableId, price.consumableAmount);
        bool isEnough = GiftableTypeHelper.IsEnough(type, id, amount);
        item.Get<GiftableObjectIconWithObtainingRoute>()!.Set(type, id, isActiveLackAnimation: !isEnough);
        var have = item.Find<Text>("have");
        have.Value = Localize.I.Format("LessonHeld", GiftableTypeHelper.GetAmount(type, id));
        have.Colour = Theme.Colour(isEnough ? "ink.textSoft" : "danger.text");
        item.Find<Text>("need").Value = $"{amount:N0}";
    }
}
