namespace Quorvin.LocalServer;

/// The journey that is on.
public sealed class Journey
{
    public const int MostSpirits = 5;

    public AdventureInfo resource = new();
    public List<FirstScoutInfo> firstScouts = []; // until the company sets out
    public List<AdventureCharacterInfo> company = [];
    public List<AdventureSquaresInfo> squares = []; // of the map
    public int square; // 0 at the start of the map
    public List<int> schools = []; // the opponents so far; the last one waits
    public int strength; // hers
    public int seed; // of the match against her
    public int wins;
    public int defeats;

    public bool IsUnderWay => squares.Count > 0;

    /// Where the company is. Nothing at the start of a map.
    public AdventureSquaresInfo? Current => squares.Find(place => place.adventureSquareId == square);

    public bool HasTool(int id) => resource.items.Exists(thing => thing.Tool?.id == id);

    /// Points, spirits, or something for the pack.
    public void Gain(AdventureItemInfo thing)
    {
        GiftableTypeHelper.Parse(thing.resourceType, out var type, out int kind);
        if (type != GiftableType.Adventure) Pack(thing.resourceType, thing.resourceId, thing.amount);
        else if (kind == (int)AdventureResourceType.Point) resource.point += thing.amount;
        else resource.trustPoint = Math.Min(MostSpirits, resource.trustPoint + thing.amount);
    }

    /// Less with a negative amount.
    public void Pack(string type, int id, int amount)
    {
        var stack = resource.items.Find(thing => thing.resourceType == type && thing.resourceId == id);
        if (stack == null) resource.items.Add(stack = new() { resourceType = type, resourceId = id });
        stack.amount += amount;
        resource.items.RemoveAll(thing => thing.amount <= 0);
    }
}
