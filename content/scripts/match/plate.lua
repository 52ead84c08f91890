-- The batter against the pitcher: a walk, a strikeout or a ball in play, and what becomes of it.

local odds = require('odds')
local dials = require('dials')
local constants = require('constants')
local Skills = require('skills')
local book = require('book')
local Bases = require('bases')

local results, angles, areas = constants.inningLog, constants.ballistic, constants.ground
local times = odds.times
local math, sqrt, next = math, math.sqrt, Rand.next

local plate = {}

local directions = { 'Left', 'LeftCenter', 'Center', 'RightCenter', 'Right' }
local codes = { 'left', 'leftCenter', 'center', 'rightCenter', 'right' }

-- Who gets a ball in this direction, each twice so that a fair coin decides between neighbours.
local infielders = { { 5, 5 }, { 6, 6 }, { 6, 4 }, { 4, 4 }, { 3, 3 } }
local outfielders = { { 7, 7 }, { 7, 8 }, { 8, 8 }, { 8, 9 }, { 9, 9 } }

-- What displays and records show of a ball, by its direction.
local function flights(angle, area)
    local list = {}
    for i = 1, 5 do
        local codes = { direction = constants.direction[codes[i]], angle = angles[angle], area = areas[area] }
        list[i] = { direction = directions[i], angle = codes.angle, area = codes.area, codes = codes }
    end
    return list
end

local balls = {}
for i, ball in ipairs(dials.balls) do
    balls[i] = {
        near = flights(ball.angle, 'infield'), far = flights(ball.angle, 'outfield'), share = ball.share, hit = ball.hit, double = ball.double,
        triple = ball.triple, homerun = ball.homerun, drop = ball.drop,
        isGrounder = ball.angle == 'grounder', isFly = ball.angle == 'fly', isInfield = ball.area == 'infield',
    }
end

local grounder, liner, popFly, longFly = balls[1], balls[5], balls[6], balls[7]

-- A pitcher's tiredness: 0 through half of her stamina, 1 when nothing is left.
local function tiredness(pitcher, more)
    local left, limit = 1 - pitcher.pitched / pitcher.capacity - (more or 0), dials.stamina.tired
    return left >= limit and 0 or left <= 0 and 1 or 1 - left / limit
end

-- In km/h, and how tired she is.
function plate.speed(pitcher, effects)
    local tired = tiredness(pitcher)
    return pitcher.speed + effects.BallSpeed - dials.stamina.speed * tired, tired
end

-- What tiredness leaves of a pitcher's control.
function plate.steadiness(pitcher, spent)
    return 1 - dials.stamina.control * tiredness(pitcher, spent)
end

-- How hard she is to hit, whatever skills add, once so much more of her stamina is gone.
function plate.stuff(pitcher, spent)
    local control = pitcher.control * pitcher.fitOnMound * plate.steadiness(pitcher, spent)
    return sqrt(control) * (pitcher.speed - dials.stamina.speed * tiredness(pitcher, spent) - dials.speed.least)
end

local strikeouts, walks, speedRoot = dials.strikeout, dials.walk, sqrt(dials.speed.factor)
local tideShare = dials.tide.each

local duel = {} -- of the moment; its fields are the same each time

-- What a side that is far ahead leaves of its strength.
local function ease(team, other)
    local ahead = team.score - other.score - dials.ease.lead
    return ahead > 0 and 1 / (1 + dials.ease.each * ahead) or 1
end

