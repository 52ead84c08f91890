namespace Quorvin.Scene;

/// The goals of the search, as the plate and the dialog describe them.
static class CollectingTexts
{
    extension(CollectingMobilisation current)
    {
        /// The name of the item.
        public string Thing => GiftableTypeHelper.GetTitleOfMaster(current.itemType, current.itemId);

        int Missing => current.amountOfCuts - current.amount;

        /// The progress towards taking part or, after that, towards the next reward for all schools.
        public float Share => current.BeforeCut ? (float)current.amount / current.amountOfCuts
            : current.nextReward is null or { requireAmount: 0 } ? 1
            : (float)(current.nextReward.requireAmount - current.nextReward.remainingRequireAmount) / current.nextReward.requireAmount;

        /// Everything has been found.
        public bool IsComplete => current is { BeforeCut: false, ChapterInHolding: true } and ({ nextReward: null } or { nextReward.requireAmount: 0 });

        /// The next goal in a few words.
        public string NextGoal => current.BeforeCut
            ? Localize.I.Format("CollectingMobilisationBeforeCutFormat", current.Thing, current.amount, current.amountOfCuts)
            : current.nextReward is null or { requireAmount: 0 } ? Localize.I.Get("CollectingMobilisationRewardComplete")
            : Localize.I.Format("CollectingMobilisationNextRewardFormat", $"{current.nextReward.remainingRequireAmount:N0}");

        /// The school's share of the unlocked rewards. It gets none until it has found enough itself.
        public string WordsOfOwnShare => (current.ChapterInHolding, current.BeforeCut) switch
        {
            (true, true) => Localize.I.Format("CollectingFindMore", current.Missing),
            (true, false) => Localize.I.Get("CollectingEnough"),
            (false, true) => Localize.I.Format("CollectingTooFew", current.amountOfCuts),
            (false, false) => Localize.I.Get("CollectingSent"),
        };
    }
}
