namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Game.Ui.Directing;

/// Decides which moments get a scene of their own. Null when this one doesn't. What a duel has shown nobody asks about.
public sealed class Cutin : Component
{
    const int MiddleInning = 3, FirstTurningInning = 5, LastInning = MatchCommon.InningMax - 1; // from 0
    const int MostBehindForTurning = 2;

    public const int DecidedLead = 5;

    /// The longer a match is decided, the less is made of another run.
    public const int HopelessLead = 10;

    const string TrustSeenKey = "TrustThePlayersSeen", OrdersSeenKey = "OrdersSeen";
    const int MatchesToKnowTrust = 3, OrdersToKnow = 5;

    Sequence sequence = null!;
    readonly HashSet<string> told = [];
    int lastHalfInningIndexForTurning, lastHalfInningIndexForOrder = -1, lastHalfOfHuddle = -1;

    /// Who has looked at whom like that.
    readonly HashSet<(ulong Batter, ulong Pitcher)> standoffs = [];
    int lastInningOfStandoff = -1;

    bool isEscapeShown;

    const int MostFinePlays = 2;
    int finePlays, lastInningOfFinePlay = -MostFinePlays;

    /// Once in a match.
    public bool ClimaxShown { get; private set; }

    SceneObject Parent => sequence.CutInParent;
    static IUsableAtBat Live => Context.AtBat;
    IUsableAtBat AtBat => sequence.Data.GetCurrentAtBat()!;

    /// Who wants to see less, or watches fast, sees the highlights, or only what nobody is to miss.
    static bool SeesAll => SelectedFrequently == Frequently.Full;
    static bool SeesHighlights => SelectedFrequently <= Frequently.Middle;

    /// The player's side bats.
    bool IsOwnHalf => sequence.Data.GetCurrentHalfInning()!.IsPlayerTurn;

    protected override void OnCreated() => sequence = Get<Sequence>()!;

    /// The last out may come: the runners can still bring it home.
    public Libretto? GetClimaxOffense() => GetClimax(offense: true);

    /// One more out and it is won, if the runners don't get home, or nobody has had a hit.
    public Libretto? GetClimaxDefense() =>
        Live.AfterGameSituation.IsPlayerWinning ? GetClimax(offense: false) : null;

    Libretto? GetClimax(bool offense)
    {
        if (ClimaxShown || !SeesHighlights && !Speed.IsStop) return null;
        var now = Live.AfterGameSituation;
        if (sequence.InningIndex < LastInning || Live.IsPlayerTurn != offense || now.outCount != MatchCommon.OutCountMax - 1) return null;
        bool isNoHitter = !offense && Feats.OfPitchers(sequence.Data.GetCurrentHalfInning()!) != null;
        if (!isNoHitter && (sequence.HalfIndex == 0 || now.NumOfBaseRunner == 0 || !IsWithin(Behind(now), now.NumOfBaseRunner))) return null;
        ClimaxShown = true;
        return StageDirector.GetLibrettoClimax(Live, Parent, isNoHitter);
    }

    /// The side at bat can catch up with one hit, and a duel decides about it. Once in a half.
    public Libretto? GetTurning()
    {
        if (!SeesAll && !Speed.IsStop || !sequence.DramaViewEnable) return null;
        if (sequence.InningIndex < FirstTurningInning || lastHalfInningIndexForTurning == sequence.HalfInningIndex) return null;
        var now = Live.AfterGameSituation;
        int behind = Behind(now);
        if (!IsWithin(behind, MostBehindForTurning) || now.baseSituation.ScoringRunnerCount < Math.Max(1, behind)) return null;
        lastHalfInningIndexForTurning = sequence.HalfInningIndex;
        return StageDirector.GetLibrettoTurning(Live, Parent);
    }

    /// Short when the same has been said before, and null when the moment is like any other.
    /// <param name="isBrief">It is short in any case.</param>
    public Libretto? GetStopInformationCutIn(bool isBrief = false)
    {
        var cause = StopInformationHelper.GetCauseType(Live.AfterGameSituation, Live.InningNumber, Live.TopFlag);
        string title = TitleOf(cause);
        return IsWorthTelling(cause, title) ? StageDirector.GetLibrettoStopInformation(Parent, Live, cause, isKnown: !told.Add(title) || isBrief) : null;
    }

