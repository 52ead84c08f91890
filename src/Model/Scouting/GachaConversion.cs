namespace Quorvin.Model;

/// The scout points of one kind that the player has.
public class GachaConversion
{
    public uint pointId;
    public uint point;
    public string title = "";
    public int highestPoint;
    public uint price; // of a player
    public ulong endAt; // Unix seconds

    public string Progress => $"{point:N0}/{price:N0}";

    /// Of what a player takes.
    public float Share => price > 0 ? Math.Min(1, (float)point / price) : 0;

    public DateTime EndAt => TimeUtil.FromUnixTime((long)endAt);

    /// More points could not be kept.
    public bool CanConversion() => point >= highestPoint;
}
