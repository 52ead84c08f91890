/*
 * Shows one destination and passes a click to the callback of the latest SetSpot. The handler is
 * registered once and reads the field when clicked, so SetSpot can be repeated without stacking
 * handlers.
 */
using Quorvin.Card;
using Quorvin.Dirarorev;

namespace Quorvin.TownMap;

/// A button that leads to another place.
public sealed class NextSpotButton : Component
{
    [Layout] readonly SimpleBGController place = null!;
    [Layout] readonly Text title = null!;
    [Layout] readonly QuestMark questIcon = null!;
    [Layout] readonly SceneObject selectingMask = null!;

    Action? currentCallBack;

    protected override void OnCreated() => Get<Button>().OnOneClick(() => currentCallBack?.Invoke());

    public void SetSpot(TownMapSpotData spot, Action callback)
    {
        currentCallBack = callback;
        title.Value = spot.Title;
        place.Place = spot.picture;
        place.SetTimeSlot(CardPlace.InTown);
        questIcon.Show(spot.id);
    }

    /// Marks the player's current place.
    public void SetSelecting()
    {
        // SetSpot leaves both settings alone, so a marked button stays marked.
        selectingMask.Active = true;
        Get<Button>()!.Interactable = false;
    }
}
