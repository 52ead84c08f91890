-- What skills bring in a moment. The effects of an owner in one role form a set: some always hold, others wait for a
-- condition. The results are kept, since the same moments come back all match long.

local odds = require('odds')
local dials = require('dials')

local Skills = {}

local roles = { 'bat', 'run', 'field', 'pitch', 'team' }
local triggers = {}

-- Conditions are told from the side at bat. These are what the side in the field calls them.
local flipped = { behind = 'ahead', ahead = 'behind', vsLeft = 'leftBatter' }

-- 'bat.scoring' is a role and a condition.
local function read(trigger)
    local known = triggers[trigger]
    if not known then
        local dot = string.find(trigger, '.', 1, true)
        known = { role = string.sub(trigger, 1, dot - 1), condition = string.sub(trigger, dot + 1) }
        if known.role == 'pitch' or known.role == 'field' then known.condition = flipped[known.condition] or known.condition end
        triggers[trigger] = known
    end
    return known
end

local function newSet()
    return { always = {}, alwaysIds = {}, waits = {}, conditions = {}, flipped = {}, bits = {}, known = {}, isUncertain = false }
end

local function add(sums, attribute, value)
    sums[attribute] = (sums[attribute] or 0) + value
end

local function addOnce(ids, id)
    if ids[#ids] ~= id then ids[#ids + 1] = id end
end

local function waitFor(set, condition, chance)
    local waits = set.waits
    for i = 1, #waits do
        if waits[i].condition == condition and waits[i].chance == chance then return waits[i] end
    end
    local wait, i = { condition = condition, chance = chance, sums = {}, ids = {} }, #waits + 1
    waits[i], set.conditions[i], set.flipped[i], set.bits[i] = wait, condition, flipped[condition] or condition, 2 ^ (i - 1)
    if chance < 100 then set.isUncertain = true end
    return wait
end

-- Enters a skill's effects into the owner's sets by role.
function Skills.learn(sets, id, effects)
    for i = 1, #effects do
        local effect = effects[i]
        local trigger = read(effect.trigger)
        local set = sets[trigger.role]
        if not set then
            set = newSet()
            sets[trigger.role] = set
        end
        if trigger.condition == 'always' and effect.probability >= 100 then
            add(set.always, effect.attribute, effect.value)
            addOnce(set.alwaysIds, id)
        else
            local wait = waitFor(set, trigger.condition, effect.probability)
            add(wait.sums, effect.attribute, effect.value)
            addOnce(wait.ids, id)
        end
    end
end

-- Lets luck decide which of the uncertain skills may hold in this at-bat.
function Skills.roll(set)
    for i, wait in ipairs(set.waits) do
        if wait.chance < 100 then
            local isLucky = Rand.next() * 100 < wait.chance
            set.conditions[i] = isLucky and wait.condition or 'never'
            set.flipped[i] = isLucky and (flipped[wait.condition] or wait.condition) or 'never'
        end
    end
end

-- The sets among these that have to be rolled, in a fixed order.
function Skills.uncertain(list, sets)
    for i = 1, #roles do
        local set = sets[roles[i]]
        if set and set.isUncertain then list[#list + 1] = set end
    end
end

-- For somebody who has just come in.
function Skills.rollAll(sets)
    local uncertain = {}
    Skills.uncertain(uncertain, sets)
    for i = 1, #uncertain do Skills.roll(uncertain[i]) end
end

local function sumUp(set, conditions, situation)
    local sums, ids = {}, {}
    for attribute, value in pairs(set.always) do sums[attribute] = value end
    for i = 1, #set.alwaysIds do ids[i] = set.alwaysIds[i] end
    for i = 1, #set.waits do
        if situation[conditions[i]] then
            for attribute, value in pairs(set.waits[i].sums) do add(sums, attribute, value) end
            for _, id in ipairs(set.waits[i].ids) do addOnce(ids, id) end
        end
    end
    return { sums = sums, ids = ids, with = {} }
end

local nothing = { sums = {}, ids = {}, with = {} }

-- What a set brings now: sums by attribute, and the ids of the skills that they come from.
function Skills.inForce(set, situation, isFlipped)
    if not set then return nothing end
    local key, conditions, bits = 0, isFlipped and set.flipped or set.conditions, set.bits
    for i = 1, #bits do
        if situation[conditions[i]] then key = key + bits[i] end
    end
    local found = set.known[key]
    if not found then
        found = sumUp(set, conditions, situation)
        set.known[key] = found
    end
    return found
end

-- How a sum acts on the play: on a status, or in its own way. All others move a chance.
local actions = {
    BallSpeed = function(sum) return odds.soften(sum, dials.soften.speed) end,
    BreakingBallEffect = function(sum) return 1 + odds.soften(sum, dials.soften.breakingBall) / 1000 end,
    AdvanceBaseCount = function(sum) return 1 + math.max(sum, -900) / 1000 end,
}
for _, status in ipairs({ 'Meet', 'Power', 'Agility', 'Defence', 'Control', 'Stamina' }) do
    actions[status] = function(sum) return 1 + odds.soften(sum, dials.soften.status) / 100 end
end

-- Sums ready for the play.
local function act(sums, ids)
    local result = {
        Meet = 1, Power = 1, Agility = 1, Defence = 1, Control = 1, BallSpeed = 0, BreakingBallProbability = 1, BreakingBallEffect = 1,
        StrikeoutProbability = 1, FourballProbability = 1, HomerunProbability = 1, LongHitProbability = 1, TwoBaseHitProbability = 1,
        ThreeBaseHitProbability = 1, HitComboProbability = 1, CatchProbability = 1, ErrorProbability = 1, AdvanceBaseCount = 1,
        Stamina = 1, GrounderProbability = 1, DoublePlayProbability = 1, SacrificeFlyProbability = 1, BuntSuccess = 1, StealSuccess = 1,
        sums = sums, ids = ids,
    }
    for attribute, sum in pairs(sums) do result[attribute] = (actions[attribute] or odds.factor)(sum) end
    return result
end

local function plus(sums, more)
    local result = {}
    for attribute, value in pairs(sums) do result[attribute] = value end
    for attribute, value in pairs(more) do add(result, attribute, value) end
    return result
end

-- Her own skills and her side's together, ready for the play. The sums stay in it for displays.
function Skills.together(own, side)
    local found = own.with[side]
    if not found then
        found = act(next(side.sums) and plus(own.sums, side.sums) or own.sums, own.ids)
        own.with[side] = found
    end
    return found
end

function Skills.bring(sums)
    return act(sums, {})
end

local added = { BallSpeed = 1, BreakingBallEffect = 1 / 1000, AdvanceBaseCount = 1 / 1000 }
local statuses = { Meet = true, Power = true, Agility = true, Defence = true, Control = true }

-- Orders come on top, in full.
function Skills.more(effects, orders)
    local result = {}
    for attribute, value in pairs(effects) do result[attribute] = value end
    for attribute, value in pairs(orders) do
        if added[attribute] then
            result[attribute] = result[attribute] + value * added[attribute]
        else
            result[attribute] = result[attribute] * (statuses[attribute] and 1 + value / 100 or odds.factor(value))
        end
    end
    return result
end

return Skills
