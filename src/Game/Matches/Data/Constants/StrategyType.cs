namespace Quorvin.Match.Data.Constants;

/// The codes for whom an order is for.
public sealed class StrategyType
{
    public int hitter;
    public int pitcher;
    public int firstRunner;
    public int secondRunner;
    public int thirdRunner;
    public int allRunner;
    public int defence;
    public int infielder;
    public int outfielder;
    public int catcher;
    public int all;
}
