using Quorvin.Model.Enum;

namespace Quorvin.GUI;

/// A member's form as an arrow: up, level or down.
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
        (icon.Picture, icon.Colour) = (Picture.Find("ui/icons/condition-" + way), Theme.Colour("condition." + way));
    }
}
