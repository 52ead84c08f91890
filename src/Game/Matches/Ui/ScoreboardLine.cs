namespace Quorvin.Match.Game.Ui;

using System.Numerics;
using Quorvin.GUI;

/// One side's line on the stadium's board.
public sealed class ScoreboardLine : Component
{
    [Layout] readonly Text schoolName = null!, runs = null!, hits = null!, errors = null!;
    [Layout] readonly Shape side = null!;
    [Layout] readonly InningColumns cells = null!;

    public string School => schoolName.Value;
    public int Runs { get; private set; }
    public Vector2 NamePlace => schoolName.Rect.ScreenPosition;

    public void Clear(string name, bool isAlly)
    {
        (schoolName.Value, schoolName.Wrap) = (name, name.Contains(' '));       // a single word isn't torn
        side.Fill = isAlly ? Theme.Colour("team.ownSoft") : RivalColour.Of(Theme.Colour("team.opponentSoft"));
        for (int i = 0; i < cells.Count; i++) cells[i].Value = "";
        SetRun(0);
        hits.Value = errors.Value = "0";
    }

    public string GetCell(int inningIndex) => cells[inningIndex].Value;
    public float CellWidth => cells.Step;
    public Vector2 CellPlace(int inningIndex) => cells[inningIndex].Rect.ScreenPosition;

    public void SetCell(int inningIndex, string text)
    {
        cells[inningIndex].Value = text;
        cells[inningIndex].Rect.Pop();
    }

    public void SetRun(int run) => runs.Value = $"{Runs = run}";
    public void SetHit(int hit) => hits.Value = $"{hit}";
    public void SetError(int error) => errors.Value = $"{error}";
}
