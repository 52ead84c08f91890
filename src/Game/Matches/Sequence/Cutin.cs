namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Game.Ui.Directing;

/// Decides which moments get their own scene. The methods return null if there is none. What a duel has shown isn't shown again.
public sealed class Cutin : Component
{
    const int MiddleInning = 3, FirstTurningInning = 5, LastInning = MatchCommon.InningMax - 1; // inning numbers from 0
    const int MostBehindForTurning = 2, MostFinePlays = 2;

    /// With a lead like this, only special plays get a scene.
    public const int DecidedLead = 5;

    /// With a lead like this, further runs get no scene.
    public const int HopelessLead = 10;

    // What the player has already seen, in all matches.
    const string TrustSeenKey = "TrustThePlayersSeen", OrdersSeenKey = "OrdersSeen";
    const int MatchesToKnowTrust = 3, OrdersToKnow = 5;

    /// The reasons for stops that were already shown.
    readonly HashSet<string> told = [];

    /// Pairs who have already looked at each other.
    readonly HashSet<(ulong Batter, ulong Pitcher)> standoffs = [];

    Sequence sequence = null!;
    int lastHalfInningIndexForTurning, lastHalfInningIndexForOrder = -1, lastHalfOfHuddle = -1, lastInningOfStandoff = -1;
    int finePlays, lastInningOfFinePlay = -MostFinePlays;
    bool isEscapeShown;

    /// Only once in a match.
    public bool ClimaxShown { get; private set; }

    SceneObject Parent => sequence.CutInParent;
    static IUsableAtBat Live => Context.AtBat;
    IUsableAtBat AtBat => sequence.Data.GetCurrentAtBat()!;

    /// Players who watch fast or chose fewer scenes only see the highlights, or just the most important scenes.
    static bool SeesAll => SelectedFrequently == Frequently.Full;
    static bool SeesHighlights => SelectedFrequently <= Frequently.Middle;

    /// The player's side is at bat.
    bool IsOwnHalf => sequence.Data.GetCurrentHalfInning()!.IsPlayerTurn;

    protected override void OnCreated() => sequence = Get<Sequence>()!;

    /// Possibly the last out, but the runners could still turn the match.
    public Libretto? GetClimaxOffense() => GetClimax(offense: true);

    /// One more out wins the match, or completes a no-hitter.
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

    /// Announces a duel in which one hit could tie the match. Once in each half.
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

    /// Why the match stops. Brief if the same reason was shown before, and null for an ordinary moment.
    /// <param name="isBrief">Whether it must be brief in any case.</param>
    public Libretto? GetStopInformationCutIn(bool isBrief = false)
    {
        var cause = StopInformationHelper.GetCauseType(Live.AfterGameSituation, Live.InningNumber, Live.TopFlag);
        string title = TitleOf(cause);
        return IsWorthTelling(cause, title) ? StageDirector.GetLibrettoStopInformation(Parent, Live, cause, isKnown: !told.Add(title) || isBrief) : null;
    }

    /// The same as a plate beside the orders, where a scene would cover the field.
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

    /// Null if the same was said before.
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

    /// The player has given enough orders to recognize them by a sign above the figure.
    static bool KnowsOrders => Preferences.GetInt(OrdersSeenKey) >= OrdersToKnow;

    /// The scene for an order of the player, or for the arts that girls add to it. After the first order of a half they are
    /// brief. A huddle is always shown once in each half, after the first of the match only its shout.
    public Libretto? GetOrder(Tactics tactic)
    {
        if (tactic.HasArt) return GetArts(tactic);
        if (tactic.MasterTactic?.groupId == TacticGroup.Huddle && lastHalfOfHuddle != sequence.HalfInningIndex)
        {
            bool isKnown = lastHalfOfHuddle >= 0;
            lastHalfOfHuddle = sequence.HalfInningIndex;
            return StageDirector.GetLibrettoHuddle(Parent, isKnown);
        }
        if (tactic.MasterTactic?.groupId == TacticGroup.ScratchNose) return StageDirector.GetSupposedSign(Parent);
        if (KnowsOrders) return null;
        Preferences.SetInt(OrdersSeenKey, Preferences.GetInt(OrdersSeenKey) + 1);
        bool isBrief = lastHalfInningIndexForOrder == sequence.HalfInningIndex || HasShortBanners;
        lastHalfInningIndexForOrder = sequence.HalfInningIndex;
        return StageDirector.GetLibrettoTactics(tactic, Parent, isBrief);
    }

