/*
 * Fills one row of the list of schools. AssortmentSchoolsDialog calls SetSisterSchool whenever the
 * list shows a row, and passes its own Close as invite, so a tap on the draw button answers the
 * dialog with this school. The handlers are attached once and read the fields when tapped, so a
 * row can be given another school.
 */
using Quorvin.Card;
using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Scene;

/// A school with its dream nine. A tap shows their details.
public sealed class SisterSchoolOrderPart : Component
{
    FriendshipOrder? order;
    Action<FriendshipOrder>? invite;

    [Layout] readonly Text schoolName = null!, userName = null!;
    [Layout] readonly Image[] thumbnails = [];
    [Layout] readonly Button gachaButton = null!, lineup = null!;

    protected override void OnCreated()
    {
        gachaButton.OnOneClick(() => invite?.Invoke(order!));
        lineup.OnOneClick(ShowNine);
    }

    public void SetSisterSchool(FriendshipOrder order, Action<FriendshipOrder> invite)
    {
        (this.order, this.invite) = (order, invite);
        (schoolName.Value, userName.Value) = (order.FullSchoolName, order.userName);
        // Sorts by orderNum rather than relying on the order received, and drops girls beyond the
        // last thumbnail.
        foreach (var (i, girl) in order.characterDatas.OrderBy(girl => girl.orderNum).Take(thumbnails.Length).Index())
            thumbnails[i].Picture = Master.Character.Get(girl.characterId) is { } card ? CardPictures.Of(card, view: CardView.Head) : null;
    }

    void ShowNine()
    {
        // Asks the server for the full cards, since the row uses only the ids of the girls.
        var request = new AssortmentOrderFriendshipDetailTask(order!.friendId);
        string odds = Localize.I.Format("AssortmentOdds", SharedConstants.I.assortmentOrder.lotteryProbability);
        NetworkManager.I.Connect(new(request)
        {
            OnSuccess = () =>
                ScoutPickupDialog.Open(new ScoutPickupDialog.Argument(odds,
                    [.. request.Results!.assortmentOrder[0].characters.Select(girl => girl.GetCharacter()!)], maxMode: true)),
        });
    }
}
