using Quorvin.Card;
using Quorvin.Dialog;
using Quorvin.GUI;
using Quorvin.Model;

namespace Quorvin.Workbench;

/// The dialogs with new rewards.
static class RewardSheet
{
    static readonly GiftableReward[] Rewards =
    [
        new("PointResource::ClubBudget", 0, 20_000), new("Item::GachaTicket", 1, 3), new("Character", 1050011, 1),
        .. Manager.Master.ItemAwakeningMaterial.ObjectList.Select(crystal => new GiftableReward("Item::AwakeningMaterial", crystal.id, crystal.id % 7 + 1)),
    ];

    /// <param name="which">The number of rewards; after it "Letter" adds the senders' messages, "League" uses the dialog of
    /// the modes, "Promotion" that for a new league level, and "Errand" the thanks for an errand.</param>
    public static void Open(string which)
    {
        Club.Found();
        var rewards = Rewards.Take(Exhibits.Number(which.Split(' ')[0])).ToList();
        if (which.EndsWith("Errand"))
            QuestRewardDialog.Open(new(Manager.Master.QuestStep.First(step => step.Rewards.Any(reward => reward.giftableType
                == "TrustPoint")), CardPlace.InTown));
        else if (which.EndsWith("Promotion")) LeagueMatchRewardDialog.Open(new LeagueMatchRewardDialog.Argument(
            LeagueMatchRewardDialog.LeagueMatchRewardType.Promotion, rewards,
            Localize.I.Format("LeagueMatchPromotionWords", Localize.I.Get("LeagueMatchLevel2"))));
        else if (which.EndsWith("League"))
            LeagueMatchRewardDialog.Open(new LeagueMatchRewardDialog.Argument(LeagueMatchRewardDialog.LeagueMatchRewardType.Participation, rewards));
        else MissionRewardDialog.Open(rewards)?.Quote(which.EndsWith("Letter")
            ? [Localize.I.Get("LeagueSetRewardWords"), Localize.I.Get("CompetitionPrizesWait")] : []);
    }
}
