namespace Quorvin.GUI;

/// Lets the button beside it open a page of help.
public sealed class HelpButton : Component
{
    const string HelpPath = "help/";

    [Layout] readonly int helpId;

    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => GuideDialog.Open($"{HelpPath}{helpId}"));
}
