using Quorvin.Match.Records;

namespace Quorvin.Match;

/// The way to the running match, for everybody, and to the records of past ones.
public static partial class Context
{
    static readonly PerWorld<Data.Game?> Current = new(() => null);
    static readonly PerWorld<MatchResultStore?> Results = new(() => null);
    static readonly PerWorld<CompetitionResultStore?> CompetitionResults = new(() => null);

    /// Both teams, and what has happened.
    public static Data.Game? GameData { get => Current.Value; set => Current.Value = value; }

    /// Plays it.
    public static LogicCore LogicCore => GameData!.LogicCore;

    /// The at-bat that it is at.
    public static Data.IUsableAtBat AtBat => Data.AtBatFromSimulator.I;

    public static MatchResultStore ResultStore => Results.Value ??= new();
    public static CompetitionResultStore CompetitionResultStore => CompetitionResults.Value ??= new();

    /// The match is over and nobody looks at it any more.
    public static void Clear() => GameData = null;

    /// Its screen is left: the scripts are let go, and the record with them unless somebody still needs it.
    public static void Leave(bool keepsRecord = false)
    {
        if (GameData is not { } match) return;
        match.LogicCore.DiscardingPreparation();
        LuaHelper.ResetScriptCache();
        if (!keepsRecord) Clear();
    }

    public static void RecordStore(uint eventChapterId = 0) => ResultStore.AddResult(new()
    {
        GradeScore = GameData!.rivalTeam.teamGradeScore,
        EventId = eventChapterId,
        Type = GameData.matchType,
        MatchRecords = GameData.Record.Records,
    });

    public static void RecordCompetition()
    {
        if (Player.Competition.CurrentCompetition is { } competition)
            CompetitionResultStore.AddResult(new() { CompetitionId = competition.Id, MatchRecords = GameData!.Record.Records });
        else Log.Warning("The tournament ended while the match was on; its records are not kept");
    }

    /// A new tournament begins: only the records of the last one stay beside it.
    public static void DeleteOldRecordWhenEntry()
    {
        Competition?[] kept = [Player.Competition.LastCompetition, Player.Competition.CurrentCompetition];
        int[] ids = [.. kept.OfType<Competition>().Select(competition => competition.Id)];
        if (ids.Length > 0) CompetitionResultStore.ClearOldRecord(ids);
    }

    /// The next look reads the stored results again.
    public static void ClearResultStore() => Results.Value = null;

    /// The school is given up, or another one moves in, whose cards have the same numbers.
    public static void ForgetRecords()
    {
        LastScore.Forget();
        MatchResultStore.DeleteBackUpKit();
        CompetitionResultStore.DeleteBackUp();
        CompetitionResults.Value = null;
    }
}
