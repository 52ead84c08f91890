/*
 * Lists the region's schools in the national table, one item for each, or explains why there are
 * none. The items are copies of originItem placed under itemBase, and each works out its own
 * reward from the school and the tournament.
 */
namespace Quorvin.Scene.Competition;

/// The schools of the player's region that play on the national stage, and what the region's other schools get for it.
public sealed class SameLocalRewardDisplay : Component
{
    [Layout] readonly Text local = null!, message = null!;
    [Layout] readonly SameLocalRewardItem originItem = null!;
    [Layout] readonly SceneObject itemBase = null!;

    readonly List<SameLocalRewardItem> items = [];

    public void ShowReward(Model.Competition competition)
    {
        local.Value = Localize.I.Format("CompetitionSameLocalFormat", competition.Local?.title);
        // While results are being counted the list is treated as empty even if the status holds
        // schools, so the message takes its place.
        List<CompetitionRankUser> schools = competition.InAggregating ? [] : competition.Status?.SameLocalNationalUsers ?? [];
        message.Object.Active = schools.Count == 0;
        message.Value = competition.InAggregating ? Localize.I.Get("CompetitionInAggregating")
            : Localize.I.Format(competition.InHolding ? "CompetitionSameLocalEmptyFormat" : "CompetitionSameLocalEmptyAfterEndFormat",
                competition.Local?.title);
        items.Fill(schools, () => originItem.Object.Copy<SameLocalRewardItem>(itemBase), (item, school) => item.SetReward(school, competition));
    }
}
