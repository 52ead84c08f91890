/*
 * Lists the offers for one kind of ties and carries out exchanges. Show empties the list and
 * requests the offers, and the list then asks for its rows by index. A click in a row leads
 * through Ask, which wants a yes, to Exchange, whose response updates the held amount and the
 * rows. The current conversion is shared by these steps: prices are checked against its points,
 * and its pointId goes into each request.
 */
using R3;

namespace Quorvin.Dialog;

/// The girls who can be exchanged for ties of one kind. After the end of a scouting theme, the dialog
/// stays open until no ties are left: they are exchanged or converted to souvenirs.
public sealed class ScoutPointExchangeLineupDialog : DialogBase<ScoutPointExchangeLineupDialog, ScoutPointExchangeLineupDialog.Argument, bool>
{
    public sealed record Argument(GachaConversion conversion, bool isExpired = false);

    GachaConversion conversion = new();
    /// <summary>
    /// In the order of the rows, since OnShow looks offers up by index. An offer with a totalCount
    /// of 0 never counts as used up, while one with 3 of 3 bought is sorted to the end.
    /// </summary>
    List<PointConversion> offers = [];
    bool isExpired;

    [Layout] readonly Text titleText = null!, warningText = null!;
    [Layout] readonly SceneObject held = null!;
    [Layout] readonly ScrollListPool list = null!;
    [Layout] readonly Button closeBelow = null!, convertButton = null!;

    protected override void OnCreated()
    {
        list.OnShow += (index, row) =>
        {
            var item = row.Get<ScoutPointExchangeItem>()!;
            // Assigned rather than added, so a row that is shown again still asks only once per
            // click.
            item.OnExchange = Ask;
            item.Set(offers[index], conversion.point);
        };
        closeBelow.OnOneClick(() => Close(true));
        convertButton.OnOneClick(Convert);
    }

    protected override void OnBackEvent()
    {
        // While the close button is hidden, going back does nothing, so expired ties can't be left
        // behind this way.
        if (closeBelow.Object.Active) Close(true);
    }

    public override void Show(Argument argument)
    {
        (conversion, isExpired) = argument;
        titleText.Value = conversion.title;
        warningText.Value = isExpired ? Localize.I.Format("ScoutExchangeSelectMessage", conversion.title, conversion.EndAt)
            : ScoutTies.EndsSometime(conversion) ? Localize.I.Format("ScoutExchangePeriodWarningMessage", conversion.EndAt) : Localize.I.Get("ScoutTiesHint");
        // Clears the rows of an earlier call, which would otherwise stay visible until the
        // response arrives.
        offers = [];
        list.SetItemCount(0);
        ShowHeld();
        var request = new GachaPointConversionsListTask(conversion.pointId);
        NetworkManager.I.Connect(new(request)
        {
            OnSuccess = () =>
            {
                // Girls who are no longer available come last.
                offers = [.. request.Conversions!.pointConversions.OrderBy(offer => offer.totalCount > 0 && offer.boughtCount >= offer.totalCount)
                    .ThenByDescending(offer => offer.priority)];
                list.SetItemCount(offers.Count);
            },
        });
    }

    /// <summary>
    /// Shows exactly one of the two buttons. Expired with 12 ties left, only converting is offered;
    /// at 0 ties, or before the end, only closing.
    /// </summary>
    void ShowHeld()
    {
        held.Find<Text>("amount").Value = $"{conversion.point:N0}";
        convertButton.Object.Active = isExpired && conversion.point > 0;
        closeBelow.Object.Active = !convertButton.Object.Active;
    }

    void Ask(PointConversion offer)
    {
        var card = Master.Character.Get(offer.characterId)!;
        string question = Localize.I.Format("ScoutMeetHerConfirm", card.GetCharacterProfile()?.FullName ?? "", offer.resourceAmount)
            + "\n" + Localize.I.Format("ScoutMeetHerAmounts", conversion.title, conversion.point, conversion.point - offer.resourceAmount, HeldOf(card.id));
        OkCancelDialog.ShowYesNoDialog(conversion.title, question).Where(yes => yes).Subscribe(_ => Exchange(offer));
    }

    static int HeldOf(int card) => Player.Character.Characters.Count(girl => girl.characterId == card);

    void Exchange(PointConversion offer)
    {
        var request = new GachaPointConversionsTask(conversion.pointId, offer.id, 1);
        NetworkManager.I.Connect(new(request, new CharacterMaterialsTask())
        {
            OnSuccess = () =>
            {
                // Must come before the two calls below, which read the new points from it. Without
                // a conversion in the response, the old one is kept.
                conversion = request.ResponseData!.conversion ?? conversion;
                ShowHeld();
                list.Refresh(resetPosition: false);
                if (request.ConvertedCharacters is [var girl, ..])
                    ScoutWelcomeAnimationDialog.Ask(girl,
                        _ => ExchangeItemResultDialog.Open(new(girl.ProfileMaster?.FullName ?? "", HeldOf(girl.characterId),
                            $"{GiftableType.Character}", girl.characterId) { Joined = [girl] }));
            },
        });
    }

    /// <summary>
    /// Closes only after a successful conversion. A no leaves the dialog open.
    /// </summary>
    void Convert() => ScoutTies.AskToConvert(conversion, () => Close(true));
}