-- Both players' statuses as ratios, and the chances that follow from them.
local function measure(half, at)
    local hitter, pitcher, h, p, tide = at.hitter, at.pitcher, at.batting, at.pitching, at.tide
    local speed, tired = plate.speed(pitcher, p)
    local control = pitcher.control * pitcher.fitOnMound * p.Control * half.sim.weather.control * (1 - dials.stamina.control * tired)
        * ease(half.defenceTeam, half.offenceTeam)
    local stuff = sqrt(control) * speedRoot * (speed - dials.speed.least)
    local calm = ease(half.offenceTeam, half.defenceTeam)
    local meet, power = hitter.meet * h.Meet * calm, hitter.power * h.Power * calm
    local contact = meet / stuff
    duel.speed, duel.control, duel.meet, duel.power, duel.contact, duel.drive = speed, control, meet, power, contact, power / stuff
    duel.long = h.LongHitProbability * p.LongHitProbability

    local f, chance = contact ^ strikeouts.contact * h.StrikeoutProbability * p.StrikeoutProbability * (1 - tideShare * tide), strikeouts.chance
    duel.strikeout = chance * f / (1 - chance + chance * f)
    f = (meet / control) ^ walks.control * (power / meet) ^ walks.power * h.FourballProbability * p.FourballProbability
    f, chance = f * (1 + tideShare * tide), walks.chance
    duel.walk = chance * f / (1 - chance + chance * f)
end

local straight = { id = 1, modBallSpeed = 1 }
local freely = { pace = 1 } -- without an order

-- How often she throws a breaking ball. An order may leave her no choice.
local function breakingShare(half, at)
    if #at.pitcher.pitches == 0 then return 0 end
    local asked = half.defenceTeam.orders.thrown
    return asked and asked.breaking or times(dials.pitch.breaking, at.pitching.BreakingBallProbability)
end

local function throw(half, at, id, speed)
    speed = speed * (half.defenceTeam.orders.thrown or freely).pace
    at.usedBreakingBall, at.pitchSpeed = { id = id, modBallSpeed = speed / duel.speed }, speed
end

-- How much of its row a pitch brings.
local function bite(pitch, p)
    return (dials.pitch.base + dials.pitch.level * pitch.level) * p.BreakingBallEffect
end

-- Chooses the pitch. What it adds to strikeouts, walks, grounders and flies comes back as a row and a weight.
local function choosePitch(half, at)
    local pitches = at.pitcher.pitches
    local count = #pitches
    if count == 0 or next() >= breakingShare(half, at) then
        throw(half, at, straight.id, duel.speed)
        return nil, 0
    end
    local pick = next() * count
    local pitch = pitches[pick - pick % 1 + 1]
    local row = pitch.row
    throw(half, at, row.id, duel.speed + row.ballSpeedCorrection)
    return row, bite(pitch, at.pitching)
end

local function between(chance)
    return chance < 0.001 and 0.001 or chance > 0.95 and 0.95 or chance
end

-- How likely a strikeout is, and a walk without one.
local function outcomes(pitch, weight)
    if not pitch then return duel.strikeout, duel.walk end
    return between(duel.strikeout + pitch.strikeoutIncrease * weight), between(duel.walk + pitch.fourballIncrease * weight)
end

local lines = balls[2].share + balls[3].share + balls[4].share + liner.share

-- The shares of grounders, short and long flies, beside those of the lines.
local function spread(at, pitch, weight)
    local ground, fly = grounder.share, (duel.power / duel.meet) ^ dials.fly.power
    if pitch then ground, fly = ground + pitch.grounderIncrease * weight, fly * (1 + pitch.flyIncrease * weight * 3.5) end
    return ground * at.batting.GrounderProbability, popFly.share * fly, longFly.share * fly
end

local function chooseBall(at, pitch, weight)
    local ground, high, low = spread(at, pitch, weight)
    local pick = next() * (ground + lines + high + low)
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

-- Extra bases that a hit no longer needs to win the game don't count.
local function needed(half, result)
    if result == results.hit then return result end
    local runs, bases = half:runsToWin(), half.ground
    local third = bases.third and 1 or 0
    if runs <= third then return results.hit end
    if result == results.threeBaseHit and runs <= third + (bases.second and 1 or 0) then return results.twoBaseHit end
    return result
end

local function hit(half, at, result)
    local bases = half.ground
    result = needed(half, result)
    finish(half, at, result)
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
    half.offenceTeam.tide:rise(dials.tide.homerun)
end

local function strikeOut(half, at)
    finish(half, at, results.strikeout)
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
    half.defenceTeam.tide:rise(dials.tide.doublePlay)
