/*
 * Offers the current lineup, lets the player select one card and buys it. Open rebuilds the list
 * and slides the panel in; a tap on an offer goes through Select, which updates the details and
 * the buy button. Buy asks the manager, and only a successful purchase hides the panel and raises
 * the event. The selection lasts until the next Refresh.
 */
using System.Numerics;
using Quorvin.Success;

namespace Quorvin.SuccessCardGame.UI;

/// Sells cards for practice points, one per day.
public sealed class SuccessCardShop : Component
{
    const float SlideTime = 0.15f;

    [Layout] readonly SuccessCardProductInformation productInfo = null!;
    [Layout] readonly SuccessCardScoreDisplay cardScore = null!;
    [Layout] readonly Button buyButton = null!, closeButton = null!, freeTapZone = null!, historyButton = null!;
    [Layout] readonly Rect baseRect = null!;
    [Layout] readonly SceneObject products = null!;
    [Layout] readonly ChoiceSuccessShopProduct product = null!;
    [Layout] readonly Text warningTextForPurchased = null!, noSelectText = null!;

    ChoiceSuccessShopProduct? selected;
    Vector2 openPlace;

    static SuccessCardManager Cards => SuccessCardManager.I;
    static SuccessCardScore Purse => Cards.GameScore.CardScore;

    /// Raised when a card was bought.
    public Action? OnClickBuyButtonEvent { get; set; }

    protected override void OnCreated()
    {
        // Kept before anything moves the panel, because both ends of the slide are derived from
        // it.
        openPlace = baseRect.Position;
        buyButton.OnOneClick(Buy);
        closeButton.OnOneClick(Close);
        freeTapZone.OnOneClick(Close);
        historyButton.OnOneClick(() => SuccessCardShopHistoryDialog.Open());
    }

    public void Open()
    {
        Object.Active = true;
        Refresh();
        // A closing slide may still be running, and its last step would switch the reopened panel
        // off.
        baseRect.Object.KillTweens();
        baseRect.Position = ClosedPlace;
        baseRect.MoveTo(openPlace, SlideTime);
    }

    public void Close()
    {
        if (!Object.Active) return;
        baseRect.Object.KillTweens();
        // The panel stays active until the slide ends, so it remains visible on its way out.
        baseRect.MoveTo(ClosedPlace, SlideTime).Then(() => Object.Active = false);
    }

    /// <summary>
    /// Two widths to the left: an open X of 30 and a width of 400 give -770.
    /// </summary>
    Vector2 ClosedPlace => openPlace - new Vector2(2 * baseRect.Width, 0);

    void Refresh()
    {
        // The old selection must go, as its object is destroyed with the other offers below.
        selected = null;
        products.DestroyChildren();
        foreach (var offer in Cards.ShopLineup?.Lineup ?? [])
            product.Object.Copy<ChoiceSuccessShopProduct>(products).Init(offer, Purse, Select);
        cardScore.UpdateToSuccessCardScore(Purse);
        productInfo.Clear();
        ShowState();
    }

    void Select(ChoiceSuccessShopProduct chosen)
    {
        // The frame of the previous offer is cleared before the new one is set, so tapping the
        // same offer twice leaves it selected.
        selected?.IsSelected = false;
        selected = chosen;
        chosen.IsSelected = true;
        productInfo.Show(chosen.Model.CardModel, Purse);
        ShowState();
    }

    void ShowState()
    {
        // The button needs both a selection and a purchase still open today. When the points are
        // too few it stays visible, but is given a reason.
        buyButton.Object.Active = selected != null && Cards.Buyable;
        if (selected != null) buyButton.OpenUnless(Purse.IsEnoughOf(selected.Model.CardModel.Price) ? null : "NotEnoughOfThese");
        noSelectText.Value = Localize.I.Get(Cards.Buyable ? "SuccessShopChoose" : "SuccessShopSoldToday");
        warningTextForPurchased.Value = Cards.Buyable ? Localize.I.Format("SuccessShopOncePerDay", Cards.DaysLeft, Cards.PlaysOfNext)
            : Localize.I.Get("SuccessShopSoldToday");
    }

    void Buy()
    {
        if (selected == null) return;
        bool bought = false;
        // Two results count here: Play returning false leaves everything as it is, while a refused
        // purchase rebuilds the offers from the current lineup.
        if (!SuccessManager.Play(() => bought = Cards.Buy(selected.Model.Index))) return;
        if (!bought)
        {
            Refresh();
            return;
        }
        Object.Active = false;
        OnClickBuyButtonEvent?.Invoke();
    }
}
