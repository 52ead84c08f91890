using R3;

namespace Quorvin.Scene;

/// All scoutings, one above the other. The one that lies uppermost is chosen.
public sealed class ScoutSideBar : SwipePageViewControllerVertical
{
    const string SelectThumbnailSound = "se_214";
    const float Margin = 6; // for the frame of the chosen one

    readonly List<ScoutSideBarElement> scoutSideBarElements = [];
    ScoutSideBarElement? currentSideBarElement;

    [Layout] readonly ScoutSideBarElement element = null!;

    /// Nothing else would tell that there are others out of sight.
    [Layout] readonly Button upButton = null!, downButton = null!;

    public Action<Gacha>? OnSelectedScoutChange { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Own(CachedScrollRect.Moves.Subscribe(_ => Follow()));
        Own(upButton.Clicks.Subscribe(_ => Page--));
        Own(downButton.Clicks.Subscribe(_ => Page++));
    }

    public void Init(List<Gacha> scouts, int? scoutId)
    {
        DeleteAllNode();
        scoutSideBarElements.Clear();
        currentSideBarElement = null;
        foreach (var (i, scout) in scouts.Index())
        {
            var one = element.Object.Copy<ScoutSideBarElement>(Content!.Object);
            one.SetData(scout, i);
            one.OnClickAction = _ => Page = i;
            scoutSideBarElements.Add(one);
            AddNode(one.Object);
        }
        WarpTo(Math.Max(0, scouts.FindIndex(scout => scout.id == scoutId)));
        World.Arranger.Rebuild(Content!.Object);
        Follow();
    }

    // The first lies at the upper edge, and the last can get there.
    protected override void UpdateViewPadding()
    {
        if (CachedGrid is { } grid) grid.Padding = new(Margin, Margin, Margin, MathF.Max(Margin, Rect.Height - grid.Cell.Y - Margin));
    }

    void Follow()
    {
        if (scoutSideBarElements.Count == 0) return;
        int uppermost = Math.Clamp(CurrentNearestPage, 0, scoutSideBarElements.Count - 1);
        var nearest = scoutSideBarElements[uppermost];
        if (nearest == currentSideBarElement) return;
        currentSideBarElement?.Selected = false;
        nearest.Selected = true;
        currentSideBarElement = nearest;
        upButton.Object.Active = uppermost > 0;
        downButton.Object.Active = uppermost + MathF.Round(Rect.Height / PageStep.Y) < scoutSideBarElements.Count;
        OnSelectedScoutChange?.Invoke(nearest.Gacha!);
        if (IsDragging) AudioManager.I.PlaySe(SelectThumbnailSound);
    }
}
