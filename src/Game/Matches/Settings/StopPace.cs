using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;

namespace Quorvin.Scene.MatchSetting;

/// When a match asks its skipper: where there is a <see cref="StopReason"/> for it and one of her cards helps. In the same half she is asked again only after a run of the rivals, or where the match may turn and a card brings much.
/// Whatever she has set, it never stops where nothing can be done.
public sealed class StopPace
{
    const int BeforeTheMatch = -1;

    // For a further question about the same a card has to raise the chance to win by so much for each that has come before, in percent. More than the most isn't asked of it.
    const double Again = 0.6, MostAgain = 2.5;

    // More questions than that come in no half, or long innings would never end. In the last inning nobody wants it to. Only her last chance brings another.
    const int Enough = 3, EnoughLate = 4, EnoughAtLast = 7;

    // In percent. Where no swing would turn the match, the same question comes again in the last half only for a card that brings so much.
    const int Strong = 6;

    // After so many halves any runner brings a question.
    const int Long = 3;

    // After so many halves without a question at bat any card that helps there brings one, if it is the first or she is behind with somebody on base.
    const int OwnTurn = 4;

    // After so many halves, two innings, a runner and a card that helps bring one at any score, or she thinks that she has switched something off.
    const int Forgotten = 4;

    // So it does earlier with one of her own on second or third.
    const int Chance = 2;

    const int Rally = 2;

    // So many runs of the rivals since she was last asked bring a question, as long as they may still catch up.
    const int Melting = 3, MostLeft = 6;

    // So many runs behind, a runner of hers on second or third is a chance to come back.
    const int MostBehind = 3;

    // From here on a match is decided, and left alone. One that she is about to win is so long before that.
    const double Decided = 0.99;

    // So sure of the win, she needn't be asked late for one run more.
    const double Ahead = 0.9;

    int half = BeforeTheMatch, atBat = BeforeTheMatch, questions, inHalf;
    (ulong Batter, int Taken, int Outs, int Runs) last;

    /// Of the rivals, when she was last asked.
    int rivalRuns;

    /// About the run that ties or takes the lead on third, in this half.
    bool hasAskedOnThird;

    /// With full bases, in this half.
    bool hasAskedOnFull;

    static (ulong Batter, int Taken, int Outs, int Runs) Now => Context.AtBat.AfterGameSituation is var now
        ? (Context.AtBat.Batter.memberId, now.baseSituation.Taken, now.outCount, now.playerScore + now.rivalScore) : default;

    /// Why the last look found her to be asked, if not by her own wish.
    public StopReason? Reason { get; private set; }

    /// She is asked, be it in a duel.
    public void Ask(int halfIndex)
    {
        var moment = new MatchMoment(Context.AtBat.AfterGameSituation, halfIndex);
        hasAskedOnThird = half == halfIndex && hasAskedOnThird || moment.HasRunOnThird;
        hasAskedOnFull = half == halfIndex && hasAskedOnFull || moment.HasFullBases;
        inHalf = half == halfIndex ? inHalf + 1 : 1;
        (half, last, Reason, rivalRuns) = (halfIndex, Now, null, Context.AtBat.AfterGameSituation.rivalScore);
        if (Context.AtBat.IsPlayerTurn) atBat = halfIndex;
        questions++;
    }

    public bool HasAskedIn(int halfIndex) => half == halfIndex;

    /// This half has room for another question.
    public bool HasRoomIn(int halfIndex) => half != halfIndex || inHalf < (halfIndex < MatchMoment.SeventhHalf ? Enough : halfIndex / 2 + 1 < MatchCommon.InningMax ? EnoughLate : EnoughAtLast);

    /// She has been asked before this at-bat, and nothing has changed since.
    public bool HasJustAsked(int halfIndex) => half == halfIndex && last == Now;

    /// Whether the match stops before this at-bat. A throw to first that has changed nothing brings no new question.
    public bool IsDue(MatchStopSetting setting, int halfIndex)
    {
        Reason = null;
        return !HasJustAsked(halfIndex) && setting.WishFor(Context.AtBat.AfterGameSituation, halfIndex, Context.AtBat.Batter.memberId) switch
        {
            StopWish.Always => MatchStopSetting.IsAboutRelief || OrderMenu.ForAll().HasChoice,
            StopWish.IfWorth => Context.LogicCore.CurrentTacticDic.Count == 0 && IsWorth(new(Context.AtBat.AfterGameSituation, halfIndex)),
            _ => false,
        };
    }

    bool IsWorth(MatchMoment moment)
    {
        var menu = OrderMenu.ForAll();
        Reason = Find(moment, menu);
        if (Reason == null) return false;
        if (!HasAskedIn(moment.Half) || Reason == StopReason.LastChance && Context.AtBat.IsPlayerTurn) return true;
        bool isNew = moment.IsTense || (moment.IsInLastHalf ? moment.IsTurningPoint || last.Runs != Now.Runs || IsLastOutNew || menu.Most >= Strong : moment is { IsTurningPoint: true, IsLateAndNear: true, IsBig: true });
        if (isNew || moment.HasRunOnThird && !hasAskedOnThird || IsOwnFullBases(moment)) return HasRoomIn(moment.Half);
        if (moment.IsInLastHalf || inHalf >= Enough - 1) return false;     // a duel may still come
        return !Context.AtBat.IsPlayerTurn && last.Runs != Now.Runs || moment.IsTurningPoint && menu.Worth >= Math.Min(Again * questions, MostAgain);
    }

