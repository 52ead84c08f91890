namespace Quorvin.Dialog;

/// For missions that may bring more room.
public sealed class MissionInfoWithCapacityDialog : MissionInfoDialog<MissionInfoWithCapacityDialog>;
