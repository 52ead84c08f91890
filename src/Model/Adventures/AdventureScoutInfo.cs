namespace Quorvin.Model;

/// Who joins the team for an offer.
public class AdventureScoutInfo
{
    public int adventureSquareContentId;
    public ulong userCharacterId;
}