    /// Since she was last asked it has come to the last out.
    bool IsLastOutNew => Now.Outs > last.Outs && Now.Outs + 1 == MatchCommon.OutCountMax;

    StopReason? Find(MatchMoment moment, OrderMenu menu) => moment switch
    {
        _ when !menu.HasChoice => null,
        { MayBeLast: true } when IsLastChance(moment, menu) => StopReason.LastChance,
        { IsInLastHalf: false } when menu.IsFaint => null,
        { IsInLastHalf: true, IsTurningPoint: true } when menu.Most >= OrderOffer.Least && !menu.IsSure => StopReason.Late,     // there is nothing to save for
        { IsInLastHalf: true, Lead: < 0 and >= -MostBehind } when Context.AtBat.IsPlayerTurn && !HasAskedIn(moment.Half) && menu.Most >= OrderOffer.Least => StopReason.Late,     // the first batter begins it
        { IsTense: true } when menu.Most >= OrderOffer.Least && !menu.IsSure => StopReason.Late,
        { IsLate: true, IsTurningPoint: true } when !HasAskedIn(moment.Half) => StopReason.Late,     // nobody sees a match slip away without having had her say
        _ when IsOwnFullBases(moment) => StopReason.FullBases,
        _ when IsMelting && menu.MattersForRun => StopReason.Rally,
        _ when menu.IsIdle => null,
        { Half: >= MatchMoment.SeventhHalf, Certainty: >= Decided } => null,     // until it gets close again
        { Lead: < 0 and >= -MostBehind, Runners: > 1 } when Context.AtBat.IsPlayerTurn && !HasAskedIn(moment.Half) && menu.MattersForRun => StopReason.Rally,
        { Runners: > 0 } when moment.Half - half >= (Context.AtBat.IsPlayerTurn && moment.HasScorer ? Chance : Forgotten) && menu.MattersForRun => StopReason.Quiet,
        { Certainty: < Ahead, Outs: 0 } when moment.Half - half >= Forgotten && menu is { MattersForRun: true, HasSeveral: true } => StopReason.Quiet,     // the first batter begins something
        _ when menu.IsSure || menu.IsSettled || moment.Certainty >= Decided || IsAsGoodAsWon(moment) => null,
        { HasRunOnThird: true } => moment.IsLate ? StopReason.Late : StopReason.TurningPoint,
        _ when !menu.IsQuestion => null,
        { IsDeciding: true } or { IsLateAndNear: true } => StopReason.Late,
        { IsTurningPoint: true } => StopReason.TurningPoint,
        { HasFullBases: true } => StopReason.FullBases,
        { IsClose: true, HasScorer: true } => StopReason.ScoringPosition,
        { IsOpen: true } when !HasAskedIn(moment.Half) && BatterStory.HasHomered(Context.AtBat) => StopReason.Slugger,     // the announcer warns of her
        { IsOpen: true, Runners: > 0 } when moment.Half - half > (Context.LogicCore.SpareEnergy >= OrderOffer.Dear ? 0 : 1) && BatterStory.IsFeared(Context.AtBat) => StopReason.Slugger,
        { IsOpen: true } when menu.HasNewTip => StopReason.Tip,
        { IsOpen: true, Runners: > 0 } when Context.LogicCore.CurrentInning().inningScore + Context.AtBat.AfterGameSituation.NumOfBaseRunner >= Rally => StopReason.Rally,
        _ when moment.Half - half > Long && menu.IsTimely => StopReason.Quiet,
        _ when Context.AtBat.IsPlayerTurn && moment.Half - atBat >= OwnTurn && (atBat == BeforeTheMatch || moment is { Lead: < 0, Runners: > 0 }) => StopReason.Quiet,
        _ => null,
    };

    /// A lead that seemed safe no longer is.
    bool IsMelting => Context.AtBat is { IsPlayerTurn: false, AfterGameSituation: { IsPlayerWinning: true, PointDiff: <= MostLeft } now } && now.rivalScore - rivalRuns >= Melting;

    // The biggest inning there may be is hers to call, however far ahead she is.
    bool IsOwnFullBases(MatchMoment moment) => moment.HasFullBases && Context.AtBat.IsPlayerTurn && !(HasAskedIn(moment.Half) && hasAskedOnFull);

    static bool IsAsGoodAsWon(MatchMoment moment) => Context.AtBat.AfterGameSituation.IsPlayerWinning && moment.Certainty >= Ahead
        && (!moment.IsOpen || Context.AtBat is { IsPlayerTurn: true, InningNumber: >= MatchCommon.LateInning } && !moment.IsTense);

    // As long as her side bats nobody gives up; in the field a swing has to be dangerous.
    static bool IsLastChance(MatchMoment moment, OrderMenu menu) => Context.AtBat.IsPlayerTurn ? moment.IsInReach : !menu.IsSure && (moment.IsTurningPoint || moment.Lead == 0);
}
