using Quorvin.Adventure;

namespace Quorvin.GUI;

/// The header of a journey: the current place, and the points earned.
public sealed class HeaderView : Component
{
    const string Spirit = "ui/icons/spirit-color", Lost = "ui/icons/spirit-lost-color";

    [Layout] readonly Text stageValue = null!, pointValue = null!;
    [Layout] readonly List<Image> spirits = [];
    [Layout] readonly AnimationController spiritChange = null!, pointChange = null!;
    [Layout] readonly Button menuButton = null!;

    (int Points, int Spirits)? before;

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
        if (before is { } last)
        {
            Tell(pointChange, adventure.Point - last.Points);
            Tell(spiritChange, adventure.TrustPoint - last.Spirits);
        }
        before = (adventure.Point, adventure.TrustPoint);
    }

    static void Tell(AnimationController mark, int change)
    {
        if (change == 0) return;
        if (change > 0) AudioManager.I.PlaySe(Sound.Coins);
        mark.Object.InChildren<Text>(inactive: true)!.Value = $"{change:+0;-0}";
        mark.Object.Active = false;     // it may still be telling of the last change
        mark.Object.Active = true;
        mark.OnComplete(() => mark.Object.Active = false);
    }
}
