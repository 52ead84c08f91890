-- Momentum. Both sides share it: a good play takes some from the other side, and part of the gain is lost after every
-- half-inning.

local dials = require('dials')

local Tide = {}
Tide.__index = Tide

function Tide.new(start)
    start = math.max(start or 1, 1)
    return setmetatable({ start = start, rawTide = start, value = start, tier = 0, risen = false, cause = '', most = 0 }, Tide)
end

local function rank(own, other)
    local share, tiers = own.value / (own.value + other.value) + 1e-9, dials.tide.tiers
    local tier = 0
    while tier < 4 and share >= tiers[tier + 1] do tier = tier + 1 end
    return tier
end

-- The tiers compare both sides, so they are always updated together.
function Tide:compare()
    self.tier, self.other.tier = rank(self, self.other), rank(self.other, self)
end

function Tide:face(other)
    self.other, other.other = other, self
    self:compare()
end

-- Later changes have other causes.
function Tide:forget()
    self.cause, self.most, self.other.cause, self.other.most = '', 0, '', 0
end

-- For an order. It isn't stored as the cause, because the result of the play is more interesting.
function Tide:order(points)
    self:forget()
    self:move(points)
end

-- For a play. A player may turn the game after it.
function Tide:rise(cause, points)
    self.risen, points = true, points or dials.tide[cause]
    -- Only the strongest cause is shown.
    if points > self.most then self.cause, self.most = cause, points end
    self:move(points)
end

function Tide:move(points)
    local other, all = self.other, self.value + self.other.value
    local moved = math.max(0, math.min(points * all, other.value * 100 - dials.tide.least * all)) / 100
    self.value, other.value = self.value + moved, other.value - moved
    self:compare()
end

function Tide:fade()
    self.value = self.start + (self.value - self.start) * dials.tide.kept
    self:compare()
end

function Tide:CurrentTide()
    return math.floor(self.value)
end

-- From 0 to 4, by the side's share of the momentum.
function Tide:CurrentTier()
    return self.tier
end

return Tide
