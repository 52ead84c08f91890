/*
 * Holds a side's name, its cell for each inning and its sums, and tells Scoreboard where the
 * highlights for the half and the offense belong. Scoreboard decides which of its two lines
 * belongs to which side and calls Clear at the start of play, before scores are written. School
 * and Runs are kept as plain values because Scoreboard reads them back to announce the leader.
 */
namespace Quorvin.Match.Game.Ui;

using System.Numerics;
using System.Text.RegularExpressions;
using Quorvin.GUI;

/// One side's line on the stadium's scoreboard.
public sealed partial class ScoreboardLine : Component
{
    // In letters. A longer name would be too small in one line.
    const int Longest = 10;

    [Layout] readonly Text schoolName = null!, runs = null!, hits = null!, errors = null!;
    [Layout] readonly Shape side = null!;
    [Layout] readonly InningColumns cells = null!;

    public string School { get; private set; } = "";
    public int Runs { get; private set; }
    public Vector2 NamePlace => schoolName.Rect.ScreenPosition;

    public void Clear(string name, bool isAlly)
    {
        (School, schoolName.Value, schoolName.Wrap) = (name, InLines(name), name.Contains(' '));
        side.Fill = isAlly ? Theme.Color("team.ownSoft") : RivalColor.Of(Theme.Color("team.opponentSoft"));
        for (int i = 0; i < cells.Count; i++) cells[i].Value = "";
        SetRun(0);
        hits.Value = errors.Value = "0";
    }

    /// Breaks a long word into two lines, after the syllable that ends closest to its middle.
    static string InLines(string name)
    {
        if (name.Length <= Longest || name.Contains(' ')) return name;
        // "Higashiyama" has syllables ending at 2, 4, 7, 9 and 11. The last is dropped because
        // nothing would follow it. 4 and 7 are equally close to the middle, and the stable sort
        // keeps the earlier one: "Higa-" above "shiyama". Without a usable end the default is 0,
        // and the name stays whole.
        int end = Syllable().Matches(name).Select(part => part.Index + part.Length).Where(at => at < name.Length)
            .OrderBy(at => Math.Abs(2 * at - name.Length)).FirstOrDefault();
        return end == 0 ? name : $"{name[..end]}-\n{name[end..]}";
    }

    /// <summary>
    /// An n closes a syllable unless a vowel or y follows: "Kan" in Kanda, but "Ka" in Kana.
    /// </summary>
    [GeneratedRegex("[^aeiou]*[aeiou](n(?![aeiouy]))?", RegexOptions.IgnoreCase)]
    private static partial Regex Syllable();

    public string GetCell(int inningIndex) => cells[inningIndex].Value;
    public float CellWidth => cells.Step;
    public Vector2 CellPlace(int inningIndex) => cells[inningIndex].Rect.ScreenPosition;

    public void SetCell(int inningIndex, string text)
    {
        cells[inningIndex].Value = text;
        cells[inningIndex].Rect.Pop();
    }

    /// <summary>
    /// Sets the number and its text together, so that the announced leader can't differ from the
    /// board.
    /// </summary>
    public void SetRun(int run) => runs.Value = $"{Runs = run}";
    public void SetHit(int hit) => hits.Value = $"{hit}";
    public void SetError(int error) => errors.Value = $"{error}";
}
