using System.Collections;
using Quorvin.Match;
using Quorvin.Match.VictoryCondition;
using Quorvin.Model.Master;
using Quorvin.Scene.Competition;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchSetting;

namespace Quorvin.Scene;

/// Shows both teams before a match, with the button that begins it.
[TipsTag("match")]
[SceneManifest("MatchConfirmation")]
public sealed partial class MatchConfirmationScene : SceneBase<MatchConfirmationScene, MatchConfirmationScene.Argument>
{
    const float TrustBadgeShowingDelay = 0.7f;

    /// The scale of both schools above one line of text, and above several.
    const float AboveLine = 0.9f, AboveLines = 0.76f;

    const int MostPrizes = 4;

    static readonly PerWorld<Argument?> LastArgument = new(() => null), Played = new(() => null);

    [Layout] readonly MatchCommonBg matchCommonBg = null!;
    [Layout] readonly MatchConfirmationTeam matchConfirmationMyTeam = null!, matchConfirmationOpponentTeam = null!;
    [Layout] readonly MatchConfirmationWeather weathers = null!;
    [Layout] readonly MatchVsButton matchVsButton = null!;
    [Layout] readonly PracticeMatchTagPointDisplay tagPointDisplay = null!;
    [Layout] readonly Button opponentTeamButton = null!;
    [Layout] readonly MatchSettingMenu settingMenu = null!;
    [Layout] readonly StrongerLineUpTag strongerLineUp = null!;
    [Layout] readonly GainTag strongerNow = null!;
    [Layout] readonly SceneObject trustBadge = null!, recommendation = null!, middle = null!, prizes = null!, prizePlaces = null!, goal = null!;
    [Layout] readonly GiftableObjectIcon prize = null!;
    [Layout] readonly RankMark recommendedGrade = null!;
    [Layout] readonly Text recommendedWords = null!, goalWords = null!;

    Argument? argument;

    /// For playing the same stage or practice match again: this screen uses it once if it is opened without an argument.
    public static Argument? ArgumentForRematch { get => LastArgument.Value; set => LastArgument.Value = value; }

    /// Resumes the match that was broken off.
    public static void ChangeSceneWithRestoreMatch()
    {
        var stored = MatchRestoreManager.LoadRestoreInformation()?.Argument;
        if (MissingPartOf(stored) is { } missing)
        {
            MatchRestoreManager.GiveUp($"{missing} is null");
            return;
        }
        stored!.RestoreGame = true;
        ChangeScene(stored);
    }

    /// Removes this screen from the history, so that back doesn't lead here again.
    public static void GiveWay() => SceneManager.I.History.FirstOrDefault(screen => screen.SceneType == typeof(MatchConfirmationScene))?.ForgetScreen();

    protected override void OnCreated()
    {
        matchVsButton.OnOneClick(ConfirmStart);
        strongerLineUp.OnLinedUp += GrowStronger;
        opponentTeamButton.OnOneClick(() =>
            EnemyOrderFormationScene.ChangeScene(new(argument!.Mode.Opponent(argument)!, argument.Mode.IsRivalSecret(argument))));
    }

    protected override void SceneStart(Argument? arg)
    {
        // The next match is against another opponent.
        if (arg != null && arg == Played.Value && TutorialData.GetTutorialFinished())
        {
            GiveWay();
            arg.Mode.GoBack(arg);
            return;
        }
        arg ??= ArgumentForRematch;
        ArgumentForRematch = null;
        if (MissingPartOf(arg) is { } missing)
        {
            Log.Error($"{missing} is null, return to OrivelleStairTopScene");
            OrivelleStairTopSceneProxy.ChangeScene();
            return;
        }
        argument = arg!;
        var mode = argument.Mode;
        kind.InChildren<Text>()!.Value = mode.TitleOf(argument);
        kind.InChildren<Image>()!.Picture = Picture.Find($"ui/icons/{mode.Icon}");
        weathers.Object.Active = argument.opponent != null;
        weathers.Set(argument.weather);
        matchCommonBg.SetBg(argument.weather, argument.stadiumId, argument.opponent?.Uniform, chapter: argument.argMain?.chapterId);
        opponentTeamButton.Object.Active = mode.Opponent(argument) != null;
        orderButton.Get<Door>()!.Place = mode.LineUp(argument);
        mode.ShowPrice(argument, matchVsButton);
        ShowStakes(argument);
        TeamDataSet();
        AudioManager.I.PlayBgm(mode.MusicBefore(argument), isLoop: true, fade: false);
        trustBadge.Active = false;
        After(TrustBadgeShowingDelay, ShowWhoIsMissing);
        if (TutorialData.GetTutorialFinished() && mode.IsForClub) Run(NameWayToStrength());
        ArgumentForRematch = argument;
        // Loaded now, so that neither the button nor the match has to wait.
        LuaHelper.Wake();
        _ = Context.ResultStore;
        if (World.Drawn) MatchHeadStart.Begin();
        if (argument.RestoreGame) MatchStart(argument);
        else if (!TutorialData.GetTutorialFinished()) GuideThroughTutorial();
        else if (MatchPreference.IsAutomaticLapsPlayingMatch) After(TrustBadgeShowingDelay, StartByItself);
    }

