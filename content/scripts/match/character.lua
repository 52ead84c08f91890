-- A player of either team: her values in this match, her position and her results.

local dials = require('dials')
local Skills = require('skills')

local Character = {}
Character.__index = Character

local places = { nil, 'catcher', 'first', 'second', 'third', 'shortstop', 'left', 'center', 'right' }
local jobs = { [0] = 'relief', 'starter', 'relief', [4] = 'stopper' } -- without a job, she is a reliever

local function atLeast1(value)
    return value and value > 1 and value or 1
end

-- The effects of her skills for her role in the play. Only needed for players in the match.
function Character:learnSkills(position)
    local sets = {}
    for i = 1, #self.skills do
        local effects = self.skillEffects[self.skills[i].id]
        if effects then Skills.learn(sets, self.skills[i].id, effects.own) end
    end
    for _, role in ipairs({ 'bat', 'run', 'field' }) do Skills.learnPotential(sets, self.potential, role) end
    if position == 1 then Skills.learnPotential(sets, self.potential, 'pitch') end
    return sets
end

local function listSkills(skills, mastery)
    local list = {}
    for i = 1, #skills do
        if skills[i].active then list[#list + 1] = { id = skills[i].skillId, granted = false } end
    end
    if mastery and mastery > 0 then list[#list + 1] = { id = mastery, granted = false } end
    return list
end

-- A pitcher without her own pitches only throws fastballs.
local function learnPitches(self, known, rows)
    local pitches = {}
    for i = 1, #known do
        local row = rows[known[i].breakingBallId]
        if row and row.id ~= 1 then pitches[#pitches + 1] = { row = row, level = known[i].level } end
    end
    self.pitches = pitches
end

function Character.new(data, start)
    local status = data.baseballStatus or {}
    local fielder, pitcher = status.fielderStatus or {}, status.pitcherStatus
    local condition = dials.condition[data.condition] and data.condition or 3
    local form = dials.condition[condition]
    local self = setmetatable({
        id = data.id, characterId = data.characterId, skinCharacterId = data.skinCharacterId or 0,
        battingHand = data.battingHand or 0, throwingHand = data.throwingHand or 0,
        battingOrder = data.battingOrder, position = data.position, PitcherTurn = data.pitcherTurn or 0,
        condition = { value = condition },
        potential = data.potential or {}, appearance = false, permanentActive = false,
        meet = atLeast1(fielder.meet) * form, power = atLeast1(fielder.power) * form,
        agility = atLeast1(fielder.agility) * form, defence = atLeast1(fielder.defence) * form,
        suitability = fielder.suitability or {},
        isPitcher = pitcher ~= nil, isReliever = pitcher ~= nil and data.position ~= 1,
        thrown = 0, pitched = 0, hasPitched = false, walkedOnPurpose = 0, runsAllowed = 0, earnedRuns = 0,
        runsBattedIn = 0, errors = 0,
        -- Set later. They are listed here so that all characters have the same table layout, which is faster to read.
        speed = nil, control = nil, endurance = nil, capacity = nil, skills = nil, skillEffects = nil, fitOnMound = nil, pitches = nil,
        team = nil, sets = nil, glove = nil, chargedTo = nil, reachedOnError = nil, welcome = nil, welcomeHalf = nil,
    }, Character)
    if pitcher then
        self.speed = math.max(pitcher.ballSpeed, dials.speed.least + 5)
        self.control, self.endurance = atLeast1(pitcher.control) * form, atLeast1(pitcher.stamina) * form
    else
        self.speed, self.control, self.endurance = dials.speed.least + 10, self.defence * 0.4, 1
    end
    local durability = 1 + dials.durability * (self.potential.durability or 0)
    self.capacity = dials.stamina.least + self.endurance * dials.stamina.each * durability
    self.skills, self.skillEffects = listSkills(data.skills or {}, data.pitcherMastery), start.skillEffects
    -- Pitchers are at their best in their trained role.
    local trained = pitcher and pitcher.suitability or {}
    self.fitOnMound = dials.suitability[trained[jobs[self.PitcherTurn]] or 3]
    learnPitches(self, data.breakingBalls or {}, start.breakingBalls)
    self:takePosition(data.position)
    return self
end

function Character:suitabilityAt(position)
    return position == 1 and 3 or self.suitability[places[position]] or 0
end

function Character:takePosition(position)
    self.position = position
    if position > 0 then
        self.sets = self.sets or self:learnSkills(position)
        self.glove = self.defence * dials.suitability[self:suitabilityAt(position)]
        self.appearance = true
    end
end

-- Her strength as a batter, independent of the pitcher. Contact counts most.
function Character:strengthAtBat()
    return self.meet * 2 + self.power
end

-- Her remaining stamina, from 1 to 0.
function Character:freshness()
    local left = 1 - self.pitched / self.capacity
    return left > 0 and left or 0
end

return Character
