namespace Quorvin.Scene.CharacterPortalDetail;

/// Where in town the player can meet a girl, at each time of day.
public sealed class PortalTownMapView : PortalViewBase
{
    [Layout] readonly List<PortalTownMapSpotItem> spotItems = [];

    public override void Show(int profileId)
    {
        CommonHeader.SetTitle("CharacterPortalTownMapViewTitle");
        spotItems.ForEach(item => item.Set(profileId));
    }
}
