namespace Quorvin.TownMap;

/// The positions of the girls at one time of day.
public sealed class CharacterAllocatorTimePeriodData
{
    public TimePeriod TimePeriod;
    public List<CharacterAllocatorSpotData> SpotDataList = [];

    public CharacterAllocatorSpotData GetBySpot(int spotId) => SpotDataList.Find(data => data.SpotId == spotId) ?? new() { SpotId = spotId };
}
