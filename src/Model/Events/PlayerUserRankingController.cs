namespace Quorvin.Model;

public class PlayerUserRankingController : IndexedPlayerModelController<UserRanking>
{
    /// A ticket may have come in: the server is asked again.
    public void SetExpired()
    {
        foreach (var standing in this) standing.SetExpired();
    }
}
