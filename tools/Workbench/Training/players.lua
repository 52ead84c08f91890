-- Players for trials. They see what lies in the hand, and those who think ahead also what comes next.

local EVIDENCE = 30             -- what one is worth in points
local PRACTICE = { 50, 75, 100 } -- what a practice pays, by level

local owed -- what the stories would have paid in a thought

-- Every hand that can be played, the card in front first.
local function playable()
    local hand, found = Hand(), {}
    local function try(first, rest, from)
        local positions = { first }
        for i, slot in ipairs(rest) do positions[i + 1] = slot end
        if not CheckSelectableCondition(positions) then return end
        if CheckCondition(positions) then found[#found + 1] = positions end
        for slot = from, HAND_LIMIT do
            if hand[slot] and slot ~= first and hand[slot].data.training then
                rest[#rest + 1] = slot
                try(first, rest, slot + 1)
                rest[#rest] = nil
            end
        end
    end
    for first = 1, HAND_LIMIT do
        if hand[first] then try(first, {}, hand[first].data.training and first + 1 or 1) end
    end
    return found
end

local function levelOf(partner)
    for _, row in ipairs(Levels) do
        if row.partnerCharacterId == partner.encountDataId and row.level == partner.currentlevel then return row end
    end
end

local function sum(points) return points.power + points.speed + points.technique end

local function reward(partner) return (PRACTICE[partner.currentlevel] or 0) + EVIDENCE * partner.currentlevel end

-- How likely homework is late after all, by the days that are left.
local LATE = { 0.6, 0.3, 0.15, 0.1, 0.05 }
local HOMEWORK, LATE_COSTS = 256, 60

-- What a game promises.
local function value()
    local total = sum(Score()) + EVIDENCE * sum(BondsEvidence()) + owed
    local mode = CurrentMode()
    if mode == nil then
        for _, card in pairs(Hand()) do
            if card.cardGroup == HOMEWORK then total = total - LATE_COSTS * (LATE[card.currentLifetime] or 0) end
        end
    end
    for _, partner in ipairs(TrainingGround().currentPartners) do
        local level = levelOf(partner)
        if level then
            local share = partner.intimacy / level.requireIntimacy
            local days = partner.remainingTurnCount
            if mode and mode.target == partner then
                local reached = math.min(1, mode.clearCount.power / level.targetPointPower) + math.min(1, mode.clearCount.speed / level.targetPointSpeed)
                    + math.min(1, mode.clearCount.technique / level.targetPointTechnique)
                total = total + reward(partner) * (0.5 + reached / 6)
            else
                total = total + reward(partner) * 0.6 * share * math.min(1, (days + 2) / (10 * (1 - share) + 1))
            end
        end
    end
    return total
end

local function play(hand)
    local partner = CurrentMode() and CurrentMode().target
    local pays = partner and reward(partner)
    UseHand(hand)
    while ReceiveClearedSpecialPractice() ~= 0 do owed = owed + pays end
end

-- What it leads to when this hand is played and then "go on".
local function think(hand, goOn)
    local kept = owed
    local result = ThinkAhead(function()
        play(hand)
        return goOn()
    end)
    owed = kept
    return result
end

-- Looks closely at the few hands that promise most.
local function best(days, width)
    local options = {}
    for _, hand in ipairs(playable()) do options[#options + 1] = { hand = hand, value = think(hand, value) } end
    if #options == 0 then options[1] = { hand = {}, value = think({}, value) } end
    table.sort(options, function(a, b) return a.value > b.value end)
    if days == 1 then return options[1] end
    local chosen
    for i = 1, math.min(width, #options) do
        local option = options[i]
        option.value = think(option.hand, function() return IsSectionFinish() and value() or best(days - 1, math.max(1, width - 3)).value end)
        if chosen == nil or option.value > chosen.value then chosen = option end
    end
    return chosen
end

function ChooseAny(random)
    local hands = playable()
    return hands[math.floor(random * #hands) + 1] or {}
end

function ChooseBest(days)
    owed = 0
    return best(days, days > 2 and 4 or 6).hand
end
