using Quorvin.Model.Enum;
using SkiaSharp;

namespace Quorvin.GUI;

/// A member's form as an arrow: up, level or down. The best and the worst are on a plate of their colour.
public sealed class ConditionMark : Component
{
    [Layout] readonly Image icon = null!;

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
        (icon.Colour, Get<Shape>()!.Fill) = extreme ? (SKColors.White, colour) : (colour, SKColors.White);
    }
}
