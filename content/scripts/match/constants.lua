-- The meaning of every number that leaves the scripts. Nothing is 0, since a missing entry reads as 0.

local function byTier(strong, opposite)
    local effect = {}
    for tier = -4, 4 do
        local size = ({ [0] = 0, 500, 1000, 1000, 2000 })[math.abs(tier)]
        effect[tier] = (tier < 0) ~= (opposite or false) and -size or size
        if strong and math.abs(tier) < 4 then effect[tier] = 0 end
    end
    return effect
end

local none = { [0] = 0 }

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
    -- Seen by the side at bat: from 500, 1000 and 2000 on a display shows one, two and three arrows.
    tide = {
        effect = {
            Strikeout = byTier(false, true), FourBall = byTier(), Defence = byTier(false, true),
            SecondBaseStealSuccess = byTier(), TrySecondBaseSteal = byTier(),
            TwoBaseHit = none, ThreeBaseHit = none, Homerun = byTier(true),
        },
    },
    grid = { probabilityType = { Ignore = 0, BallisticWeight = 1, SacrificeFlySuccess = 2, SacrificeBuntSuccess = 3, HomerunProbability = 4 } },
}
