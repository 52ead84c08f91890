/*
 * Reads the state of the scarecrow event from the first entry of the loaded list.
 */
namespace Quorvin.Model;

public class PlayerScarecrowController : PlayerModelController<Scarecrows>
{
    public ScarecrowStatus? Current => Data?.scarecrows.FirstOrDefault();
    /// <summary>
    /// The start is included and the end is not; false without an entry.
    /// </summary>
    public bool Opened => Current is { } current && current.GameStartAt <= TimeManager.Now && TimeManager.Now < current.GameEndAt;
    public bool IsAggregated => Current is { isAggregated: true };
}
