/*
 * Stores directed roads between squares and lists the squares that one leads to.
 */
namespace Quorvin.Model.Master;

/// A road from one square to another.
[MasterTable("adventure_square_routes")]
public class AdventureSquareRoute : MasterRecord
{
    public int adventureSquareId;
    public int nextAdventureSquareId;
}

public class MasterAdventureSquareRouteController : Table<AdventureSquareRoute>
{
    /// <summary>
    /// Keyed by the starting square; a way back needs a row of its own.
    /// </summary>
    RowIndex<int, AdventureSquareRoute> Squares => field ??= new(this, row => row.adventureSquareId);

    public int[] GetDestinationListBySquareId(int squareId) => [.. Squares.All(squareId).Select(route => route.nextAdventureSquareId)];
}
