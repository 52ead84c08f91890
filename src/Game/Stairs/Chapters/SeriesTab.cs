/*
 * Makes one button per series and marks the chosen one. Init can be called again: it keeps the
 * buttons it has, adds missing ones and moves the mark to the given series.
 */
namespace Quorvin.Scene.Stair;

/// Switches between the available years. Hidden when there is only one.
public sealed class SeriesTab : Component
{
    readonly Dictionary<uint, ToggleButton> buttons = [];

    [Layout] readonly SceneObject tab = null!;

    public void Init(uint initSeries, Action<uint> onClick)
    {
        var all = Master.OrivelleStairsSeries.ObjectList.ToList();
        Object.Active = all.Count > 1;
        if (!Object.Active) return;
        foreach (var series in all)
        {
            uint id = (uint)series.id;
            // A button that exists keeps the onClick it got when it was made.
            if (buttons.ContainsKey(id)) continue;
            var button = buttons[id] = tab.Copy<ToggleButton>(Object, $"series{id}");
            foreach (var text in button.Object.AllInChildren<Text>(inactive: true)) text.Value = series.name;
            button.Set(_ =>
            {
                SetTab(id);
                onClick(id);
            });
        }
        SetTab(initSeries);
    }

    void SetTab(uint seriesId)
    {
        foreach (var (id, button) in buttons)
        {
            button.SetState(id == seriesId);
            // The marked tab can't be clicked, so onClick isn't raised for the year already shown.
            button.ToggleDisabled = id == seriesId;
        }
    }
}
