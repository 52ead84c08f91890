namespace Quorvin.Match.Data.Constants;

public sealed class StrategyCost
{
    public int initial;
    public int max;
    public int recoveryPreInning;
    public int timesForLast; // so much more comes back before the last inning
    public int eachOfLast; // comes with each of its batters
}
