namespace Quorvin.Dirarorev;

/// Easings and loops by the names that scripts use. An unknown easing is "OutQuad".
public static class CommandTweenCommon
{
    public static Ease GetEase(string name) => Enum.TryParse<Ease>(name, out var ease) && $"{ease}" == name ? ease : Ease.OutQuad;
    public static Loops GetLoopType(string name) => Enum.TryParse<Loops>(name, out var loops) && $"{loops}" == name ? loops : Loops.Restart;
}
