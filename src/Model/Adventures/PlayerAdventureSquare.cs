/*
 * Combines the fixed master square with what the journey has put on it. Read copies the state from
 * an info, both on construction and on Update, and the properties derive their results from
 * Category and the content ids. A content value has a different meaning in each category, so
 * ValueOf hands it out just for the category that is asked for.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A square of the map, with its contents on this journey.
public sealed class PlayerAdventureSquare
{
    public AdventureSquare? MasterSquare { get; private set; }
    public AdventureSquareCategory Category { get; private set; }
    public int[] AdventureSquareContentIds { get; private set; } = [];
    public int UsedItemAdventureSupportId { get; private set; }
    public bool IsFinished { get; set; }
    /// <summary>
    /// Filled by PlayerAdventureMap after all its squares exist; empty for a square made on its
    /// own.
    /// </summary>
    public List<PlayerAdventureSquare> NextSquareList { get; internal set; } = [];

    public PlayerAdventureSquare(AdventureSquaresInfo info)
    {
        MasterSquare = Manager.Master.AdventureSquare.Get(info.adventureSquareId);
        Read(info);
    }

    /// Only the position is known, not the contents.
    public PlayerAdventureSquare(AdventureSquare square) => MasterSquare = square;

    /// The start of a map.
    public PlayerAdventureSquare(AdventureSquareCategory category, AdventureSquare square)
    {
        // With another category nothing is set: MasterSquare stays null, Id is 0 and Category is
        // Unknown.
        if (category == AdventureSquareCategory.Start) (Category, MasterSquare) = (category, square);
    }

    /// <summary>
    /// Looked up anew on each access, in the order of the ids. Ids without a master row are
    /// skipped.
    /// </summary>
    IEnumerable<AdventureSquareContent> Contents =>
        AdventureSquareContentIds.Select(Manager.Master.AdventureSquareContent.Get).OfType<AdventureSquareContent>();

    public int Id => MasterSquare?.id ?? 0;
    public bool IsItemUsed => UsedItemAdventureSupportId > 0;
    /// <summary>
    /// -1 when the square isn't an event or has no contents.
    /// </summary>
    public int SkitId => ValueOf(AdventureSquareCategory.Event);

    /// 0 when it leads to the next map.
    public int EndingId => ValueOf(AdventureSquareCategory.Clear);

    /// The items on the square.
    public IReadOnlyList<AdventureReward> Rewards => Manager.Master.AdventureRewardSet.GetRewards(ValueOf(AdventureSquareCategory.Reward));

    public string MatchDescription => Contents.FirstOrDefault()?.MatchDescription ?? "";

    /// <summary>
    /// One slip for each content. Null, rather than an empty list, marks a square of another
    /// category.
    /// </summary>
    public List<AdventureScoutPolicyContent>? ScoutPolicyInfo =>
        Category == AdventureSquareCategory.Scout ? [.. Contents.Select(content => new AdventureScoutPolicyContent(content))] : null;

    public int[] NextSquareIds => MasterSquare?.NextSquareIdList ?? [];

    /// Ignores data about another square.
    public void Update(AdventureSquaresInfo info)
    {
        // A square without a master row never matches, so it ignores all updates.
        if (MasterSquare?.id == info.adventureSquareId) Read(info);
    }

    void Read(AdventureSquaresInfo info)
    {
        // Text that can't be parsed becomes Unknown, which makes the derived values below fall
        // back to -1 or null.
        Category = System.Enum.TryParse(info.category, ignoreCase: true, out AdventureSquareCategory category) ? category : AdventureSquareCategory.Unknown;
        (AdventureSquareContentIds, UsedItemAdventureSupportId, IsFinished) =
            (info.adventureSquareContentIds, info.usedItemAdventureSupportId, info.isFinished);
    }

    /// <summary>
    /// Takes value1 of the first content. For an Event square whose first content has value1 = 12,
    /// SkitId is 12 while EndingId is -1.
    /// </summary>
    int ValueOf(AdventureSquareCategory category) => Category == category && Contents.FirstOrDefault() is { } content ? content.value1 : -1;
}
