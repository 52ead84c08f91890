using System.Collections;
using Quorvin.Match.Animation;
using Quorvin.Scene.MatchResult;

namespace Quorvin.GUI;

/// Plays a match of a set at once, and shows how it has ended. True when there is a result.
public sealed class LeagueMatchSkipResultDialog : DialogBase<LeagueMatchSkipResultDialog, MatchConfirmationScene.Argument, bool>
{
    [Layout] readonly LeagueMatchSkipVSView vsView = null!;
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly SceneObject resultPanel = null!;
    [Layout] readonly MatchCommonBg matchCommonBg = null!;
    [Layout] readonly ResultHeader header = null!;
    [Layout] readonly HeroineCharacter heroineCharacter = null!;
    [Layout] readonly DropItemView dropItemView = null!;
    [Layout] readonly LeagueSetMatches setMatches = null!;
    [Layout] readonly ButtonRecordDetail recordDetailButton = null!;

    MatchResultScene.Argument result = null!;

    protected override void OnCreated() => closeButton.OnOneClick(() => Close(true));

    protected override void OnBackEvent() => Close(true);

    public override void Show(MatchConfirmationScene.Argument match)
    {
        resultPanel.Active = false;
        Run(Play(match));
    }

    IEnumerator Play(MatchConfirmationScene.Argument match)
    {
        if (!PlayBall.HasScripts()) yield break;
        var game = PlayBall.CreateGame(match);
        result = game.resultArg;
        yield return vsView.Play(match, game, match.argLeague!.detailEnemyOrder, match.Mode.Music, refused: () => Close(false));
        if (result.Result != null) ShowResult();
    }

    void ShowResult()
    {
        UnseenResult.Forget();
        vsView.Object.Active = false;
        resultPanel.Active = BackKeyEnable = true;
        matchCommonBg.SetBg(result.Weather, result.StadiumId, Match.Context.GameData?.rivalTeam?.Uniform);
        header.Show(result);
        heroineCharacter.Show(result);
        dropItemView.Set(result);
        setMatches.Show(result);
        recordDetailButton.Set(result);
    }
}
