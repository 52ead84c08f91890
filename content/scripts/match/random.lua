-- Whole numbers below 2^31 that follow from the seed alone, the same on every machine.

local Rand = { currentSeed = 1 }

function Rand.start(seed)
    Rand.currentSeed = seed % 2147483646 + 1
    for _ = 1, 3 do Rand.next() end -- small seeds begin alike
end

-- From 0 to 1, neither of them.
function Rand.next()
    local seed = Rand.currentSeed * 48271 % 2147483647
    Rand.currentSeed = seed
    return seed / 2147483647
end

return Rand