    /// When the team plays without orders, girls with an art for this show it. If the player can give orders herself, nothing
    /// else has to be said.
    public Libretto? GetTrust()
    {
        if (Context.LogicCore.GetActiveTactics().Find(tactic => tactic.MasterTactic?.groupId == TacticGroup.TrustPlayers) is not { } tactic) return null;
        if (GetArts(tactic) is { } arts) return arts;
        if (OrderStops.IsWanted) return null;
        int seen = Preferences.GetInt(TrustSeenKey);
        if (seen < MatchesToKnowTrust) Preferences.SetInt(TrustSeenKey, seen + 1);
        return StageDirector.GetLibrettoTactics(tactic, Parent, isKnown: seen == MatchesToKnowTrust);
    }

    /// Only the arts that the player's settings allow.
    Libretto? GetArts(Tactics tactic)
    {
        var setting = new MatchEffectSetting();
        (int, bool, bool)[] arts = [.. tactic.AvailableArtsCharacterIds.Where(id => Master.CharacterTacticArt.GetByCharacterId(id)?.animationExists == true)
            .Select(id => (Id: id, Plays: setting.GetPlayTacticArtAnimeAndBgm(id, true))).Where(art => art.Plays is not (false, false))
            .Select(art => (art.Id, art.Plays.Anime, art.Plays.Bgm))];
        return arts.Length > 0 ? StageDirector.GetLibrettoTacticArts(arts, Parent) : null;
    }

    /// For a hit that brings runs, or a squeeze that takes the lead. Among the highlights are only home runs and hits that turn
    /// the game.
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

    /// Batter and pitcher look at each other before a pitch that may change the lead, or with a feared hitter at bat. This
    /// happens once an inning and only once for each pair. The result of the pitch mustn't influence it, because the scene would
    /// give it away. A girl who plays for the player's school for the first time always gets this scene.
    public Libretto? GetStandoff()
    {
        // the girls' lines are about a pitch and a swing
        if (Sequence.IsTutorial || sequence.OperatePickOffThrow || AtBat.IsStealBase() || AtBat.IsIntentionalWalk() || sequence.IsBunt()) return null;
        var moment = new MatchMoment(AtBat.BeforeGameSituation!, sequence.HalfInningIndex);
        bool isFateful = moment is { IsInLastInning: true, IsTurningPoint: true, IsBig: true } && !Speed.IsRushing;       // this scene can't be skipped
        if (!isFateful && (!SeesAll || IsBrief)) return null;
        bool isDebut = IsOwnHalf && moment.HasScorer && AtBat.Batter.memberId == Debutante.Now?.id;
        bool isTense = moment.IsTurningPoint || moment is { IsOpen: true, HasScorer: true } && BatterStory.IsFeared(AtBat);
        bool isDue = isDebut || isFateful || isTense && lastInningOfStandoff != sequence.InningIndex;
        if (!isDue || !standoffs.Add((AtBat.Batter.memberId, AtBat.Pitcher.memberId))) return null;
        lastInningOfStandoff = sequence.InningIndex;
        return StageDirector.GetLibrettoStandoff(AtBat, Parent);
    }

    /// For the out that wins a close match, or one that decides more than itself. It is always shown.
    public Libretto? GetLastOut() => AtBat.IsOut() && AtBat.WinsWithOut()
        && (Context.GameData!.TriumphKey != null || AtBat.AfterGameSituation.IsPointDifferenceWithIn(Finale.CloseLead))
            ? StageDirector.GetLibrettoOnlyResult(AtBat, Parent) : null;

