using Quorvin.Match;

namespace Quorvin.GUI;

/// One team's line on the scoreboard. Future innings stay empty; the current one is marked.
public sealed class ScoreLine : Component
{
    [Layout] readonly InningColumns cells = null!;
    [Layout] readonly InningColumns? heads;
    [Layout] readonly SceneObject here = null!;
    [Layout] readonly Text runsText = null!;

    /// The runs of each inning, such as "0 1 0 2x".
    [Layout] public string Innings { get; set => Put(ref field, value); } = "";

    /// The team is batting in the inning after the last one given.
    [Layout] public bool Batting { get; set => Put(ref field, value); }

    void Put<T>(ref T value, T next)
    {
        value = next;
        if (Created) Fill();
    }

    protected override void OnCreated() => Fill();

    void Fill()
    {
        var runs = Innings.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        cells.Fit(Math.Max(MatchCommon.InningMax, runs.Length));
        heads?.Fit(cells.Count);
        for (int i = 0; i < cells.Count; i++) cells[i].Value = runs.ElementAtOrDefault(i) ?? "";
        runsText.Value = $"{runs.Sum(inning => int.TryParse(inning.TrimEnd('X', 'x'), out int n) ? n : 0)}";
        here.Active = Batting && runs.Length < cells.Count;
        if (!here.Active) return;
        World.Arranger.Rebuild(cells.Object);
        here.Rect.ScreenPosition = here.Rect.ScreenPosition with { X = cells[runs.Length].Rect.ScreenPosition.X };
    }
}
