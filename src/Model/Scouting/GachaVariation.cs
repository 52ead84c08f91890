using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// One kind of draw.
public class GachaVariation
{
    public enum GachaVariationType { Single, Multiple, Daily, Ticket, Ticket1, Ticket2, SelectableTicket, ComebackTicket }

    public enum ResourceType { Star, GachaTicket }

    public int id;
    public GachaVariationType type;
    public string description = "";
    public bool isFixedSr;
    public ResourceType resourceType;
    public int resourceId;
    public int packCount;
    [JsonPropertyName("currentDiscount")] public int discountedResourceAmount; // the current price; 0 for a free draw
    public GachaDrawLimit? drawLimits;
    public LoopDiscount? loopDiscounts;
    public int resourceAmount;

    /// The player chooses the girl, for gems or a ticket.
    public bool IsDraftNormal => type == GachaVariationType.SelectableTicket && resourceType == ResourceType.Star;
    public bool IsDraftTicket => type == GachaVariationType.SelectableTicket && resourceType == ResourceType.GachaTicket;

    public bool IsNormal => type is GachaVariationType.Single or GachaVariationType.Multiple or GachaVariationType.Daily || IsDraftNormal;
    public bool IsTicket => !IsNormal;
    public bool IsDrawPossible => drawLimits?.WithinDrawLimit != false;

    public bool HasDrawLimit => drawLimits != null && type != GachaVariationType.Daily && loopDiscounts == null;

    /// Some paid draws have to come before the free one.
    public bool HasRestTimesForFree => loopDiscounts is { restDrawCount: not 0, discountAmount: 0 };

    /// The player's tickets for this draw. Those that expire first are used first.
    public List<Item> Tickets => [.. Player.Item.NonExpiredItems.Where(item => item.Is(ItemType.GachaTicket, resourceId) && item.Amount > 0)
        .OrderBy(item => item.ExpireAt == 0).ThenBy(item => item.ExpireAt)];

    public int HeldTickets => Tickets.Sum(item => item.Amount);

    public bool IsAffordable => discountedResourceAmount <= (resourceType == ResourceType.GachaTicket ? HeldTickets : Player.User.User?.Star ?? 0);

    public bool IsDiscounting => discountedResourceAmount != 0 && discountedResourceAmount != resourceAmount;

    public GachaVariation With(GachaDrawLimit limits)
    {
        var limited = (GachaVariation)MemberwiseClone();
        limited.drawLimits = limits;
        return limited;
    }

    /// The same draw for a different number of girls, at one ticket each.
    public GachaVariation For(int girls)
    {
        var other = (GachaVariation)MemberwiseClone();
        other.packCount = other.resourceAmount = other.discountedResourceAmount = girls;
        return other;
    }

    public string GetButtonText() => Localize.I.Format(type switch
    {
        GachaVariationType.Daily => "DailyGachaButtonFormat",
        _ when packCount > 1 => "GachaButtonFormatMultiple",
        _ => "GachaButtonFormat",
    }, packCount);
}
