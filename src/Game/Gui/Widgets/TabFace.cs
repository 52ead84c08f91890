using System.Numerics;
using SkiaSharp;

namespace Quorvin.GUI;

/// The look of a tab or chip: the plate of the selected one fades in, its label and icon change their color and may rise and
/// grow a little. It follows the state of the toggle beside it or, on a button, of the object "onTab".
public sealed class TabFace : Component
{
    static readonly float UsualTime = Theme.Seconds("tab.change");

    [Layout] readonly Group chosen = null!;
    [Layout] readonly Text label = null!;
    [Layout] readonly Image? icon = null;
    [Layout] readonly SceneObject? onTab = null;
    [Layout] readonly SKColor chosenColor = SKColors.White, otherColor = Theme.Color("component.tab.normalText");
    [Layout] readonly float rise = 0, grow = 1, changeTime = UsualTime;

    Vector2 rest;

    protected override void OnCreated()
    {
        rest = label.Rect.Position;
        Show(IsChosen, 0);
        WatchObjects(() => IsChosen, isOn => Show(isOn, changeTime));
    }

    bool IsChosen => Get<Toggle>()?.IsOn ?? onTab?.Active == true;

    void Show(bool isOn, float seconds)
    {
        foreach (var part in (ReadOnlySpan<Visual?>)[label, icon])
        {
            part?.ColorTo(isOn ? chosenColor : otherColor, seconds);
            part?.Rect.ScaleTo(isOn ? grow : 1, seconds);
        }
        label.Rect.MoveTo(rest + new Vector2(0, isOn ? rise : 0), seconds);
        chosen.FadeTo(isOn ? 1 : 0, seconds);
    }
}
