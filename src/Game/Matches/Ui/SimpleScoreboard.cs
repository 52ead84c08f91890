/*
 * Shows the names, scores, inning and count, and supplies the colors of both sides to other
 * displays such as SkillEffectItem. PlayBall puts the side that bats first on top and resets
 * everything. After that, the setters each change one part. They take the line (top or bottom) and
 * not the side, unlike those of Scoreboard, so a caller has to know who bats first.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using SkiaSharp;

/// The small scoreboard in the corner: both scores, the inning and the count.
public sealed class SimpleScoreboard : Component
{
    static readonly Fill Own = Fill.Parse("#2F86E2,#1A5CB0"), Rival = Fill.Parse("#D0324A,#9C2030");

    [Layout] readonly Text topSchoolName = null!, bottomSchoolName = null!, topScore = null!, bottomScore = null!, inningNumber = null!, half = null!;
    [Layout] readonly Shape topSchoolColor = null!, bottomSchoolColor = null!, topGain = null!, bottomGain = null!;
    [Layout] readonly Marks balls = null!, strikes = null!, outs = null!;

    protected override void OnCreated() => Context.Displays.SimpleScoreboard = this;

    public void PlayBall(bool isAllyTop)
    {
        var game = Context.GameData!;
        // If the rival bats first, isAllyTop is false and her team takes the top line. The colors
        // are chosen by the same flag, so names and colors stay together.
        var (top, bottom) = isAllyTop ? (game.playerTeam, game.rivalTeam) : (game.rivalTeam, game.playerTeam);
        (topSchoolName.Value, bottomSchoolName.Value) = (top.SchoolName, bottom.SchoolName);
        (topSchoolColor.Fill, topGain.Fill, topScore.Color) = ColorsOf(isAllyTop);
        (bottomSchoolColor.Fill, bottomGain.Fill, bottomScore.Color) = ColorsOf(!isAllyTop);
        SetRun(true, 0);
        SetRun(false, 0);
        SetCurrentHalfInning(0, true);
        SetOnB(0);
        SetOnS(0);
        SetOnO(0);
    }

    /// As on the banners, where the player's school comes first.
    internal static (Fill Line, SKColor Gain, SKColor Score) ColorsOf(bool isAlly) => isAlly
        ? (Own, Theme.Color("team.ownSoft"), Theme.Color("ink.textAccentOnDark"))
        : (RivalColor.Of(Rival), RivalColor.Of(Theme.Color("team.opponentSoft")), Theme.Color("white"));

    /// Highlights the line of a side that scores.
    public void SetRun(bool isTop, int run)
    {
        var (score, gain) = isTop ? (topScore, topGain) : (bottomScore, bottomGain);
        // Compares with the text still on display, so this has to come before the new score is
        // written. Going from 2 to 3 sets off the highlight, while repeating 3 or resetting to 0
        // doesn't.
        if (run > 0 && score.Value != $"{run}")
        {
            score.Rect.Pop();
            gain.Get<Animator>()!.SetTrigger("Gain");
        }
        score.Value = $"{run}";
    }

    /// <summary>
    /// The index counts from 0: index 8 with isTop false reads 9 and the word for the bottom half.
    /// </summary>
    public void SetCurrentHalfInning(int inningIndex, bool isTop) =>
        (inningNumber.Value, half.Value) = ($"{inningIndex + 1}", Localize.I.Get(isTop ? "MatchFieldTop" : "MatchFieldBottom"));

    public void SetOnB(int count) => balls.Value = count;
    public void SetOnS(int count) => strikes.Value = count;
    public void SetOnO(int count) => outs.Value = count;
}
