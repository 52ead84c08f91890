-- A team: its batting order, its fielders and its bench.

local Character = require('character')
local Skills = require('skills')
local Tide = require('tide')
local constants = require('constants')
local dials = require('dials')

local Team = {}
Team.__index = Team

local Order = {}
Order.__index = Order
Team.Order = Order

function Order:Hitter() return self.batters[self.current] end -- stays the same until the next batter comes
function Order:Pitcher() return self.fielders[1] end
function Order:PositionAt(position) return self.fielders[position] end
function Order:BattingOrderAt(place) return self.batters[place] end
function Order:Captain() return self.captain end

local BattingOrder = {}
BattingOrder.__index = BattingOrder

function BattingOrder:Fetch(place) return self.order.batters[(place - 1) % 9 + 1] end
function BattingOrder:Current() return self.order:Hitter() end
function BattingOrder:Next() return self:Fetch(self.order.current + 1) end
function BattingOrder:Prev() return self:Fetch(self.order.current + 8) end
function BattingOrder.GetNextIndex(place) return place % 9 + 1 end

local Position = {}
Position.__index = Position

function Position:Pitcher() return self.order.fielders[1] end
function Position:Catcher() return self.order.fielders[2] end

function Position:CurrentMembers()
    local members = {}
    for position = 1, 9 do members[position] = self.order.fielders[position] end
    return members
end

-- The pitcher with this role, even if she isn't playing.
local function withTurn(turn)
    return function(self)
        for _, member in ipairs(self.order.characters) do
            if member.PitcherTurn == turn then return member end
        end
    end
end

Position.Starter, Position.Relief, Position.Stopper = withTurn(1), withTurn(2), withTurn(4)

function Team.new(side, start, isPlayer)
    local order = setmetatable({ characters = {}, batters = {}, fielders = {}, current = 9, next = 1, captainSkills = {} }, Order)
    local cost, most, anInning = constants.strategy.cost, side.mostEnergy or 0, side.energyAnInning or 0
    if most == 0 then most = cost.max end
    if anInning == 0 then anInning = cost.recoveryPreInning end
    local self = setmetatable({
        order = order, isPlayer = isPlayer, score = 0, innings = {}, streak = 0, doublePlays = 0, longestStreak = 0,
        cost = math.min(cost.initial, most), mostEnergy = most, energyAnInning = anInning, tide = Tide.new(side.tide), skills = side.skills or {}, effects = start.skillEffects,
        orders = {}, given = {},
        paid = {}, idle = {}, repaid = 0, -- what the player has paid for this batter and got back, by group of the order; and the sum of all refunds
        activeBench = side.activeBench or 0, decides = not isPlayer and side.coached ~= false,
        commanded = false, -- the player gives orders, or keeps the energy for later
        surprises = 0, -- the number of batters for whom the order in the scouting notes was given
        seen = {}, -- for each target, the last order that the rivals have seen and how often it was repeated
        hasScratched = false, -- the team only believes a scratched nose once
        newcomers = {}, -- pinch hitters and runners who haven't been in the field yet
        isAsked = false, isAlone = false, relief = nil, -- before a tired pitcher is replaced; and her reliever
    }, Team)
    local benches = {}
    order.position = setmetatable({ order = order, benches = benches, pinchHitter = nil }, Position)
    order.battingOrder = setmetatable({ order = order }, BattingOrder)
    for _, data in ipairs(side.order.characters) do
        local member = Character.new(data, start)
        member.team = self
        order.characters[#order.characters + 1] = member
        if data.id == side.order.captainId then order.captain = member end
        if member.position > 0 then
            order.batters[member.battingOrder], order.fielders[member.position] = member, member
        else
            benches[#benches + 1] = member
        end
    end
    for i, id in ipairs(side.order.captainSkills or {}) do order.captainSkills[i] = { id = id, granted = false } end
    table.sort(benches, function(a, b) return a.battingOrder < b.battingOrder end)
    self:gather()
    return self
end

-- Collects the team skills of all members after each change of the line-up.
function Team:gather()
    local sets, uncertain = {}, {}
    local function lend(member)
        local skills = member.skills
        for i = 1, #skills do
            local effects = self.effects[skills[i].id]
            if effects and effects.forAll then Skills.learn(sets, skills[i].id, effects.forAll) end
        end
    end
    for place = 1, 9 do
        local member = self.order.batters[place]
        lend(member)
        Skills.uncertain(uncertain, member.sets)
    end
    for i = 1, math.min(self.activeBench, #self.order.position.benches) do lend(self.order.position.benches[i]) end
    for _, id in ipairs(self.skills) do
        local effects = self.effects[id]
        if effects and effects.forAll then Skills.learn(sets, id, effects.forAll) end
    end
    if self.order.captain and self.order.captain.position > 0 then Skills.learnPotential(sets, self.order.captain.potential, 'team') end
    Skills.uncertain(uncertain, sets)
    self.set, self.uncertain = sets.team, uncertain
end

-- The new player takes the other's place at once. A player who leaves can't come back.
function Team:replace(leaving, coming)
    local order = self.order
    local benches = order.position.benches
    for i = 1, #benches do
        if benches[i] == coming then benches[i] = leaving end
    end
    order.batters[leaving.battingOrder], order.fielders[leaving.position] = coming, coming
    leaving.battingOrder, coming.battingOrder = coming.battingOrder, leaving.battingOrder
    coming:takePosition(leaving.position)
    leaving:takePosition(0)
    self:gather()
end

-- Before each inning, the team gets back some energy for orders, and from the ninth on all of it.
function Team:rest(inning)
    self.cost = inning >= dials.innings and self.mostEnergy or math.min(self.mostEnergy, self.cost + self.energyAnInning)
end

-- Two fielders change positions.
function Team:swap(one, other)
    local fielders, place = self.order.fielders, one.position
    fielders[place], fielders[other.position] = other, one
    one:takePosition(other.position)
    other:takePosition(place)
end

-- The players on the bench who may still come in.
function Team:available()
    local list, benches = {}, self.order.position.benches
    for i = 1, #benches do
        if not benches[i].appearance then list[#list + 1] = benches[i] end
    end
    return list
end

return Team
