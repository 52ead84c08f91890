using System.Collections;
using Quorvin.Match;
using Quorvin.Match.Animation;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Game.NeoUi;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Scene;

/// Shows the running match from its first pitch to its last play.
[TipsTag("match")]
[SceneManifest("MatchAnimation", IgnoreHistory = true, LeftInTutorial = true, LoadingScreenType = LoadingScreen.ScreenType.OpaqueWithTips)]
public sealed class MatchAnimationScene : SceneBase<MatchAnimationScene, MatchResultScene.Argument>
{
    const string DecidingMusic = "bgm_146";

    [Layout] readonly Sequence sequence = null!;
    [Layout] readonly MatchAnimationVsView vsView = null!;

    IWait? match;

    /// True when the last play has been shown, or the match has broken off.
    public bool IsFinished => match is { Done: true };

    protected override void SceneStart(MatchResultScene.Argument? argument)
    {
        if (World.Drawn) MatchHeadStart.Begin();
        match = sequence.Run(Play(argument));
        if (argument != null) Run(Show(argument));
    }

    IEnumerator Play(MatchResultScene.Argument? argument)
    {
        if (argument != null && Context.GameData is { } game)
        {
            game.SetAnimationInfo();
            game.CreatePlayerHistory();
            yield return Run(FetchRivals(game));
        }
        if (World.Drawn) DrawCards();
        yield return MatchGuard.Run(sequence.Game(opening: Run(Open(argument))));
    }

    IEnumerator Open(MatchResultScene.Argument? argument)
    {
        // The screen before the match has already shown both schools. They are only shown again if there is more to say.
        if (argument != null && Context.GameData is { LogicCore.RestoreGame: false } game && (game.isRivalNew || game.TriumphKey != null))
            yield return Run(vsView.Play(game));
        PlayMusic();
    }

    // Draws the players' pictures ahead, so that no scene has to wait for one.
    static void DrawCards()
    {
        foreach (var card in NeoMatchGadgetController.Get<NeoCharacterDisplay>()) card.Prepare();
        StageDirector.PrepareCards();
    }

    /// The player may not have met all of the rivals yet. The very first match begins without the server.
    static IEnumerator FetchRivals(Match.Data.Game game)
    {
        if (!AssetBundleManager.IsManifestEnabled || Sequence.IsTutorial) yield break;
        bool fetching = true;
        AssetBundleManager.DownloadCharacterAssetsByCharacterIds(
            game.rivalTeam.members
                .SelectMany(member => (int[])[member.characterId, Master.Awakening.GetUpperLimitAwakeningCharacterId(member.characterId)]).Distinct(),
            () => fetching = false, loadingScreenType: LoadingScreen.ScreenType.OpaqueWithTips);
        while (fetching) yield return null;
    }

    IEnumerator Show(MatchResultScene.Argument argument)
    {
        bool leavesBeforeTheEnd = Sequence.IsTutorial;
        yield return match!;
        if (leavesBeforeTheEnd || Context.GameData?.LogicCore.Simulator == null) yield break;     // the match may also have broken off
        MatchExit.Settle(Context.GameData, () => MatchResultScene.ChangeScene(argument));
    }

    static void PlayMusic()
    {
        AudioManager.I.StopVoice();
        var match = Context.GameData!;
        string music = match.resultArg is { OverrideBgmName: { Length: > 0 } own } ? own : match.TriumphKey != null ? DecidingMusic : match.Mode.Music;
        AudioManager.I.PlayBgm(music, isLoop: true, fade: false);
    }

    /// Back can't leave a match. It only closes a panel in front of it.
    public override void SceneBackKeyDelegate() => Object.AllInChildren<IFrontPanel>().LastOrDefault()?.Close();
}
