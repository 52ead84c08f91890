namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Game.Play;

/// The stadium's board: runs of each inning and totals. The count stands on the plate.
public sealed class Scoreboard : Component
{
    [Layout] readonly ScoreboardLine top = null!, bottom = null!;
    [Layout] readonly SceneObject currentHalfInning = null!, currentOffense = null!, change = null!;
    [Layout] readonly Text inningNumber = null!, half = null!, topSchool = null!, topRuns = null!, bottomSchool = null!, bottomRuns = null!;
    [Layout] readonly Group blank = null!;
    [Layout] readonly Image crest = null!;
    [Layout] readonly Sound seAllyAddScore, seEnemyAddScore;

    /// All that is written here, and how much larger it is on a large screen of so many points.
    [Layout] readonly Rect writing = null!;
    [Layout] readonly float largeScreen, larger = 1;

    // Below the second line.
    const float Room = 50;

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

    /// Only runs are heard, and not again when a match goes on.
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

    /// Announces the half, with whoever leads in gold.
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
        school.Colour = runs.Colour = Theme.Colour(isLeading ? "ink.textAccentOnDark" : "white");
    }

    /// Whoever comes next wants to read the board.
    public void EndAnnouncement() => change.Get<Animator>()!.SetTrigger("Leave");

    public void SetCurrentOffense(bool isAlly)
    {
        currentOffense.Rect.ScreenPosition = LineOf(isAlly).NamePlace;
        var (own, rival) = (Context.GameData!.playerTeam, Context.GameData.rivalTeam);
        crest.Picture = isAlly ? Crests.Of(own.schoolName) : Crests.Of(rival.schoolName, rival.Uniform);
    }

    /// Seen from close by, it would be cut off by the plates in front. The crest of the side at bat takes its place.
    /// <param name="share">First its writing goes, then the crest comes.</param>
    public void Wipe(float share)
    {
        blank.Alpha = Math.Min(1, share * 2);
        crest.Get<Group>()!.Alpha = Math.Max(0, share * 2 - 1);
    }

    /// From a little nearer its upper end is out of sight. Both lines come down, so that they can always be read.
    public void Lower(float hidden)
    {
        float way = Math.Clamp(hidden, 0, Room);
        (writing.Position, writing.Scale) = (new(0, -way), new(float.Lerp(scale, 1, way / Room)));
    }

    /// Shows what stands here now elsewhere, too.
    public void Repeat(SceneObject place)
    {
        foreach (var part in Object.Children)
        {
            if (part == change || part == blank.Object) continue;
            var copy = part.Copy(place);
            if (part == writing.Object) (copy.Rect.Position, copy.Rect.Scale) = (default, new(scale));
        }
    }

    /// How many runs stand here.
    public (int Top, int Bottom) Runs => (top.Runs, bottom.Runs);

    public int RunsOf(bool isAlly) => LineOf(isAlly).Runs;

    /// Writes what has come since on such a copy.
    public void Rewrite(SceneObject copy)
    {
        foreach (var (columns, own) in copy.AllInChildren<InningColumns>().Zip(writing.Object.AllInChildren<InningColumns>())) columns.Fit(own.Count);
        foreach (var (text, own) in copy.AllInChildren<Text>(inactive: true).Zip(writing.Object.AllInChildren<Text>(inactive: true))) text.Value = own.Value;
    }

    public void SetActiveCurrentHalfInning(bool isActive) => currentHalfInning.Active = isActive;
    public void SetActiveCurrentOffense(bool isActive) => currentOffense.Active = isActive;
}
