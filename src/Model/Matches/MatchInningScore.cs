namespace Quorvin.Model;

public class MatchInningScore
{
    public List<int>? top; // none until the first half has begun
    public List<int>? bottom;
}
