-- The bench that decides for itself: who pitches on, who bats instead, and which orders it gives.

local dials = require('dials')
local Skills = require('skills')
local chances = require('chances')
local tactics = require('tactics')

local bench, dial, groups = {}, dials.bench, tactics.groups

function bench.reliever(team, half, lead, isUrgent)
    local best, bestValue, left = nil, 0, 0
    for _, member in ipairs(team:available()) do
        if member.isPitcher and (member.PitcherTurn ~= 0 or isUrgent or team.note.pickUnregisteredPitcher) then
            left = left + 1
            local value = chances.stuff(member, 0) ^ 2
            local closes = member.PitcherTurn >= 4
            if closes and half.number < dials.innings and not (half.number >= dial.late and lead > 0) then value = value * dial.closerTooEarly end
            if member.PitcherTurn == 0 then value = value * dial.unregistered end
            if value > bestValue then best, bestValue = member, value end
        end
    end
    return best, left
end

-- The closer, for the last inning with a small lead. Whoever pitches better than she would stays.
local function closer(half, team, pitcher, lead)
    if not (team.note.autoSub and team.note.forceSafe) or half.number < dials.innings or half.outs > 0 or lead < 1 or lead > dial.save or pitcher.PitcherTurn >= 4 then return end
    for _, member in ipairs(team:available()) do
        if member.isPitcher and member.PitcherTurn >= 4 then
            return chances.stuff(member, dial.anInning) > chances.stuff(pitcher, dial.anInning) and member or nil
        end
    end
end

-- Relieves a tired pitcher, and every fielder who has come to stand on the mound. A skipper who is there is asked about the first.
function bench.relieve(half)
    local team, pitcher = half.defenceTeam, half.defenceTeam.order.fielders[1]
    local note, left, lead = team.note, 100 - 100 * pitcher.pitched / pitcher.capacity, team.score - half.offenceTeam.score
    team.relief = nil
    if not pitcher.isPitcher then
        local coming, left = bench.reliever(team, half, lead, true)
        if coming and team.isAsked and left > 1 then team.relief = coming
        elseif coming then team:replace(pitcher, coming) end
        return
    end
    -- Nobody takes a clear lead out of her hands in the last inning, nor late a shutout.
    if team.isPlayer and lead > dial.decided and pitcher.runsAllowed < dial.hitHard
        and (half.number >= dials.innings or half.number >= dial.late and half.offenceTeam.score == 0) then return end
    local border = note.autoSub and note.staminaBorder / 100 or dial.spent
    -- Who is hit hard leaves at once, unless somebody is there to be asked. Else the player has said when, and others look at how she does.
    local patience = team.isPlayer and 0 or math.max(0, dial.late - half.number) -- a rival's ace isn't gone before one has met her
    if pitcher.runsAllowed >= dial.hitHard + patience and not team.isAsked then border = 100
    elseif half.offenceTeam.score == 0 and not team.isPlayer then border = border * dial.shutOut end
    if not note.autoSub and not team.isAsked and not team.isAlone or left > border and half.number < dials.innings then return end
    local coming = closer(half, team, pitcher, lead)
    if not coming and left <= border then
        local others
        coming, others = bench.reliever(team, half, lead)
        if others < 2 and half.number < dial.late and left > dial.spent then return end
    end
    if not coming then return end
    if team.isAsked then team.relief = coming else team:replace(pitcher, coming) end
end

-- Before the pitch somebody has to stand on the mound, also when the skipper has called nobody.
function bench.fillMound(half)
    local team, fielder = half.defenceTeam, half.atBatInfo.pitcher
    local coming = team.relief
    if not coming or fielder.isPitcher then return end
    team.relief = nil
    team:replace(fielder, coming)
    half:takeMound(coming)
    Skills.rollAll(coming.sets)
    half:look()
    half:weigh()
end

-- Whether who waits would do so much better than who stands there, through the next inning, that the odds show it.
function bench.isBetter(pitcher, coming)
    return chances.stuff(coming, dial.anInning) > dial.reliever * chances.stuff(pitcher, dial.anInning)