end

local function forceOut(half, at, isSwung)
    finish(half, at, results.forceOutFirstRunner)
    book.reach(at, half.ground.first)
    half.ground:forceOut(at.hitter, isSwung and duel)
    half:out(1)
end

local function tagUp(half, at)
    local runner = half.ground.third
    finish(half, at, results.tagUp)
    half.ground.third = nil
    half:out(1)
    book.run(half, runner)
end

local function doubling(at, glove)
    local dial = dials.doublePlay
    return times(dial.chance, (glove / at.hitter.agility) ^ dial.legs * at.batting.DoublePlayProbability * at.pitching.DoublePlayProbability)
end

local function tagging(half, at, runner, glove)
    local r, dial = half:effects(runner, 'run'), dials.tagUp
    local f = (runner.agility * r.Agility / glove) ^ dial.legs * r.AdvanceBaseCount
    return times(dial.chance, f * at.batting.SacrificeFlyProbability * at.pitching.SacrificeFlyProbability)
end

local function caught(half, at, ball, glove)
    local bases, outs = half.ground, half.outs
    if ball.isGrounder and bases.first and outs < 2 then
        local chance, pick = doubling(at, glove), next()
        if pick < chance then return doublePlay(half, at) end
        if pick < chance + (1 - chance) * dials.forceOut then return forceOut(half, at, true) end
    end
    local third = outs < 2 and not ball.isGrounder and not ball.isInfield and bases.third
    if third and next() < tagging(half, at, third, glove) then return tagUp(half, at) end
    putOut(half, at)
    if ball.isGrounder and outs < 2 then bases:grounder(duel) end
end

local function dropped(half, at, fielder)
    finish(half, at, results.errored)
    half.ground:oneEach(at.hitter)
    book.reach(at)
    book.add(fielder, 'errors')
end

-- How likely a ball is a home run.
local function clearing(half, at, ball)
    if ball.homerun == 0 then return 0 end
    local f, tide = duel.drive ^ dials.homerun.drive * duel.long * at.batting.HomerunProbability * at.pitching.HomerunProbability * half.sim.weather.homerun, at.tide
    if tide == 4 then f = f * (1 + dials.tide.homerunAtTop) elseif tide == -4 then f = f / (1 + dials.tide.homerunAtTop) end
    return times(ball.homerun, f)
end

-- How likely a ball falls in before a fielder, what acts on her, and her glove with it.
local function reach(half, at, ball, fielder)
    local f = half:effects(fielder, 'field')
    local orders = half.defenceTeam.orders[ball.isInfield and 'infield' or 'outfield']
    if orders then f = Skills.more(f, orders) end
    local glove = fielder.glove * f.Defence
    if f.Agility ~= 1 then glove = glove * f.Agility ^ dials.reach end
    local h, dial = at.batting, dials.hit
    local chance = duel.contact ^ dial.contact * (duel.meet / glove) ^ dial.glove * h.HitProbability * at.pitching.HitProbability
    if ball.isGrounder then chance = chance * (at.hitter.agility * h.Agility / glove) ^ dial.legs end
    chance = chance * (1 + dial.streak * half.offenceTeam.streak * h.HitComboProbability)
    chance = chance / (f.CatchProbability * half.sim.weather.catch * (1 - dials.tide.each * at.tide))
    return times(ball.hit, chance), f, glove
end

-- How likely a hit is a triple, and a double.
local function extraBases(at, ball)
    local longer = duel.drive ^ dials.long.drive * duel.long
    return times(ball.triple, longer * at.batting.ThreeBaseHitProbability), times(ball.double, longer * at.batting.TwoBaseHitProbability)
end

-- How likely a fielder who has reached a ball loses it.
local function drop(half, at, ball, f, glove)
    return times(ball.drop, (at.hitter.agility * at.batting.Agility / glove) ^ dials.error.legs * f.ErrorProbability * half.sim.weather.error)
end

