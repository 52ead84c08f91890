-- Calculates the effects of skills. The effects for an owner in one role form a set: some are always active, others have
-- conditions. The results are cached by the conditions that were met, because few of them ever change.

local odds = require('odds')
local dials = require('dials')

local Skills = {}

local roles = { 'bat', 'run', 'field', 'pitch', 'team' }
local triggers = {}

-- The values of a moment that conditions check, by their places in its list. A list is faster to read than names. `Half:look`
-- fills it.
local places = { bases = 1, outs = 2, phase = 3, lead = 4, leadoff = 5, throws = 6, bats = 7, stamina = 8 }
Skills.places = places

-- A condition: the value that it checks, and the range in which it is met.
local function when(name, from, to)
    return { place = places[name], from = from, to = to }
end

local conditions = {
    always = when('bases', 0, 7),
    noRunner = when('bases', 0, 0), runner = when('bases', 1, 7), scoring = when('bases', 2, 7), loaded = when('bases', 7, 7),
    noOut = when('outs', 0, 0), twoOut = when('outs', 2, 2),
    early = when('phase', 0, 0), late = when('phase', 2, 3), ninth = when('phase', 3, 3),
    behind = when('lead', 0, 0), tied = when('lead', 1, 1), ahead = when('lead', 2, 2),
    leadoff = when('leadoff', 1, 1), vsLeft = when('throws', 1, 1), leftBatter = when('bats', 1, 1),
    tired = when('stamina', 0, 0), fresh = when('stamina', 2, 2),
}

-- Conditions are written for the side at bat. These are the equivalents for the side in the field.
local flipped = { behind = 'ahead', ahead = 'behind', vsLeft = 'leftBatter' }

-- For team skills: the effects that only apply to batters and runners, and those that only apply to fielders.
local forBatting = {
    Meet = true, Power = true, StrikeoutProbability = true, FourballProbability = true, HomerunProbability = true, LongHitProbability = true,
    TwoBaseHitProbability = true, ThreeBaseHitProbability = true, HitComboProbability = true, AdvanceBaseCount = true,
}
local forFielding = { Defence = true, Control = true, BallSpeed = true, CatchProbability = true, ErrorProbability = true }

-- 'bat.scoring' is a role and a condition. For team skills, the other side's view of the condition also counts.
local function read(trigger)
    local known = triggers[trigger]
    if not known then
        local dot = string.find(trigger, '.', 1, true)
        local role, name = string.sub(trigger, 1, dot - 1), string.sub(trigger, dot + 1)
        local other = flipped[name] or name
        if role == 'pitch' or role == 'field' then name, other = other, name end
        known = { role = role, isSteady = name == 'always', atBat = conditions[name], inField = conditions[other] }
        triggers[trigger] = known
    end
    return known
end

local function newSet()
    return { always = {}, alwaysIds = {}, waits = {}, atBat = {}, inField = {}, isUncertain = false }
end

local function add(sums, attribute, value)
    sums[attribute] = (sums[attribute] or 0) + value
end

