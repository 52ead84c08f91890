-- Whole numbers below 2^31 that follow from the seed alone, the same on every machine.

local Rand = { currentSeed = 1 }

local seed = 1
local whole = 2 ^ 52 + 2 ^ 51 -- what is added to it and taken away again has been rounded

-- From 0 to 1, neither of them.
function Rand.next()
    local product = seed * 48271
    seed = product - (product / 2147483647 + whole - whole) * 2147483647 -- like %, but faster
    if seed < 0 then seed = seed + 2147483647 end
    return seed / 2147483647
end

-- The state stands in the table after each step; drawing is faster without it.
function Rand.keep()
    Rand.currentSeed = seed
end

function Rand.start(value)
    seed = value % 2147483646 + 1
    for _ = 1, 3 do Rand.next() end -- small seeds begin alike
    Rand.keep()
end

return Rand
