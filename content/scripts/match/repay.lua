-- Returns the energy of an order that never came into play. An order that could have worked and failed isn't refunded.

local constants = require('constants')
local groups = require('tactics').groups

local results, grounder, leftField = constants.inningLog, constants.ballistic.grounder, 7

local repay = {}

local function isHit(play) return play.result <= results.homerun end
local function isWalk(play) return play.result == results.fourball end
local function isTradedOut(play) return play.runs > 0 and not isHit(play) and not isWalk(play) and play.result ~= results.doublePlay end
local function isBunt(play) return play.result == results.sacrificeBunt end

-- No runner advanced further than the play alone took her.
local function isWithoutRun(play)
    local bases, third = play.bases, play.third and 1 or 0
    if play.result == results.hit then return play.runs == third and not (play.first and bases.third == play.first) end
    if play.result == results.twoBaseHit then return not play.first or bases.third == play.first end
    if isHit(play) or isWalk(play) or play.result == results.doublePlay then return true end
    return play.runs == 0 and not (play.second and bases.third == play.second)
end

local atBat = {
    [groups.contact] = isWalk, [groups.hitAndRun] = isWalk, [groups.bunt] = isWalk,
    [groups.power] = function(play) return isWalk(play) or play.result == results.hit and play.runs == 0 or isTradedOut(play) end,
    [groups.longLook] = function(play) return isHit(play) or isTradedOut(play) end,
    [groups.liftDeep] = function(play) return isWalk(play) or isHit(play) and play.runs == 0 or isTradedOut(play) and play.angle == grounder end,
    [groups.runHard] = isWithoutRun,
}

-- The batter hasn't hit the kind of ball that the order was for, whatever else happened.
local inField = {
    [groups.pitchToContact] = isBunt, [groups.overpower] = isBunt, [groups.curve] = isBunt, [groups.watchRunner] = isBunt,
    [groups.doublePlayDepth] = function(play) return play.angle ~= grounder or isBunt(play) end,
    [groups.infieldIn] = function(play) return not (play.angle == grounder and play.third) end,
    [groups.playDeep] = function(play) return (play.fielder or 0) < leftField end,
}

-- These orders take effect before the batter's turn ends.
local isOver = { [groups.steal] = true, [groups.pickOff] = true, [groups.walk] = true }

local function wasIdle(group, play, isOwn)
    if isOver[group] then return false end
    if isOwn then return play.result == results.errored or atBat[group] ~= nil and atBat[group](play) end
    return play.result ~= results.errored and inField[group] ~= nil and inField[group](play)
end

-- Stores the situation before the play, for comparison.
function repay.before(half)
    local bases = half.ground
    return { result = 0, runs = half.inningScore, angle = 0, fielder = nil, first = bases.first, second = bases.second, third = bases.third, bases = bases }
end

-- Called after the batter's turn. 'paid' only contains the player's own orders, without changes of players.
function repay.settle(half, team, play)
    local at = half.atBatInfo
    play.result, play.runs, play.angle, play.fielder = at.result, half.inningScore - play.runs, at.ballistic and at.ballistic.codes.angle, at.fieldingPlayerPos
    for group, cost in pairs(team.paid) do
        if wasIdle(group, play, team == half.offenceTeam) then
            local back = math.min(cost, team.mostEnergy - team.cost)
            team.cost, team.repaid, team.idle[group] = team.cost + back, team.repaid + back, back
        end
    end
end

return repay
