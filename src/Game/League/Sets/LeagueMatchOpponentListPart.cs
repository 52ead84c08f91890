/*
 * Shows the matches of a set as a row of buttons and introduces one opponent at a time. Refresh
 * sets up the row from Status and Opponents and selects the next match, and a click on a button
 * calls ShowOpponent, which moves the focus that Selected reads. Only the next match can be played
 * or skipped. Both go through MeetNext, which loads the opponent's order and hands the finished
 * match to the confirmation scene or the skip dialog. Set has to be called beforehand for a skip
 * to be reported.
 */
using System.Collections;
using Quorvin.Characters;
using Quorvin.Match;
using R3;

namespace Quorvin.Scene;

/// The opponents of a set, one after another.
public sealed class LeagueMatchOpponentListPart : Component
{
    const string AppearanceStateName = "Appear";
    /// <summary>
    /// The screen accepts taps again after 70 percent of the animation, not only at its end.
    /// </summary>
    const float AppearanceShare = 0.7f;

    [Layout] readonly Button matchButton = null!, skipButton = null!, opponentOrderButton = null!, retireSetButton = null!;
    [Layout] readonly LeagueWay way = null!;
    [Layout] readonly SceneObject raycastBlocker = null!, normalVipMessage = null!, challengeVipMessage = null!;
    [Layout] readonly Portrait captain = null!;
    [Layout] readonly Animator opponentAnimator = null!;
    [Layout] readonly TeamEvaluation teamEvaluation = null!;
    [Layout] readonly EpithetDisplay epithet = null!;
    [Layout] readonly Text matchNumber = null!, schoolName = null!, captainName = null!;
    [Layout] readonly VipTopChallengePop vipTopChallengePop = null!;

    Action<Action>? onSkipCallback;

    /// <summary>
    /// Status and Opponents expect loaded data, so both have to be there before this part is
    /// refreshed.
    /// </summary>
    static LeagueMatchStatus Status => Player.LeagueMatchStatusController.Data!;
    static LeagueMatchOpponentList Opponents => Player.LeagueMatchOpponentListController.Data!;

    /// Matches are numbered from 1.
    int Selected => way.Games.Find(button => button.Focused)?.Index ?? Status.set!.matchCount;

    /// <param name="onSkip">Receives the action that continues afterwards.</param>
    public void Set(Action<Action> onSkip) => onSkipCallback = onSkip;

    protected override void OnCreated()
    {
        matchButton.OnOneClick(TransitMatchConfirmationScene);
        skipButton.OnSeenClick(Skip);
        opponentOrderButton.OnOneClick(TransitOpponentOrderScene);
        retireSetButton.OnOneClick(RetireSet);
        raycastBlocker.Active = false;
    }

    /// Lets worker threads draw the captains while something else is shown, so that their frames aren't empty when they introduce themselves.
    public void Prepare()
    {
        foreach (var captainShot in Shots)
            if (World.Drawn && captainShot is { } shot) CharacterStudio.Game.Picture(shot).Prepare(captain.Rect.Size * World.PixelScale);
    }

    /// The pictures of the captains, in different poses where possible.
    Shot?[] Shots
    {
        // Each read builds all shots anew. They share one set of poses, which tells Awaiting what
        // the captains before have taken, so a single shot can't be made alone. An unknown captain
        // gives null and keeps the places in line with the opponents.
        get
        {
            HashSet<string> poses = [];
            return [.. Opponents.opponents.Select(opponent => Master.Character.Get(opponent.captainMasterId) is { } card
                ? Match.Bearing.Awaiting(captain.Shot, card, opponent.uniform, ready: false, poses) : null)];
        }
    }

    /// After a draw the first opponent introduces herself alone. With the others behind her, the last of them would seem to be next.
    public void ShowWithAnimation()
    {
        // Comes first, so that the opponent is already filled in when her animation starts.
        Refresh();
        Run(Introduce());
    }

    IEnumerator Introduce()
    {
        raycastBlocker.Active = true;
        opponentAnimator.Play(AppearanceStateName);
        // The animator needs a frame to enter the state. Without it, the loop below could end at
        // once and unblock the screen too early.
        yield return null;
        while (opponentAnimator.Is(AppearanceStateName) && opponentAnimator.NormalizedTime < AppearanceShare) yield return null;
        raycastBlocker.Active = false;
    }

    public void Refresh()
    {
        way.Show(Status);
        foreach (var button in way.Games)
        {
            // A played match shows its result. One without a result shows a draw if it has to be
            // played again, and otherwise nothing. Each button needs an opponent at its index.
            button.Refresh(Opponents.GetResultByIndex(button.Index)?.GetWinOrLose()
                ?? (Opponents.opponents[button.Index].isAgain ? MatchCommon.PlayType.Draw : null),
                button.Index == Status.set!.matchCount);
            button.Get<Button>().OnOneClick(() => ShowOpponent(button.Index));
        }
        challengeVipMessage.Active = Status.ChallengePotential;
        // A set can be given up only at the top of the league, and only after a match in it that
        // wasn't won.
        retireSetButton.Object.Active = Status.IsVipTop && Status.set!.LoseOrDrawCount > 0;
        // The plain message gives way to the challenge message and to the retire button, whose
        // state must therefore be set before this line.
        normalVipMessage.Active = Status.IsVip && !Status.ChallengePotential && !retireSetButton.Object.Active;
        ShowOpponent(Status.set!.matchCount);
    }

