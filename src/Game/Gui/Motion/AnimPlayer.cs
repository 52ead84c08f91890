namespace Quorvin.GUI;

/// Plays a list of movements beside each other, each with its own delay.
public sealed class AnimPlayer : Component
{
    public enum eANIMTYPE
    {
        NONE,
        MOVE,

        /// The distances of the four edges from those of the parent.
        MOVE_LEFTTOPRIGHTBOTTOM,
        MOVE_ANCHOR,
        SCALE,
        ROTATION,
        COLOR,
    }

    Action? callbackOnEnd;

    [Layout] public List<AnimPlayerChunk> animKeys = [];

    public bool isPlaying { get; private set; }

    public bool IsEnd() => !isPlaying;

    public void PlayAll()
    {
        if (isPlaying) return;
        isPlaying = true;
        animKeys.ForEach(key => key.Play());
    }

    protected override void OnFrame()
    {
        if (!isPlaying) return;
        foreach (var key in animKeys.ToArray()) key.MainUpdate();
        if (!animKeys.TrueForAll(key => key.IsEnd())) return;
        isPlaying = false;
        callbackOnEnd?.Invoke();
    }

    public void InitFirstFrame(int index) => animKeys.ElementAtOrDefault(index)?.InitFirstFrame();

    /// Several keys may move one thing in turn: the first of them tells where it begins.
    public void InitFirstFrameForAllObject()
    {
        foreach (var sameThing in animKeys.GroupBy(key => (key.theObject, key.animType))) sameThing.MinBy(key => key.animDelay)!.InitFirstFrame();
    }

    public void SetOnEnterTween(int index, Action action) => animKeys.ElementAtOrDefault(index)?.OnEnterTween(action);
    public void SetOnEndTween(int index, Action action) => animKeys.ElementAtOrDefault(index)?.OnEndTween(action);
    public void SetOnEndAll(Action action) => callbackOnEnd = action;
}
