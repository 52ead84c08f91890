-- One side's turn at bat.

local Bases = require('bases')
local Skills = require('skills')
local book = require('book')
local dials = require('dials')
local plate = require('plate')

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
    return self.top or self:runsToWin() > 0
end

-- The moment from the side at bat, by the names of the skills' conditions. Tested once an at-bat.
local function look(half, situation)
    local at, bases, number, outs = half.atBatInfo, half.ground, half.number, half.outs
    local first, second, third = bases.first ~= nil, bases.second ~= nil, bases.third ~= nil
    local lead = half.offenceTeam.score - half.defenceTeam.score
    local left = 1 - at.pitcher.pitched / at.pitcher.capacity
    situation.runner, situation.noRunner = first or second or third, not (first or second or third)
    situation.scoring, situation.loaded = second or third, first and second and third
    situation.noOut, situation.twoOut = outs == 0, outs == 2
    situation.early, situation.late, situation.ninth = number <= 3, number >= 7, number >= 9
    situation.behind, situation.tied, situation.ahead = lead < 0, lead == 0, lead > 0
    situation.leadoff = half.batters == 0
    situation.vsLeft, situation.leftBatter = at.pitcher.throwingHand == 1, at.hitter.battingHand == 1
    situation.tired, situation.fresh = left < 0.5, left >= 0.7
end

-- What skills and orders bring to the batter and the pitcher.
function Half:weigh()
    local at, situation = self.atBatInfo, self.sim.situation
    local offence, defence = self.offenceTeam, self.defenceTeam
    offence.inForce, defence.inForce = Skills.inForce(offence.set, situation), Skills.inForce(defence.set, situation, true)
    at.batting, at.pitching = self:effects(at.hitter, 'bat'), self:effects(at.pitcher, 'pitch')
    plate.measure(self, at)
end

function Half:effects(member, role)
    local team = member.team
    local effects = Skills.together(Skills.inForce(member.sets[role], self.sim.situation), team.inForce)
    if member.welcomeHalf == self then effects = Skills.more(effects, member.welcome) end
    local orders = team.orders[role]
    return orders and Skills.more(effects, orders) or effects
end

-- The next batter steps in. Does nothing while one is there.
function Half:BeforeAtBat()
    if self.atBatLoaded or self.change then return end
    local sim, offence, defence = self.sim, self.offenceTeam, self.defenceTeam
    if not sim.rested then sim:rest() end
    sim.rested = false
    offence.orders, defence.orders, offence.given, defence.given = {}, {}, {}, {}
    self.atBatInfo = {
        hitter = offence.order.batters[offence.order.next], pitcher = defence.order.fielders[1], offenceTeam = offence, defenceTeam = defence,
        ground = self.ground, result = 0, tidalHomerun = false, pickOffFlag = false, intentionalWalkFlag = false,
    }
    self.atBatLoaded, self.batterNext, self.doBaseStealThisAtBat = true, false, false
    for i = 1, #offence.uncertain do Skills.roll(offence.uncertain[i]) end
    for i = 1, #defence.uncertain do Skills.roll(defence.uncertain[i]) end
    self:takeMound(self.atBatInfo.pitcher)
    if sim.tideBreaks then sim:breakTides(self) end
    look(self, sim.situation)
    self:weigh()
    if sim.pending[1] then sim:applyPending() end
end

function Half:takeMound(pitcher)
    self.atBatInfo.pitcher = pitcher
    if not self.errors[pitcher] then
        pitcher.hasPitched = true
        book.enter(self, pitcher)
    end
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
