/*
 * Tries the effects of the playbook in the real match script, with a Lua harness loaded on top of
 * it, and gives one text per failure. Faults starts an exhibition match, writes it as JSON with
 * the skill effects in it, and hands it to several script hosts that work in parallel. Weigh
 * compares an attribute with and without a skill at one prepared moment, Dose plays many turns to
 * see whether an attribute moves the results in the right direction, and Reveal compares hidden
 * abilities. Prepare has to run before them, because it fills the data that they share.
 */
using System.Reflection;
using System.Text.Json.Serialization;
using Quorvin.LocalServer;
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.Workbench.Baseball;

/// Tries every row of the skill tables in a situation that triggers it, and all other effects of cards in a match.
static class SkillTrials
{
    // Nine players without skills, in a situation that suits the trigger.
    const string Trial = """
        require('game')
        local constants = require('constants')
        local dials = require('dials')
        local running = require('running')

        local data, effects
        local results = constants.inningLog

        function Prepare(startData)
            data = CreatInitialDataByJson(startData)
            effects = data.skillEffects
        end

        local runners = { runner = 1, scoring = 2, loaded = 3 }
        local innings = { early = 1, late = 7, ninth = 9 }

        -- Everybody of the side under trial has the skill.
        local function begin(role, id, seed, potential)
            local isBatting = role == 'bat' or role == 'run'
            for _, side in ipairs({ data.batFirstTeam, data.fieldFirstTeam }) do
                local skill = side == data.batFirstTeam == isBatting and id
                local isOfTeam = skill and (id >= 50000 and id < 51000 or id >= 60000 and id < 80000)
                side.skills = isOfTeam and { id } or {}
                for _, member in ipairs(side.order.characters) do
                    member.skills = skill and not isOfTeam and { { skillId = id, active = true } } or {}
                    member.potential = side == data.batFirstTeam == isBatting and potential or {}
                end
            end
            data.seed = seed
            local match = Simulator.new(data)
            match:Playball()
            return match
        end

        local function face(match, role, condition)
            match:open(innings[condition] or 5, true)
            local half, batters = match.currentInning, match.batFirstTeam.order.batters
            local own, other = half.offenceTeam, half.defenceTeam
            if role == 'pitch' or role == 'field' then own, other = other, own end
            half.outs = condition == 'twoOut' and 2 or 0
            own.score, other.score = condition == 'ahead' and 1 or 0, condition == 'behind' and 1 or 0
            local count = runners[condition] or role == 'run' and 1 or 0
            half.ground.first = count > 0 and count ~= 2 and batters[9] or nil
            half.ground.second = count > 1 and batters[8] or nil
            half.ground.third = count > 2 and batters[7] or nil
            local pitcher = half.defenceTeam.order.fielders[1]
            pitcher.pitched = condition == 'tired' and pitcher.capacity * 0.55 or 0 -- later she would be relieved
            if condition == 'vsLeft' then pitcher.throwingHand, batters[1].battingHand = 1, 1 end
            half.offenceTeam.order.next, half.offenceTeam.streak = 1, 2
            half:BeforeAtBat()
            return half
        end

        local places = {
            bat = function(half) return half.atBatInfo.hitter end,
            run = function(half) return half.ground.first or half.ground.second end,
            pitch = function(half) return half.atBatInfo.pitcher end,
            field = function(half) return half.defenceTeam.order.fielders[4] end,
        }

        local plain = {}

        -- What the skill adds to an attribute in that moment. Displays have to light it up as well.
        function Weigh(role, condition, id, attribute)
            local key = role .. condition
            if not plain[key] then
                local half = face(begin(role, nil, 1), role, condition)
                plain[key] = half:effects(places[role](half), role)
            end
            local before = plain[key][attribute]
            for seed = 1, 40 do -- some only come now and then
                local half = face(begin(role, id, seed), role, condition)
                local member = places[role](half)
                local now = half:effects(member, role)
                for _, ids in ipairs({ now.ids, member.team.inForce.ids }) do
                    for _, other in ipairs(ids) do
                        if other == id then return now[attribute] - before end
                    end
                end
            end
            return 0
        end

        local function safe(half)
            local _, chance = running.chances(half)
            return chance
        end

        -- What the highest rank of a hidden ability adds to everything that it should.
        function Reveal(name)
            local potential, changes = { [name] = 7 }, {}
            if name == 'durability' then
                local function capacity(ability) return begin('pitch', nil, 1, ability).fieldFirstTeam.order.fielders[1].capacity end
                return { capacity(potential) - capacity() }
            end
            for _, row in ipairs(dials.potentials) do
                if row[1] == name then
                    local dot = string.find(row[2], '.', 1, true)
                    local role, condition = string.sub(row[2], 1, dot - 1), string.sub(row[2], dot + 1)
                    if role == 'team' then role = 'bat' end
                    local with, without = face(begin(role, nil, 1, potential), role, condition), face(begin(role, nil, 1), role, condition)
                    local function value(half) return half:effects(places[role](half), role)[row[3]] end
                    if row[3] == 'StealSuccess' then
                        with, without = face(begin(role, nil, 1, potential), role, 'runner'), face(begin(role, nil, 1), role, 'runner')
                        value = safe
                    end
                    changes[#changes + 1] = (value(with) - value(without)) * (row[4] < 0 and -1 or 1)
                end
            end
            return changes
        end

        local function share(...)
            local wanted = {}
            for _, name in ipairs({ ... }) do wanted[results[name]] = true end
            return function(half) return wanted[half.atBatInfo.result] and 1 or 0 end
        end

        -- How far everybody but the batter has come.
        local function progress(half)
            local bases, hitter = half.ground, half.atBatInfo.hitter
            return half.inningScore * 4 + (bases.third and bases.third ~= hitter and 3 or 0) + (bases.second and bases.second ~= hitter and 2 or 0)
        end

        local hits, long = share('hit', 'twoBaseHit', 'threeBaseHit', 'homerun'), share('twoBaseHit', 'threeBaseHit', 'homerun')
        local walks, strikeouts = share('fourball'), share('strikeout')

        -- What an attribute moves: more of it with a higher value, or less.
        local moves = {
            Meet = { hits, 1 }, Power = { long, 1 }, LongHitProbability = { long, 1 }, HitComboProbability = { hits, 1 },
            TwoBaseHitProbability = { share('twoBaseHit'), 1 }, ThreeBaseHitProbability = { share('threeBaseHit'), 1 },
            HomerunProbability = { share('homerun'), 1 }, FourballProbability = { walks, 1 }, StrikeoutProbability = { strikeouts, 1 },
            Defence = { hits, -1 }, CatchProbability = { hits, -1 }, ErrorProbability = { share('errored'), 1 },
            Control = { walks, -1 }, BallSpeed = { strikeouts, 1 }, BreakingBallEffect = { strikeouts, 1 },
            BreakingBallProbability = { function(half) return half.atBatInfo.usedBreakingBall.id ~= 1 and 1 or 0 end, 1 },
            AdvanceBaseCount = { progress, 1 },
            Agility = { bat = { hits, 1 }, run = { progress, 1 }, field = { hits, -1 } },
        }

        -- What a strong dose of an attribute moves on the field, in the direction of its name.
        function Dose(role, attribute, value, count)
            local move, sums = moves[attribute], {}
            if not move[1] then move = move[role] end
            for i, dose in ipairs({ -value, 3 * value }) do
                effects[1] = { own = { { trigger = role .. '.always', probability = 100, attribute = attribute, value = dose } } }
                local match, sum = begin(role, 1, 1), 0
                for seed = 1, count do
                    local half = face(match, role, move[1] == progress and 'scoring' or 'always')
                    half.batterNext = true
                    Rand.start(seed * 7919)
                    match:ProcessInning()
                    sum = sum + move[1](half)
                end
                sums[i] = sum
            end
            return (sums[2] - sums[1]) * move[2]
        end
        """;

