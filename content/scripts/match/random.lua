-- Whole numbers below 2^31 that follow from the seed alone, the same on every machine.

local Rand = { currentSeed = 1 }

local seed = 1

-- From 0 to 1, neither of them.
function Rand.next()
    local value = seed * 48271
    -- The same as %, but faster: what is added to 2^52 + 2^51 and taken away again has been rounded.
    value = value - (value / 2147483647 + 6755399441055744 - 6755399441055744) * 2147483647
    if value < 0 then value = value + 2147483647 end
    seed = value
    return value / 2147483647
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
