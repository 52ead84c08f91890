namespace Quorvin.Model;

/// The scout points of one kind that the player has.
public class GachaConversion
{
    public uint pointId;
    public uint point;
    public string title = "";
    public int highestPoint;
    public ulong endAt; // Unix seconds

    public DateTime EndAt => TimeUtil.FromUnixTime((long)endAt);

    /// More points could not be kept.
    public bool CanConversion() => point >= highestPoint;
}
