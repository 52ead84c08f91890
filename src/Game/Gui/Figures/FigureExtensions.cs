namespace Quorvin.Spine;

static class FigureExtensions
{
    /// Puts animations one behind the other, up to the first that goes on for ever. Null without any.
    public static FigureMove? PlayInTurn(this Figure figure, IEnumerable<SpineAnimationParam> steps)
    {
        FigureMove? last = null;
        float delay = 0;
        foreach (var step in steps)
        {
            last = last == null ? figure.Play(step.animationName, step.isLoop) : figure.Queue(step.animationName, step.isLoop, delay);
            last.From = step.startTime;
            delay += last.Length;
            if (step.isLoop) break;
        }
        figure.Apply();
        return last;
    }
}
