namespace Quorvin.GUI;

/// Takes the list beside it back to its start whenever it is shown.
public sealed class ScrollRectReSetter : Component
{
    protected override void OnEnabled() => Get<ScrollView>()?.NormalizedPosition = new(0, 1);
}
