using Quorvin.Model;

namespace Quorvin.Scene;

/// What the player has of the tickets that a draw costs.
public sealed class ScoutContentTicket : Component
{
    [Layout] readonly Image ticketIcon = null!;
    [Layout] readonly Text ticketTitle = null!, ticketAmount = null!;

    /// <param name="way">Null where no tickets are taken.</param>
    public void Show(GachaVariation? way)
    {
        var ticket = way is { resourceType: GachaVariation.ResourceType.GachaTicket } ? Master.ItemGachaTicket.Get(way.resourceId) : null;
        Object.Active = ticket != null;
        if (ticket == null) return;
        ticketIcon.Picture = IconAtlasManager.I.GetItemIcon(ticket.overrideImagePath);
        ticketTitle.Value = ticket.title;
        ticketAmount.Value = $"{way!.HeldTickets}";
    }
}
