using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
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
            Master.Skill, Master.Tactic, Master.BreakingBall, Master.MatchLiveConditionStart, Master.MatchLiveConditionAtbat,
            Master.MatchLiveConditionAtbatResult,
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

    // From the metadata: reflection would keep all that it has told, also what each type inherits.
    static unsafe void Compile()
    {
        var assembly = typeof(MatchHeadStart).Assembly;
        if (!assembly.TryGetRawMetadata(out byte* start, out int length)) return;
        var (data, module) = (new MetadataReader(start, length), assembly.ManifestModule.ModuleHandle);
        foreach (var type in data.TypeDefinitions.Select(data.GetTypeDefinition))
        {
            if (type.GetGenericParameters().Count > 0 || !Spaces.Any(SpaceOf(type).StartsWith)) continue;
            foreach (var handle in type.GetMethods())
                if (data.GetMethodDefinition(handle) is { RelativeVirtualAddress: > 0 } method && method.GetGenericParameters().Count == 0)
                    RuntimeHelpers.PrepareMethod(module.ResolveMethodHandle(MetadataTokens.GetToken(handle)));
        }

        string SpaceOf(TypeDefinition type) =>
            type.GetDeclaringType() is { IsNil: false } outer ? SpaceOf(data.GetTypeDefinition(outer)) : data.GetString(type.Namespace);
    }
}
