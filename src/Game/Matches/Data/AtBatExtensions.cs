using Quorvin.Match.Data.Constants;

namespace Quorvin.Match.Data;

/// How an at-bat ended. "Offence" is the side at bat.
public static partial class AtBatExtensions
{
    static LiveResult Results => LuaHelper.Constant.LiveResult;

    public static bool IsStrikeOut(this IUsableAtBat self) => self.Result == Results.strikeout;
    public static bool IsWalk(this IUsableAtBat self) => self.Result == Results.fourball;
    public static bool IsIntentionalWalk(this IUsableAtBat self) => self.AfterGameSituation.isIntentionalWalk;
    public static bool IsSingle(this IUsableAtBat self) => self.Result == Results.hit;
    public static bool IsDouble(this IUsableAtBat self) => self.Result == Results.twoBaseHit;
    public static bool IsTriple(this IUsableAtBat self) => self.Result == Results.threeBaseHit;
    public static bool IsHomeRun(this IUsableAtBat self) => self.Result == Results.homerun;
    public static bool IsHit(this IUsableAtBat self) => self.IsSingle() || self.IsDouble() || self.IsTriple() || self.IsHomeRun();

    public static bool IsSuccessStealBaseSecond(this IUsableAtBat self) => self.Result == Results.baseStealSucceed;
    public static bool IsFailureStealBaseSecond(this IUsableAtBat self) => self.Result == Results.baseStealFailed;
    public static bool IsSuccessStealBaseThird(this IUsableAtBat self) => self.Result == Results.thirdBaseStealSucceed;
    public static bool IsFailureStealBaseThird(this IUsableAtBat self) => self.Result == Results.thirdBaseStealFailed;
    public static bool IsStealBaseSecond(this IUsableAtBat self) => self.IsSuccessStealBaseSecond() || self.IsFailureStealBaseSecond();
    public static bool IsStealBaseThird(this IUsableAtBat self) => self.IsSuccessStealBaseThird() || self.IsFailureStealBaseThird();
    public static bool IsSuccessStealBase(this IUsableAtBat self) => self.IsSuccessStealBaseSecond() || self.IsSuccessStealBaseThird();
    public static bool IsFailureStealBase(this IUsableAtBat self) => self.IsFailureStealBaseSecond() || self.IsFailureStealBaseThird();
    public static bool IsStealBase(this IUsableAtBat self) => self.IsStealBaseSecond() || self.IsStealBaseThird();

    public static bool IsTagUp(this IUsableAtBat self) => self.Result == Results.tagUp;
    public static bool IsSacrificefly(this IUsableAtBat self) => self.IsTagUp() && !self.IsEndOffense() && self.Point() > 0;
    public static bool IsSacrificeBunt(this IUsableAtBat self) => self.Result == Results.sacrificeBunt;
    public static bool IsForceOut(this IUsableAtBat self) => self.Result == Results.forceOutFirstRunner;
    public static bool IsDoublePlay(this IUsableAtBat self) => self.Result == Results.doublePlay;

    /// A runner was picked off.
    public static bool IsCaughtLeaning(this IUsableAtBat self) => self.Result == Results.caughtLeaning;

    public static bool IsDefencedOut(this IUsableAtBat self) =>
        self.Result == Results.defencedOut || self.IsTagUp() || self.IsDoublePlay() || self.IsSacrificeBunt();

    /// An out on a ball in play.
    public static bool IsCaughtBattingOut(this IUsableAtBat self) => self.IsDefencedOut() || self.IsForceOut();

    public static bool IsError(this IUsableAtBat self) => self.Result == Results.errored;
    public static bool IsOut(this IUsableAtBat self) => self.IsStrikeOut() || self.IsCaughtBattingOut();

    /// The ball was put in play.
    public static bool IsBat(this IUsableAtBat self) => self.IsError() || self.IsHit() || self.IsCaughtBattingOut();

    public static bool IsNotBat(this IUsableAtBat self) => self.IsStrikeOut() || self.IsWalk();

    public static bool IsAtBatCountable(this IUsableAtBat self) =>
        !self.IsStealBase() && !self.IsWalk() && !self.IsSacrificefly() && !self.IsSacrificeBunt();

    public static bool IsRbiAble(this IUsableAtBat self) => self.IsHit() || self.IsCaughtBattingOut() && !self.IsDoublePlay() || self.IsWalk();

