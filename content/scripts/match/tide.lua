-- The mood of the game. Both sides share it: a good play takes some from the other side, and part of that goes back with every half inning.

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

-- Tiers compare both sides, so they are worked out together whenever one has moved.
function Tide:compare()
    self.tier, self.other.tier = rank(self, self.other), rank(self.other, self)
end

function Tide:face(other)
    self.other, other.other = other, self
    self:compare()
end

-- What moves it from now on has other causes.
function Tide:forget()
    self.cause, self.most, self.other.cause, self.other.most = '', 0, '', 0
end

-- By a tactic. What came of the play says enough about that.
function Tide:order(points)
    self:forget()
    self:move(points)
end

-- By a play. Somebody may turn the game after it.
function Tide:rise(cause, points)
    self.risen, points = true, points or dials.tide[cause]
    -- The strongest cause is the one to be told.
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

-- 0 to 4, by its share of both sides' tides.
function Tide:CurrentTier()
    return self.tier
end

return Tide
