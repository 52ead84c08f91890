/*
 * Plays matches with prescribed results into a tenth inning and checks what belongs to it: runners
 * on base, a further column on the board, the umpire's recount and the music, also after the match
 * is resumed.
 */
using Quorvin.Match.Game.Play;
using Quorvin.Scene.MatchConfirmation;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Match;

public sealed class TieBreakTests : MatchOnScreen
{
    const int Homer = 4, Strikeout = 7;

    [Fact]
    public void Both_runners_stand_there_before_the_first_pitch_and_the_board_has_a_tenth_inning()
    {
        // Nine innings take 54 outs and the top of the tenth 3 more. The 58th play is the rivals'
        // homer, which brings in both placed runners and the batter: 0-3.
        Plays = [.. Enumerable.Repeat(Strikeout, 57), Homer];
        var match = Open(seed: 2, speed: SecondSpeed);      // the player's side bats first
        int called = 0;
        PlayOn(() =>
        {
            if (Sequence.Instance!.CutInParent.Find("ruleWords") == null) return Scene.IsFinished;
            called = 1;
            Assert.Equal(2, Context.Displays.Figures!.Object.AllInChildren<RunnerPlace>().Count(runner => runner.Base > 0));
            return false;
        });
        Assert.Equal((1, 0, 3), (called, match.playerScore, match.rivalScore));
        // Innings count from zero here, so 9 is the tenth.
        Assert.StartsWith("3", Context.Displays.Scoreboard!.GetScore(isAlly: false, 9));
        var umpire = Umpire.Play(MatchRestoreManager.LoadPlayBallResponseData()!, match.LogicCore.GetOperationHistory());
        Assert.Equal(match.resultArg.InningScores!.bottom, umpire.InningScore.bottom);
    }

    [Fact]
    public void One_that_goes_on_has_its_music()
    {
        Plays = [.. Enumerable.Repeat(Strikeout, 57), Homer];
        Open(seed: 2);
        PlayOn(() => Sequence.Instance!.InningIndex == MatchCommon.InningMax && Sequence.Instance.AtBatIndex == 1);
        string music = AudioManager.I.CurrentBgmName;
        // The music is silenced, so the name read at the end can only come from the match that was
        // opened again.
        AudioManager.I.StopBgm();

        Open(seed: 2, speed: SecondSpeed, goesOn: true);
        PlayOn(() => Game.Ui.Speed.IsStop, mostFrames: 120);
        Assert.Equal("bgm_205", music);
        Assert.Equal(music, AudioManager.I.CurrentBgmName);
    }
}
