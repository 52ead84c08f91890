namespace Quorvin.Dialog;

/// The version for missions whose reward may add capacity.
public sealed class MissionInfoWithCapacityDialog : MissionInfoDialog<MissionInfoWithCapacityDialog>;