end

-- Whether the team still wants her on the mound. The player has said how long; behind in the last inning only runs count,
-- and for the others already in the one before.
local function pitchesOn(half, team, pitcher)
    if half.number >= dials.innings - (team.isPlayer and 0 or 1) and team.score < half.defenceTeam.score then return false end
    return pitcher:freshness() > (team.isPlayer and team.note.staminaBorder / 10000 + dial.anInning or dial.batsHerself)
end

-- Late and not ahead, somebody from the bench bats for a weak hitter. A skipper who is there calls her herself.
function bench.pinchHitter(half)
    local team, order = half.offenceTeam, half.offenceTeam.order
    if half.number < dial.late or not team.decides or team.commanded or not team.note.autoSub or team.score > half.defenceTeam.score + 1 then return end
    local hitter, best, bestValue = order.batters[order.next], nil, 0
    local isPitcher, pitchers = hitter.position == 1, 0
    for _, member in ipairs(team:available()) do
        if member.isPitcher then
            pitchers = pitchers + 1
        else
            local value = member:strengthAtBat()
            if (isPitcher or member:suitabilityAt(hitter.position) >= dial.canPlay) and value > bestValue then best, bestValue = member, value end
        end
    end
    if not best or isPitcher and (pitchers == 0 or pitchesOn(half, team, hitter)) then return end
    return bestValue > dial.pinchHitter * hitter:strengthAtBat() and best or nil
end

function bench.pinchHit(half)
    local team, coming = half.offenceTeam, bench.pinchHitter(half)
    if not coming then return end
    team:replace(team.order.batters[team.order.next], coming)
    team.order.position.pinchHitter = coming
end

local function glove(member, position)
    return member.defence * dials.suitability[member:suitabilityAt(position)]
end

-- The teammate who gains most by changing places with her, when both then know theirs so well, and how much.
local function partner(team, fielder, least)
    local place, best, most = fielder.position, nil, 0
    for position = 2, 9 do
        local other = team.order.fielders[position]
        if other:suitabilityAt(place) >= least and fielder:suitabilityAt(position) >= least then
            local gain = glove(other, place) + glove(fielder, position) - glove(other, position) - glove(fielder, place)
            if gain > most then best, most = other, gain end
        end
    end
    return best, most
end

function bench.knows(fielder)
    return fielder:suitabilityAt(fielder.position) >= dial.canPlay
end

-- Who on the bench fields best there.
function bench.substitute(team, place)
    local best, most = nil, 0
    for _, member in ipairs(team:available()) do
        if not member.isPitcher and member:suitabilityAt(place) >= dial.canPlay and glove(member, place) > most then
            best, most = member, glove(member, place)
        end
    end
    return best
end

-- Who has come in to bat or run may not know the position of whom she came for. She only leaves for somebody who fields better.
function bench.arrange(team)
    for _, fielder in ipairs(team.newcomers) do
        local position = fielder.position
        if position > 1 and not bench.knows(fielder) then
            local other, gain = partner(team, fielder, dial.canPlay)
            if not other then
                other, gain = partner(team, fielder, 0)
                local coming = bench.substitute(team, position)
                if coming and glove(coming, position) > glove(fielder, position) + gain then other = coming end
            end
            if other and other.position > 0 then team:swap(fielder, other)
            elseif other then team:replace(fielder, other) end
        end
    end
    team.newcomers = {}
end

