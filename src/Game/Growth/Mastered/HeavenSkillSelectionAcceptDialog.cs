namespace Quorvin.Dialog;

/// For the skills of the sky.
public sealed class HeavenSkillSelectionAcceptDialog : SkillMasteredDialog<HeavenSkillSelectionAcceptDialog>;
