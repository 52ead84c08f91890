-- The duel of batter and pitcher: a walk, a strikeout or a ball in play, with its result.

local dials = require('dials')
local constants = require('constants')
local balls = require('balls')
local chances = require('chances')
local book = require('book')

local results, next = constants.inningLog, Rand.next
local duel, grounder, liner, popFly, longFly = chances.duel, balls.grounder, balls.liner, balls.popFly, balls.longFly

local plate = {}

local straight = { id = 1, modBallSpeed = 1 }
local freely = { pace = 1 } -- without an order

local function throw(half, at, id, speed)
    speed = speed * (half.defenceTeam.orders.thrown or freely).pace
    at.usedBreakingBall, at.pitchSpeed = { id = id, modBallSpeed = speed / duel.speed }, speed
end

-- Chooses the pitch. Returns its effect on strikeouts, walks, grounders and flies as a table row with a weight.
local function choosePitch(half, at)
    local pitches = at.pitcher.pitches
    local count = #pitches
    if count == 0 or next() >= chances.breakingShare(half, at) then
        throw(half, at, straight.id, duel.speed)
        return nil, 0
    end
    local pick = next() * count
    local pitch = pitches[pick - pick % 1 + 1]
    local row = pitch.row
    throw(half, at, row.id, duel.speed + row.ballSpeedCorrection)
    return row, chances.bite(pitch, at.pitching)
end

local function chooseBall(at, pitch, weight)
    local ground, high, low = chances.spread(at, pitch, weight)
    local pick = next() * (ground + chances.lines + high + low)
    if pick < ground then return grounder end
    pick = pick - ground
    if pick < high then return popFly end
    pick = pick - high
    if pick < low then return longFly end
    pick = pick - low
    for i = 2, 4 do
        local ball = balls[i]
        if pick < ball.share then return ball end
        pick = pick - ball.share
    end
    return liner
end

-- Right-handers hit more balls to the left.
local function chooseDirection(hitter)
    local pick = next()
    for i = 1, 4 do
        pick = pick - dials.pull[i]
        if pick < 0 then return hitter.battingHand == 1 and 6 - i or i end
    end
    return hitter.battingHand == 1 and 1 or 5
end

-- Finds the nearest fielder and her defense.
local function send(half, at, ball, direction, isInfield)
    local position = (isInfield and balls.infielders or balls.outfielders)[direction][next() < 0.5 and 1 or 2]
    if isInfield and ball.isFly then
        if next() < dials.reached.catcher then position = 2 end
    elseif isInfield and direction == 3 and next() < dials.reached.pitcher then
        position = 1
    end
    at.ballistic = (isInfield and ball.near or ball.far)[direction]
    at.fieldingPlayerPos = position
    return half.defenceTeam.order.fielders[position]
end

local function finish(half, at, result)
    at.result, half.lastResult = result, result
end

-- If a shorter hit is enough to win the game, the additional bases don't count.
local function needed(half, result)
    if result == results.hit then return result end
    local runs, bases = half:runsToWin(), half.ground
    local third = bases.third and 1 or 0
    if runs <= third then return results.hit end
    if result == results.threeBaseHit and runs <= third + (bases.second and 1 or 0) then return results.twoBaseHit end
    return result
end

-- Runners only take two bases if the ball has got through the infield.
local function leaveInfield(at, ball, direction)
    at.ballistic, at.fieldingPlayerPos = ball.far[direction], balls.outfielders[direction][1]
end

local function hit(half, at, result)
    local bases = half.ground
    result = needed(half, result)
    finish(half, at, result)
    half.offenceTeam.tide:rise('hit')
    if result == results.hit then
        bases:single(at.hitter, duel)
    elseif result == results.twoBaseHit then
        bases:double(at.hitter, duel)
    else
        bases:clear()
        bases.third = at.hitter
    end
    book.reach(at)
end

local function homerun(half, at)
    finish(half, at, results.homerun)
    at.tidalHomerun = half.offenceTeam.orders.boosted == true or at.tide == 4
    half.ground:clear()
    book.reach(at)
    book.run(half, at.hitter)
    half.offenceTeam.tide:rise('homerun')