local function inPlay(half, at, pitch, weight)
    local ball, direction = chooseBall(at, pitch, weight), chooseDirection(at.hitter)
    if ball.homerun > 0 and next() < clearing(half, at, ball) then
        send(half, at, ball, direction, false)
        return homerun(half, at)
    end

    local fielder = send(half, at, ball, direction, ball.isInfield)
    local chance, f, glove = reach(half, at, ball, fielder)
    duel.glove, duel.outs, duel.advance = glove, half.outs, at.batting.AdvanceBaseCount
    if next() < chance then
        local result, pick, triple, double = results.hit, next(), extraBases(at, ball)
        if pick < triple then
            result = results.threeBaseHit
        elseif pick < triple + double then
            result = results.twoBaseHit
        end
        if ball.isInfield and not (result == results.hit and ball.isGrounder and next() < dials.infieldHit) then
            send(half, at, ball, direction, false)
        end
        return hit(half, at, result)
    end
    if next() < drop(half, at, ball, f, glove) then return dropped(half, at, fielder) end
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

local function aimBunt(at)
    at.usedBreakingBall, at.pitchSpeed = straight, duel.speed
    at.ballistic = grounder.near[next() < 0.5 and 2 or 4]
    at.fieldingPlayerPos = next() < 0.6 and 1 or 2
end

-- With somebody on third the ball has to stay far from everybody.
local function bunting(half, at)
    local dial = dials.bunt
    return times(half.ground.third and dial.squeeze or dial.chance, (duel.meet / duel.control) ^ dial.control * at.batting.BuntSuccess)
end

local function bunt(half, at)
    aimBunt(at)
    if next() < bunting(half, at) then return sacrifice(half, at) end
    if half.ground.first then return forceOut(half, at) end
    putOut(half, at)
end

