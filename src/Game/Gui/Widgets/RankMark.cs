using SkiaSharp;

namespace Quorvin.GUI;

/// The slanted plate with a rank: its letter, and smaller the plus that leads beyond S. A team's has bars as well.
public sealed class RankMark : Component
{
    const byte Unlit = 80;

    static readonly char[] Digits = [.. "0123456789"];

    [Layout] readonly Shape plate = null!;
    [Layout] readonly Text label = null!, step = null!;

    /// As many rungs as a letter has steps.
    [Layout] readonly SceneObject? ladder;

    /// The name of any rank: "B", "SS", "c3". Nothing and "none" show as a dash.
    [Layout] public string Rank
    {
        get;
        set
        {
            field = value;
            if (Created) Paint();
        }
    } = "B";

    /// As players read it, on one ladder from G to S, S+ and S++: "ss2" is "S+".
    public static string Write(string rank) => rank.ToUpperInvariant().TrimEnd(Digits) switch
    {
        "SS" => "S+",
        "SSS" or "EX" or "EXX" => "S++",
        var letter => letter,
    };

    /// The plate's.
    public SKColor Colour => plate.Fill!.First;

    protected override void OnCreated() => Paint();

    void Paint()
    {
        string rank = Rank is "" or "none" ? "ー" : Write(Rank);
        label.Value = rank.TrimEnd('+');
        step.Value = rank[label.Value.Length..];
        string look = label.Value is "S" or "A" or "B" or "C" ? label.Value : "D";
        plate.Fill = Theme.Colour($"rank.{look}");
        label.Colour = step.Colour = Theme.Colour(look == "S" ? "ink.text" : "white");
        step.Object.Active = step.Value != "";
        int rungs = int.TryParse(Rank[Rank.TrimEnd(Digits).Length..], out int reached) ? reached : 0;
        ladder?.Active = rungs > 0;
        if (ladder is not { Active: true }) return;
        // The last letter never ends: its ladder stays full.
        if (Rank.StartsWith("ex", StringComparison.OrdinalIgnoreCase)) rungs = int.MaxValue;
        foreach (var (rung, shape) in ladder.AllInChildren<Shape>().Index()) shape.Fill = rung < rungs ? label.Colour : label.Colour.WithAlpha(Unlit);
    }
}
