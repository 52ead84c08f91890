using System.Collections;
using Quorvin.Match;
using Quorvin.Scene.MatchResult;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene;

/// The end of every match: who has won, what it has brought, and where to go next. The steps follow one another, and each has its
/// own file.
[TipsTag("common")]
[SceneManifest("MatchResult", IgnoreHistory = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed partial class MatchResultScene : SceneBase<MatchResultScene, MatchResultScene.Argument>
{
    /// In seconds. This soon after a page has turned by itself, a tap is still meant for the old page.
    const float LateTap = 1;

    static readonly PerWorld<bool> KeepsMatch = new(() => false);

    [Layout] readonly MatchCommonBg matchCommonBg = null!;
    [Layout] readonly ResultStands stands = null!;
    [Layout] readonly ResultHeader header = null!;
    [Layout] readonly RewardDrop rewardDrop = null!;
    [Layout] readonly ButtonNext buttonNext = null!;
    [Layout] readonly ButtonRematch rematchButton = null!;
    [Layout] readonly SceneObject victoryLights = null!;
    [Layout] readonly Button buttonFullScreen = null!;
    [Layout] readonly SceneObject nextMark = null!;
    [Layout] readonly GlobalMenuButton globalMenuButton = null!;

    Argument? argument;
    bool tapped;
    double turnedByItself = double.NegativeInfinity;

    bool IsTooLate => World.RealTime < turnedByItself + LateTap;

    /// Set this before leaving the result if the match is still needed. It then isn't cleared this time.
    public static bool PendingClearContext { get => KeepsMatch.Value; set => KeepsMatch.Value = value; }

    protected override void OnCreated()
    {
        buttonFullScreen.OnClick(() => tapped |= !IsTooLate);
        // The first frames are drawn before the start.
        if (Match.Context.GameData is { } match)
            matchCommonBg.SetBg(match.weather, match.stadiumId, match.rivalTeam?.Uniform, MatchCommonBg.LastLight, match.resultArg.MainMatchParam.ChapterId);
    }

    protected override void SceneStart(Argument? argument)
    {
        if (argument == null) return;
        this.argument = argument;
        PendingClearContext = false;
        if (MatchPreference.IsAutomaticLapsPlayingMatch)
        {
            UnseenResult.Forget();
            Run(PlayOn());
        }
        // This comes first, so that the player can always leave, even after an error.
        buttonNext.Set(argument);
        matchCommonBg.SetBg(argument.Weather, argument.StadiumId, Match.Context.GameData?.rivalTeam?.Uniform, MatchCommonBg.LastLight,
            argument.MainMatchParam.ChapterId);
        AudioManager.I.PlayBgm(argument.Mode.MusicAfter(argument), isLoop: true, fade: false);
        Run(Show(argument));
    }

    IEnumerator Show(Argument argument)
    {
        victoryLights.Active = argument.IsVictory;
        stands.Show(argument);
        header.Object.Active = true;
        header.Show(argument);
        if (argument.IsVictory && Match.Context.GameData is { } match) LetCaptainCheer(match);
        var menu = globalMenuButton.Get<Button>()!;
        menu.Interactable = false;      // leaving now would skip the results
        menu.Object.Active = !argument.RestoreGame;     // after a resumed match, the player first has to return to the home screen, which loads the school
        try
        {
            SetDeck(argument);
            FetchRewards(argument);
            heroineCharacter.Show(argument, Learnt(argument));
            yield return argument.Mode.ShowScore(this, argument);
            yield return ShowPlayers(argument);
            yield return argument.Mode.ShowResult(this, argument);
            ApplyToCharacters(argument);
            LineUpProposal? better = null;
            if (!argument.IsVictory) yield return StrongerLineUpTag.Find(found => better = found);
            rewardDrop.ShowDropReward();
            rewardDrop.SetDropReward(argument);
            ShowWayOn(argument, better);
            rewardDrop.SetActiveButtonGroup(false);
            yield return ShowPoints(argument);
        }
        finally
        {
            // Also runs after an error.
            UnseenResult.Forget();
            if (this.Alive())
            {
                turnedByItself = World.RealTime;
                buttonFullScreen.Object.Active = false;
                menu.Interactable = true;
                rewardDrop.ShowDropReward();
                rewardDrop.SetActiveButtonGroup(true);
                ButtonExtensions.LookAnew();
            }
        }
    }

    void ShowWayOn(Argument argument, LineUpProposal? better)
    {
        var way = WayOn.After(argument, better);
        heroineCharacter.Advise(way.Words);
        rewardDrop.ShowWayOn(argument, way, done: () => Run(RenewWayOn(argument)));
    }

    /// After one step to make the team stronger, the next one is shown.
    IEnumerator RenewWayOn(Argument argument)
    {
        LineUpProposal? better = null;
        yield return StrongerLineUpTag.Find(found => better = found);
        ShowWayOn(argument, better);
    }

    /// Waits for the player: the first tap completes the animations, and the next one continues.
    /// <param name="seconds">Continues by itself when the page has stood still for this long.</param>
    public IEnumerator Taps(Func<bool> isCompleted, Action complete, float seconds = float.PositiveInfinity)
    {
        buttonFullScreen.Object.Active = true;
        nextMark.Active = float.IsInfinity(seconds);        // otherwise the page may turn just before she presses it
        float seen = 0;
        while (true)
        {
            for (tapped = false; !tapped && seen < seconds; seen += isCompleted() ? World.Delta : 0) yield return null;
            if (isCompleted()) break;
            complete();
        }
        if (!tapped) turnedByItself = World.RealTime;
        buttonFullScreen.Object.Active = false;
    }

    static IEnumerator PlayOn()
    {
        yield return Wait.Seconds(1);
        MatchAutomaticLapsPlaying.LapsCount();      // called here, because now there is something on the screen
        while (true)
        {
            yield return Wait.Seconds(1);
            BackActionManager.I.BackAction();
        }
    }

    /// When the player leaves the result, a new rank is celebrated first.
    public override void Leave(Action go)
    {
        if (argument is { IsYouthRankUp: true, AfterUser: { } after } && Player.User.User?.youthRank < after.youthRank) Run(Celebrate(argument, after, go));
        else go();
    }

    static IEnumerator Celebrate(Argument argument, User after, Action go)
    {
        bool wantsTactics = false;
        yield return MatchEventActDialog.AskAbout(argument, after, answer => wantsTactics = answer);
        if (wantsTactics)
        {
            SceneManager.I.ReturnBy(() => argument.Mode.GoOn(argument));
            SceneUtility.ChangeSceneByPath("tactic");
        }
        else go();
    }

    public override void SceneBackKeyDelegate()
    {
        if (IsTooLate) return;
        if (buttonFullScreen.Object.Active) tapped = true;
        else if (MatchPreference.IsAutomaticLapsPlayingMatch && rematchButton.IsActiveInHierarchy() && rematchButton.Interactable) Leave(rematchButton.Rematch);
        else if (argument != null && buttonNext.IsActiveInHierarchy() && buttonNext.Interactable) Leave(() => buttonNext.NextMatch(argument));
    }

    public override void OnSceneChange()
    {
        if (argument != null) ApplyToCharacters(argument);
        if (argument is { Mode.IsForClub: true }) Player.Mypage.EndMatch();
        // Reloads the cards after an error. New members have no id yet, and can't play without one.
        if (cards is { Success: false }) FetchCards();
        // The new rank hasn't been shown yet.
        if (argument is { IsYouthRankUp: true } && Player.User.User?.youthRank < argument.AfterUser!.youthRank)
            Player.User.Set(new() { user = argument.AfterUser });
        Context.Leave(keepsRecord: PendingClearContext);
        PendingClearContext = false;
    }
}
