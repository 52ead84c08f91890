-- The cards, and the rules for playing them together.

local points = require('points')

local cards = { ACTION = 128, BOMB = 256, TRIAL = 512, ANY_GROUP = 9 }

local GROUPS = 4

-- Frequently needed facts about a card, calculated once for each table row. They never change.
local function describe(row)
    local data = { effects = row.effects, positive = {}, negative = {}, conditions = row.conditions, groups = {}, wild = {} }
    for _, effect in ipairs(row.effects) do
        local list = effect.positive and data.positive or data.negative
        if list[effect.effect] == nil then list[effect.effect] = effect.value end -- if an effect is listed twice, the first one counts
        if effect.positive and effect.effect == 'WildGroup' then data.wild[effect.value] = true end
    end
    data.training = row.cardGroup < cards.ACTION
    local rest = row.cardGroup
    for group = 1, GROUPS do
        data.groups[group] = data.training and rest % 2 == 1 or data.wild[group] == true
        rest = math.floor(rest / 2)
    end
    local effects = data.positive
    data.points = points.new(effects.GetPointPower, effects.GetPointSpeed, effects.GetPointTechnique)
    data.evidence = points.new(effects.GetBondsEvidencePower, effects.GetBondsEvidenceSpeed, effects.GetBondsEvidenceTechnique)
    return data
end

-- Creates a new card. A deck may contain several equal ones.
function cards.new(row, rootCategory, typeCategory)
    row.data = row.data or describe(row)
    return {
        id = row.id, title = row.title, description = row.description, cardGroup = row.cardGroup, rarity = row.rarity, imageId = row.imageId,
        maxLifetime = row.lifetime or 0, currentLifetime = row.lifetime or 0, rootCategory = rootCategory, typeCategory = typeCategory or 0,
        price = points.new(row.pricePointPower, row.pricePointSpeed, row.pricePointTechnique), data = row.data,
    }
end

function cards.copy(card)
    return {
        id = card.id, title = card.title, description = card.description, cardGroup = card.cardGroup, rarity = card.rarity, imageId = card.imageId,
        maxLifetime = card.maxLifetime, currentLifetime = card.currentLifetime, rootCategory = card.rootCategory, typeCategory = card.typeCategory,
        price = card.price, data = card.data,
    }
end

-- Copies the hand, including empty slots.
function cards.copyHand(hand)
    local copied = {}
    for slot = 1, HAND_LIMIT do
        if hand[slot] then copied[slot] = cards.copy(hand[slot]) end
    end
    return copied
end

-- The cards behind one that isn't a practice card; all cards if they are all practice cards.
local function companions(chosen)
    if chosen[1].data.training then return chosen end
    local others = {}
    for i = 2, #chosen do others[#others + 1] = chosen[i] end
    return others
end

-- A color that all of the cards have.
function cards.commonGroup(list, allowed)
    for group = 1, GROUPS do
        local common = allowed == nil or allowed(group)
        for _, card in ipairs(list) do common = common and card.data.groups[group] end
        if common then return group end
    end
    return nil
end

local function has(set, group)
    return math.floor(set / 2 ^ (group - 1)) % 2 == 1
end

-- The possible colors of a day: those that all its practice cards share. A single card only has its own.
function cards.colorsOf(chosen)
    local trained, colors = companions(chosen), {}
    for group = 1, GROUPS do
        local common = #trained > 0
        for _, card in ipairs(trained) do common = common and card.data.groups[group] and not (#trained == 1 and card.data.wild[group]) end
        if common then colors[#colors + 1] = group end
    end
    return colors
end

-- The colors that may lie behind this card.
local function accepts(card)
    return function(group)
        for _, condition in ipairs(card.data.conditions) do
            if condition.condition == 'BatchPlayGroup' and condition.value ~= cards.ANY_GROUP and condition.value ~= group then return false end
            if condition.condition == 'MultiBatchPlayGroup' and not has(condition.value, group) then return false end
        end
        return true
    end
end

local function groupThere(ground, group)
    for _, partner in ipairs(ground.partners) do
        if partner.group == group then return true end
    end
    return false
end

-- "ground" contains the partners, the cards left in the deck and the days left in the section.
local holds = {
    BatchLowerCount = function(value, others) return #others >= value end,
    BatchUpperCount = function(value, others) return #others <= value end,
    PartnerCountLowerLimit = function(value, _, ground) return #ground.partners >= value end,
    PartnerCountUpperLimit = function(value, _, ground) return #ground.partners <= value end,
    PartnerGroupExist = function(value, _, ground) return groupThere(ground, value) end,
    PartnerGroupNotExist = function(value, _, ground) return not groupThere(ground, value) end,
    DeckCountLowerLimit = function(value, _, ground) return ground.deckCount >= value end,
    DeckCountUpperLimit = function(value, _, ground) return ground.deckCount <= value end,
    RemainTurnLowerLimit = function(value, _, ground) return ground.remainTurn >= value end,
    RemainTurnUpperLimit = function(value, _, ground) return ground.remainTurn <= value end,
}

-- Whether these cards fit together, even if others are still missing.
function cards.selectable(chosen)
    if #chosen < 2 then return #chosen == 1 end
    for i = 2, #chosen do
        if not chosen[i].data.training then return false end
    end
    local others = companions(chosen)
    for _, condition in ipairs(chosen[1].data.conditions) do
        if condition.condition == 'BatchUpperCount' and #others > condition.value then return false end
    end
    return cards.commonGroup(others, accepts(chosen[1])) ~= nil
end

-- Whether these cards can be played now.
function cards.playable(chosen, ground)
    if not cards.selectable(chosen) then return false end
    local first = chosen[1]
    local others = companions(chosen)
    if not first.data.training then
        for _, condition in ipairs(first.data.conditions) do
            local test = holds[condition.condition]
            if test and not test(condition.value, others, ground) then return false end
            if not test and #others == 0 then return false end -- the other cards require a color of the cards behind them
        end
    end
    return true
end

return cards
