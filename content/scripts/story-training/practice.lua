-- The partners on the training ground, and the special practice with one of them.

local cards = require('cards')
local dealer = require('dealer')
local points = require('points')

local practice = {}

local SPARE_DAY = 5 -- the value of a remaining day in friendship

-- One object for her whole stay. A girl who comes back keeps her level.
local function arrive(state, encounter)
    return {
        encountDataId = encounter.id, group = encounter.planningCardGroup, currentlevel = state.levels[encounter.id] or 1,
        intimacy = 0, remainingTurnCount = encounter.duration, profile = encounter.characterProfileId, tagId = encounter.tagId,
    }
end

function practice.copy(partner)
    return {
        encountDataId = partner.encountDataId, group = partner.group, currentlevel = partner.currentlevel, intimacy = partner.intimacy,
        remainingTurnCount = partner.remainingTurnCount, tagId = partner.tagId, onTag = partner.onTag,
    }
end

function practice.copyAll(partners)
    local copied = {}
    for i, partner in ipairs(partners) do copied[i] = practice.copy(partner) end
    return copied
end

function practice.levelOf(run, partner)
    for _, row in ipairs(run.rules.partnerLevels) do
        if row.partnerCharacterId == partner.encountDataId and row.level == partner.currentlevel then return row end
    end
    return nil -- she has completed all of them
end

function practice.please(run, partner, intimacy)
    local level = practice.levelOf(run, partner)
    if level == nil then return end
    partner.intimacy = partner.intimacy + intimacy
    if partner.intimacy < 0 then partner.intimacy = 0 end
    if partner.intimacy > level.requireIntimacy then partner.intimacy = level.requireIntimacy end
end

-- The level that she needs for a special practice.
local function readyLevel(run, partner)
    local level = practice.levelOf(run, partner)
    return level and partner.intimacy >= level.requireIntimacy and level or nil
end

-- Partners whose time is over leave, unless they have a last special practice. New ones arrive as soon as there is a place.
function practice.newDay(run, state, monthId, turn, nobodyLeaves)
    local staying = {}
    for _, partner in ipairs(state.partners) do
        if partner.remainingTurnCount > 0 or nobodyLeaves or readyLevel(run, partner) then staying[#staying + 1] = partner end
    end
    state.partners = staying
    for _, encounter in ipairs(run.encounters) do
        if encounter.monthId == monthId and encounter.startTurn == turn then state.waiting[#state.waiting + 1] = encounter end
    end
    while state.waiting[1] and #state.partners < PRACTICE_LIMIT do
        state.partners[#state.partners + 1] = arrive(state, table.remove(state.waiting, 1))
    end
    for _, partner in ipairs(state.partners) do
        if partner.tagId then
            partner.onTag = false
            for _, other in ipairs(state.partners) do
                if other.profile == partner.tagId then partner.onTag = true end
            end
        end
    end
end

function practice.begin(run, state)
    local partner, level
    for _, present in ipairs(state.partners) do
        if partner == nil and readyLevel(run, present) then partner, level = present, readyLevel(run, present) end
    end
    if partner == nil then return false end
    state.mode = { target = partner, specialTurnCount = level.specialTurnCount - 1, clearCount = points.new() }
    local deck = {}
    for _, card in ipairs(run.specialCards) do
        if card.characterProfileId ~= partner.profile then deck[#deck + 1] = cards.new(card, card.rootCategory, 1) end -- she is there herself
    end
    dealer.mix(state, deck)
    state.special = { deck = deck, used = {}, hand = {} }
    return true
end

-- The points of a hand only count for the goals. Returns whether the practice is over, and whether it was completed. Remaining
-- days bring the next practice with her closer.
function practice.play(run, state, gained)
    local mode = state.mode
    local level = practice.levelOf(run, mode.target)
    points.add(mode.clearCount, gained)
    local passed = mode.clearCount.power >= level.targetPointPower and mode.clearCount.speed >= level.targetPointSpeed
        and mode.clearCount.technique >= level.targetPointTechnique
    if not passed and mode.specialTurnCount > 0 then
        mode.specialTurnCount = mode.specialTurnCount - 1
        return false
    end
    mode.target.intimacy = run.version >= 4 and passed and SPARE_DAY * mode.specialTurnCount or 0
    if passed then
        mode.target.currentlevel = mode.target.currentlevel + 1
        state.levels[mode.target.encountDataId] = mode.target.currentlevel
        state.passed[#state.passed + 1] = level.winEpisodeId
    end
    return true, passed
end

return practice
