using Quorvin.Tutorial;
using R3;

namespace Quorvin.Dialog;

/// Lets the player press one control only, and points at it.
public sealed class TutorialGuideFingerDialog : DialogBase<TutorialGuideFingerDialog, GuideFingerData, Unit>;
