-- Reads the start data of a match.

local json = require('json')

local start = {}

local function byId(rows)
    local found = {}
    for _, row in ipairs(rows or {}) do found[row.id] = row end
    return found
end

-- Separates the effects on the owner from those on the whole team.
local function split(effects)
    local own, forAll = {}, {}
    for i = 1, #effects do
        local effect = effects[i]
        local list = string.sub(effect.trigger, 1, 5) == 'team.' and forAll or own
        list[#list + 1] = effect
    end
    return { own = own, forAll = #forAll > 0 and forAll or nil }
end

function start.read(text)
    local data = json.decode(text)
    local skillEffects, forced = {}, {}
    for id, effects in pairs(data.skillEffects or {}) do skillEffects[tonumber(id)] = split(effects) end
    for step, play in pairs(data.forced or {}) do forced[tonumber(step)] = play end
    data.skillEffects, data.forced = skillEffects, forced
    data.breakingBalls, data.tactics = byId(data.breakingBalls), data.tactics or {}
    data.arts, data.tideBreaks = data.arts or {}, data.tideBreaks or {}
    data.policyNote = data.policyNote or {}
    return data
end

return start
