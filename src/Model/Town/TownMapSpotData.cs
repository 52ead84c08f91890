using Quorvin.TownMap;

namespace Quorvin.Scene;

/// A place in town.
public sealed class TownMapSpotData
{
    public int id;
    public string title = "";
    public string description = "";
    public SpotTransferType transferSpot;
    public string transferSpotPath = ""; // the room, spot or screen behind it
    public List<TimePeriod> timePeriods = []; // empty: always open
}
