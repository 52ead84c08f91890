namespace Quorvin.GUI;

/// Lets the face that an <see cref="GUI.OmniButton"/> shows react to the button beside it.
public sealed class FilteringButton : Component, IShowsLook
{
    [Layout] readonly OmniButton omniButton = null!;
    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject targetImageA = null!, targetImageB = null!;

    public OmniButton OmniButton => omniButton;
    public Button Button => button;

    public void Show(Look look)
    {
        var face = omniButton.ObjectA is { Active: true } ? targetImageA : targetImageB;
        foreach (var component in face.Components)
            if (component is IShowsLook shows) shows.Show(look);
    }
}