    public static bool IsOffenceScored(this IUsableAtBat self) => self.Point() > 0;
    public static bool IsRunAgainst(this IUsableAtBat self) => !self.IsPlayerTurn && self.IsOffenceScored();
    public static bool IsOffenceEqualized(this IUsableAtBat self) => self.Before().IsOffenceLosing && self.AfterGameSituation.IsDrawing;
    public static bool IsOffenceReversed(this IUsableAtBat self) => self.Before().IsOffenceLosing && self.AfterGameSituation.IsOffenceWinning;
    public static bool IsTakeLead(this IUsableAtBat self) => self.Before().IsDrawing && self.AfterGameSituation.IsOffenceWinning;

    /// The play ties the match or takes the lead.
    public static bool IsTurn(this IUsableAtBat self) => self.IsOffenceScored() && !self.Before().IsOffenceWinning && !self.AfterGameSituation.IsOffenceLosing;

    /// The rivals paid two outs for a run that doesn't change who leads, which is good for us.
    public static bool IsRunForTwoOuts(this IUsableAtBat self) => self.IsDoublePlay() && self.IsRunAgainst() && !self.IsTurn() && !self.EndsMatch();

    /// The situation after the at-bat, or before it if it is still to come.
    public static MatchMoment Moment(this IUsableAtBat self) => new(self.AfterGameSituation, new AtBatDrama.Inning(self.InningNumber, self.TopFlag).HalfIndex);

    /// By how much it has raised the chance of the side at bat to win.
    public static double ChanceGained(this IUsableAtBat self)
    {
        var after = self.Moment();
        return after.Chance - new MatchMoment(self.Before(), after.Half).Chance;
    }

    /// The lead was at least this large before, and still is.
    public static bool StaysApart(this IUsableAtBat self, int lead) => self.Before().PointDiff >= lead && self.AfterGameSituation.PointDiff >= lead;

    /// The first run of the game.
    public static bool IsOffenceFirstPoint(this IUsableAtBat self) =>
        self.IsOffenceScored() && self.AfterGameSituation.DefenseScore == 0 && self.Before().OffenceScore == 0;

    public static bool IsEndOffense(this IUsableAtBat self) => self.AfterGameSituation.outCount >= MatchCommon.OutCountMax;

    public static bool IsWalkOff(this IUsableAtBat self) =>
        self.IsLastHalf() && !self.Before().IsPlayerWinning && self.AfterGameSituation.IsPlayerWinning;

    public static bool IsWalkOffOpponent(this IUsableAtBat self) =>
        self.IsLastHalf() && !self.Before().IsPlayerLosing && self.AfterGameSituation.IsPlayerLosing;

    public static bool EndsMatch(this IUsableAtBat self) => self.IsWalkOff() || self.IsWalkOffOpponent();

    /// The out that wins it for the side in the field.
    public static bool IsLastOut(this IUsableAtBat self) =>
        MatchCommon.IsDecidingInning(self.InningNumber) && self.IsEndOffense() && self.AfterGameSituation.IsOffenceLosing;

    /// The last out, made by the player's side.
    public static bool WinsWithOut(this IUsableAtBat self) =>
        self is { IsPlayerTurn: false } && self.IsLastOut();

    /// Another player had this place in the batting order before.
    public static bool IsPinchHitBat(this IUsableAtBat self)
    {
        var game = Context.GameData!;
        var member = (self.IsPlayerTurn ? game.playerTeam : game.rivalTeam).GetMember(self.Batter.memberId);
        return member!.battingOrder != self.BattingOrder;
    }

    /// Runs that this at-bat brought.
    public static int Point(this IUsableAtBat self) => self.AfterGameSituation.OffenceScore - self.Before().OffenceScore;

    public static int Rbi(this IUsableAtBat self) => self.IsRbiAble() ? self.Point() : 0;

    /// Taking the lead in this half ends the match at once.
    public static bool IsLastHalf(this IUsableAtBat self) => !self.TopFlag && MatchCommon.IsDecidingInning(self.InningNumber);

    public static GameSituation Before(this IUsableAtBat self) =>
        self.BeforeGameSituation ?? throw new InvalidOperationException("The situation before this at-bat was not saved");
}
