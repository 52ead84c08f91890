namespace Quorvin.Model;

public class PlayerUserRankingController : IndexedPlayerModelController<UserRanking>
{
    /// The player may have received a ticket, so the data has to be loaded again.
    public void SetExpired()
    {
        foreach (var standing in this) standing.SetExpired();
    }
}
