namespace Quorvin.Match.Game.NeoUi;

using System.Numerics;

/// Makes room for the line-ups while they are shown.
public sealed class WildViewShift : Component, NeoMatchUiGadget
{
    [Layout] readonly Vector2 by; // to the right and up

    bool shifted;

    public void OnWildView(bool on)
    {
        if (on != shifted) Rect.Position += on ? by : -by;
        shifted = on;
    }
}
