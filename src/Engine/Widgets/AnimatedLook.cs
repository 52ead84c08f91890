namespace Quorvin.Engine;

/// Sets a trigger with the name of the widget's state on the animator beside it: "Normal", "Hover", "Pressed" ...
public sealed class AnimatedLook : Component, IShowsLook
{
    public void Show(Look look) => Get<Animator>()?.SetTrigger(look.ToString());
}
