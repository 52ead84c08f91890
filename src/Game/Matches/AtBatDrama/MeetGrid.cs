namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.Scene.OrderFormation.UI;

/// What to expect of the coming at-bat: the larger a colour is, the likelier.
public sealed class MeetGrid : Component
{
    const string Shown = "Shown", Hidden = "Hidden", Refreshing = "Refresh", Idle = "Idle";

    [Layout] readonly Animator animator = null!, gridAnimator = null!;
    [Layout] readonly GridCells cells = null!;
    [Layout] readonly Text title = null!;
    [Layout] readonly ScoreWithArrow chance = null!;

    bool isForField;

    /// Seconds.
    public float GetRefreshDuration() => gridAnimator.LengthOf(Refreshing);
    public bool IsActive => !animator.Is(Hidden);

    /// Values and colours without a partner are left out. The first one stands in the title.
    /// <param name="before">The values without the order that is looked at.</param>
    /// <param name="forHitter">The player's side is at bat.</param>
    public void Refresh(int gridType, List<float> values, List<float> before, bool forHitter)
    {
        if (GridColorLibrary.I?.GetGridColors(gridType) is not { } look) return;
        title.Key = look.titleKey;
        isForField = look.isForField;
        chance.Set(GridLegend.Percent(before.FirstOrDefault()), GridLegend.Percent(values.FirstOrDefault()), isGood: forHitter != isForField);
        cells.Clear(Theme.Colour(look.defaultColor));
        cells.DrawSteps(values.Zip(look.colors, (value, colour) => (value, Theme.Colour(colour))));
    }

    public IEnumerator RefreshAsync(int gridType, List<float> values, List<float> before, bool forHitter)
    {
        gridAnimator.SetTrigger(Refreshing);
        yield return LayoutWait.For(gridAnimator, Refreshing);
        Refresh(gridType, values, before, forHitter);
        yield return LayoutWait.For(gridAnimator, Idle);
        SetHighlight(forHitter);
    }

    public void SetHighlight(bool forHitter) => cells.SetHighlight(forHitter != isForField);

    public void SetActive(bool active)
    {
        if (IsActive != active) animator.SetTrigger(active ? "Show" : "Hide");
    }

    public IEnumerator SetActiveAsync(bool active)
    {
        if (IsActive == active) yield break;
        SetActive(active);
        yield return LayoutWait.For(animator, active ? Shown : Hidden, share: 1);
    }
}