    /// The same beside the orders, where a scene would hide the field.
    public Notice? GetStopNotice()
    {
        var cause = StopInformationHelper.GetCauseType(Live.AfterGameSituation, Live.InningNumber, Live.TopFlag);
        string title = TitleOf(cause);
        if (!IsWorthTelling(cause, title)) return null;
        told.Add(title);
        return new(Localize.I.Get(title));
    }

    bool IsWorthTelling(StopInformationHelper.CauseType cause, string title) => !(KnowsOrders && told.Contains(title))
        && !(cause == StopInformationHelper.CauseType.Custom && Live.AfterGameSituation is { IsPlayerWinning: true, PointDiff: >= DecidedLead });

    /// Only what hasn't been said before.
    public Libretto? GetDuelInformation()
    {
        var cause = StopInformationHelper.GetDuelCauseType(Live.AfterGameSituation, Live.InningNumber, Live.TopFlag);
        return told.Add(TitleOf(cause)) ? StageDirector.GetLibrettoStopInformation(Parent, Live, cause) : null;
    }

    static string TitleOf(StopInformationHelper.CauseType cause) => StopInformationHelper.TitleKeyOf(cause, Live);

    public Libretto[] GetTideBreaks() =>
    [
        .. from turn in LuaHelper.GetTideBreakLog()
            let breaker = TideBreaker.Find(turn.characterId, turn.isPlayer)
            where breaker != null
            select StageDirector.GetLibrettoTideBreak(breaker, Parent, turn.isPlayer),
    ];

    public Libretto? GetAutoTacticsArt()
    {
        var setting = new MatchEffectSetting();
        return StageDirector.GetLibrettoTacticArts(LuaHelper.GetAutoTacticsArtLog().Select(id =>
        {
            var (anime, bgm) = setting.GetPlayTacticArtAnimeAndBgm(id, true);
            return (id, anime, bgm);
        }), Parent);
    }

    /// She has given enough of them for a sign over the player to say it all.
    static bool KnowsOrders => Preferences.GetInt(OrdersSeenKey) >= OrdersToKnow;

    /// An order of the skipper, or the arts that players add to it. After the first one in a half they are short. The dearest one is seen once in each.
    public Libretto? GetOrder(Tactics tactic)
    {
        if (tactic.HasArt) return GetArts(tactic);
        if (tactic.MasterTactic?.groupId == TacticGroup.Huddle && lastHalfOfHuddle != sequence.HalfInningIndex)
        {
            lastHalfOfHuddle = sequence.HalfInningIndex;
            return StageDirector.GetLibrettoHuddle(Parent);
        }
        if (tactic.MasterTactic?.groupId == TacticGroup.ScratchNose) return StageDirector.GetSupposedSign(Parent);
        if (KnowsOrders) return null;
        Preferences.SetInt(OrdersSeenKey, Preferences.GetInt(OrdersSeenKey) + 1);
        bool isBrief = lastHalfInningIndexForOrder == sequence.HalfInningIndex || HasShortBanners;
        lastHalfInningIndexForOrder = sequence.HalfInningIndex;
        return StageDirector.GetLibrettoTactics(tactic, Parent, isBrief);
    }

    /// The players are left to themselves: who of them has an art for that shows it. Where the match asks its skipper, there is nothing else to say.
    public Libretto? GetTrust()
    {
        if (Context.LogicCore.GetActiveTactics().Find(tactic => tactic.MasterTactic?.groupId == TacticGroup.TrustPlayers) is not { } tactic) return null;
        if (GetArts(tactic) is { } arts) return arts;
        if (OrderStops.IsWanted) return null;
        int seen = Preferences.GetInt(TrustSeenKey);
        if (seen < MatchesToKnowTrust) Preferences.SetInt(TrustSeenKey, seen + 1);
        return StageDirector.GetLibrettoTactics(tactic, Parent, isKnown: seen == MatchesToKnowTrust);
    }

    /// As far as the player wants to see or hear them.
    Libretto? GetArts(Tactics tactic)
    {
        var setting = new MatchEffectSetting();
        (int, bool, bool)[] arts = [.. tactic.AvailableArtsCharacterIds.Where(id => Master.CharacterTacticArt.GetByCharacterId(id)?.animationExists == true)
            .Select(id => (Id: id, Plays: setting.GetPlayTacticArtAnimeAndBgm(id, true))).Where(art => art.Plays is not (false, false))
            .Select(art => (art.Id, art.Plays.Anime, art.Plays.Bgm))];
        return arts.Length > 0 ? StageDirector.GetLibrettoTacticArts(arts, Parent) : null;
    }

