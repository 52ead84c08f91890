namespace Quorvin.Scene;

/// What the search asks of the school, as plate and dialog tell it.
static class CollectingTexts
{
    extension(CollectingMobilisation current)
    {
        /// What is sought.
        public string Thing => GiftableTypeHelper.GetTitleOfMaster(current.itemType, current.itemId);

        int Missing => current.amountOfCuts - current.amount;

        /// Of what is still missing to take part, or to what all schools open next.
        public float Share => current.BeforeCut ? (float)current.amount / current.amountOfCuts
            : current.nextReward is null or { requireAmount: 0 } ? 1
            : (float)(current.nextReward.requireAmount - current.nextReward.remainingRequireAmount) / current.nextReward.requireAmount;

        /// Nothing is left to find.
        public bool IsComplete => current is { BeforeCut: false, ChapterInHolding: true } and ({ nextReward: null } or { nextReward.requireAmount: 0 });

        /// In a few words.
        public string NextGoal => current.BeforeCut
            ? Localize.I.Format("CollectingMobilisationBeforeCutFormat", current.Thing, current.amount, current.amountOfCuts)
            : current.nextReward is null or { requireAmount: 0 } ? Localize.I.Get("CollectingMobilisationRewardComplete")
            : Localize.I.Format("CollectingMobilisationNextRewardFormat", $"{current.nextReward.remainingRequireAmount:N0}");

        /// What the school gets of all that is open: nothing, unless it has found enough itself.
        public string WordsOfOwnShare => (current.ChapterInHolding, current.BeforeCut) switch
        {
            (true, true) => Localize.I.Format("CollectingFindMore", current.Missing),
            (true, false) => Localize.I.Get("CollectingEnough"),
            (false, true) => Localize.I.Format("CollectingTooFew", current.amountOfCuts),
            (false, false) => Localize.I.Get("CollectingSent"),
        };
    }
}
