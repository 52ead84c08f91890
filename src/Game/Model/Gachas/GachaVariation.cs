/*
 * Describes one draw option: its kind, what it costs and its limits. Both drawLimits and
 * loopDiscounts may be null.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// One way to draw.
public partial class GachaVariation
{
    /// <summary>
    /// Read through GameJson, a name that is missing here becomes Single, the member with value 0.
    /// </summary>
    public enum GachaVariationType { Single, Multiple, Daily, Ticket, Ticket1, Ticket2, SelectableTicket, ComebackTicket }

    public enum ResourceType { Star, GachaTicket }

    public int id;
    public GachaVariationType type;
    public string description = "";
    public bool isFixedSr;
    public ResourceType resourceType;
    public int resourceId;
    public bool purchasedStarOnly;
    public int packCount;
    [JsonPropertyName("currentDiscount")] public int discountedResourceAmount; // what is paid now; 0 for a free draw
    public GachaDrawLimit? drawLimits;
    public LoopDiscount? loopDiscounts;
    public int resourceAmount;
}
