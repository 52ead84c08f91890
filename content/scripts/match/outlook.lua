-- Predicts at-bats for displays. Nothing here changes the match or draws a random number.

local dials = require('dials')
local balls = require('balls')
local chances = require('chances')
local Bases = require('bases')

local duel = chances.duel

-- The chances for a ball to this position: a hit of one base or more, a run, a double play, an out that advances the runners, and
-- an error. For the run, only the leading runner counts.
local function expect(half, at, ball, position)
    local bases, outs = half.ground, half.outs
    local first, second, third = bases.first, bases.second, bases.third
    local hit, f, glove = chances.reach(half, at, ball, half.defenceTeam.order.fielders[position])
    local triple, double = chances.extraBases(at, ball)
    double = (1 - triple < double and 1 - triple or double)
    duel.glove, duel.outs, duel.advance = glove, outs, at.batting.AdvanceBaseCount * at.pitching.AdvanceBaseCount
    local function goes(runner, move) return Bases.daring(duel, runner, dials.advance[move]) end

    local dropped = (1 - hit) * chances.drop(half, at, ball, f, glove)
    local out, run, twin, moved = 1 - hit - dropped, 0, 0, 0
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
            twin = out * chances.doubling(at, glove)
            local forced = (out - twin) * dials.forceOut
            rest = out - twin - forced
            if third then run = run + (outs == 0 and twin or 0) + (second and 0 or forced * goes(third, 'thirdOnGrounder')) end
        end
        if third then run = run + rest * (first and second and 1 or goes(third, 'thirdOnGrounder')) end
        moved = first and rest or second and rest * Bases.daring(duel, second, dials.advance.secondOnGrounder[position]) or 0
    elseif outs < 2 and third and not ball.isInfield then
        run = run + out * chances.tagging(half, at, third, glove)
    end
    return hit, hit * (triple + double), run, twin, moved, dropped
end

-- The same for a ball in any direction, including home runs.
local function expectAll(half, at, ball)
    local homerun = chances.clearing(half, at, ball)
    local hit, long, run, twin, moved, dropped = 0, 0, 0, 0, 0, 0
    for i = 1, 5 do
        local direction = at.hitter.battingHand == 1 and 6 - i or i
        for _, position in ipairs((ball.isInfield and balls.infielders or balls.outfielders)[direction]) do
            local share = dials.pull[i] / 2 * (1 - homerun)
            local h, l, r, t, m, d = expect(half, at, ball, position)
            hit, long, run, twin, moved, dropped = hit + share * h, long + share * l, run + share * r, twin + share * t, moved + share * m, dropped + share * d
        end
    end
    return { hit = homerun + hit, long = homerun + long, homerun = homerun, run = homerun + run, doublePlay = twin, moved = moved, error = dropped }
end

-- The chance of every possible result. Bunts are calculated separately.
return function(half, at)
    chances.measure(half, at)
    local p, pitches, bases = at.pitching, at.pitcher.pitches, half.ground
    local result = { hit = 0, long = 0, homerun = 0, run = 0, doublePlay = 0, moved = 0, error = 0, walk = 0, strikeout = 0, bunt = chances.bunting(half, at) }
    local brings = {}
    for i, ball in ipairs(balls) do brings[i] = expectAll(half, at, ball) end
    local breaking = chances.breakingShare(half, at)
    for i = 0, #pitches do
        local pitch = pitches[i]
        local share, row, weight = 1 - breaking, nil, 0
        if pitch then share, row, weight = breaking / #pitches, pitch.row, chances.bite(pitch, p) end
        local strikeout, walk = chances.outcomes(row, weight)
        walk = (1 - strikeout) * walk
        result.strikeout, result.walk = result.strikeout + share * strikeout, result.walk + share * walk
        if bases:count() == 3 then result.run = result.run + share * walk end
        local ground, high, low = chances.spread(at, row, weight)
        share = share * (1 - strikeout - walk) / (ground + chances.lines + high + low)
        for k, ball in ipairs(balls) do
            local often = share * (ball == balls.grounder and ground or ball == balls.popFly and high or ball == balls.longFly and low or ball.share)
            for name, chance in pairs(brings[k]) do result[name] = result[name] + often * chance end
        end
    end
    return result
end