    /// A hit that brings runs home, or a squeeze for the lead. Among the highlights are home runs and those that turn the game.
    public Libretto? GetAllyTimelyHit()
    {
        if (!IsOwnHalf || !AtBat.IsOffenceScored()) return null;
        if (!AtBat.IsHit() && !AtBat.IsWalkOff() && !(AtBat.IsSacrificeBunt() && AtBat.IsTakeLead())) return null;
        bool turns = !AtBat.BeforeGameSituation!.IsPlayerWinning && !AtBat.AfterGameSituation.IsPlayerLosing;
        bool shown = SeesHighlights
            ? turns || AtBat.IsHomeRun() || SeesAll && DirectingVolume < (int)Frequently.SuperLight && (Speed.IsSlow || !AtBat.StaysApart(DecidedLead))
            : turns && SelectedFrequently == Frequently.Light && sequence.InningIndex >= LastInning - 1;
        return shown ? StageDirector.GetLibrettoFull(AtBat, Parent) : null;
    }

    /// Both look at each other before a pitch that may change the lead, or that somebody feared waits for: once an inning, and never the
    /// same two again. What comes of it has no say in that, or the scene would give it away.
    /// Whoever plays for the skipper for the first time has hers in any case.
    public Libretto? GetStandoff()
    {
        // what they call out is about a pitch and a swing
        if (Sequence.IsTutorial || sequence.OperatePickOffThrow || AtBat.IsStealBase() || AtBat.IsIntentionalWalk() || sequence.IsBunt()) return null;
        var moment = new MatchMoment(AtBat.BeforeGameSituation!, sequence.HalfInningIndex);
        bool isFateful = moment is { IsInLastInning: true, IsTurningPoint: true, IsBig: true } && !Speed.IsRushing;       // nobody lets it run by
        if (!isFateful && (!SeesAll || IsBrief)) return null;
        bool isDebut = IsOwnHalf && moment.HasScorer && AtBat.Batter.memberId == Debutante.Now?.id;
        bool isTense = moment.IsTurningPoint || moment is { IsOpen: true, HasScorer: true } && BatterStory.IsFeared(AtBat);
        bool isDue = isDebut || isFateful || isTense && lastInningOfStandoff != sequence.InningIndex;
        if (!isDue || !standoffs.Add((AtBat.Batter.memberId, AtBat.Pitcher.memberId))) return null;
        lastInningOfStandoff = sequence.InningIndex;
        return StageDirector.GetLibrettoStandoff(AtBat, Parent);
    }

    /// The out that has won it, if it was close or decides more than this match. It comes once, and nobody is to miss it.
    public Libretto? GetLastOut() => AtBat.IsOut() && AtBat.WinsWithOut()
        && (Context.GameData!.TriumphKey != null || AtBat.AfterGameSituation.IsPointDifferenceWithIn(Finale.CloseLead))
            ? StageDirector.GetLibrettoOnlyResult(AtBat, Parent) : null;

    /// The out that ends a threat: with runners near home, one swing could have brought the rival level. From the middle of a match on any runner counts.
    /// An easy catch is no more than an out, and little is made of the others while there is time.
    public Libretto? GetDefensePreventAllyPinch()
    {
        if (!SeesHighlights || !SeesAll && sequence.InningIndex < LastInning) return null;
        if (IsOwnHalf || !AtBat.IsOut() || AtBat.AfterGameSituation.outCount < MatchCommon.OutCountMax || IsGreatEscape) return null;
        if (AtBat.IsCaughtBattingOut() && !AtBat.IsDoublePlay() && !AtBat.IsFinePlay()) return null;
        var bases = AtBat.BeforeGameSituation!.baseSituation;
        int runners = sequence.InningIndex < MiddleInning ? bases.ScoringRunnerCount : bases.NumOfPerson;
        if (runners == 0 || !IsWithin(Behind(AtBat.BeforeGameSituation), runners + 1) || IsPraisedTooOften()) return null;
        return IsLate ? StageDirector.GetLibrettoFull(AtBat, Parent) : StageDirector.GetLibrettoOnlyResult(AtBat, Parent);
    }

    /// A fine play is something special: neither in the next inning again nor more than twice in a match.
    bool IsPraisedTooOften()
    {
        if (ResultSpriteController.ResultOf(AtBat) != "FinePlay") return false;
        if (finePlays == MostFinePlays || sequence.InningIndex <= lastInningOfFinePlay + 1) return true;
        (finePlays, lastInningOfFinePlay) = (finePlays + 1, sequence.InningIndex);
        return false;
    }

