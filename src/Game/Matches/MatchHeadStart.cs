using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Runtime.CompilerServices;
using Quorvin.Match.AtBatDrama;

namespace Quorvin.Match;

/// Prepares on a worker thread what would otherwise make a match and its result stutter at their first use.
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

    /// Call this while the last play is celebrated.
    public static void ReadResult() => HeadStart.Read("Scene/MatchResult");

    // The pictures of the scenes between plays are drawn only when their turn is near: most scenes don't come up in a match.
    static void ReadScenes()
    {
        foreach (string scene in Layouts.In("Match/Stage").Concat(Layouts.In("Match/Duel/Balls"))) Layouts.Find(scene);
    }

    // Tables may have changed since the last match. Reading those that haven't costs nothing.
    static void ReadTables() => Task.Run(() =>
    {
        Table[] tables =
        [
            Master.Skill, Master.Tactic, Master.BreakingBall, Master.MatchLiveConditionStart, Master.MatchLiveConditionAtbat,
            Master.MatchLiveConditionAtbatResult,
            Master.MatchLiveConditionEnd, Master.MatchLiveComment, Master.MatchLiveEmotion, Master.MatchLiveEmotionGroup, Master.CharacterTideBreak,
            Master.CharacterTacticArt, Master.BuddyCheerVoice, Master.MatchGradeEvaluate,
            Master.OrivelleStairsGameStageWinCondition, Master.OrivelleStairsPointReward, Master.PointResource,     // tables for the result
        ];
        foreach (var table in tables) table.Read();
        // The serializer has to learn these types first, which takes longer than reading the files.
        DataFiles.Load<TacticGridTypeLibrary>(TacticGridTypeLibrary.Path);
        DataFiles.Load<GridTypeLibrary>(GridTypeLibrary.Path);
        GameJson.Write(new List<Inning> { default });
    });

    // Works on the metadata, because reflection would cache everything it is asked, including inherited members.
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
