namespace Quorvin.Model;

public class MatchInningScore
{
    public List<int>? top; // null until the first half has begun
    public List<int>? bottom;
}
