using Quorvin.Model.Enum;
using SkiaSharp;

namespace Quorvin.GUI;

/// A member's form as a glad or a sad face. The best and the worst are on a plate of their colour; the usual form needs no mark.
public sealed class ConditionMark : Component
{
    [Layout] readonly Image icon = null!;

    /// Then the usual form has a calm face.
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

    /// Percent that her abilities gain or lose in a match. Whoever is only offered has no form yet.
    public static int EffectOf(Condition condition) => condition < Condition.Slump ? 0 : 4 * (condition - Condition.Normal);

    /// Empty for the usual form.
    public static string Explain(Condition condition) => EffectOf(condition) is not 0 and var effect
        ? Localize.I.Format("FormToday", Localize.I.Get($"Condition{condition}"), $"{effect:+0;-0}") : "";

    protected override void OnCreated() => Paint();

    void Paint()
    {
        string way = Condition > Condition.Normal ? "up" : Condition is Condition.Slump or Condition.Bad ? "down" : "flat";
        var colour = Theme.Colour("condition." + way);
        bool extreme = Condition is Condition.Zone or Condition.Slump;
        icon.Picture = Picture.Find("ui/icons/condition-" + way);
        (icon.Colour, Get<Shape>()!.Fill) = Condition == Condition.Normal && !always ? (SKColors.Transparent, SKColors.Transparent)
            : extreme ? (SKColors.White, colour) : (colour, SKColors.White);
        Get<Hint>()?.Words = Explain(Condition) is not "" and var effect ? $"{effect}\n{Localize.I.Get("FormChanges")}" : "";
    }
}
