namespace Quorvin.Model;

/// The matches that others have played against the player's team.
public sealed class VisitorHistories
{
    public List<VisitorHistory> visitorMatchHistories = [];
}
