/*
 * Checks by simulation how often the chances computed for the grid come true. Print deals the
 * seeds out in parallel batches, and each batch runs the Lua function Count in its own script
 * host, one match per call. Count reads the shares before an at-bat, plays it, and tallies under
 * each share's number of cells whether the result came. Print merges these tallies into the shared
 * counts under a lock and writes the table when all batches are done.
 */
using System.Globalization;
using Quorvin.Scripting;

namespace Quorvin.Workbench.Baseball;

/// Compares the probabilities in a duel's grid with the actual results.
static class GridTrials
{
    /// <summary>
    /// The shares must be read before ProcessInning, which plays the at-bat they predict. A share
    /// is filed under its cells, rounded down: 0.25 * 49 = 12.25 goes to row 12. Colors 1 to 3
    /// accept any hit of at least that rank, so a home run counts for all three, and a triple ranks
    /// like a double. A run (6) is seen from the score, not from the result.
    /// </summary>
    const string Script = """
        require('data_helper')
        SetHostMode()
        require('game')
        local types = require('constants').grid.probabilityType
        local results = require('constants').inningLog
        local at = { [results.hit] = 1, [results.twoBaseHit] = 2, [results.threeBaseHit] = 2, [results.homerun] = 3 }

        local function came(color, result)
            if color == 4 then return result == results.fourball end
            if color == 5 then return result == results.strikeout end
            if color == 7 then return result == results.doublePlay end
            return (at[result] or 0) >= color
        end

        -- For each chance and each size that it had: at-bats, and those that brought it.
        function Count(startData)
            local match, seen = Simulator.new(CreatInitialDataByJson(startData)), { {}, {}, {}, {}, {}, {}, {} }
            match:Playball()
            while not match:CheckGameSet() do
                match.currentInning:BeforeAtBat()
                local half = match.currentInning
                local shares, runs = half.batterNext and CreateProbabilitiesForGrid(types.BallisticWeight, half.atBatInfo), half.inningScore
                if shares then
                    shares[6] = CreateProbabilitiesForGrid(types.Run, half.atBatInfo)[1]
                    shares[7] = CreateProbabilitiesForGrid(types.DoublePlay, half.atBatInfo)[1]
                end
                match:ProcessInning()
                for color, share in ipairs(shares or {}) do
                    local cells = math.floor(share * 49)
                    local row = seen[color][cells] or { 0, 0 }
                    seen[color][cells] = row
                    row[1] = row[1] + 1
                    if color == 6 and half.inningScore > runs or color ~= 6 and came(color, match.lastRecord.result) then row[2] = row[2] + 1 end
                end
                match:FinishInning()
            end
            return seen
        end
        """;

    /// <summary>
    /// In the order of the script's colors: color 1 is at index 0.
    /// </summary>
    static readonly string[] Names = ["hit", "extra bases", "home run", "walk", "strikeout", "run", "double play"];

    public static int Print(int matches)
    {
        var exhibition = new Exhibition();
        var counts = Names.Select(_ => new SortedDictionary<int, (double AtBats, double Came)>()).ToArray();
        // A batch shares one script host, so the scripts load once per 20 matches and no Lua state
        // crosses threads.
        Parallel.ForEach(Enumerable.Range(1, matches).Chunk(20), seeds =>
        {
            var scripts = new ScriptHost(exhibition.Content.MatchScript);
            scripts.Run(Script);
            foreach (int seed in seeds)
            {
                // The rival is 0 to 4 places further on, so a seed divisible by 5 lets a school
                // play itself.
                int school = seed * 7 % exhibition.Schools.Length, rival = (school + seed % 5) % exhibition.Schools.Length;
                var seen = scripts.Globals.CallPlain("Count", GameJson.Write(exhibition.Start(seed, school, rival))).Table!;
                lock (counts)
                {
                    for (int color = 0; color < Names.Length; color++)
                        foreach (var (cells, row) in seen[color + 1].Table!)
                        {
                            // A number of cells not seen before starts from (0, 0).
                            var (atBats, came) = counts[color].GetValueOrDefault((int)cells.Number);
                            counts[color][(int)cells.Number] = (atBats + row.Table![1].Number, came + row.Table[2].Number);
                        }
                }
            }
        });
        Console.WriteLine("chance       cells  at-bats  came");
        // A row exists only after an at-bat, so the division never meets zero. Row 12 is well
        // predicted if its last column lies between 12/49 and 13/49, about 24.5% to 26.5%.
        for (int color = 0; color < Names.Length; color++)
            foreach (var (cells, (atBats, came)) in counts[color])
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{Names[color],-12} {cells,5} {atBats,8} {came / atBats,7:P1}"));
        return 0;
    }
}
