-- The decisions of a bench without a player: pitching changes, pinch hitters and orders.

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

-- The closer comes in for the last inning with a small lead, unless the current pitcher is better.
local function closer(half, team, pitcher, lead)
    if not (team.note.autoSub and team.note.forceSafe) or half.number < dials.innings or half.outs > 0 or lead < 1 or lead > dial.save or pitcher.PitcherTurn >= 4 then return end
    for _, member in ipairs(team:available()) do
        if member.isPitcher and member.PitcherTurn >= 4 then
            return chances.stuff(member, dial.anInning) > chances.stuff(pitcher, dial.anInning) and member or nil
        end
    end
end

-- Replaces a tired pitcher, and any fielder who ended up on the mound. If a player watches, she is asked about the pitcher.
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
    -- A pitcher with a clear lead in the last inning, or with a late shutout, may finish the game.
    if team.isPlayer and lead > dial.decided and pitcher.runsAllowed < dial.hitHard
        and (half.number >= dials.innings or half.number >= dial.late and half.offenceTeam.score == 0) then return end
    local border = note.autoSub and note.staminaBorder / 100 or dial.spent
    -- A pitcher who allows many runs is replaced at once, unless the player can be asked. Otherwise the player's settings decide
    -- for her team, and the other benches consider the pitcher's results.
    local patience = team.isPlayer and 0 or math.max(0, dial.late - half.number) -- a rival's ace stays at least until the player has met her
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

-- There must be a pitcher before the pitch, even if the player hasn't chosen one.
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

-- Whether the new pitcher would be so much better, until the end of the next inning, that the chances show it.
function bench.isBetter(pitcher, coming)
    return chances.stuff(coming, dial.anInning) > dial.reliever * chances.stuff(pitcher, dial.anInning)
end

-- Whether the team keeps its pitcher. For the player's team, the settings decide. A team that is behind in the last inning only
-- looks at the runs; rivals already do so one inning earlier.
local function pitchesOn(half, team, pitcher)
    if half.number >= dials.innings - (team.isPlayer and 0 or 1) and team.score < half.defenceTeam.score then return false end
    return pitcher:freshness() > (team.isPlayer and team.note.staminaBorder / 10000 + dial.anInning or dial.batsHerself)
end

-- Late in the match and not ahead, a player from the bench bats for a weak hitter. If a player watches, she decides this herself.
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

-- The teammate with whom she should change positions, if both know the new ones, and how much this improves the defense.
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

-- The best fielder on the bench for this position.
function bench.substitute(team, place)
    local best, most = nil, 0
    for _, member in ipairs(team:available()) do
        if not member.isPitcher and member:suitabilityAt(place) >= dial.canPlay and glove(member, place) > most then
            best, most = member, glove(member, place)
        end
    end
    return best
end

-- A pinch hitter or runner may not know her new position. She is only replaced by a better fielder.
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

-- The positions of the next half if a player came in for a batter or a runner. This doesn't change anything yet.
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

-- How important this at-bat is, by runners, inning and score.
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

-- A single run matters, there is a runner on first or second, and the batter isn't one of the best.
local function isTimeToBunt(half)
    local bases, gap, hitter = half.ground, half.offenceTeam.score - half.defenceTeam.score, half.atBatInfo.hitter
    if half.outs > 0 or bases.third or not (bases.first or bases.second) or gap < -1 or gap > 1 then return false end
    return hitter.position == 1 or hitter.battingOrder == 2 or hitter.battingOrder > 6
end

-- The orders that suit the moment, best first.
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

-- The first of them that is possible and leaves enough energy for later, and whether to use its stronger form.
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
    if tactic and tactics.give(half, team, tactic, isBoosted) and team.isPlayer then -- orders of the rival's bench aren't shown
        half.sim:logOrder(tactic, tactics.artistIds(half, team, tactic), before - team.cost)
    end
end

local function calls(team, value)
    return team.decides and not team.commanded and not team.isAsked and value >= (team.isAlone and dial.worthAlone or dial.worth)
end

-- The orders of teams without a player. They save energy for important moments, and if a player watches, her own team leaves all
-- of it to her. Benches only act in the greatest moments, so a player who orders well wins more often.
function bench.order(half, isPlayer)
    local value = weight(half)
    for _, team in ipairs({ half.offenceTeam, half.defenceTeam }) do
        if team.isPlayer == isPlayer and calls(team, value) then order(half, team, value) end
    end
end

-- The order that a bench would give at this moment, without giving it.
function bench.foreseeOrders(half, team)
    local value = weight(half)
    if half.sim.forced or not calls(team, value) then return {} end
    local tactic, isBoosted = choose(half, team, value)
    return tactic and tactics.try(half, team, tactic, isBoosted, {}) or {}
end

return bench
