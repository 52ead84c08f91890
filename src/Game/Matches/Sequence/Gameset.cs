namespace Quorvin.Match.Game.Sequence;

using System.Collections;

/// The end of the match. Its words stay until the screen goes.
public sealed class Gameset : Component
{
    public IEnumerator Play()
    {
        var call = Layouts.Get("Match/GameSet").Copy<Animator>(Get<Sequence>()!.CutInParent);
        yield return new LayoutWait(() => call.Is("Over"), "The end of the match never ended");
    }
}
