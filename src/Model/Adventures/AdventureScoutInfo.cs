namespace Quorvin.Model;

/// The girl who joins the team for an offer.
public class AdventureScoutInfo
{
    public int adventureSquareContentId;
    public ulong userCharacterId;
}
