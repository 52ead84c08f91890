-- Orders: which are possible at a moment, their prices and their effects.

local constants = require('constants')
local Skills = require('skills')
local dials = require('dials')
local chances = require('chances')

local strategy = constants.strategy
local tactics = {}

-- The levels of an order share a group.
local groups = {
    trustPlayers = 1000,
    contact = 2110, power = 2120, longLook = 2130, bunt = 2140, hitAndRun = 2150, liftDeep = 2160,
    steal = 2210, runHard = 2220,
    pitchToContact = 2310, overpower = 2320, curve = 2330, walk = 2350, pickOff = 2360,
    doublePlayDepth = 2410, infieldIn = 2420, playDeep = 2430, watchRunner = 2440,
    pinchHitter = 2510, pinchRunner = 2520, reliever = 2530, fielder = 2540,
    huddle = 2610, scratchNose = 2620,
}
tactics.groups = groups

-- Converts the start data to the form that displays read. Called once for each match.
function tactics.read(data)
    local list = {}
    for i, row in ipairs(data.tactics) do
        list[i] = {
            id = row.id, groupId = row.groupId, cost = row.cost, tidalCost = row.tidalCost, saved = row.saved or 0, tidalForce = row.tidalForce,
            timing = strategy.timing[row.timing], target = strategy.type[row.target], targetName = row.target,
            substitution = row.substitution, tidalEffectExit = row.tidalEffectExit,
            scouted = row.scouted or false, again = row.again or 1, timesSeen = 0, reason = '', effects = row.effects or {}, availableArtsCharacterIds = {}, tidalGain = 0,
        }
    end
    return list
end

-- The scouting notes lower the price of an order, but only for the team that has them.
function tactics.priceFor(team, tactic, boosted)
    return (boosted and tactic.tidalCost or tactic.cost) + (team.isPlayer and 0 or tactic.saved)
end

-- The momentum that an order adds for its side, in points of 100.
function tactics.lift(tactic)
    return tactic.tidalForce * dials.tide.order
end

local function hasPitcher(team, besides)
    for _, member in ipairs(team:available()) do
        if member ~= besides and member.isPitcher then return true end
    end
    return false
end

-- Whether the team will still have a pitcher for the next half after this substitution, if it has one now. If the pitcher was
-- pinch-hit for, the last one on the bench has to wait.
local function mayBat(half, team, leaving, coming)
    if half:isLast() or hasPitcher(team, coming) then return true end
    if coming.isPitcher then return team.order.fielders[1].isPitcher end
    return leaving.position ~= 1
end

-- The players who may come in, by the group of the substitution.
local mayEnter = {
    [groups.pinchHitter] = function(half, team, coming) return mayBat(half, team, half.atBatInfo.hitter, coming) end,
    [groups.pinchRunner] = function(half, team, coming)
        local bases = half.ground
        for _, base in ipairs({ 'first', 'second', 'third' }) do
            if bases[base] and mayBat(half, team, bases[base], coming) then return true end
        end
        return false
    end,
    [groups.reliever] = function(_, _, coming) return coming.isPitcher end,
    [groups.fielder] = function() return true end,
}

