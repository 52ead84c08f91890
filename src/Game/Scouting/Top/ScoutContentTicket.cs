/*
 * Shows the ticket that a draw costs, how many of them the player holds and when the first one
 * expires. Show hides the whole object for a draw without tickets or with a ticket unknown to the
 * master data. Otherwise it keeps the draw's list in tickets, which the detail button passes to
 * the dialog at the time of the tap.
 */
namespace Quorvin.Scene;

/// The player's tickets for a draw.
public sealed class ScoutContentTicket : Component
{
    [Layout] readonly Image ticketIcon = null!;
    [Layout] readonly Text ticketTitle = null!, ticketAmount = null!, expireInformationText = null!;
    [Layout] readonly SceneObject expireInformation = null!;
    [Layout] readonly Button expireDetailButton = null!;

    List<Item> tickets = [];

    protected override void OnCreated() => expireDetailButton.OnOneClick(() => ScoutTicketExpirationInformationDialog.Open(tickets));

    /// <param name="way">Null for a draw that doesn't accept tickets.</param>
    public void Show(GachaVariation? way)
    {
        var ticket = way is { resourceType: GachaVariation.ResourceType.GachaTicket } ? Master.ItemGachaTicket.Get(way.resourceId) : null;
        Object.Active = ticket != null;
        if (ticket == null) return;
        ticketIcon.Picture = IconAtlasManager.I.GetItemIcon(ticket.overrideImagePath);
        ticketTitle.Value = ticket.title;
        tickets = way!.Tickets;
        ticketAmount.Value = $"{way.HeldTickets}";
        expireDetailButton.Interactable = tickets.Count > 0;
        // Looks only at the first ticket. An empty list doesn't match either, so tickets[0] below
        // is reached only when it exists.
        expireInformation.Active = tickets is [{ ExpireAt: > 0 }, ..];
        if (expireInformation.Active)
            expireInformationText.Value = Localize.I.Format("ScoutTicketExpirationDateWarning", $"{TimeUtil.FromUnixTime(tickets[0].ExpireAt):M/d HH:mm}");
    }
}
