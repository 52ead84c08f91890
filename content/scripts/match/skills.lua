-- What skills bring in a moment. The effects of an owner in one role form a set: some always hold, others wait for a
-- condition. Sums are kept, since the same moments come back all match long.

local odds = require('odds')
local dials = require('dials')

local Skills = {}

local roles = { 'bat', 'run', 'field', 'pitch', 'team' }
local triggers = {}

-- 'bat.scoring' is a role and a condition.
local function read(trigger)
    local known = triggers[trigger]
    if not known then
        local dot = string.find(trigger, '.', 1, true)
        known = { role = string.sub(trigger, 1, dot - 1), condition = string.sub(trigger, dot + 1) }
        triggers[trigger] = known
    end
    return known
end

function Skills.newSet()
    return { always = {}, alwaysIds = {}, waits = {}, known = {} }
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
    local wait = { condition = condition, chance = chance, lucky = chance >= 100, bit = 2 ^ #waits, sums = {}, ids = {} }
    waits[#waits + 1] = wait
    return wait
end

-- Enters a skill's effects into the owner's sets by role.
function Skills.learn(sets, id, effects)
    for i = 1, #effects do
        local effect = effects[i]
        local trigger = read(effect.trigger)
        local set = sets[trigger.role]
        if not set then
            set = Skills.newSet()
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

-- Lets luck decide which of the uncertain skills hold for this at-bat.
function Skills.roll(set)
    local waits = set.waits
    for i = 1, #waits do
        if waits[i].chance < 100 then waits[i].lucky = Rand.next() * 100 < waits[i].chance end
    end
end

function Skills.rollAll(sets)
    for _, role in ipairs(roles) do
        if sets[role] then Skills.roll(sets[role]) end
    end
end

local function isUncertain(set)
    for i = 1, #set.waits do
        if set.waits[i].chance < 100 then return true end
    end
    return false
end

-- The sets among these that have to be rolled, in a fixed order.
function Skills.uncertain(list, sets)
    for _, role in ipairs(roles) do
        if sets[role] and isUncertain(sets[role]) then list[#list + 1] = sets[role] end
    end
end

local nothing = { ids = {}, with = {} }

local function sumUp(set, situation)
    local sums, ids = {}, {}
    for attribute, value in pairs(set.always) do sums[attribute] = value end
    for i = 1, #set.alwaysIds do ids[i] = set.alwaysIds[i] end
    for i = 1, #set.waits do
        local wait = set.waits[i]
        if wait.lucky and situation[wait.condition] then
            for attribute, value in pairs(wait.sums) do add(sums, attribute, value) end
            for n = 1, #wait.ids do addOnce(ids, wait.ids[n]) end
        end
    end
    sums.ids, sums.with = ids, {}
    return sums
end

-- What a set brings now: sums by attribute, and in 'ids' the skills that they come from.
function Skills.inForce(set, situation)
    if not set then return nothing end
    local key, waits = 0, set.waits
    for i = 1, #waits do
        local wait = waits[i]
        if situation[wait.condition] and wait.lucky then key = key + wait.bit end
    end
    local found = set.known[key]
    if not found then
        found = sumUp(set, situation)
        set.known[key] = found
    end
    return found
end

-- Her own and her side's together.
function Skills.together(own, side)
    if side == nothing then return own end
    local found = own.with[side]
    if not found then
        found = Skills.plus(own, side)
        own.with[side] = found
    end
    return found
end

function Skills.plus(sums, more)
    local result = { ids = sums.ids, with = {} }
    for attribute, value in pairs(sums) do
        if attribute ~= 'ids' and attribute ~= 'with' then result[attribute] = value end
    end
    for attribute, value in pairs(more) do
        if attribute ~= 'ids' and attribute ~= 'with' then add(result, attribute, value) end
    end
    return result
end

-- As a factor on a status.
function Skills.status(percent)
    if not percent then return 1 end
    return 1 + odds.soften(percent, dials.soften.status) / 100
end

return Skills
