namespace Quorvin.Dirarorev;

/// Easings and loops by the names that scripts use. An unknown easing is "OutQuad".
public static class CommandTweenCommon
{
    public static Ease GetEase(string name) => EnumNames.Read(name, Ease.OutQuad);
    public static Loops GetLoopType(string name) => EnumNames.Read(name, Loops.Restart);
}
