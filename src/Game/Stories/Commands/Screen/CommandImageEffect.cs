namespace Quorvin.Dirarorev;

/// Tints or blurs the picture behind the texts. Only one effect is active at a time.
public sealed class CommandImageEffect : DramaCommand
{
    bool visible;       // kept between commands

    protected override void Register() => AddLocking("imageEffect", arguments =>
    {
        visible = arguments.Switch ?? visible;
        if (Manager.MainScene is not { } scene) return;
        scene.SetImageEffectsDisabled();
        if (visible) scene.SetImageEffectEnabled(arguments.Text("type"), true, arguments.Float("blur", 2.5f), arguments.Float("bloom", 1));
    });
}
