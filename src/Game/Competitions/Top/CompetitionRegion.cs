using System.Numerics;

namespace Quorvin.Scene.Competition;

/// A region on the map, lit or not.
public sealed class CompetitionRegion : Component
{
    [Layout] readonly SceneObject lit = null!, unlit = null!, litName = null!, unlitName = null!, middle = null!;
    [Layout] readonly Button button = null!;

    public Action? OnPress { get; set; }

    /// The position of its name and of the captain.
    public Vector2 Middle => middle.Rect.ScreenPosition;

    public string Name { set => middle.AllInChildren<Text>(inactive: true).ForEach(name => name.Value = value); }

    public bool IsLit { get => lit.Active; set => (lit.Active, litName.Active, unlit.Active, unlitName.Active) = (value, value, !value, !value); }

    /// Moves the name above all regions, because the next region would cover a long one.
    public void PutName(SceneObject layer) => middle.MoveTo(layer, keepOnScreen: true);

    protected override void OnCreated() => button.OnOneClick(() => OnPress?.Invoke());
}
