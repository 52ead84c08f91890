using System.Reflection;
using System.Runtime.CompilerServices;
using Quorvin.Match.AtBatDrama;

namespace Quorvin.Match;

/// Has a worker do before a match what its plays would stop for at their first use.
public static class MatchHeadStart
{
    static int begun;

    public static void Begin()
    {
        ReadTables();
        HeadStart.Read("Scene/MatchAnimation");
        Task.Run(ReadScenes);
        if (Interlocked.Exchange(ref begun, 1) == 0) Task.Factory.StartNew(Compile, TaskCreationOptions.LongRunning);
    }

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
            if (type.ContainsGenericParameters || type.Namespace?.StartsWith("Quorvin.Match") != true) continue;
            foreach (var method in type.GetMembers(Own).OfType<MethodBase>())
                if (!method.IsAbstract && !method.ContainsGenericParameters && method.MethodImplementationFlags == MethodImplAttributes.IL)
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
    }
}
