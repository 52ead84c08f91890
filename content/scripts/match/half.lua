-- One side's turn at bat.

local Bases = require('bases')
local Skills = require('skills')
local bench = require('bench')
local book = require('book')
local dials = require('dials')
local tactics = require('tactics')

local places = Skills.places

local Half = {}
Half.__index = Half

function Half.new(sim, number, top)
    local offence, defence = sim.batFirstTeam, sim.fieldFirstTeam
    if not top then offence, defence = defence, offence end
    local self = setmetatable({
        sim = sim, number = number, top = top, offenceTeam = offence, defenceTeam = defence, inningNumber = { current = number },
        inningScore = 0, outs = 0, inningLogs = {}, change = false, atBatLoaded = false, doBaseStealThisAtBat = false, batterNext = false,
        moment = sim.moment, pitchers = {}, errors = {}, disclaimed = {}, batters = 0, threatened = false, hasErrors = false, lastResult = 0,
        mayEnd = not top and (number >= dials.innings or number >= sim.calledInning),
        ground = nil, atBatInfo = nil,
    }, Half)
    self.ground = Bases.new(self)
    self.moment[places.phase] = number <= 3 and 0 or number >= 9 and 3 or number >= 7 and 2 or 1
    return self
end

function Half:Out()
    return self.outs
end

-- Called between the two steps of an at-bat. There is nothing to do.
function Half:BeforeBat()
end

-- This is the last half of the match, whatever the score.
function Half:isLast()
    return not self.top and self.number >= dials.innings + dials.tieBreaks
end

-- In a tie-break, the two players who bat before the first batter begin on base.
function Half:placeRunners()
    local order, bases = self.offenceTeam.order, self.ground
    bases.first, bases.second = order.batters[(order.next + 7) % 9 + 1], order.batters[(order.next + 6) % 9 + 1]
end

-- The runs that end the game at once: for the home side from the ninth inning on, or with a large lead in matches that can end
-- early.
function Half:runsToWin()
    if not self.mayEnd then return math.huge end
    return self.defenceTeam.score - self.offenceTeam.score + (self.number >= dials.innings and 1 or dials.calledLead)
end

function Half:needsRun()
    return not self.mayEnd or self:runsToWin() > 0
end

-- The situation as the conditions of skills read it, from the view of the side at bat. It is updated before each step of an
-- at-bat, and when a player comes in.
function Half:look()
    local moment, at, bases, lead = self.moment, self.atBatInfo, self.ground, self.offenceTeam.score - self.defenceTeam.score
    local pitcher = at.pitcher
    local left = 1 - pitcher.pitched / pitcher.capacity
    moment[places.bases] = (bases.first and 1 or 0) + (bases.second and 2 or 0) + (bases.third and 4 or 0)
    moment[places.outs] = self.outs
    moment[places.lead] = lead < 0 and 0 or lead > 0 and 2 or 1
    moment[places.leadoff] = self.batters == 0 and 1 or 0
    moment[places.throws], moment[places.bats] = pitcher.throwingHand, at.hitter.battingHand
    moment[places.stamina] = left < dials.stamina.tired and 0 or left >= dials.stamina.fresh and 2 or 1
end

-- Updates the effects of skills and orders on batter and pitcher.
function Half:weigh()
    local at, moment = self.atBatInfo, self.moment
    local offence, defence = self.offenceTeam, self.defenceTeam
    offence.inForce, defence.inForce = Skills.forAll(offence.set, moment, false), Skills.forAll(defence.set, moment, true)
    at.batting, at.pitching = self:effects(at.hitter, 'bat'), self:effects(at.pitcher, 'pitch')
    at.tide = offence.tide.tier - defence.tide.tier
end

function Half:effects(member, role)
    local team = member.team
    local effects = Skills.inForce(member.sets[role], self.moment, team.inForce)
    if member.welcomeHalf == self then effects = Skills.more(effects, member.welcome) end
    local orders = team.orders[role]
    return orders and Skills.more(effects, orders) or effects
end

-- Prepares the next batter and pitcher before any orders are given.
function Half:meet()
    local offence, defence = self.offenceTeam, self.defenceTeam
    for _, team in ipairs({ offence, defence }) do
        if not self.sim.forced then tactics.show(team) end -- a lesson has few orders, so the player may have to repeat one
        team.orders, team.given, team.paid, team.idle = {}, {}, {}, {}
    end
    self.atBatInfo = {
        hitter = offence.order.batters[offence.order.next], pitcher = defence.order:Pitcher(),
        batting = false, pitching = false, tide = 0, -- set when both are calculated
        result = 0, tidalHomerun = false, pickOffFlag = false, intentionalWalkFlag = false,
        usedBreakingBall = nil, pitchSpeed = nil, ballistic = nil, fieldingPlayerPos = nil, -- of the last pitch
    }
    self:look()
    self:weigh()
end

-- The next batter comes to the plate. Does nothing if there already is one.
function Half:BeforeAtBat()
    if self.atBatLoaded or self.change then return end
    local sim, offence, defence = self.sim, self.offenceTeam, self.defenceTeam
    if not sim.relieved then sim:relieve() end
    sim.relieved = false
    bench.pinchHit(self)
    offence.order.current = offence.order.next
    self.atBatLoaded, self.batterNext, self.doBaseStealThisAtBat = true, false, false
    for i = 1, #offence.uncertain do Skills.roll(offence.uncertain[i]) end
    for i = 1, #defence.uncertain do Skills.roll(defence.uncertain[i]) end
    self:meet()
    if self.atBatInfo.pitcher.isPitcher or not defence.relief then self:takeMound(self.atBatInfo.pitcher) end
    if sim.tideBreaks then sim:breakTides(self) end
    -- The rival's bench gives its order first, because the chances on the player's cards include it. Lessons have none.
    if sim.hasOrders and not sim.forced then bench.order(self, false) end
    if sim.pending[1] then sim:applyPending() end
end

function Half:takeMound(pitcher)
    self.atBatInfo.pitcher = pitcher
    if self.batters == 0 then book.charge(self.ground, pitcher) end
    if not self.errors[pitcher] then
        pitcher.hasPitched = true
        book.enter(self, pitcher)
    end
end

function Half:out(count)
    self.outs = self.outs + count
    if self.outs >= 3 then
        self.change = true
        if self.inningScore == 0 and self.threatened then self.defenceTeam.tide:rise('escape') end
    end
end

return Half
