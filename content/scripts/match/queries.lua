-- Answers the questions of displays, and only calculates what they ask for. Nothing here changes the match or draws a random
-- number.

local Bases = require('bases')
local Character = require('character')
local Order = require('team').Order
local Skills = require('skills')
local chances = require('chances')
local outlook = require('outlook')
local running = require('running')
local constants = require('constants')
local dials = require('dials')
local tactics = require('tactics')
local bench = require('bench')

local phase = Skills.places.phase

-- Her role in the current at-bat.
local function roleOf(member)
    local half = member.team.half
    if not half then return end
    if member.role then return member.role, half end -- a player who would come in
    local at, bases = half.atBatInfo, half.ground
    if member == at.hitter then return 'bat', half end
    if member == at.pitcher then return 'pitch', half end
    if member == bases.first or member == bases.second or member == bases.third then return 'run', half end
    if member.team == half.defenceTeam and member.position > 0 then return 'field', half end
end

local idle = Skills.bring({})

local function effects(member)
    local role, half = roleOf(member)
    return role and half:effects(member, role) or idle
end

-- The skills that occur in the lists of ids, as often as they occur there.
local function among(skills, ...)
    local found = {}
    for _, skill in ipairs(skills) do
        for _, ids in ipairs({ ... }) do
            for _, id in ipairs(ids) do
                if skill.id == id then found[#found + 1] = skill end
            end
        end
    end
    return found
end

-- Her skills that are active now, including those for the whole team.
local function firing(member)
    local role, half = roleOf(member)
    return role and among(member.skills, half:effects(member, role).ids, member.team.inForce.ids) or {}
end

-- The captain's team skills that are active now.
local function leading(order)
    return order.captain and among(order.captainSkills, order.captain.team.inForce.ids) or {}
end

local function idsOf(skills)
    local ids = {}
    for i, skill in ipairs(skills) do ids[i] = skill.id end
    return ids
end

function Order:triggeredCaptainSkill()
    return idsOf(leading(self))
end

-- The effect of the skills in a list on one player, in any situation.
local function sumOf(list)
    local sums = {}
    for _, information in ipairs(list or {}) do
        local known = information.sourceCharacter.skillEffects[information.skill.id]
        for _, effects in ipairs({ known and known.own or {}, known and known.forAll or {} }) do
            for _, effect in ipairs(effects) do sums[effect.attribute] = (sums[effect.attribute] or 0) + effect.value end
        end
    end
    return sums
end

local function information(source, skill)
    local result = { sourceCharacter = source, ally = true, skill = skill }
    skill.HasAttribute = function(_, name) return sumOf({ result })[name] ~= nil end
    local known = source.skillEffects[skill.id]
    skill.waitsForTiredness = known ~= nil and known.own[1] ~= nil and known.own[1].trigger == 'pitch.tired'
    return result
end

local fields = {
    Meet = 'meet', Power = 'power', Agility = 'agility', Defence = 'defence', Stamina = 'endurance', Control = 'control',
}

-- Her value without skills and orders.
local function own(member, name)
    return member[fields[name]] * (name == 'Control' and chances.steadiness(member) or 1)
end

-- Orders end with their batter, though the team keeps them until the next one comes to the plate.
local function lastingEffects(member)
    local team = member.team
    if not team.half or team.half.atBatLoaded then return effects(member) end
    local orders = team.orders
    team.orders = {}
    local result = effects(member)
    team.orders = orders
    return result
end

local function status(name)
    return function(member) return own(member, name) * lastingEffects(member)[name] end
end

local answers = {
    Meet = status('Meet'), Power = status('Power'), Agility = status('Agility'), Defence = status('Defence'), Stamina = status('Stamina'),
    Control = status('Control'), Own = function(member, name) return member[fields[name]] end,
    BallSpeed = function(member) return chances.speed(member, effects(member)) end,
    triggeredSkill = function(member) return idsOf(firing(member)) end,
    activeSkills = firing,
    passiveSkills = function() return {} end,
    skillStatusCorrection = function(member)
        local now = effects(member)
        return { Get = function(_, attribute, default) return default + Skills.sum(now, attribute) end }
    end,
    PercentageOfStamina = function(member) return member:freshness() * 100 end,
    FreshInnings = function(member) return math.max(0, member:freshness() - dials.stamina.tired) * member.capacity / dials.stamina.anInning end,
    -- What she has lost through tiredness: km/h, and percent of her control.
    LostSpeed = function(member) return chances.slowness(member) end,
    LostControl = function(member) return 100 * (1 - chances.steadiness(member)) end,
    -- She isn't trained for her current role as a pitcher. This is true for most starters in relief.
    IsWeakInHerJob = function(member) return member.fitOnMound < dials.suitability[2] end,
    -- Whether the team's skills change this value now.
    HasTeamSkill = function(member, name)
        for _, id in ipairs(member.team.inForce.ids) do
            for _, own in ipairs(member.team.skills) do
                if id == own and information(member, { id = id }).skill:HasAttribute(name) then return true end
            end
        end
        return false
    end,
    -- Includes the effects of her teammates' skills.
    GetAllAffectedSkillInformations = function(member)
        local order, list = member.team.order, {}
        for _, other in ipairs(order.characters) do
            for _, skill in ipairs(other.position > 0 and firing(other) or {}) do
                if other == member or member.skillEffects[skill.id].forAll then list[#list + 1] = information(other, skill) end
            end
        end
        for _, skill in ipairs(leading(order)) do list[#list + 1] = information(order.captain, skill) end
        return list
    end,
}
for name, answer in pairs(answers) do Character[name] = answer end

-- The current effects on her, limited to the skills in the list.
local function only(member, list)
    local role, half = roleOf(member)
    if not role or not list then return effects(member) end
    local listed, lacking = {}, {}
    for _, information in ipairs(list) do
        local source = information.sourceCharacter
        listed[source] = listed[source] or {}
        listed[source][information.skill.id] = true
    end
    for _, information in ipairs(member:GetAllAffectedSkillInformations()) do
        local source, id = information.sourceCharacter, information.skill.id
        local ids, known = listed[source] or {}, source.skillEffects[id]
        if known and not ids[id] then
            if source == member then Skills.addNow(lacking, known.own, role, half.moment, false) end
            if known.forAll then Skills.addNow(lacking, known.forAll, 'team', half.moment, member.team == half.defenceTeam) end
        end
        ids[id] = true
        listed[source] = ids
    end
    return Skills.less(effects(member), lacking)
end

function GetStatusWithAffectedSkillInformations(character, name, list)
    local effects = only(character, list)
    if name == 'BallSpeed' then return chances.speed(character, effects) end
    return fields[name] and own(character, name) * effects[name] or 0
end

-- The side's orders plus one, for the chances in the grid. With `asNew`, the order has the effect it had before the rivals saw
-- it.
function GetInstantTacticEffect(id, tidal, _, others, asNew)
    local match = LatestMatch()
    local tactic = match:findTactic(id)
    return tactic and tactics.try(match.currentInning, match:PlayerTeam(), tactic, tidal, others, asNew) or others
end

-- Her defense at another position.
local function gloveAt(member, position)
    return member.defence * dials.suitability[member:suitabilityAt(position)]
end

-- The position at which she would help most, except catcher.
local function placeFor(team, coming)
    local best, bestGain = 3, 0
    for position = 3, 9 do
        local gain = gloveAt(coming, position) / team.order.fielders[position].glove
        if gain > bestGain then best, bestGain = position, gain end
    end
    return best
end

-- The situation and the team as they would be with her in that place. She is a fresh pitcher, for example, and the skills that
-- the other player lent to the team are missing.
local function standIn(half, team, leaving, coming)
    local batters, benches, at = team.order.batters, team.order.position.benches, half.atBatInfo
    local bats, set, uncertain, seat = leaving == at.hitter, team.set, team.uncertain, nil
    for i = 1, #benches do
        if benches[i].id == coming.id then seat = i end
    end
    local now = setmetatable({ moment = { [phase] = half.moment[phase] }, atBatInfo = { hitter = bats and coming or at.hitter, pitcher = bats and at.pitcher or coming } }, { __index = half })
    now:look()
    local rested = benches[seat]
    batters[leaving.battingOrder], benches[seat] = coming, leaving
    team:gather()
    coming.team = setmetatable({ half = now, inForce = Skills.forAll(team.set, now.moment, not bats) }, { __index = team })
    batters[leaving.battingOrder], benches[seat], team.set, team.uncertain = leaving, rested, set, uncertain
    return now
end

-- The at-bat as it would be with a player from the bench, to show her effect on it.
function GetAtBatWith(id, memberId, leavingId)
    local match = LatestMatch()
    local half, team = match.currentInning, match:PlayerTeam()
    local at, bats, target = half.atBatInfo, team == half.offenceTeam, match:findTactic(id).targetName
    for _, member in ipairs(team:available()) do
        if member.id == memberId then
            local coming = setmetatable({ sets = member:learnSkills(bats and at.hitter.position or 1), comesFor = leavingId }, { __index = member })
            Skills.leaveOutLuck(coming.sets)
            local leaving = (target == 'hitter' or target == 'pitcher') and (bats and at.hitter or at.pitcher)
            tactics.welcome(leaving and standIn(half, team, leaving, coming) or half, team, match:findTactic(id), coming)
            if target == 'allRunner' then return { hitter = at.hitter, pitcher = at.pitcher, tide = at.tide, runner = coming } end
            if target == 'defence' then
                coming.role, coming.position = 'field', placeFor(team, member)
                for position = 2, 9 do
                    if team.order.fielders[position].id == leavingId then coming.position = position end
                end
                coming.glove = gloveAt(member, coming.position)
                return { hitter = at.hitter, pitcher = at.pitcher, tide = at.tide, fielder = coming }
            end
            coming.role = bats and 'bat' or 'pitch'
            return { hitter = bats and coming or at.hitter, pitcher = bats and at.pitcher or coming, tide = at.tide }
        end
    end
    return at
end

-- The fielders, except the pitcher, who would change position or come in for the next half if she replaced the other player at
-- bat or on base.
function GetNextFielders(memberId, leavingId)
    local team, list, leaving, coming = LatestMatch():PlayerTeam(), {}, nil, nil
    local fielders = team.order.fielders
    for position = 1, 9 do
        if fielders[position].id == leavingId then leaving = fielders[position] end
    end
    for _, member in ipairs(team:available()) do
        if member.id == memberId then coming = member end
    end
    if not leaving or not coming then return list end
    local isNewcomer = {}
    for _, member in ipairs(team.newcomers) do isNewcomer[member] = true end
    local next = bench.foresee(team, leaving, coming)
    for position, fielder in ipairs(next.order.fielders) do
        if position > 1 and (fielder.real ~= fielders[position] or isNewcomer[fielder.real]) then
            local isNew = not bench.knows(fielder)
            list[#list + 1] = { player = fielder.real, position = position, isNew = isNew, isGap = isNew and not bench.substitute(next, position) }
        end
    end
    return list
end

local following = 3 -- later batters hardly matter to this half

-- How often each of the next batters gets on base against the current pitcher, starting this many places after the current
-- batter. Current orders don't count, because they will be over. A rival's bench will give others.
function GetReach(at, places)
    local half = LatestMatch().currentInning
    local offence, defence, pitcher = half.offenceTeam, half.defenceTeam, at.pitcher
    local own, others, order, reach = offence.orders, defence.orders, offence.order, {}
    offence.orders, defence.orders = {}, {}
    local pitching, now, given, inForce = effects(pitcher), half.atBatInfo, offence.given, offence.inForce
    offence.given, offence.inForce = {}, at.hitter.team.inForce -- a pinch hitter changes the skills that batters lend each other
    for i = 1, following do
        local hitter = order.batters[(order.current + places - 2 + i) % 9 + 1]
        half.atBatInfo = { hitter = hitter, pitcher = pitcher, batting = false, pitching = pitching, tide = at.tide }
        offence.orders = offence.isPlayer and {} or bench.foreseeOrders(half, offence)
        half.atBatInfo.batting = half:effects(hitter, 'bat')
        local expected = outlook(half, half.atBatInfo)
        reach[i] = expected.hit + expected.walk
    end
    half.atBatInfo, offence.given, offence.inForce, offence.orders, defence.orders = now, given, inForce, own, others
    return reach
end

-- How often the whole batting order gets on base against a pitcher in each inning from `first` to the last, as she tires. Orders
-- don't count.
local function reachAhead(half, pitcher, tide, first)
    local offence, defence = half.offenceTeam, half.defenceTeam
    local own, others, now, pitched, welcomeHalf, reach = offence.orders, defence.orders, half.atBatInfo, pitcher.pitched, pitcher.welcomeHalf, {}
    offence.orders, defence.orders = {}, {}
    for _ = first, math.max(half.number, dials.innings) do
        local pitching, sum = effects(pitcher), 0
        for _, hitter in ipairs(offence.order.batters) do
            half.atBatInfo = { hitter = hitter, pitcher = pitcher, batting = false, pitching = pitching, tide = tide }
            half.atBatInfo.batting = half:effects(hitter, 'bat')
            local expected = outlook(half, half.atBatInfo)
            sum = sum + expected.hit + expected.walk
        end
        reach[#reach + 1] = sum / #offence.order.batters
        pitcher.pitched, pitcher.welcomeHalf = pitcher.pitched + dials.stamina.anInning, false
    end
    half.atBatInfo, pitcher.pitched, pitcher.welcomeHalf, offence.orders, defence.orders = now, pitched, welcomeHalf, own, others
    return reach
end

-- For the pitcher of this at-bat, from this inning on.
function GetReachAhead(at)
    local half = LatestMatch().currentInning
    return reachAhead(half, at.pitcher, at.tide, half.number)
end

-- The player's pitcher as she will be in the next half in the field, or a player from the bench, who will just have come in. Also
-- returns that half.
function GetPitcherInField(memberId)
    local match = LatestMatch()
    local half = match.currentInning
    local team, rivals = half.offenceTeam, half.defenceTeam
    local pitcher = team.order.fielders[1]
    for _, member in ipairs(team:available()) do
        if member.id == memberId then pitcher = member end
    end
    local later = setmetatable({
        offenceTeam = rivals, defenceTeam = team, outs = 0, batters = 0, moment = { [phase] = half.moment[phase] }, atBatInfo = { hitter = rivals.order.batters[1], pitcher = pitcher },
    }, { __index = half })
    later.ground = Bases.new(later)
    later:look()
    local sets = pitcher:learnSkills(1)
    Skills.leaveOutLuck(sets)
    local side = setmetatable({ half = later, inForce = Skills.forAll(team.set, later.moment, true) }, { __index = team })
    local next = setmetatable({ sets = sets, role = 'pitch', team = side }, { __index = pitcher })
    if pitcher.id == memberId then tactics.welcome(later, team, match.tacticOf[tactics.groups.reliever], next) end
    return next, later
end

-- For that pitcher, from that half on.
function GetReachInField(memberId)
    local pitcher, half = GetPitcherInField(memberId)
    return reachAhead(half, pitcher, 0, half.top and half.number or half.number + 1)
end

-- The order that the rival's bench has given for this batter. If there are several, the most expensive one.
function GetRivalOrder()
    local order
    for _, tactic in pairs(LatestMatch():OpponentTeam().given) do
        if not order or tactic.cost > order.cost then order = tactic end
    end
    return order and order.id or 0
end

local types = constants.grid.probabilityType

local function chancesOf(type, half, at, hitterSkills, pitcherSkills)
    if type == types.PickOffSuccess then return { half.defenceTeam.orders.pickOff or 0 } end
    if type == types.StealSuccess then
        local _, safe = 0, 0
        at.pitching = at.pitching or effects(at.pitcher) -- a player who would come in for this at-bat
        if half.ground.first then _, safe = running.chances(half) end
        return { safe }
    end
    local expected = outlook(half, {
        hitter = at.hitter, pitcher = at.pitcher, batting = only(at.hitter, hitterSkills), pitching = only(at.pitcher, pitcherSkills), tide = at.tide,
    })
    if type == types.SacrificeBuntSuccess then return { expected.bunt } end
    if type == types.Run then return { expected.run } end
    if type == types.DoublePlay then return { expected.doublePlay } end
    local list = { expected.hit, expected.long, expected.homerun, expected.walk, expected.strikeout }
    if type == types.Whole then list[6], list[7], list[8], list[9], list[10] = expected.run, expected.doublePlay, expected.moved, expected.error, expected.bunt end
    return list
end

-- The runner whom she replaces. If there is a choice, speed matters most where a hit could bring the runner home.
local function leavingBase(bases, coming)
    if not coming.comesFor then return bases.second or bases.first or bases.third end
    for _, runner in pairs({ bases.first, bases.second, bases.third }) do
        if runner.id == coming.comesFor then return runner end
    end
end

-- Chances from 0 to 1: any hit, extra bases, a home run, a walk and a strikeout, or the single chance of other types. For the
-- whole at-bat, these five are followed by: a run, a double play, an out that advances the runners, an error and a bunt. The
-- chances of steals and pick-offs are separate types.
function CreateProbabilitiesForGrid(type, at, orders, hitterSkills, pitcherSkills)
    if type == types.Ignore then return {} end
    local match = LatestMatch()
    local team, half = match:PlayerTeam(), match.currentInning
    local given, now = team.orders, half.atBatInfo
    team.orders, half.atBatInfo = orders or given, at
    local bases = half.ground
    local tired = at.runner and leavingBase(bases, at.runner)
    if tired then bases:replace(tired, at.runner) end
    local fielders, coming = half.defenceTeam.order.fielders, at.fielder
    local leaving = coming and fielders[coming.position]
    if coming then fielders[coming.position] = coming end
    local expected = chancesOf(type, half, at, hitterSkills, pitcherSkills)
    if tired then bases:replace(at.runner, tired) end
    if coming then fielders[coming.position] = leaving end
    team.orders, half.atBatInfo = given, now
    return expected
end

-- The chances of the whole at-bat after a steal or a pick-off, with the runner on first safe or out.
function GetChancesOnceRunnerHasGone(at, orders, isSafe)
    local half = LatestMatch().currentInning
    local bases, outs = half.ground, half.outs
    local first, second = bases.first, bases.second
    bases.first, bases.second, half.outs = nil, isSafe and first or second, isSafe and outs or outs + 1
    half:look()
    local expected = CreateProbabilitiesForGrid(types.Whole, at, orders)
    bases.first, bases.second, half.outs = first, second, outs
    half:look()
    return expected
end

-- The batter after this one, who may come from the bench.
local function onDeck(half)
    local order = half.offenceTeam.order
    local next = order.next
    order.next = order.current % 9 + 1
    local hitter, coming = order.batters[order.next], bench.pinchHitter(half)
    order.next = next
    if not coming then return hitter end
    local sets = coming:learnSkills(hitter.position)
    Skills.leaveOutLuck(sets)
    return setmetatable({ sets = sets, position = hitter.position, battingOrder = hitter.battingOrder }, { __index = coming })
end

-- The chances of the next batter's whole at-bat if this one is walked. The current orders are over by then, and her bench may
-- give others.
function GetChancesAfterWalk(at)
    local half = LatestMatch().currentInning
    local offence, defence, bases, now = half.offenceTeam, half.defenceTeam, half.ground, half.atBatInfo
    local first, second, third = bases.first, bases.second, bases.third
    local own, others, ownInForce, othersInForce = offence.orders, defence.orders, offence.inForce, defence.inForce
    offence.orders, defence.orders = {}, {}
    bases:walk(at.hitter)
    half.atBatInfo = { hitter = onDeck(half), pitcher = at.pitcher, batting = false, pitching = false, tide = 0 }
    half:look()
    half:weigh()
    local given = offence.given
    offence.given = {}
    offence.orders, offence.given = bench.foreseeOrders(half, offence), given
    local expected = chancesOf(types.Whole, half, half.atBatInfo)
    bases.first, bases.second, bases.third, half.atBatInfo = first, second, third, now
    offence.orders, defence.orders, offence.inForce, defence.inForce = own, others, ownInForce, othersInForce
    half:look()
    return expected
end
