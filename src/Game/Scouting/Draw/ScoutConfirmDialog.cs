/*
 * Shows what a draw costs and what the player holds, and answers true only through scoutButton.
 * Show stores the argument and calls Refresh; the watch on the user calls Refresh as well, so a
 * purchase made meanwhile updates texts and buttons. Refresh chooses between tickets and gems, and
 * ends with ShowTies, which tells how the draw changes the ties. The draw itself is made by
 * ScoutConfirmProxy after the answer.
 */
namespace Quorvin.Dialog;

/// Asks for a confirmation before gems or tickets are spent on a draw. True to draw.
public sealed class ScoutConfirmDialog : DialogBase<ScoutConfirmDialog, ScoutConfirmDialog.Argument, bool>
{
    public sealed record Argument(Gacha gacha, GachaVariation gachaVariation);

    /// <summary>
    /// Null until Show has run.
    /// </summary>
    Argument? argument;

    [Layout] readonly Text gachaName = null!, message = null!, alert = null!, balance = null!, balanceLabel = null!,
        pointAmount = null!;
    [Layout] readonly Image balanceIcon = null!;
    [Layout] readonly SceneObject pointConversionRoot = null!;
    [Layout] readonly Button scoutButton = null!, cancelButton = null!, purchaseButton = null!, actOnSpecifiedCommercialTransactionsButton = null!;

    protected override void OnCreated()
    {
        scoutButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
        purchaseButton.OnOneClick(StarTexts.Buy);
        actOnSpecifiedCommercialTransactionsButton.OnOneClick(TellTerms);
        // The number of gems may change while the dialog is open.
        Watch(() => Player.User.User, _ => Refresh());
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        Refresh();
    }

    void Refresh()
    {
        // The pattern fails on null, so a call from the watch before Show, or without a user,
        // changes nothing.
        if (argument is not var (gacha, way) || Player.User.User is not { } user) return;
        gachaName.Value = gacha.title.SpaceToNbsp();
        int price = way.discountedResourceAmount;
        string pink = CommonUtil.ConvertToColorCode(TextSetting.I.GetFontColorSetting(TextSetting.FontColor.Pink)!.color);
        // Null stands for gems in the lines below.
        var ticket = way.resourceType == GachaVariation.ResourceType.GachaTicket ? Master.ItemGachaTicket.Get(way.resourceId) : null;
        if (ticket != null) (balanceIcon.Picture, balanceLabel.Value) = (IconAtlasManager.I.GetItemIcon(ticket.overrideImagePath), ticket.title);
        message.Value = ticket != null ? Localize.I.Format("ConfirmUseTicketMessageFormScout", ticket.title, way.GetButtonText(), pink, price)
            : Localize.I.Format("ConfirmUseStarMessageFormScout", pink, price, way.GetButtonText());
        bool enough = way.IsAffordable;
        int held = ticket != null ? way.HeldTickets : user.Star;
        // With 500 held and a price of 300 this reads 500 → 200. If it isn't enough, only the
        // amount held appears, so a negative rest is never shown.
        balance.Value = enough ? $"{held} → {held - price}" : $"{held}";
        scoutButton.Object.Active = enough;
        // Only gems can be bought from here. With too few tickets neither this button nor
        // scoutButton is active, and the alert gives the reason.
        purchaseButton.Object.Active = !enough && ticket == null;
        actOnSpecifiedCommercialTransactionsButton.Object.Active = ticket == null;
        alert.Value = enough ? "" : Localize.I.Get(ticket != null ? "ScoutNoTicket" : "ShortageStarMessage");
        ShowTies(gacha, way);
    }

    void TellTerms()
    {
        var (gacha, way) = argument!;
        // The term is passed only if EndsWithinYear holds; otherwise it stays null.
        ActOnSpecifiedCommercialTransactionsDialog.Open(new()
        {
            amountOfServicesProvided = Localize.I.Format("ActOnSpecifiedCommercialTransactions12_6ScoutConfirmAmountOfServicesProvided", gacha.title,
                way.GetButtonText()),
            sellingPrice = way.discountedResourceAmount,
            termOfService = gacha.EndsWithinYear() ? new(gacha.startAt, gacha.endAt) : null,
        });
    }

    // At the limit, a draw brings no more ties. A draw that begins below the limit brings all of its ties.
    void ShowTies(Gacha gacha, GachaVariation way)
    {
        var ties = gacha.GetConversion();
        pointConversionRoot.Active = ties != null;
        // A scouting without a conversion has no ties to tell of, and the whole section is hidden.
        if (ties == null) return;
        // The text gets the ties before and after the draw: 95 with a pack of 10 gives 95 and 105.
        // Once CanConversion holds, both numbers are the same.
        pointAmount.Value = Localize.I.Format("ScoutConversionPointConfirm", ties.point,
            ties.CanConversion() ? ties.point : ties.point + way.packCount, ties.price);
    }
}
