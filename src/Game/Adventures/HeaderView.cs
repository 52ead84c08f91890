using Quorvin.Adventure;

namespace Quorvin.GUI;

/// The header of a journey: the current place, and the points earned.
public sealed class HeaderView : Component
{
    const string Spirit = "ui/icons/spirit-color", Lost = "ui/icons/spirit-lost-color";

    [Layout] readonly Text stageValue = null!, pointValue = null!;
    [Layout] readonly List<Image> spirits = [];
    [Layout] readonly AnimationController trustPointMinusEffect = null!;
    [Layout] readonly Button menuButton = null!;

    protected override void OnCreated()
    {
        menuButton.OnOneClick(() => AdventureMenuDialog.Open());
        // Changes show at once, even while a dialog about them is open.
        Watch(() => (AdventureManager.I.Point, AdventureManager.I.TrustPoint, AdventureManager.I.CurrentAdventureSquare), _ => Refresh());
    }

    void Refresh()
    {
        var adventure = AdventureManager.I;
        stageValue.Value = adventure.Whereabouts;
        pointValue.Value = $"{adventure.Point:N0}";
        foreach (var (i, spirit) in spirits.Index())
        {
            spirit.Picture = Picture.Find(i < adventure.TrustPoint ? Spirit : Lost);
            // Points that can still be earned are not shown as lost.
            spirit.Object.Active = i < Math.Max(adventure.TrustPoint, AdventureInfo.FirstTrustPoint);
        }
    }

    public void ShowMinusEffect()
    {
        trustPointMinusEffect.Object.Active = true;
        trustPointMinusEffect.OnComplete(() => trustPointMinusEffect.Object.Active = false);
    }
}
