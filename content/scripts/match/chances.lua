-- The chances of everything that can happen at the plate. Nothing here changes the match or draws a random number.

local odds = require('odds')
local dials = require('dials')
local balls = require('balls')
local Skills = require('skills')

local times = odds.times
local sqrt = math.sqrt

local chances = {}

-- How tired a pitcher is: 0 down to half of her stamina, 1 when nothing is left.
local function tiredness(pitcher, more)
    local left, limit = 1 - pitcher.pitched / pitcher.capacity - (more or 0), dials.stamina.tired
    return left >= limit and 0 or left <= 0 and 1 or 1 - left / limit
end

-- The km/h that she loses. Most of them are lost early, so that no skill makes a tired pitcher faster than before.
function chances.slowness(pitcher, spent)
    return dials.stamina.speed * tiredness(pitcher, spent) ^ dials.stamina.early
end

-- Returns the speed in km/h, and how tired she is.
function chances.speed(pitcher, effects)
    return pitcher.speed + effects.BallSpeed - chances.slowness(pitcher), tiredness(pitcher)
end

-- The remaining share of a tired pitcher's control.
function chances.steadiness(pitcher, spent)
    return 1 - dials.stamina.control * tiredness(pitcher, spent)
end

-- A reliever is harder to hit until she has faced the whole batting order.
local function surprise(pitcher)
    return pitcher.isReliever and pitcher.pitched < dials.surprise.pitches and dials.surprise.stuff or 1
end

-- How hard she is to hit, without skills, after losing this much more stamina.
function chances.stuff(pitcher, spent)
    local control = pitcher.control * pitcher.fitOnMound * chances.steadiness(pitcher, spent)
    return sqrt(control) * (pitcher.speed - chances.slowness(pitcher, spent) - dials.speed.least) * surprise(pitcher)
end

local strikeouts, walks, speedRoot = dials.strikeout, dials.walk, sqrt(dials.speed.factor)
local tideShare = dials.tide.each

-- The comparison of the current batter and pitcher, filled by `measure`. The table is reused, and always has the same fields.
local duel = {}
chances.duel = duel

-- A team that is far ahead plays with less strength.
local function ease(team, other)
    local ahead = team.score - other.score - dials.ease.lead
    return ahead > 0 and 1 / (1 + dials.ease.each * ahead) or 1
end

-- After several runs in a half, the catcher visits the mound, and the pitcher concentrates better.
local function composure(half)
    local runs = half.inningScore - dials.settle.runs
    return runs > 0 and 1 + dials.settle.each * runs or 1
end

-- Compares the values of both players as ratios, and calculates the chances that depend on them.
function chances.measure(half, at)
    local hitter, pitcher, h, p, tide = at.hitter, at.pitcher, at.batting, at.pitching, at.tide
    local speed, tired = chances.speed(pitcher, p)
    local control = pitcher.control * pitcher.fitOnMound * p.Control * half.sim.weather.control * (1 - dials.stamina.control * tired)
        * ease(half.defenceTeam, half.offenceTeam) * composure(half)
    local stuff = sqrt(control) * speedRoot * (speed - dials.speed.least) * surprise(pitcher)
    local calm = ease(half.offenceTeam, half.defenceTeam)
    local meet, power = hitter.meet * h.Meet * calm, hitter.power * h.Power * calm
    local contact = meet / stuff
    duel.speed, duel.control, duel.meet, duel.power, duel.contact, duel.drive = speed, control, meet, power, contact, power / stuff
    duel.long = h.LongHitProbability * p.LongHitProbability

    local f, chance = contact ^ strikeouts.contact * h.StrikeoutProbability * p.StrikeoutProbability * (1 - tideShare * tide), strikeouts.chance
    duel.strikeout = chance * f / (1 - chance + chance * f)
    f = (meet / control) ^ walks.control * (power / meet) ^ walks.power * h.FourballProbability * p.FourballProbability
    f, chance = f * (1 + tideShare * tide) * (half.ground:count() == 3 and walks.loaded or 1), walks.chance
    duel.walk = chance * f / (1 - chance + chance * f)
end

-- How often she throws a breaking ball. An order may force her to.
function chances.breakingShare(half, at)
    if #at.pitcher.pitches == 0 then return 0 end
    local asked = half.defenceTeam.orders.thrown
    return asked and asked.breaking or times(dials.pitch.breaking, at.pitching.BreakingBallProbability)
end

-- How much of the effect in its table row a pitch has.
function chances.bite(pitch, p)
    return (dials.pitch.base + dials.pitch.level * pitch.level) * p.BreakingBallEffect
end

local function between(chance)
    return chance < 0.001 and 0.001 or chance > 0.95 and 0.95 or chance
end

-- The chance of a strikeout, and of a walk if there is no strikeout.
function chances.outcomes(pitch, weight)
    if not pitch then return duel.strikeout, duel.walk end
    return between(duel.strikeout + pitch.strikeoutIncrease * weight), between(duel.walk + pitch.fourballIncrease * weight)
end

chances.lines = balls[2].share + balls[3].share + balls[4].share + balls.liner.share

-- The shares of grounders, short flies and long flies; the rest are line drives.
function chances.spread(at, pitch, weight)
    local ground, fly = balls.grounder.share, (duel.power / duel.meet) ^ dials.fly.power
    if pitch then ground, fly = ground + pitch.grounderIncrease * weight, fly * (1 + pitch.flyIncrease * weight * 3.5) end
    return ground * at.batting.GrounderProbability * at.pitching.GrounderProbability, balls.popFly.share * fly, balls.longFly.share * fly
end

-- The chance that a ball is a home run.
function chances.clearing(half, at, ball)
    if ball.homerun == 0 then return 0 end
    local f, tide = duel.drive ^ dials.homerun.drive * duel.long * at.batting.HomerunProbability * at.pitching.HomerunProbability * half.sim.weather.homerun, at.tide
    if tide == 4 then f = f * (1 + dials.tide.homerunAtTop) elseif tide == -4 then f = f / (1 + dials.tide.homerunAtTop) end
    return times(ball.homerun, f)
end

-- The chance that a ball drops in front of a fielder, with the effects on her and her defense.
function chances.reach(half, at, ball, fielder)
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

-- The chances that a hit is a triple, and a double.
function chances.extraBases(at, ball)
    local longer = duel.drive ^ dials.long.drive * duel.long
    return times(ball.triple, longer * at.batting.ThreeBaseHitProbability), times(ball.double, longer * at.batting.TwoBaseHitProbability)
end

-- The chance that a fielder drops a ball she has reached.
function chances.drop(half, at, ball, f, glove)
    return times(ball.drop, (at.hitter.agility * at.batting.Agility / glove) ^ dials.error.legs * f.ErrorProbability * half.sim.weather.error)
end

function chances.doubling(at, glove)
    local dial = dials.doublePlay
    return times(dial.chance, (glove / at.hitter.agility) ^ dial.legs * at.batting.DoublePlayProbability * at.pitching.DoublePlayProbability)
end

function chances.tagging(half, at, runner, glove)
    local r, dial = half:effects(runner, 'run'), dials.tagUp
    local f = (runner.agility * r.Agility / glove) ^ dial.legs * r.AdvanceBaseCount
    return times(dial.chance, f * at.batting.SacrificeFlyProbability * at.pitching.SacrificeFlyProbability)
end

-- With a runner on third, the ball has to stay away from all fielders.
function chances.bunting(half, at)
    local dial = dials.bunt
    return times(half.ground.third and dial.squeeze or dial.chance, (duel.meet / duel.control) ^ dial.control * at.batting.BuntSuccess)
end

return chances
