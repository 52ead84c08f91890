-- One side's turn at bat.

local Bases = require('bases')
local Skills = require('skills')
local book = require('book')
local dials = require('dials')

local Half = {}
Half.__index = Half

function Half.new(sim, number, top)
    local offence, defence = sim.batFirstTeam, sim.fieldFirstTeam
    if not top then offence, defence = defence, offence end
    local self = setmetatable({
        sim = sim, number = number, top = top, offenceTeam = offence, defenceTeam = defence, inningNumber = { current = number },
        inningScore = 0, outs = 0, inningLogs = {}, change = false, atBatLoaded = false, doBaseStealThisAtBat = false, batterNext = false,
        pitchers = {}, errors = {}, disclaimed = {}, batters = 0, threatened = false,
    }, Half)
    self.ground = Bases.new(self)
    return self
end

function Half:Out()
    return self.outs
end

function Half:BeforeBat()
end

-- Runs that win the game at once: for the home side in the ninth, or far ahead where games are called.
function Half:runsToWin()
    if self.top then return math.huge end
    local sim, behind = self.sim, self.defenceTeam.score - self.offenceTeam.score
    if self.number >= dials.innings then return behind + 1 end
    if self.number >= sim.calledInning then return behind + dials.calledLead end
    return math.huge
end

function Half:needsRun()
    return self:runsToWin() > 0
end

-- The moment as one side sees it, by the names of the conditions.
local function look(situation, half, side, other, hitter, pitcher)
    local bases, number = half.ground, half.number
    local scoring = bases.second ~= nil or bases.third ~= nil
    situation.always = true
    situation.runner = scoring or bases.first ~= nil
    situation.noRunner, situation.scoring = not situation.runner, scoring
    situation.loaded = bases.first ~= nil and bases.second ~= nil and bases.third ~= nil
    situation.noOut, situation.twoOut = half.outs == 0, half.outs == 2
    situation.early, situation.late, situation.ninth = number <= 3, number >= 7, number >= 9
    situation.behind, situation.tied, situation.ahead = side.score < other.score, side.score == other.score, side.score > other.score
    situation.leadoff = half.batters == 0
    situation.vsLeft = (side == half.offenceTeam and pitcher.throwingHand or hitter.battingHand) == 1
    local fresh = pitcher:freshness()
    situation.tired, situation.fresh = fresh < 0.5, fresh >= 0.7
end

-- Conditions are tested once per at-bat.
function Half:assess()
    local at = self.atBatInfo
    local offence, defence = self.offenceTeam, self.defenceTeam
    look(offence.situation, self, offence, defence, at.hitter, at.pitcher)
    look(defence.situation, self, defence, offence, at.hitter, at.pitcher)
    self:weigh()
end

-- What skills and orders bring to the batter and the pitcher.
function Half:weigh()
    local at = self.atBatInfo
    local offence, defence = self.offenceTeam, self.defenceTeam
    offence.inForce, defence.inForce = Skills.inForce(offence.set, offence.situation), Skills.inForce(defence.set, defence.situation)
    at.batting = self:effects(at.hitter, 'bat')
    at.pitching = self:effects(at.pitcher, 'pitch')
end

function Half:effects(member, role)
    local team = member.team
    local sums = Skills.together(Skills.inForce(member.sets[role], team.situation), team.inForce)
    if member.welcome and member.welcomeHalf == self then sums = Skills.plus(sums, member.welcome) end
    local orders = team.orders[role]
    return orders and Skills.plus(sums, orders) or sums
end

-- The next batter steps in. Does nothing while one is there.
function Half:BeforeAtBat()
    if self.atBatLoaded or self.change then return end
    local sim, offence, defence = self.sim, self.offenceTeam, self.defenceTeam
    sim:rest()
    sim.rested = false
    offence.orders, defence.orders, offence.given, defence.given = {}, {}, {}, {}
    self.atBatInfo = {
        hitter = offence.order:Hitter(), pitcher = defence.order:Pitcher(), offenceTeam = offence, defenceTeam = defence,
        ground = self.ground, result = 0, tidalHomerun = false, pickOffFlag = false, intentionalWalkFlag = false,
    }
    self.atBatLoaded, self.batterNext, self.doBaseStealThisAtBat = true, false, false
    for i = 1, #offence.uncertain do Skills.roll(offence.uncertain[i]) end
    for i = 1, #defence.uncertain do Skills.roll(defence.uncertain[i]) end
    self:takeMound(self.atBatInfo.pitcher)
    sim:breakTides(self)
    self:assess()
    sim:applyPending()
end

function Half:takeMound(pitcher)
    self.atBatInfo.pitcher = pitcher
    pitcher.hasPitched = true
    book.enter(self, pitcher)
end

function Half:out(count)
    self.outs = self.outs + count
    book.add(self.atBatInfo.pitcher, 'outsMade', count)
    if self.outs >= 3 then
        self.change = true
        if self.inningScore == 0 and self.threatened then self.defenceTeam.tide:rise(dials.tide.escape) end
    end
end

return Half
