using Quorvin.Model.Enum;
using SkiaSharp;

namespace Quorvin.GUI;

/// A member's form as an arrow up or down. The best and the worst are on a plate of their colour; the usual form needs no mark.
public sealed class ConditionMark : Component
{
    [Layout] readonly Image icon = null!;

    /// Then the usual form has a level arrow.
    [Layout] readonly bool always;

    [Layout] public Condition Condition
    {
        get;
        set
        {
            field = value;
            if (Created) Paint();
        }
    } = Condition.Normal;

    protected override void OnCreated() => Paint();

    void Paint()
    {
        string way = Condition > Condition.Normal ? "up" : Condition < Condition.Normal && Condition != Condition.None ? "down" : "flat";
        var colour = Theme.Colour("condition." + way);
        bool extreme = Condition is Condition.Zone or Condition.Slump;
        icon.Picture = Picture.Find("ui/icons/condition-" + way);
        (icon.Colour, Get<Shape>()!.Fill) = Condition == Condition.Normal && !always ? (SKColors.Transparent, SKColors.Transparent)
            : extreme ? (SKColors.White, colour) : (colour, SKColors.White);
    }
}
