using Quorvin.Match;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.Ranking;
using R3;
using MatchType = Quorvin.Match.MatchCommon.MatchType;

namespace Quorvin.Scene;

/// Both teams face each other, and one button begins the match.
[TipsTag("match")]
[SceneManifest("MatchConfirmation")]
public sealed partial class MatchConfirmationScene : SceneBase<MatchConfirmationScene, MatchConfirmationScene.Argument>
{
    const float TrustBadgeShowingDelay = 0.7f;

    static readonly PerWorld<Argument?> LastArgument = new(() => null);

    [Layout] readonly MatchCommonBg matchCommonBg = null!;
    [Layout] readonly MatchConfirmationTeam matchConfirmationMyTeam = null!, matchConfirmationOpponentTeam = null!;
    [Layout] readonly MatchConfirmationWeather weathers = null!;
    [Layout] readonly MatchVsButton matchVsButton = null!;
    [Layout] readonly MatchConfirmationRankingPart rankingPart = null!;
    [Layout] readonly Button opponentTeamButton = null!;
    [Layout] readonly SceneObject trustBadge = null!, recommendation = null!;
    [Layout] readonly RankMark recommendedGrade = null!;
    [Layout] readonly Text matchKind = null!;

    Argument? argument;
    int totalScoreBonus;

    /// To play the same stage or practice match again: whoever opens this screen without an argument gets it, once.
    public static Argument? ArgumentForRematch { get => LastArgument.Value; set => LastArgument.Value = value; }

    /// Takes up the match that was broken off.
    public static void ChangeSceneWithRestoreMatch()
    {
        if (MatchRestoreManager.LoadRestoreInformation()?.Argument is { } stored)
        {
            stored.RestoreGame = true;
            ChangeScene(stored);
        }
        else OkCancelDialog.ShowSimpleDialog(Localize.I.Get("MatchRestoreConfirmTitle"), Localize.I.Get("MatchRestoreConfirmExpiredDescription"), oneButton: true)
            .Subscribe(_ => MyPageScene.ChangeScene());
    }

    protected override void OnCreated()
    {
        matchVsButton.OnOneClick(ConfirmStart);
        opponentTeamButton.OnOneClick(() => EnemyOrderFormationScene.ChangeScene(new(OpponentOrder!, RecommendedGrade != TeamEvaluateEnum.none)));
    }

    protected override void SceneStart(Argument? arg)
    {
        arg ??= ArgumentForRematch;
        ArgumentForRematch = null;
        if (MissingPartOf(arg) is { } missing)
        {
            Log.Error($"{missing} is null, return to OrivelleStairTopScene");
            OrivelleStairTopSceneProxy.ChangeScene();
            return;
        }
        argument = arg!;
        matchKind.Value = Localize.I.Get(argument.argMain?.stairSceneArgument?.eventArgument != null ? "MatchKindEvent" : $"MatchKind{argument.matchType}");
        bool unknown = argument.IsRankingAndStrongOpponent;
        weathers.Object.Active = !unknown;
        weathers.Set(argument.weather);
        matchCommonBg.SetBg(argument.weather, argument.stadiumId);
        opponentTeamButton.Object.Active = OpponentOrder != null;
        if (argument.matchType == MatchType.RankingMatch) matchVsButton.SetConsumptionResourceRanking();
        else matchVsButton.SetConsumptionResource(argument.orivelleStairsGameStageRequireResourceId, argument.resourceAmount);
        TeamDataSet();
        AudioManager.I.PlayBgm(BgmOf(argument), isLoop: true, fade: false);
        trustBadge.Active = false;
        if (argument.matchType == MatchType.Main) After(TrustBadgeShowingDelay, () => trustBadge.Active = MissesPartner());
        if (argument.matchType is MatchType.Main or MatchType.Practice) ArgumentForRematch = argument;
        LuaHelper.GetVersion();     // the scripts wake now, not when the button is pressed
        if (argument.RestoreGame) MatchStart(argument);
        else if (!TutorialData.GetTutorialFinished()) GuideThroughTutorial();
        else if (MatchPreference.IsAutomaticLapsPlayingMatch) After(TrustBadgeShowingDelay, StartByItself);
    }

