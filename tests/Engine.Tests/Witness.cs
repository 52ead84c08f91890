/*
 * Notes each lifecycle hook as a line in one list shared by all instances, so a test can check the
 * order of calls across several objects as a single string.
 */
namespace Quorvin.Engine;

/// Records its hooks.
public sealed class Witness : Component
{
    static readonly List<string> Seen = [];

    [Layout] public string Label = "";
    [Layout] public SceneObject? SwitchesOff;

    /// <summary>
    /// Empties the shared list as it reads, so each call returns only what happened since the last
    /// one.
    /// </summary>
    public static string Read()
    {
        string all = string.Join(", ", Seen);
        Seen.Clear();
        return all;
    }

    void See(string what) => Seen.Add($"{Label} {what}");

    protected override void OnCreated()
    {
        See("created");
        // Comes after the note, so "created" stands before whatever switching off the other object
        // adds.
        if (SwitchesOff != null) SwitchesOff.Active = false;
    }

    protected override void OnEnabled() => See("enabled");
    protected override void OnStarted() => See("started");
    protected override void OnFrame() => See("frame");
    protected override void OnLateFrame() => See("late");
    protected override void OnDisabled() => See("disabled");
    protected override void OnDestroyed() => See("destroyed");
}