end

local function strikeOut(half, at)
    finish(half, at, results.strikeout)
    half.defenceTeam.tide:rise('strikeout')
    half:out(1)
end

local function takeBase(half, at)
    finish(half, at, results.fourball)
    half.ground:walk(at.hitter)
    book.reach(at)
end

local function putOut(half, at)
    finish(half, at, results.defencedOut)
    half:out(1)
end

local function doublePlay(half, at)
    finish(half, at, results.doublePlay)
    half.ground:doublePlay()
    half:out(2)
    half.defenceTeam.doublePlays = half.defenceTeam.doublePlays + 1
    half.defenceTeam.tide:rise('doublePlay')
end

local function forceOut(half, at, isSwung)
    finish(half, at, results.forceOutFirstRunner)
    book.reach(at, half.ground.first)
    half.ground:forceOut(at.hitter, isSwung and duel)
    half:out(1)
end

local function outAtHome(half, at)
    local bases = half.ground
    finish(half, at, results.forceOutFirstRunner)
    book.reach(at, bases.first or bases.third)
    bases:outAtHome(at.hitter)
    half:out(1)
end

local function tagUp(half, at)
    local runner = half.ground.third
    finish(half, at, results.tagUp)
    half.ground:tagUp(duel, at.fieldingPlayerPos)
    half:out(1)
    book.run(half, runner)
end

local function caught(half, at, ball, glove)
    local bases, outs = half.ground, half.outs
    if ball.isGrounder and bases.first and outs < 2 then
        local chance, pick = chances.doubling(at, glove), next()
        if pick < chance then return doublePlay(half, at) end
        if pick < chance + (1 - chance) * dials.forceOut then return forceOut(half, at, true) end
    end
    local third = outs < 2 and not ball.isGrounder and not ball.isInfield and bases.third
    if third and next() < chances.tagging(half, at, third, glove) then return tagUp(half, at) end
    putOut(half, at)
    if ball.isGrounder and outs < 2 then bases:grounder(duel, at.fieldingPlayerPos) end
end

local function dropped(half, at, fielder)
    finish(half, at, results.errored)
    half.ground:oneEach(at.hitter)
    book.reach(at)
    book.add(fielder, 'errors')
end

local function inPlay(half, at, pitch, weight)
    local ball, direction = chooseBall(at, pitch, weight), chooseDirection(at.hitter)
    if ball.homerun > 0 and next() < chances.clearing(half, at, ball) then
        send(half, at, ball, direction, false)
        return homerun(half, at)
    end

    local fielder = send(half, at, ball, direction, ball.isInfield)
    local chance, f, glove = chances.reach(half, at, ball, fielder)
    duel.glove, duel.outs, duel.advance = glove, half.outs, at.batting.AdvanceBaseCount * at.pitching.AdvanceBaseCount
    if next() < chance then
        local result, pick, triple, double = results.hit, next(), chances.extraBases(at, ball)
        if pick < triple then
            result = results.threeBaseHit
        elseif pick < triple + double then
            result = results.twoBaseHit
        end
        local isNear = ball.isInfield and result == results.hit and ball.isGrounder and next() < dials.infieldHit
        if ball.isInfield and not isNear then send(half, at, ball, direction, false) end
        local first, second = half.ground.first, half.ground.second
        hit(half, at, result)
        if isNear and (second and half.ground.third ~= second or first and half.ground.second ~= first) then leaveInfield(at, ball, direction) end
        return
    end
    if next() < chances.drop(half, at, ball, f, glove) then return dropped(half, at, fielder) end
    caught(half, at, ball, glove)
end

local function sacrifice(half, at)
    local bases = half.ground
    local third = bases.third
    finish(half, at, results.sacrificeBunt)
    bases.third, bases.second, bases.first = bases.second, bases.first, nil
    half:out(1)
    if third then book.run(half, third) end
end

local function aimBunt(half, at)
    choosePitch(half, at)
    at.ballistic = grounder.near[next() < 0.5 and 2 or 4]
    at.fieldingPlayerPos = next() < 0.6 and 1 or 2
end

