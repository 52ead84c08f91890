namespace Quorvin.Match.Game.Sequence;

using System.Collections;

/// The end of the match. Its words stay until the screen goes.
public sealed class Gameset : Component
{
    [Layout] readonly SceneObject parent = null!;

    public IEnumerator Play()
    {
        var call = Layouts.Get("Match/GameSet").Copy<Animator>(parent);
        yield return new LayoutWait(() => call.Is("Over"), "The end of the match never ended");
    }
}