local function addOnce(ids, id)
    if ids[#ids] ~= id then ids[#ids + 1] = id end
end

local function waitFor(set, trigger, chance)
    local waits = set.waits
    for i = 1, #waits do
        if waits[i].atBat == trigger.atBat and waits[i].chance == chance then return waits[i] end
    end
    local wait = { atBat = trigger.atBat, inField = trigger.inField, chance = chance, isLucky = true, sums = {}, ids = {} }
    waits[#waits + 1] = wait
    return wait
end

local function learn(sets, id, trigger, chance, attribute, value)
    local set = sets[trigger.role]
    if not set then
        set = newSet()
        sets[trigger.role] = set
    end
    if trigger.isSteady and chance >= 100 then
        add(set.always, attribute, value)
        addOnce(set.alwaysIds, id)
    else
        local wait = waitFor(set, trigger, chance)
        add(wait.sums, attribute, value)
        addOnce(wait.ids, id)
        if chance < 100 then set.isUncertain, sets.areUncertain = true, true end
    end
end

-- Adds a skill's effects to the owner's sets by role.
function Skills.learn(sets, id, effects)
    for i = 1, #effects do
        local effect = effects[i]
        learn(sets, id, read(effect.trigger), effect.probability, effect.attribute, effect.value)
    end
end

-- Hidden abilities are invisible skills.
local abilities = { bat = {}, run = {}, field = {}, pitch = {}, team = {} }
for _, row in ipairs(dials.potentials) do
    local trigger = read(row[2])
    table.insert(abilities[trigger.role], { name = row[1], trigger = trigger, attribute = row[3], each = row[4] })
end

function Skills.learnPotential(sets, potential, role)
    local list = abilities[role]
    for i = 1, #list do
        local ability = list[i]
        local rank = potential[ability.name] or 0
        if rank > 0 then learn(sets, nil, ability.trigger, 100, ability.attribute, rank * ability.each) end
    end
end

-- Decides at random which of the uncertain skills are active in this at-bat.
function Skills.roll(set)
    for i = 1, #set.waits do
        local wait = set.waits[i]
        if wait.chance < 100 then wait.isLucky = Rand.next() * 100 < wait.chance end
    end
end

-- The sets that need a random decision, in a fixed order.
function Skills.uncertain(list, sets)
    if not sets.areUncertain then return end
    for i = 1, #roles do
        local set = sets[roles[i]]
        if set and set.isUncertain then list[#list + 1] = set end
    end
end

-- For a player who has just come in.
function Skills.rollAll(sets)
    local uncertain = {}
    Skills.uncertain(uncertain, sets)
    for i = 1, #uncertain do Skills.roll(uncertain[i]) end
end

-- For a player who may come in: only the certain effects.
function Skills.leaveOutLuck(sets)
    local uncertain = {}
    Skills.uncertain(uncertain, sets)
    for i = 1, #uncertain do
        for _, wait in ipairs(uncertain[i].waits) do wait.isLucky = wait.chance >= 100 end
    end
end

-- The conditions of a set that are met, as the bits of a number.
local function stateOf(set, moment, isInField)
    local waits, state, bit = set.waits, 0, 1
    for i = 1, #waits do
        local wait = waits[i]
        local condition = isInField and wait.inField or wait.atBat
        local value = moment[condition.place]
        if value >= condition.from and value <= condition.to and wait.isLucky then state = state + bit end
        bit = bit + bit
    end
    return state
end

local function sumUp(set, state, others)
    local sums, ids = {}, {}
    for attribute, value in pairs(set.always) do
        if not others[attribute] then sums[attribute] = value end
    end
    for i = 1, #set.alwaysIds do ids[i] = set.alwaysIds[i] end
    for i = 1, #set.waits do
        local wait, isMet = set.waits[i], state % 2
        state = (state - isMet) / 2
        if isMet == 1 then
            for attribute, value in pairs(wait.sums) do
                if not others[attribute] then add(sums, attribute, value) end
            end
            for k = 1, #wait.ids do addOnce(ids, wait.ids[k]) end
        end
    end
    return { sums = sums, ids = ids, partner = nil, together = nil }
end

local none = {}
local nothing = { sums = none, ids = none }

-- The current effects of a team's set: sums by attribute, and the ids of their skills.
function Skills.forAll(set, moment, isInField)
    if not set then return nothing end
    local state, known = stateOf(set, moment, isInField), isInField and set.inField or set.atBat
    known[state] = known[state] or sumUp(set, state, isInField and forBatting or forFielding)
    return known[state]
end

-- How a sum affects the play: through a value of the player, or in its own way. All others change a chance.
local actions = {
    BallSpeed = function(sum) return odds.soften(sum, dials.soften.speed) end,
    BreakingBallEffect = function(sum) return 1 + odds.soften(sum, dials.soften.breakingBall) / 1000 end,
    AdvanceBaseCount = function(sum) return 1 + math.max(sum, -900) / 1000 end,
}
for _, status in ipairs({ 'Meet', 'Power', 'Agility', 'Defence', 'Control', 'Stamina' }) do
    actions[status] = function(sum) return 1 + odds.soften(sum, dials.soften.status) / 100 end
end

local neutral = {
    Meet = 1, Power = 1, Agility = 1, Defence = 1, Control = 1, BallSpeed = 0, BreakingBallProbability = 1, BreakingBallEffect = 1,
    StrikeoutProbability = 1, FourballProbability = 1, HomerunProbability = 1, LongHitProbability = 1, TwoBaseHitProbability = 1,
    ThreeBaseHitProbability = 1, HitComboProbability = 1, CatchProbability = 1, ErrorProbability = 1, AdvanceBaseCount = 1,
    Stamina = 1, HitProbability = 1, GrounderProbability = 1, DoublePlayProbability = 1, SacrificeFlyProbability = 1, BuntSuccess = 1, StealSuccess = 1,
}

-- All fields have the same order, which makes them faster to read. The original sums are kept for displays.
local function copy(effects, own, side)
    return {
        own = own, side = side, ids = own.ids,
        Meet = effects.Meet, Power = effects.Power, Agility = effects.Agility, Defence = effects.Defence, Control = effects.Control,
        BallSpeed = effects.BallSpeed, BreakingBallProbability = effects.BreakingBallProbability, BreakingBallEffect = effects.BreakingBallEffect,
        StrikeoutProbability = effects.StrikeoutProbability, FourballProbability = effects.FourballProbability,
        HomerunProbability = effects.HomerunProbability, LongHitProbability = effects.LongHitProbability,
        TwoBaseHitProbability = effects.TwoBaseHitProbability, ThreeBaseHitProbability = effects.ThreeBaseHitProbability,
        HitComboProbability = effects.HitComboProbability, CatchProbability = effects.CatchProbability, ErrorProbability = effects.ErrorProbability,
        AdvanceBaseCount = effects.AdvanceBaseCount, Stamina = effects.Stamina, HitProbability = effects.HitProbability,
        GrounderProbability = effects.GrounderProbability,
        DoublePlayProbability = effects.DoublePlayProbability, SacrificeFlyProbability = effects.SacrificeFlyProbability,
        BuntSuccess = effects.BuntSuccess, StealSuccess = effects.StealSuccess,
    }
end

-- Combines the sums of a player and her team for the play.
local function act(own, side)
    local result, sums, others = copy(neutral, own, side), own.sums, side.sums
    for attribute, sum in pairs(sums) do result[attribute] = (actions[attribute] or odds.factor)(sum + (others[attribute] or 0)) end
    for attribute, sum in pairs(others) do
        if not sums[attribute] then result[attribute] = (actions[attribute] or odds.factor)(sum) end
    end
    return result
end

-- The combined current effects of a player's set and her team's skills.
function Skills.inForce(set, moment, side)
    if not set then
        side.alone = side.alone or act(nothing, side)
        return side.alone
    end
    local state = stateOf(set, moment, false)
    local own = set.atBat[state]
    if not own then
        own = state == 0 and { sums = set.always, ids = set.alwaysIds, partner = nil, together = nil } or sumUp(set, state, none)
        set.atBat[state] = own
    end
    if own.partner ~= side then own.partner, own.together = side, act(own, side) end
    return own.together
end

-- The percentage of an effect.
function Skills.sum(effects, attribute)
    return (effects.own.sums[attribute] or 0) + (effects.side.sums[attribute] or 0)
end

-- Adds the current effects: those of a player's own skills in one role, or those of team skills.
function Skills.addNow(sums, effects, role, moment, isInField)
    local others = role ~= 'team' and none or isInField and forBatting or forFielding
    for i = 1, #effects do
        local effect = effects[i]
        local trigger = read(effect.trigger)
        local condition = isInField and trigger.inField or trigger.atBat
        local value = moment[condition.place]
        if trigger.role == role and value >= condition.from and value <= condition.to and not others[effect.attribute] then
            add(sums, effect.attribute, effect.value)
        end
    end
end

function Skills.bring(sums)
    return act({ sums = sums, ids = none }, nothing)
end

local added = { BallSpeed = 1, BreakingBallEffect = 1 / 1000, AdvanceBaseCount = 1 / 1000 }
local statuses = { Meet = true, Power = true, Agility = true, Defence = true, Control = true }

-- Adds the full effects of orders.
function Skills.more(effects, orders)
    local result = copy(effects, effects.own, effects.side)
    for attribute, value in pairs(orders) do
        if added[attribute] then
            result[attribute] = effects[attribute] + value * added[attribute]
        else
            result[attribute] = effects[attribute] * (statuses[attribute] and 1 + value / 100 or odds.factor(value))
        end
    end
    return result
end

-- The same without the effects of some skills.
function Skills.less(effects, sums)
    local rest, result = {}, copy(effects, effects.own, effects.side)
    for attribute, sum in pairs(effects.own.sums) do rest[attribute] = sum end
    for attribute, sum in pairs(sums) do rest[attribute] = (rest[attribute] or 0) - sum end
    local before, after = act(effects.own, effects.side), act({ sums = rest, ids = none }, effects.side)
    for attribute in pairs(sums) do
        if added[attribute] then
            result[attribute] = effects[attribute] - before[attribute] + after[attribute]
        else
            result[attribute] = effects[attribute] / before[attribute] * after[attribute]
        end
    end
    return result
end

return Skills
