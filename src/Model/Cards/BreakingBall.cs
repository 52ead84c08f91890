namespace Quorvin.Model;

public class BreakingBall
{
    public int breakingBallId;
    public int level;
    public bool skilled; // her out pitch
}
