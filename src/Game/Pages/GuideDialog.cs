using Quorvin.Characters;

namespace Quorvin.Dialog;

/// A page of help above any screen, named by its link: "help/28".
public sealed class GuideDialog : DialogBase<GuideDialog, string, ulong>
{
    [Layout] readonly GuideView guideView = null!;
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly LiveFigure teller = null!;

    /// The page on which a girl tells about herself. These stand in the order of the profiles, after two places for other pages.
    public static void OpenCharacterProfile(int profileId) => Open($"help/-1/11/{profileId + 2}")?.teller.Person = PersonIds.Of(profileId);

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(string link) => guideView.InitContent(link);

    public override void Hide()
    {
        base.Hide();
        guideView.ClearObjects();
    }
}
