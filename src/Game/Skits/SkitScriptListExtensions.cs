namespace Quorvin.Scene;

public static class SkitScriptListExtensions
{
    /// -1 when no row has that flag.
    public static int FindIndexOfFlag(this IReadOnlyList<SkitScript> rows, string flagName)
    {
        for (int i = 0; i < rows.Count; i++)
            if (rows[i].IsFlagCommand && rows[i].FlagCommandName == flagName) return i;
        Log.Error("[Skit]ジャンプ先のフラグが見つかりませんでした");
        return -1;
    }
}
