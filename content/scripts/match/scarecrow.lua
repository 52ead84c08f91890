-- The opponent of a scarecrow event: it gets stronger with every few batters, and each of its plays has a value.

local constants = require('constants')
local dials = require('dials')

local results = constants.inningLog

-- The numbers of MatchGradeEvaluate.playType.
local plays = { hit = 1004, double = 1005, triple = 1006, homerun = 1007, walk = 1008, steal = 1009, run = 1010, strikeout = 1014, win = 4001, draw = 4002, loss = 4003 }

local batting = {
    [results.hit] = { plays.hit }, [results.twoBaseHit] = { plays.hit, plays.double }, [results.threeBaseHit] = { plays.hit, plays.triple },
    [results.homerun] = { plays.hit, plays.homerun }, [results.fourball] = { plays.walk }, [results.baseStealSucceed] = { plays.steal },
}
local pitching = { [results.strikeout] = { plays.strikeout } }
local none = {}

local Scarecrow = {}
Scarecrow.__index = Scarecrow

function Scarecrow.new(data, team)
    local worth = {}
    for play, points in pairs(data.plays) do worth[tonumber(play)] = points end
    return setmetatable({
        team = team, worth = worth, strengths = data.strengths, logs = {}, score = 0,
        currentEnemyLevel = 1, currentBattingCount = 0, maxCount = data.battersALevel, maxEnemyLevel = #data.strengths, effectInformation = data.effects,
    }, Scarecrow)
end

function Scarecrow:add(play, count)
    local points = self.worth[play]
    if not points or count == 0 then return end
    self.score = self.score + points * count
    self.logs[#self.logs + 1] = { enemyLevel = self.currentEnemyLevel, playType = play, count = count }
end

-- Raises all its values equally, except for the speed of its pitches.
function Scarecrow:grow()
    local level = self.currentEnemyLevel
    if level >= self.maxEnemyLevel then return end
    local factor = self.strengths[level + 1] / self.strengths[level]
    for _, member in ipairs(self.team.order.characters) do
        member.capacity = member.capacity + member.endurance * (factor - 1) * dials.stamina.each
        for _, status in ipairs({ 'meet', 'power', 'agility', 'defence', 'control', 'endurance' }) do member[status] = member[status] * factor end
        if member.glove then member.glove = member.glove * factor end
    end
    self.currentEnemyLevel, self.currentBattingCount = level + 1, 0
end

-- Called after each step of the match.
function Scarecrow:watch(half, record, runs)
    local isOurs = half.offenceTeam.isPlayer
    for _, play in ipairs((isOurs and batting or pitching)[record.result] or none) do self:add(play, 1) end
    if isOurs then self:add(plays.run, runs) end
end

function Scarecrow:meetBatter()
    self.currentBattingCount = self.currentBattingCount + 1
    if self.currentBattingCount >= self.maxCount then self:grow() end
end

function Scarecrow:finish(sim)
    self:add(sim:PlayerWin() and plays.win or sim:Draw() and plays.draw or plays.loss, 1)
end

return Scarecrow