    // The role in which a skill for the whole side is visible.
    static string RoleOf(Playbook.SkillEffect effect) => !effect.trigger.StartsWith("team.", StringComparison.Ordinal) ? effect.trigger.Split('.')[0]
        : effect.attribute switch
    {
        "Defence" or "CatchProbability" or "ErrorProbability" => "field",
        "Control" or "BallSpeed" or "BreakingBallEffect" => "pitch",
        "AdvanceBaseCount" or "Agility" => "run",
        _ => "bat",
    };

    /// <summary>
    /// Returns 0 if there are no faults and 1 otherwise, so a caller can tell the outcome without
    /// reading the printed lines.
    /// </summary>
    public static int Print()
    {
        var faults = Faults();
        foreach (string fault in faults) Console.WriteLine(fault);
        Console.WriteLine($"{faults.Count} faults");
        return faults.Count == 0 ? 0 : 1;
    }

    /// Skills without an effect, or with the opposite one.
    public static List<string> Faults()
    {
        var exhibition = new Exhibition();
        var book = exhibition.Content.Playbook;
        var match = exhibition.Start(2, 20, 20);
        // Prepare takes its table of effects from the data of the match, so the rows have to be in
        // there before the match is written as JSON.
        match.skillEffects = book.SkillEffects.ToDictionary();
        // Text instead of the object, because each script host builds its own data from it.
        string start = GameJson.Write(match);
        // One row per effect, not per skill: a skill with two effects gives two rows with the same
        // Id, each tried in the situation of its own trigger.
        var rows = book.SkillEffects.SelectMany(skill => skill.Value, (skill, effect) => (Id: skill.Key, Effect: effect)).ToArray();
        // A pair is dosed once, however many skills touch it: three skills that change Meet for
        // the batter leave the single pair of bat and Meet. The role matters because Agility is
        // judged by hits for bat, by progress on the bases for run, and by fewer hits for field.
        var attributes = rows.Select(row => (Role: RoleOf(row.Effect), row.Effect.attribute)).Distinct();
        return
        [
            .. Try(rows, (scripts, row) =>
            {
                var effect = row.Effect;
                // The trigger is split at its dot, so team.late with the attribute Control is
                // weighed as pitch in the seventh inning. Weigh takes the attribute without skills
                // first, then gives the skill to the side and goes through the seeds 1 to 40. It
                // returns the difference at the first seed where the id is listed as in force, or
                // 0 if there is none.
                double change = scripts.CallPlain("Weigh", RoleOf(effect), effect.trigger.Split('.')[1], row.Id, effect.attribute).Number;
                // The direction has to agree, not the amount: a value of -20 passes with any
                // change below zero. A value of 15 with a change of 0 is reported, which also
                // catches a skill that came into force without its id being listed.
                return Math.Sign(change) == Math.Sign(effect.value) ? null : $"{row.Id} {effect.trigger} {effect.attribute} {effect.value}: {change}";
            }),
            .. Try(attributes, (scripts, row) =>
            {
                int dose = row.attribute is "BreakingBallEffect" or "AdvanceBaseCount" ? 900 : 90; // these two are in thousandths
                // Dose puts an effect under the id 1, gives it to the whole side and plays 500
                // seeds with -dose, then the same seeds with 3 * dose, so 90 compares -90 with
                // 270. The difference is multiplied by the sign in moves: if 150 hits against
                // Defence fall to 110, (110 - 150) * -1 gives 40, which passes.
                double change = scripts.CallPlain("Dose", row.Role, row.attribute, dose, 500).Number;
                return change > 0 ? null : $"{row.attribute} of {row.Role}: {change}";
            }),
            .. Try(Abilities, (scripts, name) =>
            {
                // Reveal gives one number for each row of dials.potentials with this name: the
                // value with rank 7 minus the value without it, turned around if the fourth entry
                // of the row is negative. A wanted drop of 5 therefore arrives as 5. For
                // durability it is a single number, the gain in the pitcher's capacity.
                double[] changes = LuaObject.To<double[]>(scripts.CallPlain("Reveal", name))!;
                // All is true for an empty array, so without the test of the length an ability
                // that has no row would pass.
                return changes.Length > 0 && changes.All(change => change > 0) ? null : $"hidden ability {name}: {string.Join(' ', changes)}";
            }),
        ];

        // A part holds an eighth of the items, but at least one, since Chunk rejects a size of 0:
        // 100 items make nine parts of up to 12, and 5 items make five parts. AsOrdered keeps the
        // faults in the order of the rows although the parts run in parallel. A trial returns null
        // if it passes, and OfType drops these.
        IEnumerable<string> Try<T>(IEnumerable<T> all, Func<LuaObject, T, string?> trial) => all.Chunk(Math.Max(1, all.Count() / 8)).AsParallel()
            .AsOrdered().SelectMany(part =>
        {
            // Each part needs a host of its own, because the trials change tables that live in the
            // script: begin replaces the skills of both teams, Dose overwrites effects[1], and
            // Weigh keeps its baselines in plain.
            var scripts = new ScriptHost(exhibition.Content.MatchScript);
            scripts.Run(Trial);
            scripts.Globals.CallPlain("Prepare", start);
            return part.Select(row => trial(scripts.Globals, row)).OfType<string>().ToArray();
        });
    }

    /// <summary>
    /// Reveal uses these names as keys of member.potential and looks for them in the rows of dials,
    /// so they have to be the JSON names and not those of the fields. Each public field of
    /// Potential needs the attribute, or this throws.
    /// </summary>
    static IEnumerable<string> Abilities => typeof(Potential).GetFields().Select(ability => ability.GetCustomAttribute<JsonPropertyNameAttribute>()!.Name);
}
