using Quorvin.Match.Records;

namespace Quorvin.Match;

/// Gives access to the running match and to the records of past ones.
public static partial class Context
{
    static readonly PerWorld<Data.Game?> Current = new(() => null);
    static readonly PerWorld<MatchResultStore?> Results = new(() => null);
    static readonly PerWorld<CompetitionResultStore?> CompetitionResults = new(() => null);

    /// Both teams, and everything that has happened so far.
    public static Data.Game? GameData { get => Current.Value; set => Current.Value = value; }

    public static LogicCore LogicCore => GameData!.LogicCore;

    /// The current at-bat.
    public static Data.IUsableAtBat AtBat => Data.AtBatFromSimulator.I;

    public static MatchResultStore ResultStore => Results.Value ??= new();
    public static CompetitionResultStore CompetitionResultStore => CompetitionResults.Value ??= new();

    /// Called when the match is over and no screen shows it any more.
    public static void Clear() => GameData = null;

    /// Called when the match screen closes. Releases the scripts, and the record too unless another screen still needs it.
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

    /// Called when a new tournament begins: only the records of the last one are kept beside it.
    public static void DeleteOldRecordWhenEntry()
    {
        Competition?[] kept = [Player.Competition.LastCompetition, Player.Competition.CurrentCompetition];
        int[] ids = [.. kept.OfType<Competition>().Select(competition => competition.Id)];
        if (ids.Length > 0) CompetitionResultStore.ClearOldRecord(ids);
    }

    /// The stored results are read again when they are next needed.
    public static void ClearResultStore() => Results.Value = null;

    /// Called when the player gives up the school or loads another one, whose cards have the same numbers.
    public static void ForgetRecords()
    {
        LastScore.Forget();
        MatchResultStore.DeleteBackUpKit();
        CompetitionResultStore.DeleteBackUp();
        CompetitionResults.Value = null;
    }
}
