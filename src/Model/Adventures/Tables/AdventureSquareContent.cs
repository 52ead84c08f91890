/*
 * Turns the type text of a square's content into a category and serves the rows by id. Id 0 stands
 * for the start square, which has no row.
 */
namespace Quorvin.Model.Master;

/// The possible contents of a square.
[MasterTable("adventure_square_contents")]
public class AdventureSquareContent : MasterRecord
{
    /// <summary>
    /// Must stay the same for Start and SquareCategory: one writes this prefix, the other reads it.
    /// </summary>
    const string Kind = "Adventure::Square::Content::";

    public string type = "";
    public int value1; // the skit, the opponent's strength in percent, the rewards, the ending, or a condition
    public int value2;
    public int value3;
    public string matchDescription = "";

    /// <summary>
    /// A type that can't be read throws here instead of passing Unknown on to callers.
    /// </summary>
    public AdventureSquareCategory SquareCategory => EnumNames.Read(type, Kind, AdventureSquareCategory.Unknown) is not AdventureSquareCategory.Unknown
        and var category
        ? category : throw new ArgumentOutOfRangeException(nameof(type), type, null);

    public string MatchDescription => SquareCategory == AdventureSquareCategory.Match ? matchDescription : "";

    internal static AdventureSquareContent Start => new() { type = $"{Kind}{AdventureSquareCategory.Start}" };
}

public class MasterAdventureSquareContentController : Table<AdventureSquareContent>
{
    /// <summary>
    /// Each call with 0 builds a new object, so don't compare it by reference.
    /// </summary>
    public new AdventureSquareContent? Get(int id) => id == 0 ? AdventureSquareContent.Start : base.Get(id);
}
