-- Random integers below 2^31. They depend only on the seed, and are the same on every machine.

local Rand = { currentSeed = 1 }

local seed = 1

-- Between 0 and 1, excluding both.
function Rand.next()
    local value = seed * 48271
    -- The same as %, but faster: adding and subtracting 2^52 + 2^51 rounds the number.
    value = value - (value / 2147483647 + 6755399441055744 - 6755399441055744) * 2147483647
    if value < 0 then value = value + 2147483647 end
    seed = value
    return value / 2147483647
end

-- Stores the state in the table after each step, because drawing numbers is faster without that.
function Rand.keep()
    Rand.currentSeed = seed
end

function Rand.start(value)
    seed = value % 2147483646 + 1
    for _ = 1, 3 do Rand.next() end -- small seeds begin with similar numbers
    Rand.keep()
end

return Rand
