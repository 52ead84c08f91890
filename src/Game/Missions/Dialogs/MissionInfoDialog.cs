namespace Quorvin.Dialog;

/// A mission's condition and reward, and a button to the place for it.
public sealed class MissionInfoDialog : MissionInfoDialog<MissionInfoDialog>
{
    public sealed record Argument
    {
        public string Description { get; init; } = "";
        public bool Cleared { get; init; }
        public string Link { get; init; } = "";
        public IEnumerable<GiftableReward> Rewards { get; init; } = [];

        /// Replaces the default text.
        public string OverrideTitleText { get; init; } = "";
        public string OverrideClearConditionText { get; init; } = "";
        public string OverrideGoToMissionText { get; init; } = "";
    }
}
