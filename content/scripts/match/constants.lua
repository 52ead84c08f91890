-- The meaning of every number that leaves the scripts. None is 0, because a missing entry reads as 0.

local dials = require('dials')

-- Tier 0 has no effect, so it isn't listed.
local function byTier(sign)
    local effect = {}
    for tier, size in ipairs({ 500, 1000, 1000, 2000 }) do effect[tier], effect[-tier] = sign * size, -sign * size end
    return effect
end

local shares = {}
for tier, share in ipairs(dials.tide.tiers) do shares[tier] = math.floor(share * 100 + 0.5) end

return {
    inningLog = {
        hit = 1, twoBaseHit = 2, threeBaseHit = 3, homerun = 4, fourball = 5, defencedOut = 6, strikeout = 7,
        baseStealSucceed = 8, baseStealFailed = 9, forceOutFirstRunner = 10, thirdBaseStealSucceed = 11, thirdBaseStealFailed = 12,
        errored = 13, tagUp = 14, doublePlay = 15, sacrificeBunt = 16, caughtLeaning = 17,
    },
    ground = { infield = 1, outfield = 2 },
    ballistic = { grounder = 1, halfliner = 2, liner = 3, fly = 4 },
    direction = { left = 1, leftCenter = 2, center = 3, rightCenter = 4, right = 5 },
    strategy = {
        cost = { initial = 10, max = 20, recoveryPreInning = 4 },
        timing = { beforeBaseSteal = 1, afterBaseSteal = 2, instance = 3 },
        type = {
            hitter = 1, pitcher = 2, firstRunner = 3, secondRunner = 4, thirdRunner = 5, allRunner = 6,
            defence = 7, infielder = 8, outfielder = 9, catcher = 10, all = 11,
        },
    },
    -- From the view of the side at bat. From 500, 1000 and 2000 on, a display shows one, two and three arrows.
    tide = {
        tiers = shares, -- points out of 100 at which the effect increases
        effect = {
            Strikeout = byTier(-1), FourBall = byTier(1), Defence = byTier(-1),
            SecondBaseStealSuccess = byTier(1), TrySecondBaseSteal = byTier(1),
            TwoBaseHit = {}, ThreeBaseHit = {}, Homerun = { [4] = 2000 },
        },
    },
    grid = { probabilityType = { Ignore = 0, BallisticWeight = 1, Run = 2, SacrificeBuntSuccess = 3, StealSuccess = 4, PickOffSuccess = 5, DoublePlay = 6, Whole = 7 } },
}
