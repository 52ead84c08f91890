/*
 * Wraps the list of ranking states, which starts out empty rather than null.
 */
namespace Quorvin.Model;

public class Rankings
{
    public List<RankingStatus> rankings = [];
}