    void GrowStronger()
    {
        TeamDataSet();
        if (!strongerLineUp.Object.Active) Run(NameWayToStrength());     // otherwise the player could still undo the change
    }

    // Shows one advice after another, the free ones first.
    IEnumerator NameWayToStrength()
    {
        strongerNow.Object.Active = false;
        // Girls who got better since they left the team are easily forgotten, so a better line-up is offered.
        if (HasClubsLineUp) yield return strongerLineUp.Compare();
        if (strongerLineUp.Object.Active || Player.Mypage.IsNewcomer) yield break;
        strongerNow.Show("MatchConfirmationTrust", Player.CharacterProfiles.ToldGainByDeepening, 0, () => TrustDeepening.DeepenAll(GrowStronger));
        if (strongerNow.Object.Active) yield break;
        if (WeakStarter is { } pitcher)
        {
            if (pitcher.NextGrowth is { } growing && Player.Team.ToldGainBy(growing.After) > 0) strongerNow.ShowStep(pitcher);
            else if (Prospect.InsteadOf(pitcher) is { } better) strongerNow.ShowTraining(better);
            else if (pitcher.Goal != null) strongerNow.ShowAwakening(pitcher);
            else if (MyPage.ScoutButton.IsAffordable) strongerNow.ShowScouting();
            if (strongerNow.Object.Active) yield break;
        }
        if ((IsBehind || IsShowdown) && BestTraining.Find() is { IsWorthIt: true } best)
            strongerNow.ShowTraining(best, "MatchConfirmationTraining", GrowStronger);
    }

    /// The match at the end of a chapter or of a league level.
    bool IsShowdown => Player.Mypage.Data?.mypage?.goal is { IsNext: true } goal && goal.SchoolName == argument!.opponent?.SchoolNameCompletion();

    bool IsBehind => TeamEvaluation.MissingTo(RecommendedGrade) > 0
        || !argument!.Mode.IsRivalSecret(argument) && argument.opponent?.teamGradeScore > Player.Team.StrengthWith();

    /// The club's own team plays, not one that was put together for this kind of match.
    bool HasClubsLineUp => argument!.Mode.LineUp(argument) == "order";

    /// The starting pitcher, if she is too weak for this rival.
    Model.Character? WeakStarter => HasClubsLineUp && !argument!.Mode.IsRivalSecret(argument) && argument.opponent is { } rival
        ? WeakLinks.OnMound(rival.teamGradeScore).Find(cell => cell.IsStartingMember)?.Character : null;

    /// The hint on the line-up button. A missing reliever comes first, because a tired pitcher would have to play to the end.
    void ShowWhoIsMissing()
    {
        string? pitching = HasClubsLineUp && LacksRelief() ? "MatchConfirmationNoRelief"
            : WeakStarter != null ? "MatchConfirmationWeakPitching" : null;
        if (pitching != null) orderButton.Get<Door>()!.Place = "order/pitching";
        trustBadge.Active = pitching != null || argument!.Mode.BringsTrust && MissesPartner();
        trustBadge.Find<Text>("label").Value = pitching != null ? Localize.I.Get(pitching) : WishOfPartner;
    }

    static string? MissingPartOf(Argument? arg) => arg == null ? "arg" : arg.Mode.Missing(arg);

    void StartByItself()
    {
        if (MatchPreference.IsRandomFormationWithAutomaticLapsPlayingMatch) TeamDataSet();
        ConfirmStart();
    }

    TeamEvaluateEnum RecommendedGrade => argument!.Mode.RecommendedGrade(argument);

    /// Shows the possible rewards and the conditions of the stage.
    void ShowStakes(Argument match)
    {
        var rewards = match.Mode.FirstWinRewards(match).Take(MostPrizes).ToList();
        prizes.Active = rewards.Count > 0;
        prize.ShowAll(rewards, prizePlaces);
        goalWords.Value = match.victoryConditionData?.description ?? "";
        goal.Active = Common.IsShow(match.victoryConditionType) && goalWords.Value != "";
    }

