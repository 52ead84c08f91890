using System.Collections;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchResult;
using Quorvin.Scene.Stair;

namespace Quorvin.Match.Animation;

/// Both captains, while their schools play a match that nobody watches: small scenes of it, and then how it has ended.
public sealed class LeagueMatchSkipVSView : BaseVsView
{
    const string VSAnimationIdleName = "VS_animation", MatchAnimationName = "Match", ResultAnimationName = "Result";

    [Layout] readonly AnimationController vsEffect = null!;
    [Layout] readonly SkipResultAnimationController sdCharaController = null!;
    [Layout] readonly WinOrLoseComponent winOrLoseLogo = null!;
    [Layout] readonly Text playerScore = null!, rivalScore = null!;
    [Layout] readonly float touchPreventDuration = 1;

    Sequence? sdCharaAnimation;
    bool over;

    /// From its first pitch to its result. One that is refused has none.
    public IEnumerator Play(MatchConfirmationScene.Argument match, Data.Game game, MatchDetailOrder? rival, string music, Action refused)
    {
        SetSchoolName(game.playerTeam.SchoolName, game.rivalTeam.SchoolName);
        SetTeamGradeScore(game.playerTeam.teamGradeScore, game.rivalTeam.teamGradeScore);
        var rivalCaptain = rival?.GetCaptain() ?? rival?.characters.Find(member => member.Character.CharacterMaster != null);
        SetCaptains(game.playerTeam.GetCaptain()?.PlayerCharacter, rivalCaptain?.Character);
        yield return vsEffect.TargetAnimator.WaitFor(VSAnimationIdleName, 1);
        AudioManager.I.PlayBgm(music, isLoop: true, fade: false);
        PlaySkipSDCharaAnimation(game.stadiumId);
        yield return AutoMatchSimulator.Play(match.Mode.PlayBall(match), number => MatchRestoreManager.StoreConfirmationArgument(match, number), refused);
        if (game.resultArg.Result != null) yield return PlayResultAnimation(game);
    }

    // Goes on until there is a result.
    void PlaySkipSDCharaAnimation(int stadiumId)
    {
        sdCharaController.SetBg(stadiumId);
        vsEffect.Replay(MatchAnimationName);
        (over, sdCharaAnimation) = (false, Run(PlayOn()));
    }

    IEnumerator PlayOn()
    {
        while (!over) yield return sdCharaController.PlayOnce();
    }

    // Ends when it has been seen. The small scene that is on comes to its end first, or a tap ends it.
    IEnumerator PlayResultAnimation(Data.Game game)
    {
        over = true;
        while (sdCharaAnimation is { Done: false } && !World.Pointer.Down) yield return null;
        sdCharaAnimation?.Stop();
        (playerScore.Value, rivalScore.Value) = ($"{game.playerScore}", $"{game.rivalScore}");
        if (game.IsWin) winOrLoseLogo.ShowWin();
        else if (game.IsLose) winOrLoseLogo.ShowLose();
        else winOrLoseLogo.ShowDraw();
        vsEffect.Replay(ResultAnimationName);
        yield return Wait.Seconds(touchPreventDuration);
    }
}