-- What a lesson may show, and the balls that suit it: any for an out.
local shows = {
    [results.strikeout] = { strikeOut }, [results.fourball] = { takeBase }, [results.homerun] = { homerun, longFly },
    [results.defencedOut] = { putOut, chooseBall }, [results.tagUp] = { tagUp, longFly }, [results.errored] = { dropped, grounder },
    [results.forceOutFirstRunner] = { forceOut, grounder }, [results.doublePlay] = { doublePlay, grounder }, [results.sacrificeBunt] = { sacrifice, grounder },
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

-- Ends the at-bat as a lesson wants it, if the moment allows that.
local function show(half, at, result)
    if not shows[result] or not isPossible(half, result) then return false end
    local play, ball = shows[result][1], shows[result][2]
    if ball == chooseBall then ball = chooseBall(at) end
    local fielder = ball and send(half, at, ball, chooseDirection(at.hitter), ball.isInfield)
    at.usedBreakingBall, at.pitchSpeed = straight, duel.speed
    duel.glove, duel.outs, duel.advance = fielder and fielder.glove, half.outs, 1
    play(half, at, fielder)
    return true
end

-- What a ball brings that comes to this fielder: how likely it falls in for one base or more, that a run scores and that
-- two are out. Only the runner who is furthest counts for the run.
local function expect(half, at, ball, fielder)
    local bases, outs = half.ground, half.outs
    local first, second, third = bases.first, bases.second, bases.third
    local hit, f, glove = reach(half, at, ball, fielder)
    local triple, double = extraBases(at, ball)
    double = (1 - triple < double and 1 - triple or double)
    duel.glove, duel.outs, duel.advance = glove, outs, at.batting.AdvanceBaseCount
    local function goes(runner, move) return Bases.daring(duel, runner, dials.advance[move]) end

    local dropped = (1 - hit) * drop(half, at, ball, f, glove)
    local out, run, twin = 1 - hit - dropped, 0, 0
    if third then
        run = hit + dropped
    elseif second then
        run = hit * (triple + double + (1 - triple - double) * goes(second, 'secondOnSingle'))
    elseif first then
        run = hit * (triple + double * goes(first, 'firstOnDouble'))
    end
    if outs < 2 and ball.isGrounder then
        local rest = out
        if first then
            twin = out * doubling(at, glove)
            local forced = (out - twin) * dials.forceOut
            rest = out - twin - forced
            if third then run = run + (outs == 0 and twin or 0) + (second and 0 or forced * goes(third, 'thirdOnGrounder')) end
        end
        if third then run = run + rest * (first and second and 1 or goes(third, 'thirdOnGrounder')) end
    elseif outs < 2 and third and not ball.isInfield then
        run = run + out * tagging(half, at, third, glove)
    end
    return hit, hit * (triple + double), run, twin
end

-- The same for a ball wherever it goes, home runs included.
local function expectAll(half, at, ball)
    local homerun, fielders = clearing(half, at, ball), half.defenceTeam.order.fielders
    local hit, long, run, twin = 0, 0, 0, 0
    for i = 1, 5 do
        local direction = at.hitter.battingHand == 1 and 6 - i or i
        for _, position in ipairs((ball.isInfield and infielders or outfielders)[direction]) do
            local share = dials.pull[i] / 2 * (1 - homerun)
            local h, l, r, t = expect(half, at, ball, fielders[position])
            hit, long, run, twin = hit + share * h, long + share * l, run + share * r, twin + share * t
        end
    end
    return { hit = homerun + hit, long = homerun + long, homerun = homerun, run = homerun + run, doublePlay = twin }
end

-- What to expect of an at-bat, as a chance each. Bunts are for themselves.
function plate.outlook(half, at)
    measure(half, at)
    local p, pitches, bases = at.pitching, at.pitcher.pitches, half.ground
    local chances = { hit = 0, long = 0, homerun = 0, run = 0, doublePlay = 0, walk = 0, strikeout = 0, bunt = bunting(half, at) }
    local brings = {}
    for i, ball in ipairs(balls) do brings[i] = expectAll(half, at, ball) end
    local breaking = breakingShare(half, at)
    for i = 0, #pitches do
        local pitch = pitches[i]
        local share, row, weight = 1 - breaking, nil, 0
        if pitch then share, row, weight = breaking / #pitches, pitch.row, bite(pitch, p) end
        local strikeout, walk = outcomes(row, weight)
        walk = (1 - strikeout) * walk
        chances.strikeout, chances.walk = chances.strikeout + share * strikeout, chances.walk + share * walk
        if bases:count() == 3 then chances.run = chances.run + share * walk end
        local ground, high, low = spread(at, row, weight)
        share = share * (1 - strikeout - walk) / (ground + lines + high + low)
        for k, ball in ipairs(balls) do
            local often = share * (ball == grounder and ground or ball == popFly and high or ball == longFly and low or ball.share)
            for name, chance in pairs(brings[k]) do chances[name] = chances[name] + often * chance end
        end
    end
    return chances
end

local function tire(at)
    local dial, result = dials.stamina, at.result
    local pitches = result == results.strikeout and dial.strikeout or result == results.fourball and dial.walk or dial.pitches
    at.pitcher.pitched = at.pitcher.pitched + pitches * (1 + dial.spread * (2 * next() - 1))
end

-- The batter's turn, to its end.
function plate.bat(half, lesson)
    local at = half.atBatInfo
    measure(half, at)
    if lesson and show(half, at, lesson.result) then
        -- nothing is left to chance
    elseif at.intentionalWalkFlag then
        throw(half, at, straight.id, duel.speed * dials.pitch.wide)
        book.add(at.pitcher, 'walkedOnPurpose')
        takeBase(half, at)
    elseif half.offenceTeam.orders.bunt and isPossible(half, results.sacrificeBunt) then
        bunt(half, at)
    else
        local pitch, weight = choosePitch(half, at)
        local strikeout, walk = outcomes(pitch, weight)
        local pick = next()
        if pick < strikeout then
            strikeOut(half, at)
        elseif pick < strikeout + (1 - strikeout) * walk then
            takeBase(half, at)
        else
            inPlay(half, at, pitch, weight)
        end
    end
    tire(at)
end

return plate
