using Quorvin.Match.Game.NeoUi;
using Quorvin.Model.Master;
using Quorvin.Scene.MatchSetting;
using R3;

namespace Quorvin.Match.Data;

/// The record of one match. Each at-bat is added when the simulator has played it.
public sealed partial class Game
{
    public bool isPvp;
    public int stadiumId;
    public int weather;
    public bool skipMatchAnimation;

    /// The first match without a tutorial. New features are explained one after another in it.
    public bool IsFirstAlone { get; set; } = !Preferences.HasKey(MomentumKey);

    /// Stored once the player has watched a match without a tutorial; above 0 once momentum has been explained.
    public const string MomentumKey = "MomentumExplained";
    public int orivelleStairsGameStageRequireResourceId;
    public int resourceAmount;
    public Team playerTeam = null!;
    public Team rivalTeam = null!;
    public bool isRivalGradeSecret; // set by the screen before the match
    public bool isRivalNew; // the player hasn't seen this school before the match
    public bool isBatFirst; // the player's side bats first
    public readonly List<Inning> innings = []; // half-innings: the top and the bottom of each inning in turn
    public int playerScore;
    public int rivalScore;
    public MatchStopSetting stopSetting = new();
    public MatchResultScene.Argument resultArg = new();
    public EvaluateDisplayPartType EvaluateDisplayPartType;

    readonly Side top = new(), bottom = new();
    int inningNum, atBatSerialNum;
    bool missingMemberReported;

    public MatchCommon.MatchType matchType { get => resultArg.MatchType; set => resultArg.MatchType = value; }
    public MatchMode Mode => resultArg.Mode;

    /// Set if more than the win is at stake.
    public string? TriumphKey => Mode.TriumphKey(resultArg);

    public LogicCore LogicCore { get; } = new();
    public RecordCalculator Record { get; private set; } = new(playerFlag: true);
    public RecordCalculator EnemyCalculator { get; private set; } = new(playerFlag: false);

    public ShownChances ShownChances { get; } = new();

    /// The chances that the cards showed when the player was asked.
    public OrderPromises Promises { get; } = new();

    /// The results of the player's orders.
    public OrderTally OrderTally { get; } = new();

    public List<CompetitionChallengeTag> SelectedTags { get; set; } = [];

    public bool IsWin => playerScore > rivalScore;
    public bool IsLose => playerScore < rivalScore;
    public bool IsDraw => playerScore == rivalScore;

    public void SetPlayerTeam(MatchConfirmationUser team) => (playerTeam, isBatFirst) = (new(true, team), team.batFirst);

    public void SetPlayerTeam(Model.Team team) => (playerTeam, isBatFirst) = (new(team), false);

    public void SetRivalTeam(MatchConfirmationUser team)
    {
        rivalTeam = new(false, team);
        RivalColor.Worn = rivalTeam.Uniform;
    }

    public void TopInningAtBat(MatchAtBat? topAtBat, bool is1stBatterPerHalfInning, bool isInit)
    {
        if (isInit) Init();
        if (topAtBat != null) Add(topAtBat, isTop: true, is1stBatterPerHalfInning);
        else if (is1stBatterPerHalfInning) Log.Error("A half inning begins without a batter");
    }

    public void BottomInningAtBat(MatchAtBat? bottomAtBat, bool is1stBatterPerHalfInning)
    {
        if (bottomAtBat != null) Add(bottomAtBat, isTop: false, is1stBatterPerHalfInning);
    }

    /// Adds everything so far to the histories of the players.
    public void CreatePlayerHistory()
    {
        foreach (var atBat in innings.SelectMany(inning => inning.atBats)) PlayerHistory(atBat);
    }

    /// The record and the scripts have different players, so the match can't go on. Reported only once, though the displays
    /// notice it in every frame.
    public void ReportMissingMember(ulong memberId, bool opponent)
    {
        if (missingMemberReported) return;
        missingMemberReported = true;
        Log.Error($"Nobody in the line-up has memberId: {memberId}, opponent: {opponent}");
        OkCancelDialog.ShowSimpleDialog(Localize.I.Get("Error"), Localize.I.Get("MatchDataMissMatchError"), oneButton: true).Subscribe(_ =>
        {
            LuaHelper.ResetScriptCache();
            TitleScene.ChangeScene();
        });
    }

