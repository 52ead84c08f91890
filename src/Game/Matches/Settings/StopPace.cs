using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// Decides when a match stops for the player. If a card clearly helps, she is asked
/// - at the first runner in a half, and with full bases;
/// - with a runner on second or third, if one swing may tie the match or take the lead. Late in the match, no runner is needed;
/// - when the rivals' runs melt her lead;
/// - in her last turn at each batter, if she is behind;
/// - after two innings without a question in a close match.
/// After a steal, she is asked again for the same batter.
public sealed class StopPace
{
    const int BeforeTheMatch = -1;

    int rivalScore;
    StopWish wish = StopWish.IfWorth;       // a lesson stops the match itself
    (MatchMoment Moment, ulong Batter) last = (new(BeforeTheMatch, 0, 0, 0), 0);

    static (MatchMoment Moment, ulong Batter) At(int half) => (new(Context.AtBat.AfterGameSituation, half), Context.AtBat.Batter.memberId);

    /// Called when the player is asked, including in a duel.
    public void Ask(int half) => (last, rivalScore) = (At(half), Context.AtBat.AfterGameSituation.rivalScore);

    public bool HasAskedIn(int half) => last.Moment.Half == half;

    /// The player was asked before this at-bat, and nothing has changed since, for example after a pick-off throw.
    public bool HasJustAsked(int half) => last == At(half);

    /// Whether the match stops before this at-bat.
    public bool IsDue(MatchStopSetting setting, int half)
    {
        wish = HasJustAsked(half) ? StopWish.No : setting.WishFor(Context.AtBat.AfterGameSituation, half, Context.AtBat.Batter.memberId);
        return wish switch
        {
            StopWish.Always => MatchStopSetting.IsAboutRelief || OrderMenu.ForAll().HasChoice,
            StopWish.IfWorth => Context.LogicCore.CurrentTacticDic.Count == 0 && IsMoment(At(half).Moment)
                && OrderMenu.ForAll() is { IsSure: false, IsLost: false, HasHelp: true },
            _ => false,
        };
    }

    /// The match would have stopped before this at-bat if the player could pay for a helpful order.
    public bool IsLackingIn(int half) => wish != StopWish.No && IsMoment(At(half).Moment)
        && OrderMenu.ForAll() is { IsSure: false, IsLost: false, Lacking: not null };

    /// The player expects to be asked here, if any order helps.
    public bool IsMoment(MatchMoment moment) => IsLeadMelting(moment) || IsLastTurn(moment) || moment.IsOpen
        && (moment.HasFullBases || MayTurn(moment) || IsStillAtBat(moment) || !HasAskedIn(moment.Half) && (moment.Runners > 0 || IsQuiet(moment)));

    /// One swing may tie the match or take the lead. Until it is late, somebody has to be near home for that.
    static bool MayTurn(MatchMoment moment) => moment is { IsWithinOneSwing: true, Lead: <= 1 } && (moment.HasScorer || moment.IsLate);

    /// Nothing has been asked for two innings of a close match.
    bool IsQuiet(MatchMoment moment) => moment.IsClose && moment.Half - last.Moment.Half > 3;

    /// She bats for the last time and is behind. Even if there is little hope, nobody is passed over.
    static bool IsLastTurn(MatchMoment moment) => Context.AtBat.IsPlayerTurn && moment.IsInLastHalf;

    /// The player was asked about this batter before a runner's play. The card for a steal has promised her another choice.
    bool IsStillAtBat(MatchMoment moment) => HasAskedIn(moment.Half) && last.Batter == Context.AtBat.Batter.memberId;

    /// The rivals have scored since the player was last asked, and are near.
    bool IsLeadMelting(MatchMoment moment) => !Context.AtBat.IsPlayerTurn && moment is { Lead: <= 0, IsInReach: true }
        && Context.AtBat.AfterGameSituation.rivalScore > rivalScore;

    /// A match that seemed decided may turn: the rivals have come near, or one swing would catch up.
    public bool IsGettingClose(MatchMoment moment) => IsLeadMelting(moment) || moment is { Lead: <= 0, IsWithinOneSwing: true };
}