    void StartByItself()
    {
        if (MatchPreference.IsRandomFormationWithAutomaticLapsPlayingMatch) TeamDataSet();
        ConfirmStart();
    }

    TeamEvaluateEnum RecommendedGrade => argument?.argMain?.recommendedTeamGrade ?? TeamEvaluateEnum.none;

    /// Null when nobody knows yet who comes.
    MatchDetailOrder? OpponentOrder => argument switch
    {
        { IsRankingAndStrongOpponent: true } => null,
        { argRanking: { } ranking } => ranking.detailEnemyOrder,
        { argLeague: { } league } => league.detailEnemyOrder,
        { argMain: { } main } => main.stairSceneArgument?.apiCache?.stageDetailCaches.GetValueOrDefault(main.stageId)?.order,
        { argPractice: { } practice } => practice.FriendOrderDetail?.order,
        _ => null,
    };

    /// What a mode has to say and hasn't.
    static string? MissingPartOf(Argument? arg) => arg switch
    {
        null => "arg",
        { matchType: MatchType.RankingMatch, argRanking: null } => "arg.argRanking",
        { matchType: MatchType.LeagueMatch, argLeague: null } => "arg.argLeague",
        { matchType: MatchType.Main, argMain: null } => "arg.argMain",
        { matchType: MatchType.Scarecrow, argScarecrow: null } => "arg.argScarecrow",
        { matchType: MatchType.RankingMatch or MatchType.LeagueMatch or MatchType.Main or MatchType.Scarecrow or MatchType.Practice } => null,
        _ => throw new ArgumentOutOfRangeException(nameof(arg), arg.matchType, null),
    };

    void TeamDataSet()
    {
        recommendation.Active = RecommendedGrade != TeamEvaluateEnum.none;
        recommendedGrade.Rank = $"{RecommendedGrade}";

        if (argument!.opponent is { } opponent) matchConfirmationOpponentTeam.InitMember(opponent);
        else matchConfirmationOpponentTeam.SetMask();
        if (recommendation.Active) matchConfirmationOpponentTeam.SetUnIdentified();

        var own = new MatchConfirmationUser();
        own.SetMyOrivelleMatchData(argument.opponent?.batFirst ?? false);
        Dictionary<ulong, int>? bonuses = null;
        rankingPart.Object.Active = argument.matchType == MatchType.RankingMatch;
        if (argument.argRanking is { } ranking && rankingPart.Object.Active)
        {
            bonuses = GetScoreBonus(ranking.rankingId, own);
            totalScoreBonus = GetTotalScoreBonus(bonuses, ranking);
            rankingPart.Set(ranking.difficultyId, totalScoreBonus, ranking.slot);
        }
        matchConfirmationMyTeam.InitMember(own, bonuses);
    }

    /// The player's partner gains trust by watching, but playing would be nicer.
    static bool MissesPartner() => TutorialData.GetTutorialFinished()
        && (Player.Mypage.Data?.mypage is not { playerTrustedCharacterProfileId: not 0 and var partner }
            || Player.Team.Data?.order?.Characters.Exists(cell => cell.Character?.CharacterProfileId == partner) != true);

    static string BgmOf(Argument argument) =>
        argument is { matchType: MatchType.Main, argMain.overrideConfirmationBgmName: { Length: > 0 } own } ? own : argument.matchType == MatchType.RankingMatch ? "bgm_027" : "bgm_005";

    public override void SceneBackKeyDelegate()
    {
        if (ModalScreenManager.I.GetLoadingHandler().Showing || settingMenu.Back()) return;
        if (argument?.matchType == MatchType.Practice) SisterSchoolListScene.ChangeScene();
        else if (argument is { matchType: MatchType.Main, argMain.stairSceneArgument: { } place })
            OrivelleStairTopSceneProxy.ChangeScene(new() { rootViewMode = place.rootViewMode, stairArgument = place.stairArgument, eventArgument = place.eventArgument, apiCache = place.apiCache });
        else OrivelleStairTopSceneProxy.ChangeScene();
    }
}
