/*
 * Keeps a running situation of score, outs and bases, and turns each reported play into an at-bat
 * that starts from it. RivalPlay and OwnPlay work out the situation afterwards, and Add builds the
 * snapshot, passes it to the RecordCalculator and moves the situation on. Plays must therefore be
 * reported in the order in which they happen. The constructor also puts its game into the static
 * Context, where other code finds it.
 */
using Quorvin.Match.Data;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scripting;

namespace Quorvin.Match;

/// Records plays for tests: each continues from the end of the last one.
sealed class Scorebook
{
    public const ulong Rival = 1_000_001; // the first of nine

    GameSituation now = new(false);
    int serial;
    /// <summary>
    /// True for the next play if it opens a half: at the start and after each third out.
    /// </summary>
    bool isFirst = true;

    public Scorebook()
    {
        School.Open();
        Game = new();
        // The order exists only after School.Open.
        Pitcher = Manager.Player.Team.Data!.order!.GetCharacterByPositionIndex(Model.Position.Index.Pitcher)!.id;
        Context.GameData = Game;
        Game.playerTeam = new(Manager.Player.Team.Data!.order!);
        Game.rivalTeam =
            new(false, new() { characters = [.. Enumerable.Range(0, 9)
                .Select(n => new MatchConfirmationUser.MatchTeamCharacter { id = Rival + (ulong)n, battingOrder = n + 1, characterId = 1010021 })] });
    }

    public Data.Game Game { get; }
    public RecordCalculator Record { get; } = new(playerFlag: true);
    /// <summary>
    /// Set by the test; a third out doesn't advance it.
    /// </summary>
    public int Inning { get; set; } = 1;
    public ulong Pitcher { get; set; }

    /// The rivals begin the half with these runners.
    public void Place(string bases) => now.baseSituation = new(false, [.. bases.Select(Runner)]);

    /// <param name="bases">The runners on first, second and third afterwards, by the numbers of the rivals; "-" for none.</param>
    public AtBatSnapShot RivalPlay(int result, int batter, string bases, int runs = 0, int outs = 0)
    {
        // Works on a copy, because the snapshot still needs the situation before the play. Runs
        // and outs are added to what stands there.
        var after = new GameSituation(now) { isPlayerTurn = false };
        after.rivalScore += runs;
        after.outCount += outs;
        after.baseSituation = new(false, [.. bases.Select(Runner)]);
        return Add(result, Rival + (ulong)batter, Pitcher, after, topFlag: true);
    }

    public AtBatSnapShot OwnPlay(int result, ulong batter, int runs = 0, int outs = 0, string? bases = null)
    {
        var after = new GameSituation(now) { isPlayerTurn = true };
        after.playerScore += runs;
        after.outCount += outs;
        // Null leaves the runners as they were; a string replaces all three bases.
        if (bases != null) after.baseSituation = new(true, [.. bases.Select(Runner)]);
        return Add(result, batter, Rival, after, topFlag: false);
    }

    public RecordCalculator.Record Of(ulong id) => Record.Records.Find(record => record.TeamCharacter!.id == id)!;

    /// <summary>
    /// The digit is added to the first id, so '0' is the leadoff batter and '1' the second. "1-3"
    /// puts Rival + 1 on first and Rival + 3 on third, with second empty.
    /// </summary>
    static ulong Runner(char name) => name == '-' ? 0 : Rival + (ulong)(name - '0');

    AtBatSnapShot Add(int result, ulong batter, ulong pitcher, GameSituation after, bool topFlag)
    {
        var atBat = new AtBatSnapShot
        {
            InningNumber = Inning,
            TopFlag = topFlag,
            IsPlayerTurn = after.isPlayerTurn,
            SerialNumber = serial++,
            FirstBatOfInning = isFirst,
            BeforeGameSituation = new(now) { isPlayerTurn = after.isPlayerTurn },
            AfterGameSituation = after,
            Result = result,
            Batter = new(Somebody(batter), !after.isPlayerTurn),
            Pitcher = new(Somebody(pitcher), after.isPlayerTurn),
        };
        // The thief is whoever stood on first before the play, so this has to happen before the
        // situation moves on.
        if (atBat.IsStealBase()) atBat.BaseStealRunner = new(Somebody(now.baseSituation.firstMemberId), !after.isPlayerTurn);
        Record.CalculateRecordData(atBat);
        isFirst = after.outCount >= 3;
        // After the third out, the next play starts with no outs and empty bases but the same
        // score. The snapshot keeps its three outs, because the reset is made on a copy.
        now = !isFirst ? after : new(after) { outCount = 0, baseSituation = new(false) };
        return atBat;
    }

    /// <summary>
    /// A Lua table that holds nothing but the id.
    /// </summary>
    NeoLogic.LuaData.Character Somebody(ulong id) => new(new LuaObject(new() { ["id"] = id }));
}
