using System.Collections;
using Quorvin.Match.Game.Ui;
using Quorvin.Model.Master;
using Quorvin.Scene.TacticsTree;

namespace Quorvin.Dialog;

/// Celebrates the school's new rank and shows what it opens. From the second day on, it also says that the stamina has been
/// refilled. Returns true if the player wants to see the new tactics.
public sealed class MatchEventActDialog : DialogBase<MatchEventActDialog, MatchEventActDialog.Argument, bool>
{
    /// <param name="Rewards">The rewards for the rank, if they weren't shown elsewhere.</param>
    /// <param name="LeadsToTactics">Whether the caller can open the tactics.</param>
    public sealed record Argument(int RankBefore, int MostStaminaBefore, User After, List<MatchReward>? Rewards = null, bool LeadsToTactics = false);

    [Layout] readonly Text textRankBefore = null!, textRankAfter = null!, bodyText = null!;
    [Layout] readonly OrderPlate[] tactics = [];
    [Layout] readonly Animator celebration = null!;
    [Layout] readonly Button okButton = null!, learnButton = null!;

    protected override void OnCreated() => learnButton.OnOneClick(() => Close(true));

    public override void Show(Argument argument)
    {
        (textRankBefore.Value, textRankAfter.Value) = ($"{argument.RankBefore}", $"{argument.After.youthRank}");
        List<string> words = [.. Enumerable.Range(argument.RankBefore + 1, Math.Max(0, argument.After.youthRank - argument.RankBefore))
            .Select(NewsOf).OfType<string>()];
        List<Tactic> newTactics = [.. Master.TacticNode.GetNewTactics(argument.RankBefore, argument.After.youthRank)];
        tactics.Fill(newTactics, (plate, tactic) => plate.Show(tactic, tactic.title, hasWorked: true));
        // On the first day, stamina never runs out.
        if (FromSecondDay.HasCome)
        {
            if (argument.MostStaminaBefore < argument.After.actMax) words.Add(Localize.I.Get("ActMaxUpMatchResultYouthRankUp"));
            words.Add(Localize.I.Format("ActRecoveryMatchResultYouthRankUp",
                Master.ActGrowthCurve.Where(row => row.youthRank > argument.RankBefore && row.youthRank <= argument.After.youthRank).Sum(row => row.actMax)));
        }
        if (argument.Rewards is { Count: > 0 } rewards) words.Add(Localize.I.Format("RankUpGift",
            Localize.I.List(rewards.Select(reward => Localize.I.Format("GiftItemTitle",
            GiftItem.GetGiftName(reward.giftableType, reward.giftableId), GiftableTypeHelper.AmountOf(reward.giftableType, reward.quantity))))));
        bodyText.Value = string.Join('\n', words);
        // The list of tactics begins with the best one to learn next, so the text has to name the same one.
        Run(Celebrate(argument.LeadsToTactics && newTactics.Exists(tactic => tactic.id == TacticsCommon.NextToLearn?.tacticId)));
    }

    /// The text for this rank, or the one that has promised it.
    static string? NewsOf(int rank) => Localize.I.HasKey($"SchoolRankOpened{rank}") ? Localize.I.Get($"SchoolRankOpened{rank}")
        : Localize.I.HasKey($"SchoolRankOpens{rank}") ? Localize.I.Format("SchoolRankOpened", Localize.I.Get($"SchoolRankOpens{rank}")) : null;

    /// For a rank that was reached in a match. The old rank was shown until now.
    public static Wait AskAbout(MatchResultScene.Argument match, User after, Action<bool>? then = null)
    {
        Player.User.Set(new() { user = after });
        return Ask(new(match.PreYouthRank, match.PreActMax, after, match.Result?.rankRewards, LeadsToTactics: then != null), then);
    }

    // Blocks presses on everything behind it.
    IEnumerator Celebrate(bool leadsToTactics)
    {
        yield return Wait.Until(() => celebration.NormalizedTime >= 1);
        celebration.Object.Active = false;
        okButton.Object.Active = true;
        learnButton.Object.Active = leadsToTactics;
    }
}
