-- Keeps the records: steps, players' results and earned runs.

local constants = require('constants')
local dials = require('dials')

local results = constants.inningLog

local book = {}

local function add(member, field, count)
    member[field] = member[field] + (count or 1)
end

book.add = add

-- A runner scores. The run is charged to the pitcher who let her on base.
function book.run(half, runner)
    local at, offence = half.atBatInfo, half.offenceTeam
    local lead, dial = offence.score - half.defenceTeam.score, dials.tide
    local isFar = lead >= dial.near or -lead > dial.near
    offence.tide:rise('run', dial.run * (isFar and dial.far or lead > 0 and 1 / (1 + lead) or 1 + dial.comeback * math.min(-lead, dial.mostBehind)))
    offence.score = offence.score + 1
    half.inningScore = half.inningScore + 1
    local isError = at.result == results.errored
    if not isError and at.result ~= results.doublePlay then add(at.hitter, 'runsBattedIn') end
    local pitcher = runner.chargedTo or at.pitcher
    add(pitcher, 'runsAllowed')
    if not (isError or runner.reachedOnError or half.disclaimed[pitcher]) then add(pitcher, 'earnedRuns') end
end

-- Only in a tie-break there are runners before the first batter. Their runs are charged to the current pitcher, but aren't
-- earned.
function book.charge(bases, pitcher)
    local first, second = bases.first, bases.second
    if first then first.chargedTo, first.reachedOnError = pitcher, true end
    if second then second.chargedTo, second.reachedOnError = pitcher, true end
end

-- Stores which pitcher is responsible for a batter who is now on base. After a force out, she takes over the responsibility from
-- the runner.
function book.reach(at, replaced)
    local hitter = at.hitter
    if replaced then
        hitter.chargedTo, hitter.reachedOnError = replaced.chargedTo, replaced.reachedOnError
    else
        hitter.chargedTo, hitter.reachedOnError = at.pitcher, at.result == results.errored
    end
end

-- If there were enough errors to end the half, the pitcher's further runs are unearned.
function book.judge(half, isError)
    local errors = half.errors
    half.hasErrors = true
    if isError then
        for i = 1, #half.pitchers do errors[half.pitchers[i]] = errors[half.pitchers[i]] + 1 end
    end
    for i = 1, #half.pitchers do
        local pitcher = half.pitchers[i]
        if errors[pitcher] + half.outs >= 3 then half.disclaimed[pitcher] = true end
    end
end

function book.enter(half, pitcher)
    if not half.errors[pitcher] then
        half.errors[pitcher] = 0
        half.pitchers[#half.pitchers + 1] = pitcher
    end
end

local none = {}

-- Records the result of the step.
function book.record(half, hitter, runner)
    local at, bases = half.atBatInfo, half.ground
    local first, second, third = bases.first, bases.second, bases.third
    local record = {
        pitcherId = at.pitcher.id, hitterId = hitter.id, result = half.lastResult,
        pitcherSkillIds = at.pitching.ids, hitterSkillIds = runner and none or at.batting.ids,
        baseStealCharacterSkillIds = runner or none,
        ballSpeed = at.pitchSpeed or 0, breakingBallId = at.usedBreakingBall and at.usedBreakingBall.id or 0,
        ballistic = at.ballistic and at.ballistic.codes,
        afterGameSituation = {
            outCount = half.outs, offenceScore = half.offenceTeam.score, defenseScore = half.defenceTeam.score,
            baseSituation = { first and first.id or 0, second and second.id or 0, third and third.id or 0 },
        },
    }
    half.inningLogs[#half.inningLogs + 1] = record
    return record
end

local counts = {
    [results.hit] = 'hits', [results.twoBaseHit] = 'twoBaseHits', [results.threeBaseHit] = 'threeBaseHits', [results.homerun] = 'homeruns',
    [results.fourball] = 'fourball', [results.strikeout] = 'strikeouts',
}
local isNoAtBat = { [results.fourball] = true, [results.sacrificeBunt] = true, [results.tagUp] = true }
local isBetweenPitches = { [results.baseStealSucceed] = true, [results.baseStealFailed] = true, [results.caughtLeaning] = true }

local function count(lines, id, field, number)
    local line = lines[id]
    if not line then
        line = {}
        lines[id] = line
    end
    line[field] = (line[field] or 0) + number
end

-- The results of all players so far, from the records.
local function countUp(halves)
    local batting, pitching = {}, {}
    for _, half in ipairs(halves) do
        local outs = 0
        for _, record in ipairs(half.inningLogs) do
            local result, batter, pitcher, now = record.result, record.hitterId, record.pitcherId, record.afterGameSituation.outCount
            if now > outs then count(pitching, pitcher, 'outs', now - outs) end
            outs = now
            if result == results.baseStealSucceed then count(batting, batter, 'stolenBases', 1) end
            if not isBetweenPitches[result] then
                count(batting, batter, 'plateAppearances', 1)
                if not isNoAtBat[result] then count(batting, batter, 'atBats', 1) end
                if counts[result] then
                    count(batting, batter, counts[result], 1)
                    count(pitching, pitcher, counts[result], 1)
                end
                if result <= results.homerun and result ~= results.hit then
                    count(batting, batter, 'hits', 1)
                    count(pitching, pitcher, 'hits', 1)
                end
            end
        end
    end
    return batting, pitching
end

-- The results of the player's team, in the form that challenges read.
function book.detail(team, halves)
    local fielders, pitchers, ids = {}, {}, {}
    local batting, pitching = countUp(halves)
    for _, member in ipairs(team.order.characters) do
        if member.appearance then
            local bat, pitch = batting[member.id] or {}, pitching[member.id] or {}
            ids[#ids + 1] = member.characterId
            fielders[#fielders + 1] = {
                id = member.id, characterId = member.characterId,
                plateAppearances = bat.plateAppearances or 0, atBats = bat.atBats or 0, hits = bat.hits or 0,
                twoBaseHits = bat.twoBaseHits or 0, threeBaseHits = bat.threeBaseHits or 0, homeruns = bat.homeruns or 0,
                runsBattedIn = member.runsBattedIn, stolenBases = bat.stolenBases or 0,
                fourball = bat.fourball or 0, strikeouts = bat.strikeouts or 0, errors = member.errors,
            }
            if member.hasPitched then
                local outs = pitch.outs or 0
                pitchers[#pitchers + 1] = {
                    id = member.id, characterId = member.characterId,
                    inningsPitched = math.floor(outs / 3), outInInning = outs % 3,
                    hits = pitch.hits or 0, homeruns = pitch.homeruns or 0, fourball = pitch.fourball or 0,
                    strikeouts = pitch.strikeouts or 0, runs = member.runsAllowed, earnedRuns = member.earnedRuns,
                    pitchCount = math.floor(member.thrown), intentionalWalk = member.walkedOnPurpose,
                }
            end
        end
    end
    return {
        teamResult = { doublePlay = team.doublePlays, maxHitCombo = team.longestStreak, score = team.score },
        characterFielderResults = fielders, characterPitcherResults = pitchers, memberList = ids,
    }
end

return book
