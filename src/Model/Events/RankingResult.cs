namespace Quorvin.Model;

public class RankingResult
{
    public int ranked; // the player's rank
}
