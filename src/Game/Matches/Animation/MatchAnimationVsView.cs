/*
 * Fills the view with both teams while it is hidden, then shows it until its time is up or a tap
 * comes, and hides it again. Play is the way in and runs as a coroutine, so its caller can wait
 * for the end. The tap handler shares only the field finished with it.
 */
using System.Collections;

namespace Quorvin.Match.Animation;

/// Shows the schools of the coming match for a moment. A tap continues.
public sealed class MatchAnimationVsView : BaseVsView
{
    const double Shown = 1.6, ShownWithStakes = 3, LongestWait = 3;

    [Layout] readonly TideMeterInVsWithTween tideMeter = null!;
    [Layout] readonly Button backgroundBtn = null!;

    /// What is at stake besides the win.
    [Layout] readonly SceneObject stakes = null!;
    [Layout] readonly Text stakesWords = null!;

    bool finished;

    protected override void OnCreated() => backgroundBtn.OnOneClick(() => finished = true);

    public IEnumerator Play(Data.Game match)
    {
        InitializeVsView(match);
        if (World.Drawn) yield return WaitForBoth();
        Object.Active = true;
        tideMeter.Execute();
        // Set here and not earlier, so that a tap from before this moment doesn't count. In
        // automatic laps it starts as true, and the loop below ends without waiting a frame.
        finished = MatchPreference.IsAutomaticLapsPlayingMatch;
        for (double end = World.Time + (match.TriumphKey == null ? Shown : ShownWithStakes); !finished && World.Time < end;) yield return null;
        Object.Active = false;
    }

    /// Waits until the pictures of both girls are ready.
    IEnumerator WaitForBoth()
    {
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.OpaqueWithTips);
        var drawn = HeadStart.DrawPictures(Object, inactive: true);
        // Gives up after LongestWait, so a slow picture delays the match but can't block it.
        for (double end = World.Time + LongestWait; !drawn.IsCompleted && World.Time < end;) yield return null;
        yield return cover.WaitForReader();
    }

    void InitializeVsView(Data.Game match)
    {
        var (own, rival) = (match.playerTeam, match.rivalTeam);
        SetSchoolName(own.SchoolName, rival.SchoolName);
        SetTeamLevel(own.youthRank, rival.youthRank);
        SetTeamGradeScore(own.teamGradeScore, rival.teamGradeScore);
        SetCaptains(own.Star?.PlayerCharacter, rival.Star?.PlayerCharacter);
        if (!match.Mode.ShowsRivalGrade) HideRivalTeamGrade();
        if (match.isRivalGradeSecret) KeepRivalTeamGradeSecret();
        bool isFirst = Game.Sequence.Sequence.IsTutorial;
        // The meter would give away the rival's strength, too.
        tideMeter.Object.Active = match.Mode.ShowsRivalGrade && !match.isRivalGradeSecret && !isFirst && !match.IsFirstAlone;
        if (isFirst) SetupTutorialMode();
        // Set in both cases, so the stakes of an earlier match don't stay visible. A TriumphKey
        // "Cup" would give the text key "CupStakes".
        stakes.Active = match.TriumphKey != null;
        if (match.TriumphKey is { } triumph) stakesWords.Key = $"{triumph}Stakes";
    }
}
