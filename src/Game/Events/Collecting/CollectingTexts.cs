namespace Quorvin.Scene;

/// The way to the next reward, as panel and dialog tell it.
static class CollectingTexts
{
    extension(CollectingMobilisation current)
    {
        public bool HasAll => current.nextReward is null or { requireAmount: 0 };

        public float ShareOfNext() =>
            current.HasAll ? 1 : (float)(current.nextReward!.requireAmount - current.nextReward.remainingRequireAmount) / current.nextReward.requireAmount;

        /// <param name="brief">For narrow places.</param>
        public string WordsOfNext(bool brief = false) => current.HasAll ? Localize.I.Get("CollectingMobilisationRewardComplete")
            : Localize.I.Format(brief ? "CollectingMobilisationNextRewardBrief" : "CollectingMobilisationNextRewardFormat",
                $"{current.nextReward!.remainingRequireAmount:N0}");
    }
}
