using Quorvin.Seasons;
using Quorvin.TownMap;

namespace Quorvin.Scene;

/// A place in town.
public sealed class TownMapSpotData
{
    public int id;
    public string title = ""; // the text key of its name
    public string description = ""; // a text key
    public string picture = ""; // the name of a picture in art/ui/backgrounds
    public SpotTransferType transferSpot;
    public string transferSpotPath = ""; // the room, place or screen that it leads to
    public List<TimePeriod> timePeriods = []; // empty: always open

    public string Title => Localize.I.Get(title);
    public string Description => Localize.I.Get(description);
    public Picture? Picture => Picture.Find($"ui/backgrounds/{PlacePictures.Of(picture)}");

    public bool IsTransitSpot => transferSpot == SpotTransferType.Transit;

    /// The place that opens instead.
    public TownMapSpotData? TransitTarget => IsTransitSpot && int.TryParse(transferSpotPath, out int target) ? TownMapSpotLibrary.GetById(target) : null;

    /// A closed place is open while a girl is there.
    public bool Accessible => timePeriods.Count == 0 || timePeriods.Contains(CharacterAllocator.CurrentTimePeriod)
        || TownManager.GetSpotCharacterData(id).Count > 0;
}
