using Quorvin.Characters;

namespace Quorvin.Dialog;

/// A page of help above any screen, named by its link: "help/28".
public sealed class GuideDialog : DialogBase<GuideDialog, string, ulong>
{
    [Layout] readonly GuideView guideView = null!;
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly LiveFigure teller = null!;
    [Layout] readonly float shortest;

    float tallest;

    /// The page on which a girl tells about herself. These stand in the order of the profiles, after two places for other pages.
    public static void OpenCharacterProfile(int profileId) => Open($"help/-1/11/{profileId + 2}")?.teller.Person = PersonIds.Of(profileId);

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Close);
        tallest = Rect.Height;
    }

    // A few lines need no large page.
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
