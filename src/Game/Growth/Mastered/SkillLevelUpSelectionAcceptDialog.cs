namespace Quorvin.Dialog;

/// For golden skills.
public sealed class SkillLevelUpSelectionAcceptDialog : SkillMasteredDialog<SkillLevelUpSelectionAcceptDialog>;
