namespace Quorvin.Model;

/// A record with an expiry time.
public abstract class PlayerRecord
{
    public long expireAt = long.MaxValue;

    public abstract uint Id { get; }

    public bool IsExpired => expireAt < TimeManager.ClientTimeStamp;

    public void SetExpired() => expireAt = 0;
}
