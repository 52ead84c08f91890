-- The batter against the pitcher: a walk, a strikeout or a ball in play, and what becomes of it.

local odds = require('odds')
local dials = require('dials')
local constants = require('constants')
local Skills = require('skills')
local book = require('book')

local results, angles, areas = constants.inningLog, constants.ballistic, constants.ground
local times, factor, status = odds.times, odds.factor, Skills.status
local math, sqrt, next = math, math.sqrt, Rand.next

local plate = {}

local directions = { 'Left', 'LeftCenter', 'Center', 'RightCenter', 'Right' }
local codes = { 'left', 'leftCenter', 'center', 'rightCenter', 'right' }

-- Who gets a ball in this direction, each twice so that a fair coin decides between neighbours.
local infielders = { { 5, 5 }, { 6, 5 }, { 1, 6 }, { 4, 4 }, { 3, 3 } }
local outfielders = { { 7, 7 }, { 7, 8 }, { 8, 8 }, { 8, 9 }, { 9, 9 } }

local balls = {}
for i, ball in ipairs(dials.balls) do
    balls[i] = {
        angle = angles[ball.angle], area = areas[ball.area], share = ball.share, hit = ball.hit, double = ball.double,
        triple = ball.triple, homerun = ball.homerun, drop = ball.drop,
        isGrounder = ball.angle == 'grounder', isFly = ball.angle == 'fly', isInfield = ball.area == 'infield',
    }
end

-- A pitcher's tiredness: 0 through half of her stamina, 1 when nothing is left.
local function tiredness(pitcher)
    local left = pitcher:freshness()
    return left >= dials.stamina.tired and 0 or 1 - left / dials.stamina.tired
end

function plate.speed(pitcher, sums)
    local more = sums.BallSpeed and odds.soften(sums.BallSpeed, dials.soften.speed) or 0
    return pitcher.speed + more - dials.stamina.speed * tiredness(pitcher)
end

function plate.control(half, pitcher, sums)
    return pitcher.control * pitcher:fitOnMound() * status(sums.Control) * half.sim.weather.control * (1 - dials.stamina.control * tiredness(pitcher))
end

-- Statuses of both as ratios: how well she meets the ball, how hard.
function plate.duel(half, at)
    local hitter, pitcher, h, p = at.hitter, at.pitcher, at.batting, at.pitching
    local speed, control = plate.speed(pitcher, p), plate.control(half, pitcher, p)
    local stuff = sqrt(control * dials.speed.factor) * (speed - dials.speed.least)
    local meet, power = hitter.meet * status(h.Meet), hitter.power * status(h.Power)
    return { speed = speed, control = control, meet = meet, power = power, contact = meet / stuff, drive = power / stuff }
end

local straight = { id = 1, modBallSpeed = 1 }

