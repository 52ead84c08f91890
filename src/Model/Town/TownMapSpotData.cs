using Quorvin.TownMap;

namespace Quorvin.Scene;

/// A place in town.
public sealed class TownMapSpotData
{
    public int id;
    public string title = ""; // the key of its name
    public string picture = ""; // a file of art/ui/backgrounds
    public string description = "";
    public SpotTransferType transferSpot;
    public string transferSpotPath = ""; // the room, spot or screen behind it
    public List<TimePeriod> timePeriods = []; // empty: always open

    public string Title => Localize.I.Get(title);
    public Picture? Picture => Picture.Find($"ui/backgrounds/{picture}");
}
