/*
 * Runs the event in which the player's finds and a simulated amount from the other schools add up
 * to a common total. Count adds finds to the player's entry, TotalOf combines them with the
 * simulation, and Shown compares the total with the steps of the plan. RewardsFor uses the same
 * total, so the rewards match the steps that were shown as reached at that time.
 */
namespace Quorvin.LocalServer;

/// All schools search for the same item, and those that have helped share the rewards.
sealed class Collecting : Feature
{
    const int Announcement = 105;

    public Collecting()
    {
        Get("/collecting_mobilisations", c => new PlayerCollectingMobilisation
        {
            collectingMobilisation = Events.RoundOf(c, WeeklyEvent.Collecting) is { } round ? Shown(c, round) : null,
        });
        Get("/collecting_mobilisations/{0}", c =>
        {
            var round = Events.RoundOf(c, WeeklyEvent.Collecting, c.Number(0));
            // Must be built before seen is updated, or no reward would be marked as new. The list
            // above leaves seen alone, so its mark stays until the player opens the details.
            var shown = Shown(c, round);
            Events.EntryOf<EventBook.CollectingEntry>(c, round).seen = shown.totalAmount;
            return shown;
        });
    }

    /// Counts items that the player has brought from a chapter.
    public static void Count(Call c, int chapter, IEnumerable<MatchReward>? finds)
    {
        // A round can still be found when it isn't on, but finds no longer count then.
        if (Events.RoundOf(c, WeeklyEvent.Collecting) is not { } round || !round.IsOn(c.Now)) return;
        var (find, where) = FindOf(c, round);
        if (where != chapter) return;
        Events.EntryOf<EventBook.CollectingEntry>(c, round).amount += finds?.Where(reward => (reward.giftableType, reward.giftableId) == (find.giftableType,
            find.giftableId)).Sum(reward => reward.quantity) ?? 0;
    }

    static (EventPlan.CollectingPlan.Find Find, int Chapter) FindOf(Call c, EventRound round)
    {
        var finds = Events.PlanOf(c).collecting.finds;
        // The finds take turns: with three of them, rounds 1 and 4 use the first. Round numbers
        // must start at 1.
        var find = finds[(round.Number - 1) % finds.Count];
        // Chapter 0 in the plan stands for the highest main chapter in the save, so the place can
        // move during a round. Without any main chapter it stays 0.
        return (find, find.chapter != 0 ? find.chapter : c.Save.Stair.chapters.Keys.Where(Stairs.IsMain).DefaultIfEmpty().Max());
    }

    static CollectingMobilisation Shown(Call c, EventRound round)
    {
        var (plan, entry, (find, chapter)) = (Events.PlanOf(c).collecting, Events.EntryOf<EventBook.CollectingEntry>(c, round), FindOf(c, round));
        ulong total = TotalOf(c, round, entry);
        // Takes the first step above the total, so the steps must be in ascending order. With a
        // total of 950 and a step at 1000, 50 remain; after the last step the answer is empty.
        var next = plan.steps.Find(step => (ulong)step.amount > total);
        return new()
        {
            id = (ulong)round.Number, itemType = find.giftableType, itemId = find.giftableId, amount = entry.amount, amountOfCuts = plan.cut,
            hasNewReward = plan.steps.Exists(step => IsNew(step)),
            nextReward = next == null ? new() : new() { requireAmount = (ulong)next.amount, remainingRequireAmount = (ulong)next.amount - total },
            chapters = [new() { id = chapter, startAt = (ulong)round.StartAt, endAt = (ulong)round.EndAt }],
            totalAmount = total,
            totalAmountUpdatedAt = (ulong)round.ToldAt(c.Now),
            rewardSets =
            [
                .. plan.steps.Select(step => new CollectingMobilisation.CollectingMobilisationRewardSet
                {
                    requireAmount = (ulong)step.amount, isNew = IsNew(step),
                    rewards = [.. step.rewards.Select(reward => new CollectingMobilisation.CollectingMobilisationRewardSet.Reward
                    {
                        giftableType = reward.giftableType, giftableId = reward.giftableId, quantity = reward.quantity,
                    })],
                }),
            ],
            announcementId = Announcement,
            endAt = (ulong)round.ResultEndAt,
        };

        // New are the steps between the total last seen and the current one: after 400 seen and
        // with 900 now, a step at 500 is new, but those at 400 and 1000 aren't.
        bool IsNew(EventPlan.CollectingPlan.Step step) => (ulong)step.amount <= total && (ulong)step.amount > entry.seen;
    }

    /// <summary>
    /// The others' part follows from the time alone and isn't saved. Halfway through, ShareAt gives
    /// 0.875, so 40 schools with an average of 10 have brought 350, and 20 from the player make
    /// 370.
    /// </summary>
    static ulong TotalOf(Call c, EventRound round, EventBook.CollectingEntry entry) =>
        (ulong)(entry.amount + Contenders.ShareAt(round.Part(c.Now)) * Events.PlanOf(c).collecting.average * c.Content.OtherSchools.All.Count);

    public static IEnumerable<GiftableReward> RewardsFor(Call c, EventBook.CollectingEntry entry)
    {
        var plan = Events.PlanOf(c).collecting;
        ulong total = TotalOf(c, new(WeeklyEvent.Collecting, entry.round), entry);
        // Below the cut the player gets nothing, however high the total is. Otherwise all reached
        // steps count, whether seen or not.
        return entry.amount < plan.cut ? []
            : plan.steps.Where(step => (ulong)step.amount <= total).SelectMany(step => step.rewards).Select(reward => new GiftableReward(reward));
    }
}
