using Quorvin.Characters;

namespace Quorvin.Dialog;

/// Shows a help page above any screen, by its link: "help/28".
public sealed class GuideDialog : DialogBase<GuideDialog, string, ulong>
{
    [Layout] readonly GuideView guideView = null!;
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly LiveFigure teller = null!;
    [Layout] readonly float shortest;

    float tallest;

    /// Opens the page on which a girl introduces herself. These pages follow two others, in the order of the profiles.
    public static void OpenCharacterProfile(int profileId) => Open($"help/-1/11/{profileId + 2}")?.teller.Person = PersonIds.Of(profileId);

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Close);
        tallest = Rect.Height;
    }

    // A short text doesn't need the large dialog.
    public override void Show(string link)
    {
        guideView.InitContent(link);
        var page = guideView.Get<ScrollView>()!;
        World.Arranger.Rebuild(page.Content!.Object);
        Rect.Size = Rect.Size with { Y = Math.Clamp(tallest - page.Viewport!.Height + page.Content.Height, shortest, tallest) };
    }

    public override void Hide()
    {
        base.Hide();
        guideView.Destroy();
    }
}