    void ShowOpponent(int index)
    {
        // When all matches are played, matchCount is one past the last opponent, and the display
        // stays as it is.
        if (Opponents.opponents.ElementAtOrDefault(index) is not { } opponent) return;
        foreach (var button in way.Games) button.Focused = button.Index == index;
        // Indices start at 0 and matchCount is the index of the next match. With matchCount 2,
        // matches 0 and 1 are played, 2 is next and 3 has to wait.
        var (isNext, number) = (index == Status.set!.matchCount, way.Games[index].Number);
        // A repeated match comes first. Otherwise an unplayed match with an earlier score of 2 to
        // 1 is announced as won with these numbers, and an equal or missing score leaves just the
        // match number.
        matchNumber.Value = isNext && opponent.isAgain ? Localize.I.Format("LeagueMatchNumberAgain", number)
            : index >= Status.set!.matchCount && opponent.lastScore is [var own, var theirs] && own != theirs
                ? Localize.I.Format(own > theirs ? "LeagueMatchNumberWon" : "LeagueMatchNumberLost", number, own, theirs)
            : Localize.I.Format("LeagueMatchNumber", number);
        schoolName.Value = PlayerExtension.SchoolNameWith(opponent.schoolName, opponent.schoolSuffix);
        teamEvaluation.SetImage(opponent.teamGradeScore);
        epithet.SetEpithet(opponent.epithetId);
        // All shots are built to get this one, so that the captain has the same pose as in
        // Prepare. Without a card, the person is emptied so that the previous captain doesn't
        // stay.
        captain.Shot = Shots[index] ?? captain.Shot with { Person = "" };
        captainName.Value = Master.Character.Get(opponent.captainMasterId)?.GetCharacterProfile()?.FullName ?? "";
        // Null opens a button; otherwise it gets the text key of the reason, which differs for
        // matches already played and those still to come.
        foreach (var button in (Button[])[matchButton, skipButton])
            button.OpenUnless(isNext ? null : index < Status.set!.matchCount ? "LeagueMatchPlayed" : "LeagueMatchInOrder");
        vipTopChallengePop.Show(isNext ? Opponents.LeagueMatchVipTopChallenge : null);
    }

    /// Plays the animation on the last match.
    public void PlayResultAnimation() => way.Games.ElementAtOrDefault(Math.Max(0, Status.set!.matchCount - 1))?.PlayResultAnimation();

    void TransitOpponentOrderScene()
    {
        if (Player.LeagueMatchStatusController.EndsWithSeason()) return;
        // Selected starts at 0 but the request counts from 1, so the first opponent is asked for
        // as 1.
        var task = new LeagueMatchOpponentOrderTask(Selected + 1);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () => { if (task.Response?.opponent?.order is { } order) EnemyOrderFormationScene.ChangeScene(new(order), SceneOption.Additive); },
        });
    }

    public static void TransitMatchConfirmationScene() => MeetNext("MatchAnimation", match => MatchConfirmationScene.ChangeScene(match));

    void Skip()
    {
        // The challenge is asked about first, even if the match is also the last before the
        // promotion game.
        string? doubt = Opponents.LeagueMatchVipTopChallenge != null ? "LeagueMatchSkipConfirmDescription"
            : Status.IsBeforePromotionGame ? "LeagueMatchSkipLastStep" : null;
        if (doubt == null) SkipNext();
        else OkCancelDialog.ShowYesNoDialog(Localize.I.Get("LeagueMatchSkipConfirmTitle"), Localize.I.Get(doubt)).Where(yes => yes).Subscribe(_ =>
        {
            // The challenge is given up only after a yes; a no leaves it for the match.
            Opponents.leagueMatchVipTopChallengeId = 0;
            SkipNext();
        });
    }

    /// <summary>
    /// The dialog may answer with null, and then nothing is passed on to the callback.
    /// </summary>
    void SkipNext() => MeetNext("Skip", match => LeagueMatchSkipResultDialog.Ask(match, then => { if (then != null) onSkipCallback?.Invoke(then); }));

    static void MeetNext(string matchType, Action<MatchConfirmationScene.Argument> meet)
    {
        if (Player.LeagueMatchStatusController.EndsWithSeason()) return;
        // Logged before the request, so it counts attempts and not matches that were really met.
        CrashService.LogEvent(Status.IsVip ? "LeagueMatchPlayPvpVip" : "LeagueMatchPlayPvpNormal", "MatchType", matchType);
        var task = new LeagueMatchOpponentOrderTask();
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                // A response without an opponent leaves the player where she is.
                if (task.Response?.opponent is { } opponent)
                    meet(LeagueMode.Match(opponent.GetOpponentMatchConfirmationUser(), opponent.stadiumId, opponent.weather, opponent.order,
                        opponent.opponentUserId));
            },
        });
    }

    // The played matches change the rate, and maybe the level.
    void RetireSet()
    {
        if (Player.LeagueMatchStatusController.EndsWithSeason()) return;
        // The status is loaded in the same connection as the retirement, so that the scene is
        // refreshed with the new values. By then the scene may be gone, hence the null check on
        // its instance.
        OkCancelDialog.ShowYesNoDialog(Localize.I.Get("LeagueMatchChallengeRetireConfirmTitle"),
            Localize.I.Get("LeagueMatchChallengeRetireConfirmBody")).Where(yes => yes)
            .Subscribe(_ => NetworkManager.I.Connect(new(new LeagueMatchSetMatchesRetireTask(), new LeagueMatchStatusTask())
            {
                OnSuccess = () => LeagueMatchScene.CurrentInstance?.Refresh(refreshCommonRoot: true),
            }));
    }
}
