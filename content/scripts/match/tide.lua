-- The mood of a side. Good plays lift it, and part of the gain fades with every inning.

local dials = require('dials')

local Tide = {}
Tide.__index = Tide

function Tide.new(start)
    start = math.max(start or 1, 1)
    return setmetatable({ start = start, gain = 0, rawTide = start }, Tide)
end

function Tide:rise(share)
    self.gain = self.gain + self.start * share
end

function Tide:fade()
    self.gain = self.gain * dials.tide.kept
end

function Tide:CurrentTide()
    return math.floor(self.start + self.gain)
end

-- 0 to 4, by its share of both sides' tides.
function Tide:CurrentTier()
    local own, other = self.start + self.gain, self.other.start + self.other.gain
    local share, tiers = own / (own + other), dials.tide.tiers
    for tier = #tiers, 1, -1 do
        if share >= tiers[tier] then return tier end
    end
    return 0
end

return Tide