    void Init()
    {
        (inningNum, atBatSerialNum) = (0, 0);
        top.Reset();
        bottom.Reset();
        (Record, EnemyCalculator) = (new(playerFlag: true), new(playerFlag: false));
    }

    void Add(MatchAtBat record, bool isTop, bool opensHalf)
    {
        var (side, other) = isTop ? (top, bottom) : (bottom, top);
        if (opensHalf)
        {
            if (isTop) inningNum++;
            innings.Add(side.Inning = new(inningNum, isTop, isTop == isBatFirst));
        }
        if (record.afterGameSituation is { } after) after.defenseScore = other.Score;

        var atBat = new AtBatFromSimulator { SerialNumber = atBatSerialNum++, BeforeGameSituation = Context.AtBat.BeforeGameSituation }.AsSnapShot();
        (atBat.FirstBatOfInning, atBat.BattingOrder) = (opensHalf, side.Batters % MatchCommon.MemberCurrentMax + 1);
        // After a steal or a pick-off, the batter's turn goes on.
        if (!atBat.IsStealBase() && !atBat.IsCaughtLeaning()) side.Batters++;
        side.Inning.atBats.Add(atBat);

        NotePlace(Context.AtBat.Batter);
        NotePlace(Context.AtBat.Pitcher);
        Record.CalculateRecordData(atBat);
        EnemyCalculator.CalculateRecordData(atBat);
        AddScore(atBat, side, isTop);
        PlayerHistory(atBat);
        if (atBat.Point() > 0) ShareRuns(atBat);
    }

    /// The scripts know which pitcher each run counts for.
    void ShareRuns(IUsableAtBat atBat)
    {
        var defence = atBat.IsPlayerTurn ? rivalTeam : playerTeam;
        foreach (var pitcher in LogicCore.CurrentInning().defenceTeam.order.characters)
        {
            if (defence.GetMember(pitcher.id)?.pitchingHistory is not { history.Count: > 0 } pitching) continue;
            int missing = pitcher.runsAllowed - pitching.GetResult(int.MaxValue).numOfScoresLost;
            if (missing != 0) pitching.inherited[atBat.SerialNumber] = missing;
        }
    }

    void NotePlace(PlayerBase player)
    {
        if ((player.opponent ? rivalTeam : playerTeam).GetMember(player.memberId) is { } member)
            member.firstPlace ??= player.PlaceNow;
    }

    void AddScore(IUsableAtBat atBat, Side side, bool isTop)
    {
        int score = atBat.AfterGameSituation.OffenceScore;
        if (atBat.IsPlayerTurn) playerScore = score;
        else rivalScore = score;
        int point = side.Inning.point = score - side.Score;
        side.Score = score;

        var scores = resultArg.InningScores ??= new();
        // If a list exists before the first at-bat, it already contains the scores of the whole match.
        side.WritesScores |= (isTop ? scores.top : scores.bottom) == null;
        if (!side.WritesScores) return;
        var line = isTop ? scores.top ??= [] : scores.bottom ??= [];
        if (line.Count < atBat.InningNumber) line.Add(point);
        else line[atBat.InningNumber - 1] += point;
    }

    void PlayerHistory(IUsableAtBat atBat)
    {
        var (offence, defence) = atBat.IsPlayerTurn ? (playerTeam, rivalTeam) : (rivalTeam, playerTeam);
        if (atBat.IsStealBase())
        {
            ulong runner = atBat.IsStealBaseSecond() ? atBat.StealBaseSecondRunnerId() : atBat.StealBaseThirdRunnerId();
            if (offence.GetMember(runner) is { } thief) thief.battingHistory.history[atBat.SerialNumber] = atBat;
            return;
        }
        if (offence.GetMember(atBat.Batter.memberId) is { } batter) batter.battingHistory.history[atBat.SerialNumber] = atBat;
        if (defence.GetMember(atBat.Pitcher.memberId) is { } pitcher) pitcher.pitchingHistory.history[atBat.SerialNumber] = atBat;
    }

    /// The side that bats in the top halves, or the one that bats in the bottom halves.
    sealed class Side
    {
        public Inning Inning = null!;
        public int Score, Batters;
        public bool WritesScores;

        public void Reset() => (Score, Batters) = (0, 0);
    }
}
