using Quorvin.Scene.Competition;

namespace Quorvin.Dialog;

/// Shows the tags of a practice match in front of its other conditions.
public sealed class PracticeChallengeTagStatus : DialogBase<PracticeChallengeTagStatus, IChallengeTagSetting, bool>
{
    [Layout] readonly ChallengeTagPages tagPages = null!;

    protected override void OnCreated() => tagPages.OnClose = () => Close(true);

    protected override void OnBackEvent() => tagPages.Back();

    public override void Show(IChallengeTagSetting setting) => tagPages.Open(setting);
}
