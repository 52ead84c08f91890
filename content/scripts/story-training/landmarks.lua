-- Landmarks: special features of a section that react to what happens. Each kind is told about events and responds through
-- "game".

local landmarks = {}

local REFRESH = 'RefreshCount' -- the name used by the displays

local kinds = {}

-- With little practice, there is time for the snack shelf. When it is full it has to be emptied, which counts as homework.
kinds.CalLimit = {
    maxCount = 3,
    afterHand = function(mark, game, played)
        local before = mark.count
        if #played == 1 then mark.count = mark.count + 1 end
        if #played >= 3 then mark.count = math.max(0, mark.count - 1) end
        if mark.count == mark.maxCount then
            game.tell('AfterUseHand', 'AddCard', game.addCard(1))
            mark.count = 0
        end
        if mark.count ~= before then game.tell('AfterUseHand', REFRESH) end
    end,
}

local function fold(mark, game, cranes)
    if mark.count >= mark.maxCount then return end
    mark.count = math.min(mark.maxCount, mark.count + cranes)
    game.tell('AfterUseHand', REFRESH)
    if mark.count >= mark.maxCount then game.giveEvidence(1, 1, 1) end
end

-- Fills up in a section with only two or three cards played a day.
kinds.GrowApart = {
    maxCount = 60,
    onward = fold,
    afterHand = function(mark, game, played) fold(mark, game, 3 * #played) end,
    afterLateHomework = function(mark, game)
        if mark.count >= mark.maxCount then return end
        mark.count = math.max(0, mark.count - 10)
        game.tell('AfterUseHand', REFRESH)
    end,
}

kinds.TwillHorizontalLine = {
    count = 1,
    afterPractice = function(mark, game)
        mark.count = mark.count + 1
        game.tell('ClearSpecialPractice', REFRESH)
    end,
}

local function nextCrossing(mark, game)
    if mark.count == mark.maxCount then return end
    mark.count = mark.count + 1
    game.tell('AfterUseHand', REFRESH)
    if mark.count == mark.maxCount then game.pleaseAll(8) end
end

-- Three new colors in a row bring a reward. If a day has several possible colors, a new one is chosen.
kinds.HollyCrossroad = {
    maxCount = 3,
    onward = nextCrossing,
    afterHand = function(mark, game, _, colors)
        if #colors == 0 then return end
        if mark.count == mark.maxCount then mark.seen, mark.count = {}, 0 end
        local new
        for _, color in ipairs(colors) do
            if new == nil and not mark.seen[color] then new = color end
        end
        if new == nil then
            new = colors[1]
            mark.seen, mark.count = {}, 0
        end
        mark.seen[new] = true
        nextCrossing(mark, game)
    end,
}

-- A foundling who becomes like the girl who looks after her: flower cards and wind cards.
local FLOWER, WIND = 1, 3
local SMALL, LEANS_TO_FLOWER, LEANS_TO_WIND, FLOWER_GROWN, WIND_GROWN, BOTH_GROWN = 4, 9, 10, 13, 14, 15
local CARDS = { [SMALL] = 1, [LEANS_TO_FLOWER] = 2, [LEANS_TO_WIND] = 3, [FLOWER_GROWN] = 4, [WIND_GROWN] = 5, [BOTH_GROWN] = 6 }

kinds.CaringGame = {
    status = SMALL, flowerExp = 0, windExp = 0, requireExp = 6,
    afterHand = function(mark, game, played)
        if mark.status == BOTH_GROWN then return end
        for _, card in ipairs(played) do
            if card.data.groups[FLOWER] then mark.flowerExp = mark.flowerExp + 1 end
            if card.data.groups[WIND] then mark.windExp = mark.windExp + 1 end
        end
        local flower, wind = mark.flowerExp >= mark.requireExp, mark.windExp >= mark.requireExp
        local half = mark.requireExp / 2
        local status = flower and wind and BOTH_GROWN or flower and FLOWER_GROWN or wind and WIND_GROWN
            or mark.flowerExp >= half and mark.flowerExp > mark.windExp and LEANS_TO_FLOWER or mark.windExp >= half and LEANS_TO_WIND or SMALL
        if status == mark.status then
            game.tell('AfterUseHand', REFRESH)
            return
        end
        local before = mark.status
        mark.status = status
        local change = game.changeCard(CARDS[before], CARDS[status])
        game.tell('AfterUseHand', change and 'ChangeCard' or REFRESH, change)
    end,
}

kinds.JuneBrideDream = { nobodyLeaves = true }

function landmarks.new(row)
    local kind = row and kinds[row.landmark]
    if kind == nil then return nil end
    return {
        landmark = row.landmark, count = kind.count or 0, maxCount = kind.maxCount or 0, status = kind.status or 0, flowerExp = 0, windExp = 0,
        requireExp = kind.requireExp or 0, seen = {}, nobodyLeaves = kind.nobodyLeaves or false,
    }
end

-- "event" is afterHand, afterLateHomework, afterPractice, or onward (when a card moves the landmark itself).
function landmarks.hear(mark, event, game, ...)
    local answer = mark and kinds[mark.landmark][event]
    if answer then answer(mark, game, ...) end
end

return landmarks
