/*
 * Runs a league match to its end behind a versus view, then swaps that view for a result page.
 * Show starts Play, which creates the game, keeps its result argument in a field and hands the
 * game to the view. ShowResult and ShowWayOn read that field, so they must come after it is set.
 * The result page then offers closing or improving the team, depending on how the match went.
 */
using System.Collections;
using Quorvin.Match.Animation;
using Quorvin.Scene.MatchResult;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.GUI;

/// Plays a match of a set without showing it, and shows the result. Answers with the action that continues afterwards, or null without a result.
public sealed class LeagueMatchSkipResultDialog : DialogBase<LeagueMatchSkipResultDialog, MatchConfirmationScene.Argument, Action?>
{
    /// A player who has waited for the result may still be pressing the back key.
    const float TimeToSee = 1;

    [Layout] readonly LeagueMatchSkipVSView vsView = null!;
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly SceneObject resultPanel = null!;
    [Layout] readonly MatchCommonBg matchCommonBg = null!;
    [Layout] readonly ResultHeader header = null!;
    [Layout] readonly HeroineCharacter heroineCharacter = null!;
    [Layout] readonly DropItemView dropItemView = null!;
    [Layout] readonly LeagueSetMatches setMatches = null!;
    [Layout] readonly ButtonRecordDetail recordDetailButton = null!;
    [Layout] readonly ButtonTeamImprove teamImproveButton = null!;

    MatchResultScene.Argument result = null!;

    protected override void OnCreated() => closeButton.OnOneClick(OnBackEvent);

    /// <summary>
    /// The empty action tells the caller that there was a result, since null is the answer for a
    /// refused match.
    /// </summary>
    protected override void OnBackEvent() => Close(() => { });

    public override void Show(MatchConfirmationScene.Argument match)
    {
        resultPanel.Active = false;
        Run(Play(match));
    }

    IEnumerator Play(MatchConfirmationScene.Argument match)
    {
        if (!MatchEntry.HasScripts()) yield break;
        var game = MatchEntry.CreateGame(match);
        result = game.resultArg;
        // A refusal closes the dialog and leaves Result null, so the check after this keeps the
        // result page from opening.
        yield return vsView.Play(match, game, match.argLeague!.detailEnemyOrder, match.Mode.Music, refused: () => Close(null));
        if (result.Result != null) ShowResult();
    }

    void ShowResult()
    {
        UnseenResult.Forget();
        vsView.Object.Active = false;
        resultPanel.Active = true;
        matchCommonBg.SetBg(result.Weather, result.StadiumId, Match.Context.GameData?.rivalTeam?.Uniform);
        header.Show(result);
        heroineCharacter.Show(result);
        dropItemView.Set(result);
        setMatches.Show(result);
        recordDetailButton.Set(result);
        Run(ShowWayOn());
        After(TimeToSee, () => BackKeyEnable = true);
    }

    IEnumerator ShowWayOn()
    {
        LineUpProposal? better = null;
        // Only a defeat starts the search for a stronger line-up; otherwise better stays null.
        if (result.IsDefeat) yield return StrongerLineUpTag.Find(found => better = found);
        var way = WayOn.After(result, better);
        bool improves = way.Best == WayOn.Way.Improve;
        heroineCharacter.Advise(way.Words);
        // When done is called, this coroutine runs again, so the search, the advice and both
        // buttons follow the changed line-up.
        teamImproveButton.Set(result, improves ? way.Step : null, done: () => Run(ShowWayOn()), leave: Close);
        (closeButton.OnEnter, closeButton.Get<ButtonFace>()!.Kind) = (!improves, improves ? "secondary" : "primary");
    }
}