    /// Shows both teams as they are now, and the recommended strength.
    void TeamDataSet()
    {
        var match = argument!;
        ShowRecommendation(match);
        var tags = match.Mode.TagsOf(match);
        ShowRival(match, tags);
        var own = new MatchConfirmationUser();
        own.SetMyOrivelleMatchData(match.opponent?.batFirst ?? false);
        own.SetCondition(tags.ValueOf(ChallengeTagType.PlayerCondition, ChallengeTagType.BothCondition));
        matchConfirmationMyTeam.InitMember(own, match.Mode.BonusesOf(match, own), match.Mode);
        int lines = match.Mode.ShowTerms(this, match, own) + (recommendation.Active || tags.Count > 0 ? 1 : 0) + (goal.Active ? 1 : 0);
        middle.Rect.Scale = new(lines switch { 0 => 1, 1 => AboveLine, _ => AboveLines });
        tagPointDisplay.Object.Active = tags.Count > 0;
        if (tags.Count > 0) ShowTags(tags, own.teamGradeScore, match.opponent!.teamGradeScore);
    }

    void ShowRecommendation(Argument match)
    {
        int beaten = match.argMain?.beatenStrength ?? 0, missing = TeamEvaluation.MissingTo(RecommendedGrade);
        recommendation.Active = beaten > 0 || RecommendedGrade != TeamEvaluateEnum.none;
        recommendedGrade.Rank = $"{RecommendedGrade}";
        recommendedGrade.Object.Active = beaten == 0 && missing == 0;      // both teams can have the same letter though the numbers differ
        recommendedWords.Value = beaten > 0 ? Localize.I.Format("MatchConfirmationEased", beaten, match.opponent?.teamGradeScore)
            : missing > 0 ? Localize.I.Format("MatchConfirmationShort", missing, TeamEvaluation.ConvertTeamEvaluateEnumToPoint(RecommendedGrade))
            : Localize.I.Get("MatchConfirmationRecommended");
    }

    void ShowRival(Argument match, List<CompetitionChallengeTag> tags)
    {
        if (match.opponent is { } rival)
        {
            rival.SetCondition(tags.ValueOf(ChallengeTagType.OpponentCondition, ChallengeTagType.BothCondition));
            matchConfirmationOpponentTeam.InitMember(rival);
        }
        else matchConfirmationOpponentTeam.SetMask();
        if (match.Mode.IsRivalSecret(match)) matchConfirmationOpponentTeam.SetUnIdentified();
    }

    void ShowTags(List<CompetitionChallengeTag> tags, int own, int others)
    {
        matchConfirmationMyTeam.SetMood(own, tags.ValueOf(ChallengeTagType.DefaultTideDiameter));
        matchConfirmationOpponentTeam.SetMood(others, tags.ValueOf(ChallengeTagType.OpponentDefaultTide));
        tagPointDisplay.SetPoint(ChallengeTagTextExtension.GetPoint(tags));
    }

    /// The player's partner isn't in the team. She gains trust by watching, but more by playing.
    public static bool MissesPartner() => TutorialData.GetTutorialFinished()
        && (Player.Mypage.Data?.mypage is not { playerTrustedCharacterProfileId: not 0 and var partner }
            || Player.Team.Data?.order?.Characters.Exists(cell => cell.Character?.CharacterProfileId == partner) != true);

    public static string WishOfPartner => Localize.I.Format("MatchConfirmationNoPartner",
        Player.Mypage.Data?.mypage?.TrustedCharacterProfile?.firstName ?? Localize.I.Get("LineUpPartner"));

    /// Nobody on the bench can replace the pitcher, though the club has another one.
    static bool LacksRelief() => TutorialData.GetTutorialFinished() && Player.Team.GetTeamCharacters() is var team
        && !team.Exists(cell => cell.IsBenchMember && cell.Character?.IsPitcher() == true)
        && Player.Character.Characters.Exists(girl => girl.IsPitcher() && girl.CharacterMaster?.IsMaterial() == false
            && !team.Exists(cell => cell.id == girl.id));

    public override void SceneBackKeyDelegate()
    {
        if (ModalScreenManager.I.GetLoadingHandler().Showing || settingMenu.Back()) return;
        GiveWay();
        if (argument == null) OrivelleStairTopSceneProxy.ChangeScene();
        else argument.Mode.GoBack(argument);
    }
}
