namespace Quorvin.Dialog;

/// The version for golden skills.
public sealed class SkillLevelUpSelectionAcceptDialog : SkillMasteredDialog<SkillLevelUpSelectionAcceptDialog>;
