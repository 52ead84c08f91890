/*
 * Joins the master data of a map with the state of its squares on this journey. The constructor
 * looks up the map, wraps each info in a PlayerAdventureSquare and links the squares into a graph;
 * Update then refreshes them in place.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The current map of the company.
public sealed class PlayerAdventureMap
{
    public AdventureMap? MasterMap { get; }
    public IReadOnlyList<AdventureSquare> MasterAdventureSquares { get; }
    public List<PlayerAdventureSquare> PlayerAdventureSquareList { get; }

    public int MapId => MasterMap?.id ?? 0;

    /// Starts at 1.
    public int OrderNumber => MasterMap?.orderNumber ?? 0;

    public PlayerAdventureMap(int currentAdventureMapId, List<AdventureSquaresInfo> squaresInfoList)
    {
        MasterMap = Manager.Master.AdventureMap.Get(currentAdventureMapId);
        MasterAdventureSquares = Manager.Master.AdventureSquare.GetSquaresByMapId(currentAdventureMapId);
        PlayerAdventureSquareList = squaresInfoList.ConvertAll(info => new PlayerAdventureSquare(info));
        // A second pass, because a square may lead to one that comes later in the list.
        // Destinations missing from the list are left out.
        foreach (var square in PlayerAdventureSquareList)
            if (square.NextSquareIds is { Length: > 0 } next) square.NextSquareList = PlayerAdventureSquareList.FindAll(other => next.Contains(other.Id));
    }

    /// <summary>
    /// Keeps the square objects, so the links between them stay valid. Infos for squares that
    /// aren't on this map are ignored.
    /// </summary>
    public void Update(List<AdventureSquaresInfo> squaresInfoList)
    {
        foreach (var info in squaresInfoList) PlayerAdventureSquareList.Find(square => square.Id == info.adventureSquareId)?.Update(info);
    }
}
