using SkiaSharp;

namespace Quorvin.GUI;

/// The slanted plate with a rank: a letter, and smaller the step within it.
public sealed class RankMark : Component
{
    const string Beyond = "EX";
    const byte Unlit = 80;

    [Layout] readonly Shape plate = null!;
    [Layout] readonly Text label = null!, step = null!;

    /// A bar with one part for each step that most letters have.
    [Layout] readonly SceneObject? ladder;

    /// The name of any rank: "B", "SS2", "c3". Empty and "none" show as a dash.
    [Layout] public string Rank
    {
        get;
        set
        {
            field = value;
            if (Created) Paint();
        }
    } = "B";

    /// The spelling for players: "SS2" becomes "SS++".
    public static string Write(string rank) => rank.ToUpperInvariant().Replace("1", "+").Replace("2", "++");

    /// The color of the plate.
    public SKColor Color => plate.Fill!.First;

    protected override void OnCreated() => Paint();

    void Paint()
    {
        string rank = Rank is "" or "none" ? "ー" : ladder == null ? Write(Rank) : Rank.ToUpperInvariant();
        label.Value = rank.TrimEnd([.. "0123456789+"]);
        step.Value = rank[label.Value.Length..];
        bool isBeyond = rank.StartsWith(Beyond, StringComparison.Ordinal);
        string look = isBeyond ? "SSS" : label.Value is "SSS" or "SS" or "S" or "A" or "B" or "C" ? label.Value : "D";
        plate.Fill = Fill.Parse($"rank.{look} right");
        label.Color = step.Color = Theme.Color(look == "S" ? "ink.text" : "white");
        ladder?.Active = step.Value != "" && !isBeyond;
        step.Object.Active = step.Value != "" && ladder is not { Active: true };
        if (ladder is not { Active: true }) return;
        foreach (var (rung, shape) in ladder.AllInChildren<Shape>().Index())
            shape.Fill = rung < int.Parse(step.Value) ? label.Color : label.Color.WithAlpha(Unlit);
    }
}
