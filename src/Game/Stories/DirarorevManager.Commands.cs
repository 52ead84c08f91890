/*
 * Equips the stage with the command components and registers the basic commands that control the
 * script's flow. The commands start, wait, input and skipInput work on vmState, which the rest of
 * the manager shares, and do nothing to it while it is null.
 */
using System.Globalization;
using Quorvin.Dirarorev;

namespace Quorvin;

/// The commands that are available in every drama.
public sealed partial class DirarorevManager
{
    /// <summary>
    /// These are factories, not instances, so each call of AddCommands gives its stage new
    /// components.
    /// </summary>
    static readonly Func<Component>[] Commands =
    [
        () => new CommandMask(), () => new CommandSprite(), () => new CommandParent(), () => new CommandOrder(), () => new CommandText(),
        () => new CommandBgColor(), () => new CommandFade(), () => new CommandMove(), () => new CommandRotate(), () => new CommandScale(),
        () => new CommandShake(), () => new CommandPunch(), () => new CommandColor(), () => new CommandAllOff(), () => new CommandPrefab(),
        () => new CommandJump(), () => new CommandSelection(), () => new CommandChara(), () => new CommandImageEffect(), () => new CommandReward(),
        () => new CommandRandom(), () => new CommandAudio(), () => new CommandTextFlex(), () => new CommandTweenAbort(), () => new CommandFlipChange(),
        () => new CommandLog(), () => new CommandMessageWindow(), () => new CommandSituationCard(), () => new CommandLoading(), () => new CommandUI(),
        () => new TweenManager(), () => new CommandEndBgmSync(), () => new DramaVoices(),
    ];

    void AddCommands(SceneObject stage)
    {
        foreach (var command in Commands) stage.Add(command());
        Machine.AddCommand("start", (_, _) =>
        {
            CancelWaitState();
            CoreDebug.Log("[DirarorevManager] drama start.");
        });
        Machine.AddCommand("wait", WaitInScript);
        Machine.AddCommand("input", (_, _) => SetInput(true));
        Machine.AddCommand("skipInput", (_, _) =>
        {
            // Takes effect only while the whole drama is being skipped.
            if (skipsAll && vmState != null) vmState.SkipInput = true;
        });
        new CommandParameter().Register(Machine);
    }

    /// Without a time, waits until an animation or the player ends it.
    void WaitInScript(string[] arguments, Program program)
    {
        // A wait that is already running is neither extended nor replaced.
        if (vmState is not { Wait: false } state) return;
        if (arguments.Length == 0)
        {
            // No counter is started here, so only a call such as CancelWaitState or
            // StopWaitCounter ends this wait. It applies even when the program is skipping.
            state.Wait = true;
            CoreDebug.LogWarning("[DirarorevManager] wait for INFINITE Time");
            return;
        }
        // The invariant culture reads "1.5" the same on every system. Negative times become 0, and
        // text that is no number throws.
        float seconds = Math.Max(0, float.Parse(arguments[0], CultureInfo.InvariantCulture));
        if (program.isSkip) return;
        state.Wait = true;
        // Adds to the time that is left instead of setting it.
        TriggerWaitCounter(seconds);
    }
}
