namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Game.Play;

/// The stadium's scoreboard: the runs of each inning, and the totals. The count is on the small scoreboard.
public sealed class Scoreboard : Component
{
    [Layout] readonly ScoreboardLine top = null!, bottom = null!;
    [Layout] readonly SceneObject currentHalfInning = null!, currentOffense = null!, change = null!;
    [Layout] readonly Text inningNumber = null!, half = null!, topSchool = null!, topRuns = null!, bottomSchool = null!, bottomRuns = null!;
    [Layout] readonly Group blank = null!;
    [Layout] readonly Image crest = null!;
    [Layout] readonly Sound seAllyAddScore, seEnemyAddScore;

    /// Everything written on the board. On the large screen of the national stadium, the board is wider and the text larger.
    [Layout] readonly Rect writing = null!;
    [Layout] readonly float largeScreen, larger = 1;

    // Below the second line.
    const float Room = 50;

    const float CrestFades = 0.12f; // in seconds

    bool isAllyTop;
    float scale = 1;

    protected override void OnCreated()
    {
        Context.Displays.Scoreboard = this;
        if (largeScreen > 0 && Ground.IsNational) (Object.Rect.Width, writing.Scale) = (largeScreen, new(scale = larger));
        SetActiveCurrentHalfInning(false);
        SetActiveCurrentOffense(false);
    }

    ScoreboardLine LineOf(bool isAlly) => isAlly == isAllyTop ? top : bottom;

    public void PlayBall(bool isAllyTop)
    {
        this.isAllyTop = isAllyTop;
        LineOf(true).Clear(Context.GameData!.playerTeam.schoolName, isAlly: true);
        LineOf(false).Clear(Context.GameData.rivalTeam.schoolName, isAlly: false);
        SetActiveCurrentHalfInning(true);
        SetActiveCurrentOffense(true);
        SetCurrentHalfInning(isAllyTop, 0);
        SetCurrentOffense(isAllyTop);
    }

    /// Only runs make a sound, except in a resumed match.
    public void SetScore(bool isAlly, int inningIndex, string text)
    {
        if (GetScore(isAlly, inningIndex) == text) return;
        LineOf(isAlly).SetCell(inningIndex, text);
        if (text is not "0" && char.IsAsciiDigit(text[^1]) && !Context.LogicCore.RestoreGame) AudioManager.I.PlaySe(isAlly ? seAllyAddScore : seEnemyAddScore);
    }

    public string GetScore(bool isAlly, int inningIndex) => LineOf(isAlly).GetCell(inningIndex);
    public void SetRun(bool isAlly, int run) => LineOf(isAlly).SetRun(run);
    public void SetHit(bool isAlly, int hit) => LineOf(isAlly).SetHit(hit);
    public void SetError(bool isAlly, int error) => LineOf(isAlly).SetError(error);

    /// Announces the half, with the leading side in gold.
    public void SetCurrentHalfInning(bool isAlly, int inningIndex)
    {
        foreach (var columns in writing.Object.AllInChildren<InningColumns>()) columns.Fit(inningIndex + 1);
        (currentHalfInning.Rect.ScreenPosition, currentHalfInning.Rect.Width) = (LineOf(isAlly).CellPlace(inningIndex), LineOf(isAlly).CellWidth);
        (inningNumber.Value, half.Value) = ($"{inningIndex + 1}", Localize.I.Get(isAlly == isAllyTop ? "MatchFieldTop" : "MatchFieldBottom"));
        Announce(top, isLeading: top.Runs > bottom.Runs, topSchool, topRuns);
        Announce(bottom, isLeading: bottom.Runs > top.Runs, bottomSchool, bottomRuns);
        change.Active = false;
        change.Active = Sequence.Sequence.SpeedXTimeUnit > 0;
    }

    static void Announce(ScoreboardLine line, bool isLeading, Text school, Text runs)
    {
        (school.Value, runs.Value) = (line.School, $"{line.Runs}");
        school.Color = runs.Color = Theme.Color(isLeading ? "ink.textAccentOnDark" : "white");
    }

    /// Hides the announcement when the next batter wants to read the scoreboard.
    public void EndAnnouncement() => change.Get<Animator>()!.SetTrigger("Leave");

    public void SetCurrentOffense(bool isAlly)
    {
        currentOffense.Rect.ScreenPosition = LineOf(isAlly).NamePlace;
        var (own, rival) = (Context.GameData!.playerTeam, Context.GameData.rivalTeam);
        crest.Picture = isAlly ? Crests.Of(own.schoolName) : Crests.Of(rival.schoolName, rival.Uniform);
    }

    /// In a close view, the plates in front would cut off the text, so the crest of the side at bat replaces it.
    /// It gives way to the result of a play that would cover it.
    /// <param name="share">First the text disappears, then the crest appears.</param>
    public void Wipe(float share)
    {
        blank.Alpha = Math.Min(1, share * 2);
        var (emblem, result) = (crest.Get<Group>()!, Context.Displays.HitBall);
        float alpha = Math.Max(0, share * 2 - 1);
        if (result is { HasWords: true })
            alpha = Math.Min(alpha, result.HasWordsOver(crest.Rect) ? Math.Max(0, emblem.Alpha - World.Delta / CrestFades) : emblem.Alpha);
        emblem.Alpha = alpha;
    }

    /// In a slightly closer view, the upper edge of the board is out of sight. Both lines move down, so that they stay readable.
    public void Lower(float hidden)
    {
        float way = Math.Clamp(hidden, 0, Room);
        (writing.Position, writing.Scale) = (new(0, -way), new(float.Lerp(scale, 1, way / Room)));
    }

    /// Shows the current content in another place, too.
    public void Repeat(SceneObject place)
    {
        foreach (var part in Object.Children)
        {
            if (part == change || part == blank.Object) continue;
            var copy = part.Copy(place);
            if (part == writing.Object) (copy.Rect.Position, copy.Rect.Scale) = (default, new(scale));
        }
    }

    /// The runs that are written on the board.
    public (int Top, int Bottom) Runs => (top.Runs, bottom.Runs);

    public int RunsOf(bool isAlly) => LineOf(isAlly).Runs;

    /// Updates such a copy.
    public void Rewrite(SceneObject copy)
    {
        foreach (var (columns, own) in copy.AllInChildren<InningColumns>().Zip(writing.Object.AllInChildren<InningColumns>())) columns.Fit(own.Count);
        foreach (var (text, own) in copy.AllInChildren<Text>(inactive: true).Zip(writing.Object.AllInChildren<Text>(inactive: true))) text.Value = own.Value;
    }

    public void SetActiveCurrentHalfInning(bool isActive) => currentHalfInning.Active = isActive;
    public void SetActiveCurrentOffense(bool isActive) => currentOffense.Active = isActive;
}
