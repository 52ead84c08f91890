using Quorvin.Seasons;
using Quorvin.TownMap;

namespace Quorvin.Scene;

/// A place in town.
public sealed class TownMapSpotData
{
    public int id;
    public string title = ""; // the key of its name
    public string description = ""; // the key, too
    public string picture = ""; // a file of art/ui/backgrounds
    public SpotTransferType transferSpot;
    public string transferSpotPath = ""; // the room, spot or screen behind it
    public List<TimePeriod> timePeriods = []; // empty: always open

    public string Title => Localize.I.Get(title);
    public string Description => Localize.I.Get(description);
    public Picture? Picture => Picture.Find($"ui/backgrounds/{PlacePictures.Of(picture)}");

    public bool IsTransitSpot => transferSpot == SpotTransferType.Transit;

    /// The place that opens in its stead.
    public TownMapSpotData? TransitTarget => IsTransitSpot && int.TryParse(transferSpotPath, out int target) ? TownMapSpotLibrary.GetById(target) : null;

    /// A closed place opens while somebody stands there.
    public bool Accessible => timePeriods.Count == 0 || timePeriods.Contains(CharacterAllocator.CurrentTimePeriod)
        || TownManager.GetSpotCharacterData(id).Count > 0;
}
