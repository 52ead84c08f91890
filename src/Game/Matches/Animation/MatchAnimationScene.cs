using System.Collections;
using Quorvin.Match;
using Quorvin.Match.Animation;
using Quorvin.Match.Game.NeoUi;
using MatchType = Quorvin.Match.MatchCommon.MatchType;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Scene;

/// Shows the match that is on, from its first pitch to the final score.
[TipsTag("match")]
[SceneManifest("MatchAnimation", IgnoreHistory = true, LoadingScreenType = LoadingScreen.ScreenType.OpaqueWithTips)]
public sealed class MatchAnimationScene : SceneBase<MatchAnimationScene, MatchResultScene.Argument>
{
    [Layout] readonly Sequence sequence = null!;
    [Layout] readonly MatchAnimationVsView vsView = null!;
    [Layout] readonly MatchAnimationResultView resultView = null!;

    IWait? match;

    /// The last play has been shown, or the match has broken off.
    public bool IsFinished => match is { Done: true };

    protected override void SceneStart(MatchResultScene.Argument? argument)
    {
        match = sequence.Run(Play(argument));
        if (argument != null) Run(Show(argument));
    }

    IEnumerator Play(MatchResultScene.Argument? argument)
    {
        // Whoever comes back to a match has met the other school before.
        if (argument != null && Context.GameData is { LogicCore.RestoreGame: false } game) yield return Run(vsView.Play(game));
        PlayMusic(argument);
        yield return MatchGuard.Run(sequence.Game());
    }

    IEnumerator Show(MatchResultScene.Argument argument)
    {
        yield return match!;
        if (Context.GameData?.LogicCore.Simulator == null) yield break;     // broken off
        Context.Cameras?.SetActiveAll(false);
        resultView.Enter(argument);
    }

    static void PlayMusic(MatchResultScene.Argument? argument)
    {
        AudioManager.I.StopVoice();
        AudioManager.I.PlayBgm(argument switch
        {
            { OverrideBgmName: { Length: > 0 } own } => own,
            { MatchType: MatchType.RankingMatch or MatchType.Scarecrow } => "bgm_028",
            { MatchType: MatchType.LeagueMatch } => "bgm_144",
            _ => "bgm_011",
        }, isLoop: true, fade: false);
    }

    /// There is no way out of a match, only out of what lies in front of it.
    public override void SceneBackKeyDelegate() => Object.AllInChildren<IFrontPanel>().LastOrDefault()?.Close();
}
