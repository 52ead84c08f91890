namespace Quorvin.Match.Data.Constants;

public sealed class Strategy
{
    public StrategyCost cost = new();
    public StrategyTiming timing = new();
    public StrategyType type = new();
}
