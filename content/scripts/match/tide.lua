-- The mood of a side. Good plays lift it, and part of the gain fades with every inning.

local dials = require('dials')

local Tide = {}
Tide.__index = Tide

function Tide.new(start)
    start = math.max(start or 1, 1)
    return setmetatable({ start = start, rawTide = start, value = start, tier = 0, risen = false }, Tide)
end

local function rank(own, other)
    local share, tiers = own.value / (own.value + other.value), dials.tide.tiers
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

-- By a play. Somebody may turn the game after it.
function Tide:rise(share)
    self.risen = true
    self:gain(share)
end

function Tide:gain(share)
    self.value = self.value + self.start * share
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
