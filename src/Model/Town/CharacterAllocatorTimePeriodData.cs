namespace Quorvin.TownMap;

/// Who stands where at one time of the day.
public sealed class CharacterAllocatorTimePeriodData
{
    public TimePeriod TimePeriod;
    public List<CharacterAllocatorSpotData> SpotDataList = [];

    public CharacterAllocatorSpotData GetBySpot(int spotId) => SpotDataList.Find(data => data.SpotId == spotId) ?? new() { SpotId = spotId };
}
