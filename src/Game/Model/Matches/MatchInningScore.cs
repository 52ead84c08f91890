/*
 * Keeps the scores of top and bottom halves in separate lists.
 */
namespace Quorvin.Model;

public class MatchInningScore
{
    public List<int> top = [];
    public List<int> bottom = [];
}
