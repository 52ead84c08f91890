/*
 * Holds the period of an adventure in Unix seconds and finds its master row by id.
 */
namespace Quorvin.Model;

public class Adventure
{
    public int adventureId;
    public ulong startAt;
    public ulong endAt;
    public bool isPlaying;

    public DateTime StartAt => TimeUtil.FromUnixTime((long)startAt);
    public DateTime EndAt => TimeUtil.FromUnixTime((long)endAt);
    /// <summary>
    /// The start is included, the end is not. One clock reading serves both comparisons.
    /// </summary>
    public bool InHolding => TimeManager.Now is var now && StartAt <= now && now < EndAt;
    public Master.Adventure? MasterAdventure => Manager.Master.Adventure.Get(adventureId);
}
