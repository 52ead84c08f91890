namespace Quorvin.Dirarorev;

/// Easings and loops by their names in the scripts. An unknown easing counts as "OutQuad".
public static class CommandTweenCommon
{
    public static Ease GetEase(string name) => EnumNames.Read(name, Ease.OutQuad);
    public static Loops GetLoopType(string name) => EnumNames.Read(name, Loops.Restart);
}
