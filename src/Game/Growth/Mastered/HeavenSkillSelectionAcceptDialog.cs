namespace Quorvin.Dialog;

/// The version for sky skills.
public sealed class HeavenSkillSelectionAcceptDialog : SkillMasteredDialog<HeavenSkillSelectionAcceptDialog>;
