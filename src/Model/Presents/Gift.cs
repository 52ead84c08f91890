namespace Quorvin.Model;

/// A present in the box, or one that was already received.
public class Gift : GiftRecord
{
    public long expireAt; // Unix seconds

    public DateTime MaxLimitDate => TimeUtil.FromUnixTime(expireAt);
}
