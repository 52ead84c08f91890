namespace Quorvin.Match.Data.Constants;

public sealed class StrategyTiming
{
    public int beforeBaseSteal;
    public int afterBaseSteal;
    public int instance;
}
