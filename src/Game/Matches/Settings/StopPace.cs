using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// Decides when a match stops for the player. If a card clearly helps, she is asked
/// - with a runner on second or third, at most twice in a half, but always with full bases;
/// - when the rivals' runs melt her lead;
/// - late in the match, whenever it may turn;
/// - at the first runner after a quiet inning, and after two quiet innings whoever is on base.
/// After a steal, she is asked again for the same batter.
public sealed class StopPace
{
    const int Often = 2, BeforeTheMatch = -1;

    int timesInHalf, rivalScore;
    StopWish wish = StopWish.IfWorth;       // a lesson stops the match itself
    (MatchMoment Moment, ulong Batter) last = (new(BeforeTheMatch, 0, 0, 0), 0);

    static (MatchMoment Moment, ulong Batter) At(int half) => (new(Context.AtBat.AfterGameSituation, half), Context.AtBat.Batter.memberId);

    /// Called when the player is asked, including in a duel.
    public void Ask(int half)
    {
        timesInHalf = HasAskedIn(half) ? timesInHalf + 1 : 1;
        (last, rivalScore) = (At(half), Context.AtBat.AfterGameSituation.rivalScore);
    }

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
    public bool IsMoment(MatchMoment moment) => IsLeadMelting(moment) || moment.IsOpen
        && (moment is { HasFullBases: true } or { IsLate: true, IsTurningPoint: true } || IsQuiet(moment)
            || moment.HasScorer && (!HasAskedIn(moment.Half) || timesInHalf < Often) || IsStillAtBat(moment));

    /// Nothing has been asked for a whole inning, and somebody is on base. Without runners, it takes two innings.
    bool IsQuiet(MatchMoment moment) => moment.Half - last.Moment.Half > (moment.Runners > 0 ? 1 : 3);

    /// The player was asked about this batter before a runner's play. The card for a steal has promised her another choice.
    bool IsStillAtBat(MatchMoment moment) => HasAskedIn(moment.Half) && last.Batter == Context.AtBat.Batter.memberId;

    /// The rivals have scored since the player was last asked, and are near.
    bool IsLeadMelting(MatchMoment moment) => !Context.AtBat.IsPlayerTurn && moment is { Lead: <= 0, IsInReach: true }
        && Context.AtBat.AfterGameSituation.rivalScore > rivalScore;

    /// A match that seemed decided may turn: the rivals have come near, or one swing would catch up.
    public bool IsGettingClose(MatchMoment moment) => IsLeadMelting(moment) || moment is { Lead: <= 0, IsWithinOneSwing: true };
}