    /// For an out that ends a threat: with runners in scoring position, one swing could have tied the match. From the middle
    /// innings on, any runner counts. Easy catches don't count, and early in the match only few other outs do.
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

    /// Fine plays must stay special: not in two innings in a row, and not more than twice in a match.
    bool IsPraisedTooOften()
    {
        if (ResultSpriteController.ResultOf(AtBat) != "FinePlay") return false;
        if (finePlays == MostFinePlays || sequence.InningIndex <= lastInningOfFinePlay + 1) return true;
        (finePlays, lastInningOfFinePlay) = (finePlays + 1, sequence.InningIndex);
        return false;
    }

    /// For a half that ends without a run though the bases were full with fewer than two outs. Shown once in a match, even if the
    /// last out came in a duel.
    public Libretto? GetGreatEscape()
    {
        if (!IsGreatEscape || !SeesHighlights) return null;
        isEscapeShown = true;
        return StageDirector.GetLibrettoEscape(sequence.Data.GetCurrentHalfInning()!.atBats[^1], Parent);
    }

    bool IsGreatEscape => !isEscapeShown && sequence.Data.GetCurrentHalfInning() is { IsPlayerTurn: false, HasHeldFullBases: true } half
        && !half.atBats[^1].WinsWithOut();

    /// The result of an important order. Runs have their own scenes, and for the last out of her own side the player wants to see
    /// the ball.
    public Libretto? GetOrderResult() => !(IsOwnHalf && AtBat.IsLastOut()) && !AtBat.IsStealBase()
        && !AtBat.IsOffenceScored() && (!AtBat.IsStrikeOut() || Feats.IsBigStrikeout(AtBat))
        && (AtBat.IsOut() || IsOwnHalf && AtBat.IsHit())
        && sequence.Data.OrderBehind(AtBat) != null && sequence.WasBigMoment(AtBat) && !IsPraisedTooOften()
        ? StageDirector.GetLibrettoOnlyResult(AtBat, Parent) : null;

    /// For a stolen base after which a single run could tie or win the match.
    public Libretto? GetStealMakeAllyChance() => IsOwnHalf && AtBat.IsSuccessStealBase() ? ResultWhenBehind(ScoringRunners - 1) : null;

    public Libretto? GetCatcherThrowingPreventAllyPinch() => !IsOwnHalf && AtBat.IsFailureStealBase() ? ResultWhenBehind(ScoringRunners) : null;

    /// The scene for runs.
    /// - A rival's home run always gets one.
    /// - A play that turns the match late gets the same scene for both sides, even a fly or an error, and shows the batter.
    /// - The end of the match is always shown.
    /// - At any speed, it is shown when the player's side takes the lead, or ties without a hit.
    /// - For other runs of the rivals, it shows the girl who allowed them.
    /// <param name="isNamed">The name of the play has already been shown.</param>
    public Libretto? GetScore(bool isNamed = false)
    {
        var scene = FindScoreScene();
        if (!isNamed || scene != StageDirector.GetLibrettoOnlyScore) return scene?.Invoke(AtBat, Parent);
        // the corner counts the run by itself
        return ResultSpriteController.ScoreSituationOf(AtBat) == null ? null : StageDirector.GetLibrettoOnlyTurn(AtBat, Parent);
    }

    /// The method that builds the scene for the score.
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

    /// Only if the side at bat was tied or trailed by no more than this. The play itself has already been shown.
    Libretto? ResultWhenBehind(int most) =>
        SeesHighlights && IsWithin(Behind(AtBat.BeforeGameSituation!), most) ? StageDirector.GetLibrettoOnlyResult(AtBat, Parent) : null;

    /// By how many runs the side at bat trails.
    static int Behind(GameSituation situation) => situation.DefenseScore - situation.OffenceScore;

    static bool IsWithin(int behind, int most) => behind >= 0 && behind <= most;
}
