using System.Globalization;
using Lua;
using Quorvin.LocalServer;
using Quorvin.Scripting;

namespace Quorvin.Workbench.Baseball;

/// Tries every order in a moment that suits it: how likely its side's opponent or itself is to score from there.
static class Moments
{
    // The same half again and again, with and without the order.
    const string Trial = """
        require('game')

        local function begin(data, seed, moment)
            data.seed = seed
            local match = Simulator.new(data)
            match:Playball()
            local half, batters = match.currentInning, match.batFirstTeam.order.batters
            match.batFirstTeam.steals = false
            half.outs = moment.outs
            half.ground.first = moment.first and batters[9] or nil
            half.ground.second = moment.second and batters[8] or nil
            half.ground.third = moment.third and batters[7] or nil
            half:BeforeAtBat()
            return match, half
        end

        function Try(startData, moment, id, boosted, first, count)
            local data, scored, runs = CreatInitialDataByJson(startData), 0, 0
            for seed = first, first + count - 1 do
                local match, half = begin(data, seed * 7919, moment)
                if id > 0 then
                    local tactic, team = match:findTactic(id), match:PlayerTeam()
                    team.cost, team.tide.value, team.tide.tier = 20, team.tide.start, boosted and 2 or 0
                    if tactic.timing == 2 then match:ProcessInning() end
                    if not half.change and half.atBatLoaded then
                        local ids = {}
                        if tactic.substitution then ids = { team:available()[1].id } end
                        match.OperateTactics(match, id, boosted, table.unpack(ids))
                        if #match.operations == 0 then error('order ' .. id .. ' was refused') end
                    end
                    team.tide:compare()
                end
                while not half.change do match:ProcessInning() end
                if half.inningScore > 0 then scored = scored + 1 end
                runs = runs + half.inningScore
            end
            return scored
        end
        """;

    public static int Print(int count)
    {
        var exhibition = new Exhibition();
        using var scripts = new ScriptHost(exhibition.Content.MatchScript);
        scripts.Run(Trial);
        Console.WriteLine("order  moment         without   with  boosted");
        foreach (var tactic in Exhibition.Playbook.Select(id => exhibition.Content.Playbook.Tactics[id]))
        {
            if (tactic.substitution) continue;
            bool batting = tactic.groupId is < 2300 or >= 2600;
            string moment = tactic.groupId switch { 2160 or 2420 => "first third", 2140 => "first", 2210 or 2360 or 2440 or 2410 or 2150 => "first", 2110 or 2120 => "second", _ => "first second" };
            int outs = tactic.groupId is 2140 ? 0 : 1;
            string start = GameJson.Write(Start(exhibition, batting));
            // In parts, since a single call may only take so many steps.
            double Chance(int id, bool boosted) => Enumerable.Range(0, count).Chunk(100).Sum(part =>
                scripts.Globals.CallPlain("Try", start, Moment(moment, outs), id, boosted, part[0] + 1, part.Length).Read<double>()) / count;
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{tactic.id}  {moment,-13}  {Chance(0, false),7:0.000} {Chance(tactic.id, false),6:0.000} {(tactic.tidalEffectExit ? Chance(tactic.id, true) : 0),6:0.000}"));
        }
        return 0;
    }

    static MatchStart Start(Exhibition exhibition, bool batting)
    {
        int seed = batting ? 2 : 1, school = 20 % exhibition.Schools.Length;
        var start = exhibition.Start(seed, school, school, Exhibition.Playbook);
        (start.batFirst ? start.fieldFirstTeam : start.batFirstTeam).coached = false;
        return start;
    }

    static LuaTable Moment(string runners, int outs)
    {
        var moment = new LuaTable { ["outs"] = outs };
        foreach (string runner in runners.Split(' ')) moment[runner] = true;
        return moment;
    }
}
