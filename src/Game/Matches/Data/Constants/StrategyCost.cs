namespace Quorvin.Match.Data.Constants;

public sealed class StrategyCost
{
    public int initial;
    public int max;
    public int recoveryPreInning;
    public int late, moreWhenLate; // from that inning on so much more comes back
}
