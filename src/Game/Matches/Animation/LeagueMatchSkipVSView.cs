using System.Collections;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.Stair;

namespace Quorvin.Match.Animation;

/// Both captains, while their schools play a match that nobody watches: small scenes of it. The result has a page of its own.
public sealed class LeagueMatchSkipVSView : BaseVsView
{
    const string VSAnimationIdleName = "VS_animation", MatchAnimationName = "Match";

    [Layout] readonly AnimationController vsEffect = null!;
    [Layout] readonly SkipResultAnimationController sdCharaController = null!;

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
        PlaySkipSDCharaAnimation(game.stadiumId, game.rivalTeam.Uniform);
        yield return AutoMatchSimulator.Play(match.Mode.PlayBall(match), number => MatchRestoreManager.StoreConfirmationArgument(match, number), refused);
        // The small scene that is on comes to its end first, or a tap ends it.
        over = true;
        while (game.resultArg.Result != null && sdCharaAnimation is { Done: false } && !World.Pointer.Down) yield return null;
        sdCharaAnimation?.Stop();
    }

    // Goes on until there is a result.
    void PlaySkipSDCharaAnimation(int stadiumId, Uniform rival)
    {
        sdCharaController.SetBg(stadiumId, rival);
        vsEffect.Replay(MatchAnimationName);
        (over, sdCharaAnimation) = (false, Run(PlayOn()));
    }

    IEnumerator PlayOn()
    {
        while (!over) yield return sdCharaController.PlayOnce();
    }
}