local function bunt(half, at)
    aimBunt(half, at)
    if next() < chances.bunting(half, at) then return sacrifice(half, at) end
    if half.ground.third then return outAtHome(half, at) end
    if half.ground.first then return forceOut(half, at) end
    putOut(half, at)
end

-- Shown as a ball to the pitcher, because that looks shortest.
local function showBunt(half, at)
    at.ballistic, at.fieldingPlayerPos = grounder.near[4], 1
    sacrifice(half, at)
end

-- The results that a lesson may show, with the balls that suit them. For an out, any ball does.
local shows = {
    [results.strikeout] = { strikeOut }, [results.fourball] = { takeBase }, [results.homerun] = { homerun, longFly },
    [results.defencedOut] = { putOut, chooseBall }, [results.tagUp] = { tagUp, longFly }, [results.errored] = { dropped, grounder },
    [results.forceOutFirstRunner] = { forceOut, grounder }, [results.doublePlay] = { doublePlay, grounder }, [results.sacrificeBunt] = { showBunt, grounder },
}
for result = results.hit, results.threeBaseHit do
    shows[result] = { function(half, at) hit(half, at, result) end, liner }
end

local function isPossible(half, result)
    local bases, isEarly = half.ground, half.outs < 2
    if result == results.tagUp then return isEarly and bases.third end
    if result == results.sacrificeBunt then return isEarly and bases:count() > 0 end
    if result == results.forceOutFirstRunner or result == results.doublePlay then return isEarly and bases.first end
    return true
end

-- Ends the at-bat with the result that the lesson needs, if the situation allows it.
local function show(half, at, lesson)
    local result = lesson.result
    if not shows[result] or not isPossible(half, result) then return false end
    local play, ball = shows[result][1], shows[result][2]
    if ball == chooseBall then ball = lesson.isGrounder and grounder or lesson.isLongFly and longFly or chooseBall(at) end
    if result == results.defencedOut and ball.isGrounder and half.outs < 2 and half.ground.first and not lesson.isDaring then ball = popFly end -- otherwise the runners would be forced to go
    local fielder = ball and send(half, at, ball, chooseDirection(at.hitter), ball.isInfield)
    at.usedBreakingBall, at.pitchSpeed = straight, duel.speed
    -- With two outs the runners take every additional base, and before that none, because the next lessons depend on their
    -- positions.
    duel.glove, duel.outs, duel.advance = fielder and fielder.glove, half.outs, (lesson.isDaring or half.outs == 2 and not lesson.isCareful) and 1e9 or 0
    play(half, at, fielder)
    if lesson.isGrounder and lesson.isDaring then half.ground:grounder(duel, at.fieldingPlayerPos) end
    return true
end

local function tire(half, at)
    local dial, result, thrown = dials.stamina, at.result, half.defenceTeam.orders.thrown
    local pitches = result == results.strikeout and dial.strikeout or result == results.fourball and dial.walk or dial.pitches
    pitches = pitches * (1 + dial.spread * (2 * next() - 1))
    at.pitcher.thrown, at.pitcher.pitched = at.pitcher.thrown + pitches, at.pitcher.pitched + pitches * (thrown and thrown.effort or 1)
end

-- Plays the batter's turn to its end.
function plate.bat(half, lesson)
    local at = half.atBatInfo
    chances.measure(half, at)
    if lesson and show(half, at, lesson) then
        -- the result is certain
    elseif at.intentionalWalkFlag then
        throw(half, at, straight.id, duel.speed * dials.pitch.wide)
        book.add(at.pitcher, 'walkedOnPurpose')
        takeBase(half, at)
    elseif half.offenceTeam.orders.bunt and isPossible(half, results.sacrificeBunt) then
        bunt(half, at)
    else
        local pitch, weight = choosePitch(half, at)
        local strikeout, walk = chances.outcomes(pitch, weight)
        local pick = next()
        if pick < strikeout then
            strikeOut(half, at)
        elseif pick < strikeout + (1 - strikeout) * walk then
            takeBase(half, at)
        else
            inPlay(half, at, pitch, weight)
        end
    end
    tire(half, at)
end

return plate
