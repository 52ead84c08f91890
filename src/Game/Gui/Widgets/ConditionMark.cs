using Quorvin.Model.Enum;
using SkiaSharp;

namespace Quorvin.GUI;

/// A member's condition as a happy or a sad face. The best and the worst have a colored plate; the normal condition has no mark.
public sealed class ConditionMark : Component
{
    [Layout] readonly Image icon = null!;

    /// Shows a calm face for the normal condition, too.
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

    /// By how many percent her abilities change in a match. Cards that are only for sale have no condition yet.
    public static int EffectOf(Condition condition) => condition < Condition.Slump ? 0 : 4 * (condition - Condition.Normal);

    /// Empty for the normal condition.
    public static string Explain(Condition condition) => EffectOf(condition) is not 0 and var effect
        ? Localize.I.Format("FormToday", Localize.I.Get($"Condition{condition}"), $"{effect:+0;-0}") : "";

    protected override void OnCreated() => Paint();

    void Paint()
    {
        string way = Condition > Condition.Normal ? "up" : Condition is Condition.Slump or Condition.Bad ? "down" : "flat";
        var color = Theme.Color("condition." + way);
        bool extreme = Condition is Condition.Zone or Condition.Slump;
        icon.Picture = Picture.Find("ui/icons/condition-" + way);
        (icon.Color, Get<Shape>()!.Fill) = Condition == Condition.Normal && !always ? (SKColors.Transparent, SKColors.Transparent)
            : extreme ? (SKColors.White, color) : (color, SKColors.White);
        Get<Hint>()?.Words = Explain(Condition) is not "" and var effect ? $"{effect}\n{Localize.I.Get("FormChanges")}" : "";
    }
}
