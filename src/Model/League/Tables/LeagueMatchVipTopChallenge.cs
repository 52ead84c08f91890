namespace Quorvin.Model.Master;

using MatchDetail = Quorvin.Match.NeoLogic.LuaData.MatchDetail;

/// A challenge for one match at the top of the league.
[MasterTable("league_match_vip_top_challenges")]
public class LeagueMatchVipTopChallenge : MasterRecord
{
    public enum ChallengeStatus { InChallenge, Success, Failure }

    public string title = "";
    public int matchConditionGroupId;
    public int orderConditionId; // 0 for none
    public int rewardMedalNum;
    public int lotteryType;
    public bool isNoCalledGame;

    public LeagueMatchVipTopChallengeOrderCondition? OrderCondition => Manager.Master.LeagueMatchVipTopChallengeOrderCondition.Get(orderConditionId);

    public IReadOnlyList<LeagueMatchVipTopChallengeMatchCondition> MatchConditions =>
        Manager.Master.LeagueMatchVipTopChallengeMatchCondition.GetConditionsByGroupId(matchConditionGroupId);

    /// Whether the player's line-up meets the condition for the challenge.
    public bool CheckOrderCondition() => OrderCondition is not { } condition || Player.Team.Data?.order is { } team && condition.CheckCondition(team);

    /// After a match, with the line-up that has played it.
    public bool IsMet(MatchDetailOrder order, MatchDetail figures) =>
        OrderCondition?.CheckCondition(order) != false && MatchConditions.All(condition => condition.CheckCondition(figures));

    /// During a match, with the statistics of the player's side. Conditions that forbid something are met only at the end.
    public ChallengeStatus CheckChallenge(MatchDetail? matchDetail)
    {
        if (!CheckOrderCondition()) return ChallengeStatus.Failure;
        var conditions = MatchConditions.Select(condition => (Evaluation: condition.ToChallengeEvaluation(), Passed: condition.CheckCondition(matchDetail)))
            .ToList();
        if (conditions.TrueForAll(condition => condition is (LeagueMatchVipTopChallengeMatchCondition.ChallengeEvaluation.FailureFinalOnly, true)))
            return ChallengeStatus.Success;
        return conditions.Contains((LeagueMatchVipTopChallengeMatchCondition.ChallengeEvaluation.SuccessFinalOnly, false)) ? ChallengeStatus.Failure
            : ChallengeStatus.InChallenge;
    }
}