local function entrants(half, team, group)
    local list = {}
    for _, member in ipairs(team:available()) do
        if mayEnter[group](half, team, member) then list[#list + 1] = member end
    end
    return list
end

local function hasEntrant(group)
    return function(half, team) return entrants(half, team, group)[1] ~= nil end
end

-- A batter isn't walked if the next one is better.
local function isWorthWalking(half)
    local batters, current = half.offenceTeam.order.batters, half.offenceTeam.order.current
    local hitter, next = batters[current], batters[current % 9 + 1]
    return half.ground:count() < 3 and hitter:strengthAtBat() > next:strengthAtBat()
end

-- For each group: true for the side at bat, false for the side in the field, nil for both; and a function that checks whether the
-- moment is suitable.
local moments = {
    [groups.contact] = { true }, [groups.power] = { true }, [groups.longLook] = { true },
    [groups.bunt] = { true, function(half) return half.ground.third and half.outs < 2 or half.outs == 0 and half.ground:count() > 0 end }, -- an out is too expensive for one base
    [groups.hitAndRun] = { true, function(half) return half.outs < 2 and half.ground.first ~= nil end },
    [groups.liftDeep] = { true, function(half) return half.outs < 2 and half.ground.third ~= nil end },
    [groups.steal] = { true, function(half) return half.ground.first ~= nil and half.ground.second == nil end },
    [groups.runHard] = { true, function(half) return half.ground.second ~= nil or half.ground.third ~= nil and half.outs < 2 end },
    [groups.pitchToContact] = { false }, [groups.overpower] = { false }, [groups.curve] = { false },
    [groups.walk] = { false, isWorthWalking },
    [groups.pickOff] = { false, function(half) return half.ground.first ~= nil and half.ground.second == nil end }, -- a runner ahead keeps her from stealing
    [groups.doublePlayDepth] = { false, function(half) return half.outs < 2 and half.ground.first ~= nil end },
    [groups.infieldIn] = { false, function(half) return half.outs < 2 and half.ground.third ~= nil end },
    [groups.playDeep] = { false, function(half) return half.outs < 2 or not (half.ground.second or half.ground.third) end }, -- any single would bring her home
    [groups.watchRunner] = { false, function(half) return half.ground.first ~= nil and half.ground.second == nil end },
    [groups.pinchHitter] = { true, hasEntrant(groups.pinchHitter) }, [groups.pinchRunner] = { true, hasEntrant(groups.pinchRunner) },
    [groups.reliever] = { false, hasEntrant(groups.reliever) }, [groups.fielder] = { false, hasEntrant(groups.fielder) },
    [groups.huddle] = {}, [groups.scratchNose] = {},
}

-- Only one order for each target: batter, runners, pitcher, fielders, everybody.
local targetGroups = {
    hitter = 'batter', firstRunner = 'runner', secondRunner = 'runner', thirdRunner = 'runner', allRunner = 'runner',
    pitcher = 'pitcher', infielder = 'fielder', outfielder = 'fielder', defence = 'fielder', catcher = 'fielder', all = 'all',
}

function tactics.targetOf(tactic)
    return targetGroups[tactic.targetName]
end

function tactics.isOffered(half, team, tactic)
    if tactic.groupId == groups.trustPlayers then return team.isPlayer end
    if not half.atBatLoaded or half.change then return false end
    if tactic.timing == strategy.timing.beforeBaseSteal and half.batterNext then return false end
    if tactic.groupId == groups.scratchNose and team.hasScratched then return false end
    if not tactic.substitution and team.given[tactics.targetOf(tactic)] then return false end
    local moment = moments[tactic.groupId] or error('no moment is known for the orders of group ' .. tactic.groupId)
    return (moment[1] == nil or moment[1] == (team == half.offenceTeam)) and (not moment[2] or moment[2](half, team))
end

-- In a lesson, only its own orders are possible, or none.
function tactics.isPartOf(lesson, tactic)
    if not lesson or tactic.groupId == groups.trustPlayers then return true end
    for _, id in ipairs(lesson.tactics) do
        if id == tactic.id then return true end
    end
    return false
end

-- The momentum tier that the stronger form needs. It is higher at bat than in the field.
function tactics.tierToBoost(half, team)
    return team == half.offenceTeam and 2 or 1
end

function tactics.canBoost(half, team)
    return team.tide.tier >= tactics.tierToBoost(half, team)
end

-- The fields for the effects by target. Batters and pitcher of the same side are never in play together, so they share one.
local places = {
    infielder = { 'infield' }, outfielder = { 'outfield' }, catcher = { 'pitch' }, defence = { 'infield', 'outfield', 'pitch' },
    all = { 'bat', 'run', 'pitch', 'infield', 'outfield' }, hitter = { 'bat' }, pitcher = { 'pitch' },
    firstRunner = { 'run' }, allRunner = { 'run' },
}
local gloves = { Defence = true, CatchProbability = true, ErrorProbability = true }

function tactics.bring(team, target, attribute, value)
    local orders, list = team.orders, places[target]
    for i = 1, #list do
        local place = list[i]
        -- Effects on the play itself apply in every direction of the ball.
        if (place == 'infield' or place == 'outfield') and not gloves[attribute] then place = 'pitch' end
        orders[place] = orders[place] or {}
        orders[place][attribute] = (orders[place][attribute] or 0) + value
    end
end

function tactics.artsOf(members, team, group)
    local found = {}
    for _, art in ipairs(team.arts) do
        if art.groupId == group then
            for _, member in ipairs(members) do
                if member.characterId == art.characterId then found[#found + 1] = art end
            end
        end
    end
    return found
end

-- The girls whose arts can be added to an order, each only once. For a substitution, it is the girl who comes in.
function tactics.artistIds(half, team, tactic)
    local ids, members = {}, tactic.substitution and entrants(half, team, tactic.groupId) or team.order.batters
    for _, art in ipairs(tactics.artsOf(members, team, tactic.groupId)) do
        if ids[#ids] ~= art.characterId then ids[#ids + 1] = art.characterId end
    end
    return ids
end

local special = {
    StealTry = function(team) team.orders.steal = true end,
    PickOffSuccess = function(team, _, value, insight) team.orders.pickOff = math.min(value / 1000 * insight, dials.pickOff) end,
    IntentionalWalk = function(_, half) half.atBatInfo.intentionalWalkFlag = true end,
}

local function memberOf(team, id)
    for _, member in ipairs(team.order.characters) do
        if member.id == id then return member end
    end
end

-- The players who leave and come in, if both are allowed.
local function substitutes(half, team, tactic, ids)
    local leaving, coming
    if tactic.targetName == 'hitter' then
        leaving, coming = half.atBatInfo.hitter, memberOf(team, ids[1])
    elseif tactic.targetName == 'pitcher' then
        leaving, coming = half.atBatInfo.pitcher, memberOf(team, ids[1])
    else
        leaving, coming = memberOf(team, ids[1]), memberOf(team, ids[2])
    end
    if not leaving or not coming or coming.appearance or leaving.position == 0 then return end
    -- Only pitchers can come in as the pitcher.
    if team == half.offenceTeam then
        if not mayBat(half, team, leaving, coming) then return end
    elseif leaving.position == 1 and not coming.isPitcher then
        return
    end
    if tactic.targetName == 'allRunner' then
        local bases = half.ground
        if leaving ~= bases.first and leaving ~= bases.second and leaving ~= bases.third then return end
    end
    return leaving, coming
end

-- A player who has just come in is at her best for this half, and adds her art.
function tactics.welcome(half, team, tactic, coming)
    coming.welcome, coming.welcomeHalf = {}, half
    for _, effect in ipairs(tactic.effects) do coming.welcome[effect.attribute] = effect.value end
    for _, art in ipairs(tactics.artsOf({ coming }, team, tactic.groupId)) do
        coming.welcome[art.attribute] = (coming.welcome[art.attribute] or 0) + art.value
    end
end

local function substitute(half, team, tactic, leaving, coming)
    local at = half.atBatInfo
    team:replace(leaving, coming)
    if team == half.offenceTeam then team.newcomers[#team.newcomers + 1] = coming end
    half.ground:replace(leaving, coming)
    if at.hitter == leaving then at.hitter, team.order.position.pinchHitter = coming, coming end
    if at.pitcher == leaving then half:takeMound(coming) end
    coming.chargedTo, coming.reachedOnError = leaving.chargedTo, leaving.reachedOnError
    tactics.welcome(half, team, tactic, coming)
    Skills.rollAll(coming.sets)
    half:look()
end

-- The pitches after an order: the share of breaking balls, their speed, and how much more they tire her.
local thrown = {
    [groups.pitchToContact] = { breaking = nil, pace = 0.96, effort = 1 }, [groups.overpower] = { breaking = 0, pace = 1.03, effort = dials.stamina.allOut }, [groups.curve] = { breaking = 1, pace = 1, effort = 1 },
}

local suits = {}
for name, powers in pairs(dials.suits) do suits[groups[name]] = powers end

-- The scouting notes recommend the order, and the rivals haven't seen it yet.
function tactics.isAdvised(team, tactic)
    return tactic.scouted and team.isPlayer and team.surprises == 0
end

-- How much better the order works against these rivals. This decreases each time they have seen it.
local function insightOf(team, tactic)
    return tactic.scouted and team.isPlayer and 1 + (dials.scouted - 1) * dials.seen ^ team.surprises or 1
end

local function timesShown(team, tactic)
    local last = team.seen[tactics.targetOf(tactic)]
    return last and last.group == tactic.groupId and last.times or 0
end

-- How often the rivals have seen the order, if that makes it weaker.
function tactics.timesSeen(team, tactic)
    return tactic.scouted and team.surprises or timesShown(team, tactic)
end

-- The rivals learn from the orders for a batter. They expect each again until its target gets another.
function tactics.show(team)
    for target, tactic in pairs(team.given) do
        if not team.idle[tactic.groupId] then -- orders that had no effect teach them nothing
            if tactic.scouted then team.surprises = team.surprises + 1 end
            team.seen[target] = { group = tactic.groupId, times = timesShown(team, tactic) + 1 }
        end
    end
end

-- The player's rivals expect a repeated order, and correct the weakness that the notes mention.
local function habitOf(team, tactic)
    return team.isPlayer and (tactic.scouted and tactic.again or dials.again) ^ tactics.timesSeen(team, tactic) or 1
end

-- The reasons for an order: the batter, her power against this pitcher, the pitcher's control or her tiredness. Overpowering has
-- none, because its card has to say that it tires the pitcher.
local reasons = {
    [groups.contact] = { 'Batter' }, [groups.power] = { 'Batter', 'Power' }, [groups.hitAndRun] = { 'Batter' },
    [groups.longLook] = { nil, nil, 'WildPitcher', 'TiredPitcher' },
    [groups.pitchToContact] = { 'Slugger', nil, 'Control' },
    [groups.curve] = { 'BigSwing', nil, nil, 'TiredArm' },
    [groups.doublePlayDepth] = { 'ContactHitter' }, [groups.playDeep] = { 'Slugger' },
}

-- How much each of these reasons counts.
local function fits(at, powers)
    local hitter, pitcher = at.hitter, at.pitcher
    local touch = pitcher.control * pitcher.fitOnMound / (dials.speed.factor * (pitcher.speed - dials.speed.least) ^ 2)
    local drive = powers.drive and hitter.power / dials.slugger / chances.stuff(pitcher) / math.sqrt(dials.speed.factor) or 1
    return (hitter.power / hitter.meet / dials.slugger) ^ (powers.slugger or 0), drive ^ (powers.drive or 0), touch ^ (powers.touch or 0), chances.steadiness(pitcher) ^ (powers.freshness or 0)
end

-- The main reason why the order works better than usual. Empty if there is no clear one.
function tactics.reasonFor(half, tactic)
    local powers = suits[tactic.groupId]
    if not powers then return '' end
    local batter, drive, touch, freshness = fits(half.atBatInfo, powers)
    if batter < 1 then drive = math.min(drive, 1) end -- her power isn't convincing as a reason if her contact is better
    local most = math.max(batter, drive, touch, freshness)
    if batter * drive * touch * freshness < dials.suitsClearly then return '' end
    return (reasons[tactic.groupId] or {})[most == batter and 1 or most == drive and 2 or most == touch and 3 or 4] or ''
end

-- How well an order suits the current pitcher, batter and bases, and the player's rivals.
local function fitness(half, team, tactic)
    local bases, powers, insight = half.ground, suits[tactic.groupId], insightOf(team, tactic)
    local habit = habitOf(team, tactic)
    if not powers then return habit, insight end
    local batter, drive, touch, freshness = fits(half.atBatInfo, powers)
    local fit = batter * drive * touch * freshness
    fit = math.max(tactics.isAdvised(team, tactic) and dials.suitsScouted or powers.least or dials.suitsLeast, math.min(fit, powers.most or dials.suitsMost)) * (powers.runner or 1) ^ bases:count() * habit
    if bases.second or bases.third then fit = fit * (powers.scoring or 1) end
    return half.number >= dials.innings and fit * (powers.last or 1) or fit, insight
end

-- The gain of an order depends on its form and on how well it suits the players. Its price in the field doesn't rise with these.
-- If the scouting notes recommend it, it gains more and costs less.
local function force(effect, boosted, fitness, insight)
    if effect.value == effect.tidalValue then return effect.value / insight end
    local value, strength = boosted and effect.tidalValue or effect.value, dials.orders * fitness * insight
    return value > 0 and value * strength or 100 * (1 + value / 100) ^ strength - 100 -- never less than nothing
end

local function command(half, team, tactic, boosted, fitness, insight)
    team.given[tactics.targetOf(tactic)] = tactic
    for _, effect in ipairs(tactic.effects) do
        local value = boosted and effect.tidalValue or effect.value
        if special[effect.attribute] then
            special[effect.attribute](team, half, value, insight)
        elseif effect.attribute == 'StealSuccess' and team == half.defenceTeam then
            -- The pitcher watches the runner until the next batter is at the plate.
            team.watch, team.watchedHalf, team.watchedUntil = value, half, half.batters + 1
        else
            tactics.bring(team, tactic.targetName, effect.attribute, force(effect, boosted, fitness, insight))
        end
    end
    if tactic.groupId == groups.bunt then team.orders.bunt = true end
    if tactic.groupId == groups.scratchNose then team.hasScratched = true end
    team.orders.thrown = thrown[tactic.groupId] or team.orders.thrown
    team.orders.boosted = team.orders.boosted or boosted
    for _, art in ipairs(tactics.artsOf(team.order.batters, team, tactic.groupId)) do
        tactics.bring(team, tactic.targetName, art.attribute, art.value)
    end
end

-- Rivals who haven't seen any order yet.
local unseen = { isPlayer = true, surprises = 0, seen = {} }

-- A side's orders plus one that is only being considered. Substitutions change the at-bat instead.
function tactics.try(half, team, tactic, boosted, orders, asNew)
    local trial = { orders = {}, given = {}, order = team.order, arts = team.arts, watch = nil }
    for place, effects in pairs(orders or team.orders) do
        if type(effects) == 'table' then
            trial.orders[place] = {}
            for attribute, value in pairs(effects) do trial.orders[place][attribute] = value end
        else
            trial.orders[place] = effects
        end
    end
    if not tactic.substitution then
        command({ atBatInfo = {}, batters = half.batters, defenceTeam = team == half.defenceTeam and trial }, trial, tactic, boosted, fitness(half, asNew and team.isPlayer and unseen or team, tactic))
    end
    trial.orders.watch = trial.watch or trial.orders.watch
    return trial.orders
end

-- Gives an order. Does nothing if it isn't possible or the energy isn't enough.
function tactics.give(half, team, tactic, boosted, ids)
    local cost = tactics.priceFor(team, tactic, boosted)
    if cost > team.cost or not tactics.isOffered(half, team, tactic) then return false end
    if boosted and not (tactic.tidalEffectExit and tactics.canBoost(half, team)) then return false end
    if tactic.groupId == groups.trustPlayers then
        -- Given a second time, this order tells the team to leave its energy to the player.
        local isNew = not (team.decides and team.commanded)
        team.decides, team.commanded = true, team.commanded or team.decides
        return isNew
    end
    if tactic.substitution then
        local leaving, coming = substitutes(half, team, tactic, ids or {})
        if not leaving then return false end
        substitute(half, team, tactic, leaving, coming)
        if tactic.groupId == groups.reliever then team.relief = nil end
    else
        command(half, team, tactic, boosted, fitness(half, team, tactic))
    end
    team.cost = team.cost - cost
    team.tide:order(tactics.lift(tactic))
    half:weigh()
    return true
end

return tactics
