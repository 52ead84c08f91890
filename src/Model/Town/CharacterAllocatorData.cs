using System.Text.Json.Serialization;

namespace Quorvin.TownMap;

/// Who stands where in town on one day of the game.
public sealed class CharacterAllocatorData
{
    public List<CharacterAllocatorTimePeriodData> AllocatorData = [];
    public DateTime EndAt; // that day

    // Also after a clock that was ahead has been set right.
    [JsonIgnore] public bool TimeOut => EndAt != TimeManager.ToGameDate(TimeManager.Now);

    public CharacterAllocatorTimePeriodData GetByTime(TimePeriod timePeriod) =>
        AllocatorData.Find(data => data.TimePeriod == timePeriod) ?? new() { TimePeriod = timePeriod };
}
