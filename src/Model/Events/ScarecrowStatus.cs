/*
 * Carries the id and the period of a scarecrow event, and converts its Unix times to DateTime at
 * each read.
 */
namespace Quorvin.Model;

public class ScarecrowStatus
{
    public uint id;
    public long gameStartAt;
    public long gameEndAt;
    public bool isAggregated;

    public DateTime GameStartAt => TimeUtil.FromUnixTime(gameStartAt);
    public DateTime GameEndAt => TimeUtil.FromUnixTime(gameEndAt);
}