-- The team as it would stand in the field in the next half, had somebody come in for a teammate at bat or on base. Nobody moves yet.
function bench.foresee(team, leaving, coming)
    local twins = {}
    local function twin(member)
        twins[member] = twins[member] or setmetatable({ real = member, sets = member.sets or {} }, { __index = member })
        return twins[member]
    end
    local function twinsOf(members)
        local list = {}
        for i, member in ipairs(members) do list[i] = twin(member) end
        return list
    end
    local order = team.order
    local next = setmetatable({
        gather = function() end,
        newcomers = twinsOf(team.newcomers),
        order = { batters = twinsOf(order.batters), fielders = twinsOf(order.fielders), position = { benches = twinsOf(order.position.benches) } },
    }, { __index = team })
    next:replace(twin(leaving), twin(coming))
    next.newcomers[#next.newcomers + 1] = twin(coming)
    bench.arrange(next)
    return next
end

-- How much hangs on this at-bat: runners, the inning, a close score.
local function weight(half)
    local bases, gap = half.ground, half.offenceTeam.score - half.defenceTeam.score
    if gap > dial.decided or gap < -dial.decided then return 0 end
    local value = half.number >= dial.late and 1 or 0
    if gap <= 1 and gap >= -1 then value = value + 1 end
    if bases.first then value = value + 1 end
    if bases.second then value = value + 2 end
    if bases.third then value = value + 2 end
    return value
end

-- One run counts, somebody waits on first or second, and the batter is none of the best.
local function isTimeToBunt(half)
    local bases, gap, hitter = half.ground, half.offenceTeam.score - half.defenceTeam.score, half.atBatInfo.hitter
    if half.outs > 0 or bases.third or not (bases.first or bases.second) or gap < -1 or gap > 1 then return false end
    return hitter.position == 1 or hitter.battingOrder == 2 or hitter.battingOrder > 6
end

-- What suits the moment, best first.
local function wishes(half, team)
    local bases, outs = half.ground, half.outs
    if team == half.offenceTeam then
        if isTimeToBunt(half) then return groups.bunt, groups.hitAndRun end
        if bases.third and outs < 2 then return groups.liftDeep, groups.contact end
        if bases.second or bases.third then return groups.contact, groups.runHard end
        if bases.first and outs < 2 then return groups.hitAndRun, groups.power end
        return groups.power, groups.longLook
    end
    if bases.third and outs < 2 then return groups.infieldIn, groups.curve end
    if bases.first and outs < 2 then return groups.doublePlayDepth, groups.curve end
    return groups.curve, groups.pitchToContact
end

local function isWithin(half, team, tactic, reserve)
    return tactic and team.cost - tactics.priceFor(team, tactic) >= reserve and tactics.isOffered(half, team, tactic)
end

-- The first wish that is offered and leaves enough for later, and whether in its boosted form.
local function choose(half, team, value)
    local first, second = wishes(half, team)
    local reserve, tacticOf = (5 - value) * 2, half.sim.tacticOf
    if half.number >= 8 then reserve = reserve / 3 end
    if team.isPlayer and not team.isAlone then reserve = math.max(reserve, dial.leaves) end
    local tactic = isWithin(half, team, tacticOf[first], reserve) and tacticOf[first] or isWithin(half, team, tacticOf[second], reserve) and tacticOf[second]
    if tactic then return tactic, tactic.tidalEffectExit and tactics.canBoost(half, team) and team.cost - tactics.priceFor(team, tactic, true) >= reserve end
end

local function order(half, team, value)
    local tactic, isBoosted = choose(half, team, value)
    local before = team.cost
    if tactic and tactics.give(half, team, tactic, isBoosted) and team.isPlayer then -- nobody shows what the rival's bench can do
        half.sim:logOrder(tactic, tactics.artistIds(half, team, tactic), before - team.cost)
    end
end

local function calls(team, value)
    return team.decides and not team.commanded and not team.isAsked and value >= (team.isAlone and dial.worthAlone or dial.worth)
end

-- Orders of the sides that decide for themselves. They save their strength for what matters, and all of it for a skipper who is there.
-- Either only sees the great moments: a match is won more often by a skipper who orders well.
function bench.order(half, isPlayer)
    local value = weight(half)
    for _, team in ipairs({ half.offenceTeam, half.defenceTeam }) do
        if team.isPlayer == isPlayer and calls(team, value) then order(half, team, value) end
    end
end

-- What a bench would order in this moment. Nothing is given.
function bench.foreseeOrders(half, team)
    local value = weight(half)
    if half.sim.forced or not calls(team, value) then return {} end
    local tactic, isBoosted = choose(half, team, value)
    return tactic and tactics.try(half, team, tactic, isBoosted, {}) or {}
end

return bench
