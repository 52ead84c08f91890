/*
 * Starts a fade through the fade manager, in by default and out if "inout" is false, and adds a
 * monitor so that TweenManager counts the fade as movement and can finish it.
 */
namespace Quorvin.Dirarorev;

/// Fades the whole screen in from a color, or out to it.
public sealed class CommandFade : DramaCommand
{
    const string MonitorName = "Fade-Monitor";

    protected override void Register() => Add("fade", (arguments, program) =>
    {
        var color = DramaColor.ParseOpaque(arguments.Text("color", "ffffffff"));
        float duration = arguments.Float("duration", 0.5f);
        var fades = DirarorevFadeManager.Create();
        if (arguments.Bool("inout", otherwise: true)) fades.FadeIn(duration, color, () => CoreDebug.Log("[CommandFade] fadein completed."));
        else fades.FadeOut(duration, color, () => CoreDebug.Log("[CommandFade] fadeout completed."));
        // The fade is started first and then finished, so that the screen still reaches its final
        // state during a skip.
        if (program.isSkip) fades.FinishFade();
        // One monitor serves all fades, but a skip destroys its object, so it may have to be made
        // again.
        if (fades.Object.Find(MonitorName) == null) fades.Object.AddChild(MonitorName).Add<TweenMonitor>().isCommandFade = true;
    });
}
