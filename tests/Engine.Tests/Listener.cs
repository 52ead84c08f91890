/*
 * Keeps what is passed to Hear in order, and runs OnActivation, if set, whenever it is enabled.
 */
namespace Quorvin.Engine;

/// Records its calls.
public sealed class Listener : Component
{
    public List<string> Heard { get; } = [];
    public Action? OnActivation { get; set; }

    public void Hear(string what) => Heard.Add(what);
    protected override void OnEnabled() => OnActivation?.Invoke();
}
