namespace Quorvin.Dialog;

/// What a mission asks for and brings, and the way there.
public sealed class MissionInfoDialog : MissionInfoDialog<MissionInfoDialog>
{
    public sealed record Argument
    {
        public string Description { get; init; } = "";
        public bool Cleared { get; init; }
        public string Link { get; init; } = "";
        public IEnumerable<GiftableReward> Rewards { get; init; } = [];

        /// Take the place of the usual words.
        public string OverrideTitleText { get; init; } = "";
        public string OverrideClearConditionText { get; init; } = "";
        public string OverrideGoToMissionText { get; init; } = "";
    }
}
