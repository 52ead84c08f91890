namespace Quorvin.Model;

/// What waits in the present box, or has lain there.
public class Gift : GiftRecord
{
    public long expireAt; // Unix seconds

    public DateTime MaxLimitDate => TimeUtil.FromUnixTime(expireAt);
}
