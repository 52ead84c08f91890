using System.Collections;

namespace Quorvin.Match;

/// Runs the steps of a match. If one fails, the match is dropped and the player gets the error dialog; what is stored to resume
/// the match stays.
public static class MatchGuard
{
    public static IEnumerator Run(IEnumerator steps)
    {
        var open = new Stack<IEnumerator>([steps]);
        try
        {
            while (open.TryPeek(out var step))
            {
                if (!Advance(step, out bool more)) yield break;
                if (!more) (open.Pop() as IDisposable)?.Dispose();
                else if (step.Current is IEnumerator inner) open.Push(inner);
                else yield return step.Current;
            }
        }
        finally
        {
            while (open.TryPop(out var step)) (step as IDisposable)?.Dispose();
        }
    }

    static bool Advance(IEnumerator step, out bool more)
    {
        try
        {
            more = step.MoveNext();
            return true;
        }
        catch (Exception e)
        {
            Fail(e);
            return more = false;
        }
    }

    /// For calls that aren't steps.
    public static void Fail(Exception e)
    {
        var core = Context.GameData?.LogicCore;
        Log.Error($"The match broke off at step {core?.Simulator?.Table["processCount"]}: {e}");
        core?.DiscardingPreparation();
        LuaHelper.ResetScriptCache();
        MatchCommon.ApiError();
    }
}
