namespace Quorvin.Scene;

/// A category of the help, or one of its pages.
public sealed class HelpMenuButton : Component
{
    [Layout] readonly Text label = null!;

    public void Show(string title, Action open)
    {
        label.Value = title;
        Get<Button>()!.OnOneClick(open);
    }
}
