-- Whole numbers below 2^31 that follow from the seed alone, the same on every machine.

local seed = 1

-- The state is read through 'currentSeed'; drawing is faster without a table in between.
local Rand = setmetatable({}, { __index = function(_, name) return name == 'currentSeed' and seed or nil end })

-- From 0 to 1, neither of them.
local function next()
    seed = seed * 48271 % 2147483647
    return seed / 2147483647
end

function Rand.start(value)
    seed = value % 2147483646 + 1
    for _ = 1, 3 do next() end -- small seeds begin alike
end

Rand.next = next

return Rand
