using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// The team that stands in the way.
public class AdventureEnemyOrderTask() : ApiTask<MatchDetail>(Get, "/adventures/squares/enemy_order")
{
    public MatchDetail? Response => Answer;
}
