namespace Quorvin.Scene.Stair;

/// Shows the quarter in the middle of the map, and leads to the others.
public sealed class QuarterIndicator : Component
{
    [Layout] readonly List<ToggleButton> quarters = [];

    public Action<int>? OnQuarterChanged { get; set; }

    protected override void OnCreated()
    {
        foreach (var (quarter, button) in quarters.Index())
            button.Set(_ =>
            {
                ChangeQuarter(quarter);
                OnQuarterChanged?.Invoke(quarter);
            });
        ChangeQuarter(0);
    }

    /// Changes only the display, without scrolling.
    public void ChangeQuarter(int quarter)
    {
        foreach (var (i, button) in quarters.Index())
        {
            button.SetState(i == quarter);
            button.ToggleDisabled = i == quarter;
        }
    }
}