    /// The half is over: the bases were full with an out to spare, and nobody came home. Comes however the last out was made, also in a
    /// duel, and once in a match.
    public Libretto? GetGreatEscape()
    {
        if (!IsGreatEscape || !SeesHighlights) return null;
        isEscapeShown = true;
        return StageDirector.GetLibrettoEscape(sequence.Data.GetCurrentHalfInning()!.atBats[^1], Parent);
    }

    bool IsGreatEscape => !isEscapeShown && sequence.Data.GetCurrentHalfInning() is { IsPlayerTurn: false, HasHeldFullBases: true } half
        && !half.atBats[^1].WinsWithOut();

    /// What has become of the skipper's order, when much hung on it. Runs have scenes of their own, and of her last out one wants to see the ball.
    public Libretto? GetOrderResult() => !(IsOwnHalf && AtBat.IsLastOut()) && !AtBat.IsStealBase()
        && !AtBat.IsOffenceScored() && (!AtBat.IsStrikeOut() || Feats.IsBigStrikeout(AtBat))
        && (AtBat.IsOut() || IsOwnHalf && AtBat.IsHit())
        && sequence.Data.OrderBehind(AtBat) != null && sequence.WasBigMoment(AtBat) && !IsPraisedTooOften()
        ? StageDirector.GetLibrettoOnlyResult(AtBat, Parent) : null;

    /// A stolen base from which a run would tie or win.
    public Libretto? GetStealMakeAllyChance() => IsOwnHalf && AtBat.IsSuccessStealBase() ? ResultWhenBehind(ScoringRunners - 1) : null;

    public Libretto? GetCatcherThrowingPreventAllyPinch() => !IsOwnHalf && AtBat.IsFailureStealBase() ? ResultWhenBehind(ScoringRunners) : null;

    /// A rival's home run hurts. What turns the match late is as large for both sides, also a fly or an error: whoever hit it is seen as well.
    /// One that ends it everybody sees.
    /// At any speed it is told when her side takes the lead, or catches up without a hit. Another run of the rivals is told with the face
    /// of whoever has to bear it.
    /// <param name="isNamed">What the play was could be read already.</param>
    public Libretto? GetScore(bool isNamed = false)
    {
        var scene = FindScoreScene();
        if (!isNamed || scene != StageDirector.GetLibrettoOnlyScore) return scene?.Invoke(AtBat, Parent);
        // the run counts itself in the corner
        return ResultSpriteController.ScoreSituationOf(AtBat) == null ? null : StageDirector.GetLibrettoOnlyTurn(AtBat, Parent);
    }

    /// What will build that scene.
    public Func<IUsableAtBat, SceneObject, Libretto>? FindScoreScene()
    {
        if (!AtBat.IsOffenceScored() || AtBat.StaysApart(HopelessLead)) return null;
        if (AtBat.IsWalkOffOpponent()) return StageDirector.GetLibrettoWalkOff;
        bool turns = AtBat.IsTurn();
        bool decides = turns && IsLate && (AtBat.IsHit() || AtBat.IsSacrificefly() || AtBat.IsError() || IsOwnHalf && AtBat.IsSacrificeBunt());
        if (SeesHighlights && (decides || !IsOwnHalf && AtBat.IsHomeRun()))
            return IsOwnHalf ? StageDirector.GetLibrettoTurn : StageDirector.GetLibrettoRivalHit;
        if (!IsOwnHalf) return null;
        bool isNews = turns && (AtBat.AfterGameSituation.IsOffenceWinning || !AtBat.IsHit());
        return SeesAll || SeesHighlights && isNews ? StageDirector.GetLibrettoOnlyScore : null;
    }

    bool IsLate => AtBat.InningNumber >= MatchCommon.LateInning;

    int ScoringRunners => AtBat.AfterGameSituation.baseSituation.ScoringRunnerCount;

    /// Only if the side at bat was level or trailed by no more than that. The play itself has been seen.
    Libretto? ResultWhenBehind(int most) =>
        SeesHighlights && IsWithin(Behind(AtBat.BeforeGameSituation!), most) ? StageDirector.GetLibrettoOnlyResult(AtBat, Parent) : null;

    /// By how many runs the side at bat trails.
    static int Behind(GameSituation situation) => situation.DefenseScore - situation.OffenceScore;

    static bool IsWithin(int behind, int most) => behind >= 0 && behind <= most;
}
