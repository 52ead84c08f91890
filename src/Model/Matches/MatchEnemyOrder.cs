namespace Quorvin.Model;

public partial class MatchEnemyOrder
{
    public MatchDetailOrder? order;
}
