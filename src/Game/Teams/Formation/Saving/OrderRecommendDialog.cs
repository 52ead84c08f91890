/*
 * Closes with one OrderRecommendEnum value per button. OnCreated ties each button to its kind
 * through Bind, and Footer starts the matching calculation from the result.
 */
namespace Quorvin.Dialog;

/// Chooses what the game considers most when it proposes a line-up.
public sealed class OrderRecommendDialog : DialogBase<OrderRecommendDialog, int, OrderRecommendEnum>
{
    [Layout] readonly Button closeButton = null!, balanceButton = null!, conditionButton = null!;
    [Layout] readonly Button flowerButton = null!, butterflyButton = null!, windButton = null!, moonButton = null!;

    protected override void OnCreated()
    {
        Bind(closeButton, OrderRecommendEnum.None);
        Bind(balanceButton, OrderRecommendEnum.Balance);
        Bind(conditionButton, OrderRecommendEnum.Condition);
        Bind(flowerButton, OrderRecommendEnum.Flower);
        Bind(butterflyButton, OrderRecommendEnum.Butterfly);
        Bind(windButton, OrderRecommendEnum.Wind);
        Bind(moonButton, OrderRecommendEnum.Moon);
    }

    void Bind(Button button, OrderRecommendEnum kind) => button.OnOneClick(() => Close(kind));

    /// <summary>
    /// Going back answers None like the close button, which Footer ignores, so the line-up stays as
    /// it was.
    /// </summary>
    protected override void OnBackEvent() => Close(OrderRecommendEnum.None);
}
