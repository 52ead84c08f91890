namespace Quorvin.LocalServer;

/// The current journey.
public sealed class Journey
{
    public const int MostSpirits = 5;

    public AdventureInfo resource = new();
    public List<FirstScoutInfo> firstScouts = []; // until the departure
    public List<AdventureCharacterInfo> company = [];
    public List<AdventureSquaresInfo> squares = []; // of the current map
    public int square; // 0 at the start of a map
    public List<int> schools = []; // all opponents so far; the last one is the current one
    public int strength; // of the current opponent
    public int seed; // for the match against her
    public int wins;
    public int defeats;

    public bool IsUnderWay => squares.Count > 0;

    /// The company's square. Null at the start of a map.
    public AdventureSquaresInfo? Current => squares.Find(place => place.adventureSquareId == square);

    public bool HasTool(int id) => resource.items.Exists(thing => thing.Tool?.id == id);

    /// Adds points, spirits, or a tool.
    public void Gain(AdventureItemInfo thing)
    {
        GiftableTypeHelper.Parse(thing.resourceType, out var type, out int kind);
        if (type != GiftableType.Adventure) Pack(thing.resourceType, thing.resourceId, thing.amount);
        else if (kind == (int)AdventureResourceType.Point) resource.point += thing.amount;
        else resource.trustPoint = Math.Min(MostSpirits, resource.trustPoint + thing.amount);
    }

    /// A negative amount removes tools.
    public void Pack(string type, int id, int amount)
    {
        var stack = resource.items.Find(thing => thing.resourceType == type && thing.resourceId == id);
        if (stack == null) resource.items.Add(stack = new() { resourceType = type, resourceId = id });
        stack.amount += amount;
        resource.items.RemoveAll(thing => thing.amount <= 0);
    }
}