-- Chooses the pitch. What it adds to strikeouts, walks, grounders and flies comes back as a row and a weight.
local function choosePitch(at, duel)
    local pitches, p = at.pitcher.pitches, at.pitching
    local dial = dials.pitch
    if #pitches == 0 or next() >= times(dial.breaking, factor(p.BreakingBallProbability)) then
        at.usedBreakingBall, at.pitchSpeed = straight, duel.speed
        return nil, 0
    end
    local pitch = pitches[math.floor(next() * #pitches) + 1]
    local speed = duel.speed + pitch.row.ballSpeedCorrection
    at.usedBreakingBall, at.pitchSpeed = { id = pitch.row.id, modBallSpeed = speed / duel.speed }, speed
    local more = p.BreakingBallEffect and odds.soften(p.BreakingBallEffect, dials.soften.breakingBall) / 1000 or 0
    return pitch.row, (dial.base + dial.level * pitch.level) * (1 + more)
end

local function between(chance)
    return chance < 0.001 and 0.001 or chance > 0.95 and 0.95 or chance
end

function plate.strikeout(half, at, duel)
    local dial = dials.strikeout
    local chance = times(dial.chance, duel.contact ^ dial.contact * factor(at.batting.StrikeoutProbability) * factor(at.pitching.StrikeoutProbability))
    return times(chance, 1 - dials.tide.each * half.tier)
end

function plate.walk(half, at, duel)
    local dial = dials.walk
    local f = (duel.meet / duel.control) ^ dial.control * (duel.power / duel.meet) ^ dial.power
    f = f * factor(at.batting.FourballProbability) * factor(at.pitching.FourballProbability)
    return times(dial.chance, f * (1 + dials.tide.each * half.tier) * (1 + dials.potential * (at.hitter.potential.intelligence or 0)))
end

local function chooseBall(at, duel, pitch, weight)
    local flies = (duel.power / duel.meet) ^ dials.fly.power
    local grounders = factor(at.batting.GrounderProbability)
    local moreGrounders, moreFlies = 0, 0
    if pitch then moreGrounders, moreFlies = pitch.grounderIncrease * weight, pitch.flyIncrease * weight end
    local ground = (balls[1].share + moreGrounders) * grounders
    local fly = flies * (1 + moreFlies * 3.5)
    local high, low = balls[6].share * fly, balls[7].share * fly
    local lines = balls[2].share + balls[3].share + balls[4].share + balls[5].share
    local pick = next() * (ground + lines + high + low)
    if pick < ground then return balls[1] end
    pick = pick - ground
    for i = 2, 5 do
        if pick < balls[i].share then return balls[i] end
        pick = pick - balls[i].share
    end
    return pick < high and balls[6] or balls[7]
end

-- Right-handers pull to the left.
local function chooseDirection(hitter)
    local pick = next()
    for i = 1, 4 do
        pick = pick - dials.pull[i]
        if pick < 0 then return hitter.battingHand == 1 and 6 - i or i end
    end
    return hitter.battingHand == 1 and 1 or 5
end

-- The fielder nearest to the ball and how well she does.
local function send(half, at, ball, direction, isInfield)
    local position = (isInfield and infielders or outfielders)[direction][next() < 0.5 and 1 or 2]
    if isInfield and ball.isFly and next() < 0.12 then position = 2 end
    at.ballistic = { direction = directions[direction], code = codes[direction], angle = ball.angle, area = isInfield and areas.infield or areas.outfield }
    at.fieldingPlayerPos = position
    return half.defenceTeam.order.fielders[position]
end

local function finish(half, at, result)
    at.result, half.lastResult = result, result
end

-- Extra bases that a hit no longer needs to win the game don't count.
local function needed(half, result)
    if result == results.hit then return result end
    local runs, bases = half:runsToWin(), half.ground
    local third = bases.third and 1 or 0
    if runs <= third then return results.hit end
    if result == results.threeBaseHit and runs <= third + (bases.second and 1 or 0) then return results.twoBaseHit end
    return result
end

local function hit(half, at, play, result)
    local bases = half.ground
    result = needed(half, result)
    finish(half, at, result)
    if result == results.hit then
        bases:single(at.hitter, play)
    elseif result == results.twoBaseHit then
        bases:double(at.hitter, play)
    else
        bases:clear()
        bases.third = at.hitter
    end
    book.reach(at)
end

local function homerun(half, at)
    finish(half, at, results.homerun)
    at.tidalHomerun = half.offenceTeam.orders.boosted == true or half.tier == 4
    half.ground:clear()
    book.reach(at)
    book.run(half, at.hitter)
    half.offenceTeam.tide:rise(dials.tide.homerun)
end

local function caught(half, at, ball, play, glove)
    local bases, outs = half.ground, half.outs
    local legs = at.hitter.agility / glove
    if ball.isGrounder and bases.first and outs < 2 then
        local dial = dials.doublePlay
        local chance = times(dial.chance, (1 / legs) ^ dial.legs * factor(at.batting.DoublePlayProbability) * factor(at.pitching.DoublePlayProbability))
        local pick = next()
        if pick < chance then
            finish(half, at, results.doublePlay)
            bases:doublePlay()
            half:out(2)
            half.defenceTeam.doublePlays = half.defenceTeam.doublePlays + 1
            half.defenceTeam.tide:rise(dials.tide.doublePlay)
            return
        elseif pick < chance + (1 - chance) * dials.forceOut then
            finish(half, at, results.forceOutFirstRunner)
            book.reach(at, bases.first)
            bases:forceOut(at.hitter)
            half:out(1)
            return
        end
    end
    finish(half, at, results.defencedOut)
    if outs == 2 then
        half:out(1)
    elseif ball.isGrounder then
        half:out(1)
        bases:grounder(play)
    else
        local third, dial = bases.third, dials.tagUp
        if third and not ball.isInfield and next() < times(dial.chance, (third.agility / glove) ^ dial.legs * factor(at.batting.SacrificeFlyProbability) * factor(at.pitching.SacrificeFlyProbability)) then
            finish(half, at, results.tagUp)
            bases.third = nil
            half:out(1)
            book.run(half, third)
        else
            half:out(1)
        end
    end
end

local function inPlay(half, at, duel, pitch, weight)
    local hitter, h, p, weather = at.hitter, at.batting, at.pitching, half.sim.weather
    local ball, direction, tide = chooseBall(at, duel, pitch, weight), chooseDirection(hitter), half.tier
    local long = factor(h.LongHitProbability) * factor(p.LongHitProbability)
    local drive = duel.drive
    if ball.homerun > 0 then
        local f = drive ^ dials.homerun.drive * long * factor(h.HomerunProbability) * factor(p.HomerunProbability) * weather.homerun
        if tide == 4 then f = f * (1 + dials.tide.homerunAtTop) elseif tide == -4 then f = f / (1 + dials.tide.homerunAtTop) end
        if next() < times(ball.homerun, f) then
            send(half, at, ball, direction, false)
            return homerun(half, at)
        end
    end

    local fielder = send(half, at, ball, direction, ball.isInfield)
    local f = half:effects(fielder, 'field')
    local orders = half.defenceTeam.orders[ball.isInfield and 'infield' or 'outfield']
    if orders then f = Skills.plus(f, orders) end
    local glove = fielder.glove * status(f.Defence)
    local agility = hitter.agility * status(h.Agility)
    local advance = 1 + ((h.AdvanceBaseCount or 0)) / 1000
    local play = { glove = glove, outs = half.outs, advance = advance < 0.1 and 0.1 or advance }

    local offence, dial = half.offenceTeam, dials.hit
    local chance = duel.contact ^ dial.contact * (duel.meet / glove) ^ dial.glove
    if ball.isGrounder then chance = chance * (agility / glove) ^ dial.legs end
    chance = chance * (1 + dial.streak * offence.streak * factor(h.HitComboProbability))
    chance = chance / (factor(f.CatchProbability) * weather.catch * (1 - dials.tide.each * tide))
    if next() < times(ball.hit, chance) then
        local result, pick, longer = results.hit, next(), drive ^ dials.long.drive * long
        local triple = times(ball.triple, longer * factor(h.ThreeBaseHitProbability))
        if pick < triple then
            result = results.threeBaseHit
        elseif pick < triple + times(ball.double, longer * factor(h.TwoBaseHitProbability)) then
            result = results.twoBaseHit
        end
        if ball.isInfield and not (result == results.hit and ball.isGrounder and next() < dials.infieldHit) then
            send(half, at, ball, direction, false)
        end
        return hit(half, at, play, result)
    end
    if next() < times(ball.drop, (agility / glove) ^ dials.error.legs * factor(f.ErrorProbability) * weather.error) then
        finish(half, at, results.errored)
        half.ground:oneEach(hitter)
        book.reach(at)
        book.add(fielder, 'errors')
        half.defenceTeam.errors = half.defenceTeam.errors + 1
        return
    end
    caught(half, at, ball, play, glove)
end

local function bunt(half, at, duel)
    local direction, dial = next() < 0.5 and 2 or 4, dials.bunt
    at.usedBreakingBall, at.pitchSpeed = straight, duel.speed
    at.ballistic = { direction = directions[direction], code = codes[direction], angle = angles.grounder, area = areas.infield }
    at.fieldingPlayerPos = next() < 0.6 and 1 or 2
    local bases = half.ground
    if next() < times(dial.chance, (duel.meet / duel.control) ^ dial.control * factor(at.batting.BuntSuccess)) then
        finish(half, at, results.sacrificeBunt)
        local third = bases.third
        bases.third, bases.second, bases.first = bases.second, bases.first, nil
        half:out(1)
        if third then book.run(half, third) end
    elseif bases.first then
        finish(half, at, results.forceOutFirstRunner)
        book.reach(at, bases.first)
        bases:forceOut(at.hitter)
        half:out(1)
    else
        finish(half, at, results.defencedOut)
        half:out(1)
    end
end

plate.bunt = bunt

local function tire(at)
    local dial, result = dials.stamina, at.result
    local pitches = result == results.strikeout and dial.strikeout or result == results.fourball and dial.walk or dial.pitches
    at.pitcher.pitched = at.pitcher.pitched + pitches * (1 + dial.spread * (2 * next() - 1))
end

local function takeBase(half, at)
    finish(half, at, results.fourball)
    half.ground:walk(at.hitter)
    book.reach(at)
end

-- The batter's turn, to its end.
function plate.bat(half)
    local at = half.atBatInfo
    local duel = plate.duel(half, at)
    half.tier = half.offenceTeam.tide:CurrentTier() - half.defenceTeam.tide:CurrentTier()
    if at.intentionalWalkFlag then
        at.usedBreakingBall, at.pitchSpeed = straight, duel.speed
        takeBase(half, at)
    elseif half.offenceTeam.orders.bunt then
        bunt(half, at, duel)
    else
        local pitch, weight = choosePitch(at, duel)
        local strikeout, walk = plate.strikeout(half, at, duel), plate.walk(half, at, duel)
        if pitch then
            strikeout = between(strikeout + pitch.strikeoutIncrease * weight)
            walk = between(walk + pitch.fourballIncrease * weight)
        end
        local pick = next()
        if pick < strikeout then
            finish(half, at, results.strikeout)
            half:out(1)
        elseif pick < strikeout + (1 - strikeout) * walk then
            takeBase(half, at)
        else
            inPlay(half, at, duel, pitch, weight)
        end
    end
    tire(at)
end

return plate
