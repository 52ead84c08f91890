using Quorvin.Model.Constants;

namespace Quorvin.LocalServer;

/// The medals of the highest level. There is a weekly limit, which can be raised for gems.
sealed class LeagueMedals(Call c)
{
    public static readonly string Type = $"{GiftableType.Item}::{ItemType.Medal}";

    public VipTopMedal Rules => c.Constants.leagueMatch.vipTopMedal;

    PlatinumState Given => c.Save.League.platinum;
    int Week => Renewal.Week.FirstDay(c.Today);

    public VipTopMedalStatus Status => new()
    {
        freeMedalNum = Given.medals.On(Week),
        recoveredMedalNum = Given.extraMedals.On(Week),
        recoveredMedalNumLimit = Given.extraLimit.On(Week),
        recoverableMedalNumLimit = Rules.medalNumLimitWeekly - Given.extraLimit.On(Week),
    };

    /// Returns how many medals were still available.
    public int Give(int wanted)
    {
        int usual = Math.Min(wanted, Rules.medalNumLimitWeekly - Given.medals.On(Week));
        int extra = Math.Min(wanted - usual, Given.extraLimit.On(Week) - Given.extraMedals.On(Week));
        Given.medals.Add(Week, usual);
        Given.extraMedals.Add(Week, extra);
        if (usual + extra > 0) Rewards.Give(c, Type, Rules.itemMedalId, usual + extra);
        return usual + extra;
    }

    /// Allowed once a week, for gems.
    public void RaiseLimit()
    {
        Refusal.Unless(Status.recoverableMedalNumLimit > 0, Reason.NotPossible);
        Prices.PayStars(c.Save.User, Rules.requireStarNumForRecovery);
        Given.extraLimit.Add(Week, Rules.medalNumLimitWeekly);
    }
}
