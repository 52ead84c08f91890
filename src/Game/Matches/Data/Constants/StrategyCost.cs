namespace Quorvin.Match.Data.Constants;

public sealed class StrategyCost
{
    public int initial;
    public int max;
    public int recoveryPreInning;
}
