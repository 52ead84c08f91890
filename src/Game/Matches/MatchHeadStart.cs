using System.Reflection;
using System.Runtime.CompilerServices;
using Quorvin.Match.AtBatDrama;

namespace Quorvin.Match;

/// Has a worker do beforehand what a match and its result would stop for at their first use.
public static class MatchHeadStart
{
    static readonly string[] Spaces = ["Quorvin.Match", "Quorvin.Scene.MatchResult"];

    static int begun;

    public static void Begin()
    {
        ReadTables();
        HeadStart.Read("Scene/MatchAnimation");
        Task.Run(ReadScenes);
        if (Interlocked.Exchange(ref begun, 1) == 0) Task.Factory.StartNew(Compile, TaskCreationOptions.LongRunning);
    }

    /// While the last play is celebrated.
    public static void ReadResult() => HeadStart.Read("Scene/MatchResult");

    // What may come between two plays has its pictures drawn when its turn is near: most of them nobody sees in this match.
    static void ReadScenes()
    {
        foreach (string scene in Layouts.In("Match/Stage").Concat(Layouts.In("Match/Duel/Balls"))) Layouts.Find(scene);
    }

    // New tables may have come since the last match. Those that are there cost nothing.
    static void ReadTables() => Task.Run(() =>
    {
        Table[] tables =
        [
            Master.Skill, Master.Tactic, Master.BreakingBall, Master.MatchLiveConditionStart, Master.MatchLiveConditionAtbat, Master.MatchLiveConditionAtbatResult,
            Master.MatchLiveConditionEnd, Master.MatchLiveComment, Master.MatchLiveEmotion, Master.MatchLiveEmotionGroup, Master.CharacterTideBreak,
            Master.CharacterTacticArt, Master.BuddyCheerVoice, Master.MatchGradeEvaluate,
            Master.OrivelleStairsGameStageWinCondition, Master.OrivelleStairsPointReward, Master.PointResource,     // the result's
        ];
        foreach (var table in tables) table.Read();
        // The serializer learns their types, which takes longer than to read them.
        DataFiles.Load<TacticGridTypeLibrary>(TacticGridTypeLibrary.Path);
        DataFiles.Load<GridTypeLibrary>(GridTypeLibrary.Path);
        GameJson.Write(new List<Inning> { default });
    });

    static void Compile()
    {
        const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
        foreach (var type in typeof(MatchHeadStart).Assembly.GetTypes())
        {
            if (type.ContainsGenericParameters || !Spaces.Any(space => type.Namespace?.StartsWith(space) == true)) continue;
            foreach (var method in type.GetMembers(Own).OfType<MethodBase>())
                if (!method.IsAbstract && !method.ContainsGenericParameters && method.MethodImplementationFlags == MethodImplAttributes.IL)
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
    }
}
