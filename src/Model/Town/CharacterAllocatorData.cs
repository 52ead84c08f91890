using System.Text.Json.Serialization;

namespace Quorvin.TownMap;

/// The positions of the girls in town on one day.
public sealed class CharacterAllocatorData
{
    public List<CharacterAllocatorTimePeriodData> AllocatorData = [];
    public DateTime EndAt; // the end of that day

    // Also true if the clock was ahead and has been corrected.
    [JsonIgnore] public bool TimeOut => EndAt != TimeManager.ToGameDate(TimeManager.Now);

    public CharacterAllocatorTimePeriodData GetByTime(TimePeriod timePeriod) =>
        AllocatorData.Find(data => data.TimePeriod == timePeriod) ?? new() { TimePeriod = timePeriod };
}
