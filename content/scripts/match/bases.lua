-- The runners of a half-inning and their moves. A runner who leaves the bases without being out has scored.

local odds = require('odds')
local dials = require('dials')
local book = require('book')

local Bases = {}
Bases.__index = Bases

function Bases.new(half)
    return setmetatable({ half = half, first = nil, second = nil, third = nil }, Bases)
end

-- The runner on first, or nil.
function Bases:First() return self.first end
function Bases:Second() return self.second end
function Bases:Third() return self.third end

function Bases:count()
    return (self.first and 1 or 0) + (self.second and 1 or 0) + (self.third and 1 or 0)
end

function Bases:replace(leaving, coming)
    if self.first == leaving then self.first = coming end
    if self.second == leaving then self.second = coming end
    if self.third == leaving then self.third = coming end
end

-- The chance that a runner takes an additional base. It compares her speed with the fielder's defense.
function Bases.daring(duel, runner, chance)
    local dial, r = dials.advance, runner.team.half:effects(runner, 'run')
    local factor = (runner.agility * r.Agility / duel.glove) ^ dial.legs * duel.advance * r.AdvanceBaseCount
    if duel.outs == 2 then factor = factor * dial.twoOut end
    return odds.times(chance, factor)
end

local function dares(duel, runner, chance)
    return Rand.next() < Bases.daring(duel, runner, chance)
end

-- A walk only moves the runners who are forced to go.
function Bases:walk(batter)
    local first, second, third = self.first, self.second, self.third
    self.first = batter
    if first then
        self.second = first
        if second then
            self.third = second
            if third then book.run(self.half, third) end
        end
    end
end

-- All runners advance by one base.
function Bases:oneEach(batter)
    local third = self.third
    self.third, self.second, self.first = self.second, self.first, batter
    if third then book.run(self.half, third) end
end

function Bases:single(batter, duel)
    local half, first, second, third = self.half, self.first, self.second, self.third
    self.first, self.second, self.third = batter, nil, nil
    if third then book.run(half, third) end
    if second then
        if half:needsRun() and dares(duel, second, dials.advance.secondOnSingle) then book.run(half, second) else self.third = second end
    end
    if first then
        if not self.third and half:needsRun() and dares(duel, first, dials.advance.firstOnSingle) then self.third = first else self.second = first end
    end
end

function Bases:double(batter, duel)
    local half, first, second, third = self.half, self.first, self.second, self.third
    self.first, self.second, self.third = nil, batter, nil
    if third then book.run(half, third) end
    if second then book.run(half, second) end
    if first then
        if half:needsRun() and dares(duel, first, dials.advance.firstOnDouble) then book.run(half, first) else self.third = first end
    end
end

function Bases:clear()
    local half, first, second, third = self.half, self.first, self.second, self.third
    self.first, self.second, self.third = nil, nil, nil
    if third then book.run(half, third) end
    if second then book.run(half, second) end
    if first then book.run(half, first) end
end

-- The lead runner is forced out, and the batter is safe at first. A runner on third may score meanwhile.
function Bases:forceOut(batter, duel)
    local first, second, third = self.first, self.second, self.third
    self.first = batter
    if second then
        self.second, self.third = first, third and second
    elseif third and duel and dares(duel, third, dials.advance.thirdOnGrounder) then
        self.third = nil
        book.run(self.half, third)
    end
end

-- The runner from third starts with the pitch and is out at home. All others advance.
function Bases:outAtHome(batter)
    self.third, self.second, self.first = self.second, self.first, batter
end

-- The batter and the runner from first are out. Unless that ends the half, the others advance by one base.
function Bases:doublePlay()
    local half, second, third = self.half, self.second, self.third
    self.first = nil
    if half.outs > 0 then return end
    self.second, self.third = nil, second
    if third then book.run(half, third) end
end

-- The runner on third scores after a caught fly. The throw goes home, and from right field it is also far to third base.
function Bases:tagUp(duel, fielder)
    local second = self.second
    self.third = nil
    if second and dares(duel, second, dials.advance.secondOnFly[fielder]) then self.third, self.second = second, nil end
end

-- The batter is out at first. Forced runners have to go, and the others may try. From second this is easier when the ball goes to
-- the right side.
function Bases:grounder(duel, fielder)
    local first, second, third = self.first, self.second, self.third
    if third and (first and second or dares(duel, third, dials.advance.thirdOnGrounder)) then
        self.third = nil
        book.run(self.half, third)
    end
    if second and not self.third and (first or dares(duel, second, dials.advance.secondOnGrounder[fielder])) then
        self.third, self.second = second, nil
    end
    if first and not self.second then self.second, self.first = first, nil end
end

return Bases
