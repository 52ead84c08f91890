namespace Quorvin.Model;

/// The player's scouting ties of one kind.
public class GachaConversion
{
    public uint pointId;
    public uint point;
    public string title = "";
    public int highestPoint;
    public uint price; // per girl
    public ulong endAt; // Unix seconds

    public string Progress => $"{point:N0}/{price:N0}";

    /// The progress towards the price of one girl.
    public float Share => price > 0 ? Math.Min(1, (float)point / price) : 0;

    public DateTime EndAt => TimeUtil.FromUnixTime((long)endAt);

    /// False at the maximum number of points.
    public bool CanConversion() => point >= highestPoint;
}
