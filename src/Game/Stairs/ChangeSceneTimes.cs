/*
 * Times a scene change in phases and logs it as tab-separated columns. The calls come in the order
 * Begin, Migrated, Fetched, End, because each phase is measured from a timestamp that an earlier
 * call stored, and End reads the results from the fields.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Quorvin.Scene.Stair;

/// Records how long each change to the steps took, and how much of that time was spent on requests.
sealed partial class ChangeSceneTimes
{
    string callerFile = "", callerMember = "";
    int calls, callerLine, chapters;
    long started, phase;
    double migrateTime, matchTime;
    List<ApiTask> migrateTasks = [], matchTasks = [];

    public void Begin(string file, int line, string member) =>
        (callerFile, callerLine, callerMember, started, phase) =
            (Path.GetFileNameWithoutExtension(file), line, member, Stopwatch.GetTimestamp(), Stopwatch.GetTimestamp());

    /// <summary>
    /// The right side is evaluated completely before the assignment, so Since still reads the old
    /// phase.
    /// </summary>
    public void Migrated(List<ApiTask> tasks) => (migrateTasks, migrateTime, phase) = (tasks, Since(phase), Stopwatch.GetTimestamp());

    public void Fetched(List<ApiTask> tasks, int chapters) => (matchTasks, matchTime, this.chapters) = (tasks, Since(phase), chapters);

    static double Since(long time) => Stopwatch.GetElapsedTime(time).TotalMilliseconds;

    public void End()
    {
        var tasks = migrateTasks.Concat(matchTasks).ToArray();
        // The column names are logged once, with the task names of the first change.
        if (calls++ == 0)
            Line(["datetime", "file", "line", "method", "tasks", "chapters", "遷移時間", "Migrate", "Match",
                .. tasks.Select(task => Common().Replace(task.GetType().Name, ""))]);
        double whole = Since(started);
        Line([$"{DateTime.Now}", callerFile.Replace("Scene", ""), $"{callerLine}", callerMember, $"{tasks.Length}", $"{chapters}",
            .. new double?[] { whole, migrateTime, matchTime }.Concat(tasks.Select(task => task.Latency)).Select(time => $"{time:0}")]);
        // The counter is already 1 during the first change, so only later ones are reported.
        if (calls > 1 && callerFile == nameof(MyPageScene)) CrashService.LogEvent("WSSResponse", "ChangeScene_InitScene_Milliseconds", $"{whole:0}");
    }

    static void Line(string[] columns) => Log.Info($"[WSSResponse] {string.Join('\t', columns)}");

    /// <summary>
    /// Shortens task names for the header: StairChapterUnlockConditionTask becomes UnlockCondition.
    /// </summary>
    [GeneratedRegex("Task|Stair|Chapters?")]
    private static partial Regex Common();
}
