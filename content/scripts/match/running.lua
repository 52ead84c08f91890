-- Events between two pitches: steals of second base and pick-offs.

local odds = require('odds')
local dials = require('dials')
local constants = require('constants')
local book = require('book')

local results, times, factor = constants.inningLog, odds.times, odds.factor
local next = Rand.next

local running = {}

-- The values that decide a steal of second: the runner's speed, the catcher's arm and the time of the pitch.
local function racers(half)
    local catcher, pitcher, speed = half.defenceTeam.order.fielders[2], half.atBatInfo.pitcher, dials.speed
    return half.ground.first.agility, catcher.glove, speed.factor * (pitcher.speed - speed.least) ^ 2
end

-- Returns how the runner's speed compares with the throw and the pitch, and her chance to be safe.
function running.chances(half)
    local runner, offence, defence = half.ground.first, half.offenceTeam, half.defenceTeam
    local catcher, dial = defence.order.fielders[2], dials.steal
    local r, c = half:effects(runner, 'run'), half:effects(catcher, 'field')
    local tier = offence.tide.tier - defence.tide.tier
    local agility, arm, pitch = racers(half)
    local legs = agility * r.Agility / ((arm * c.Defence) ^ (1 - dial.pitch) * pitch ^ dial.pitch)
    local isWatched = defence.watchedHalf == half and half.batters <= defence.watchedUntil
    local watch = defence.orders.watch or isWatched and defence.watch -- an order that is only being considered is in the list of orders
    local f = legs ^ dial.skill * r.StealSuccess * factor(watch or nil) * half.atBatInfo.pitching.StealSuccess * half.sim.weather.steal * (1 + dials.tide.each * tier)
    local safe = times(dial.safe, f)
    return legs, safe < dial.safest and safe or dial.safest, r
end

-- Which of the three makes a steal easier than usual. A pitch is called slow in comparison with the pitcher of the runner's own
-- team, whom the player has seen.
function running.reasonFor(half)
    if running.chances(half) < dials.steal.usual then return '' end
    local agility, arm, pitch = racers(half)
    local even = (agility * arm * pitch) ^ (1 / 3)
    local runner, catcher, pitcher = agility / even, arm / even, pitch / even
    local isSlow = half.atBatInfo.pitcher.speed < half.offenceTeam.order:Pitcher().speed
    if isSlow and pitcher <= catcher and runner * pitcher < 1 then return 'SlowPitch' end
    return runner * catcher >= 1 and 'QuickRunner' or 'WeakArm'
end

local function goes(half, legs, safe)
    local team, dial = half.offenceTeam, dials.steal
    if team.orders.steal then return true end
    if team.waitsIn == half and team.waitsFor == half.ground.first then return false end -- the player was asked about this runner and gave no order
    if not team.steals or safe * 100 < team.stealBorder or half.ground.first.position == 1 then return false end
    -- If the player can give orders, runners wait for them, unless the notes tell them to run boldly.
    if team.stealBorder > 0 and (team.isAsked or team.commanded and not team.isAlone) then return false end
    local gap = team.score - half.defenceTeam.score
    if team.commanded and gap <= 0 and half.number >= dials.bench.late then return false end -- late in the match, the runner is too important for a risk
    if gap > dial.gap or gap < (half.number < dials.bench.late and -dial.gap or -1) then return false end -- late in the match, one base doesn't make up for several runs
    local chance = dial.try * legs ^ dial.legs
    return next() < (chance < dial.most and chance or dial.most)
end

local function finish(half, result)
    half.atBatInfo.result, half.lastResult = result, result
end

local function pickOff(half, chance)
    local at, runner = half.atBatInfo, half.ground.first
    at.pickOffFlag = true
    if next() >= chance then return end
    finish(half, results.caughtLeaning)
    half.ground.first = nil
    half:out(1)
    return book.record(half, at.hitter, {})
end

-- Returns the record of the step if anything has happened. In a lesson runners only steal on an order, and always succeed.
function running.step(half, lesson)
    local bases, at, wanted = half.ground, half.atBatInfo, lesson and lesson.result
    local runner = bases.first
    if not runner then return end
    if wanted == results.caughtLeaning then return pickOff(half, 1) end
    if half.defenceTeam.orders.pickOff then return pickOff(half, half.defenceTeam.orders.pickOff) end
    if bases.second or at.intentionalWalkFlag then return end
    local legs, safe, effects = running.chances(half)
    if wanted == results.baseStealSucceed or wanted == results.baseStealFailed then
        safe = wanted == results.baseStealSucceed and 1 or 0
    elseif lesson and not half.offenceTeam.orders.steal or not goes(half, legs, safe) then
        return
    elseif lesson then
        safe = 1
    end
    half.doBaseStealThisAtBat = true
    if next() < safe then
        finish(half, results.baseStealSucceed)
        bases.first, bases.second = nil, runner
        half.offenceTeam.tide:rise('steal')
    else
        finish(half, results.baseStealFailed)
        bases.first = nil
        half:out(1)
    end
    return book.record(half, runner, effects.ids)
end

return running
