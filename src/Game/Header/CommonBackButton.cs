namespace Quorvin.GUI;

/// The back button, with the title of the screen.
public sealed class CommonBackButton : Component
{
    [Layout] readonly Button backButton = null!;
    [Layout] readonly LocalizeText title = null!;
    [Layout] readonly Text caption = null!;

    /// Replaces the action of the back key.
    public Action? OverrideBackButtonEvent { get; set; }

    /// Gray while the player has to use another button.
    public bool Interactable { set => backButton.Interactable = value; }

    public bool IsPointedAt => backButton.Rect.ShareAt(World.Pointer.Position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };

    protected override void OnCreated() => backButton.OnOneClick(() =>
    {
        if (OverrideBackButtonEvent != null) OverrideBackButtonEvent();
        else BackActionManager.I.BackAction();
    });

    /// <param name="values">The values for the title and its caption.</param>
    public void SetTitle(string? titleKey, params object?[] values) => SceneTitle.Show(title, caption, titleKey, values);
}
