using System.Collections;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.Stair;

namespace Quorvin.Match.Animation;

/// Shows both captains and small scenes while a match is played that nobody watches. The result has its own page.
public sealed class LeagueMatchSkipVSView : BaseVsView
{
    const string VSAnimationIdleName = "VS_animation", MatchAnimationName = "Match";

    [Layout] readonly AnimationController vsEffect = null!;
    [Layout] readonly SkipResultAnimationController sdCharaController = null!;

    Sequence? sdCharaAnimation;
    bool over;

    /// Plays the match from its first pitch to its result. A match that the server refuses has no result.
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
        // The current scene is played to its end, unless the player taps.
        over = true;
        while (game.resultArg.Result != null && sdCharaAnimation is { Done: false } && !World.Pointer.Down) yield return null;
        sdCharaAnimation?.Stop();
    }

    // Repeats until there is a result.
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
