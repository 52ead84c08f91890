using Quorvin.TownMap.Data;

namespace Quorvin.TownMap;

/// The pin of a place on the map.
public sealed class Spot : Component
{
    [Layout] readonly int spotId;
    [Layout] readonly Text spotTitle = null!;
    [Layout] readonly QuestMark questIcon = null!;
    [Layout] readonly SceneObject limitedBalloon = null!;

    public Action<TownMapSpotData>? SelectAction { get; set; }

    TownMapSpotData? SpaceData => TownMapSpotLibrary.GetById(spotId);

    protected override void OnCreated() => Get<Button>().OnOneClick(() => SelectAction?.Invoke(SpaceData!));

    /// Hidden while one can't go there.
    public void Refresh()
    {
        bool limited = LimitedRelationshipLibrary.LimitedSpotAccessible(spotId);
        Object.Active = SpaceData != null && (limited || SpaceData.Accessible);
        if (!Object.Active) return;
        spotTitle.Value = SpaceData!.Title;
        limitedBalloon.Active = limited;
        questIcon.Show(spotId);
    }
}
