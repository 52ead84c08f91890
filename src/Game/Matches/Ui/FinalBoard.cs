/*
 * Fills a line score of two rows in one call, with the side that batted first on top and each
 * total summed from the innings shown.
 */
namespace Quorvin.Match.Game.Ui;

/// The line score behind a result.
public sealed class FinalBoard : Component
{
    [Layout] readonly ScoreboardLine top = null!, bottom = null!;

    /// <param name="isOwnTop">The player's side batted first.</param>
    public void Show(string own, string rival, bool isOwnTop, MatchInningScore runs)
    {
        Object.Active = true;
        // Without a list, the row keeps its name and gets a total of 0.
        Write(top, isOwnTop, runs.top ?? []);
        Write(bottom, !isOwnTop, runs.bottom ?? []);

        void Write(ScoreboardLine line, bool isOwn, List<int> innings)
        {
            line.Clear(isOwn ? own : rival, isOwn);
            foreach (var (inning, scored) in innings.Index()) line.SetCell(inning, $"{scored}");
            line.SetRun(innings.Sum());
        }
    }
}
