-- The card game of the story training. One hand is played each day; then points, partners and homework are updated, and a new day
-- begins. The whole state is in one table, so that planning ahead can work on a copy.

local json = require('json')
local cards = require('cards')
local dealer = require('dealer')
local landmarks = require('landmarks')
local points = require('points')
local practice = require('practice')
local shop = require('shop')

HAND_LIMIT, NEXT_CARD_LIMIT, PRACTICE_LIMIT = 5, 3, 3

local STORY, SUPPORTER = 0, 2 -- the origin of a card

-- The result of the last command, for the displays. This table is never replaced.
elapsedState = {}

local run   -- the start data of a run, which never change
local state -- everything else

-- Reading the start ---------------------------------------------------------------------------------------------------

function CreatInitialDataByJson(startData, dealerHistory, version)
    return { start = json.decode(startData), history = json.decode(dealerHistory), version = tonumber(version) }
end

local function rowsById(rows)
    local byId = {}
    for _, row in ipairs(rows) do byId[row.id] = row end
    return byId
end

-- Nine story cards, and those of the supporter.
local function specialCards(rows)
    for i, row in ipairs(rows) do row.rootCategory = i > 9 and SUPPORTER or STORY end
    return rows
end

-- The calendar --------------------------------------------------------------------------------------------------------

local function section() return run.rules.sections[state.section] end
local function month() return section().months[state.month] end

local function remainTurn()
    local rest = month().turn - state.turn
    for i = state.month + 1, #section().months do rest = rest + section().months[i].turn end
    return rest
end

local function nobodyLeaves() return state.landmark ~= nil and state.landmark.nobodyLeaves end

local function tell(timing, command, data)
    local told = elapsedState.landmarkStates
    told[#told + 1] = { timing = timing, command = command, data = data }
end

local function beginDay()
    state.day = state.day + 1
    state.shop.closed = false
    practice.newDay(run, state, month().id, state.turn, nobodyLeaves())
end

-- The last day doesn't end until the next section begins.
local function nextDay()
    for _, partner in ipairs(state.partners) do partner.remainingTurnCount = math.max(0, partner.remainingTurnCount - 1) end
    if state.turn < month().turn then
        state.turn = state.turn + 1
    elseif state.month < #section().months then
        state.month, state.turn = state.month + 1, 1
    else
        state.sectionOver = true
        return
    end
    beginDay()
end

-- Deck and hand -------------------------------------------------------------------------------------------------------

local function active() return state.mode and state.special or state end

local function top(count)
    local pile, seen = active(), {}
    for i = 1, count do seen[i] = pile.deck[#pile.deck + 1 - i] end
    return seen
end

local function deckState(timing)
    local pile = active()
    local shown = top(NEXT_CARD_LIMIT)
    for i, card in pairs(shown) do shown[i] = cards.copy(card) end
    local told = elapsedState.deckStates
    told[#told + 1] = { timing = timing, top = shown, remainCount = #pile.deck, usedCardCount = #pile.used }
end

-- An empty deck is refilled with the used cards.
local function draw(pile)
    if #pile.deck == 0 then
        if #pile.used == 0 then return nil end
        if not state.mode then
            elapsedState.deckReset = true
            elapsedState.handBeforeReset = cards.copyHand(pile.hand)
            elapsedState.usedDeckCountWhenDeckReset = #pile.used
        end
        pile.deck, pile.used = pile.used, {}
        dealer.mix(state, pile.deck)
    end
    local card = table.remove(pile.deck)
    card.currentLifetime = card.maxLifetime
    return card
end

-- Practice cards can always be played, and all others only together with one. This limits the number of other cards in a hand.
local function othersLimit()
    return run.version >= 5 and 2 or run.version >= 3 and HAND_LIMIT - 1 or HAND_LIMIT
end

local function isOneTooMany(hand, dealt)
    if dealt == nil or dealt.data.training then return false end
    local others = 0
    for _, card in pairs(hand) do
        if not card.data.training then others = others + 1 end
    end
    return others > othersLimit()
end

-- Replaces the card just dealt with the next practice card.
local function dealPractice(pile, slot)
    for _, cards in ipairs({ pile.deck, pile.used }) do
        for i = #cards, 1, -1 do
            if cards[i].data.training then
                pile.hand[slot], cards[i] = cards[i], pile.hand[slot]
                return
            end
        end
    end
end

-- Cards that aren't played keep their place.
local function refill(pile)
    for slot = 1, HAND_LIMIT do
        if not pile.hand[slot] then
            pile.hand[slot] = draw(pile)
            if isOneTooMany(pile.hand, pile.hand[slot]) then dealPractice(pile, slot) end
        end
    end
end

local function discardHand(pile)
    elapsedState.handReset = true
    for slot = 1, HAND_LIMIT do
        if pile.hand[slot] then
            pile.used[#pile.used + 1] = pile.hand[slot]
            pile.hand[slot] = nil
        end
    end
end

local function chosenOf(positions)
    local hand, chosen = active().hand, {}
    for i, slot in ipairs(positions) do chosen[i] = hand[slot] end
    return chosen
end

local function ground()
    return { partners = state.partners, deckCount = #active().deck, remainTurn = remainTurn() }
end

-- What cards do -------------------------------------------------------------------------------------------------------

local function pleaseAll(intimacy)
    for _, partner in ipairs(state.partners) do practice.please(run, partner, intimacy) end
end

-- The reactions of landmarks.
local toLandmark = {
    tell = tell,
    pleaseAll = pleaseAll,
    giveEvidence = function(power, speed, technique) points.add(state.evidence, points.new(power, speed, technique)) end,
    addCard = function(number)
        local card = cards.new(run.cards[run.rules.landmarkCards[number]], STORY)
        state.deck[#state.deck + 1] = card
        return cards.copy(card)
    end,
    -- The card may be in any pile.
    changeCard = function(before, after)
        local new = run.cards[run.rules.landmarkCards[after]]
        for _, pile in ipairs({ state.hand, state.deck, state.used }) do
            for i, card in pairs(pile) do
                if card.id == run.rules.landmarkCards[before] then
                    pile[i] = cards.new(new, card.rootCategory)
                    return { before = cards.copy(card), after = cards.copy(pile[i]) }
                end
            end
        end
        return nil
    end,
}

-- The points of the cards played together. The bonus of the first card applies to all.
local function gain(chosen)
    local sum = points.new()
    for _, card in ipairs(chosen) do points.add(sum, card.data.points) end
    local percent = 100 + (chosen[1].data.positive.PointUp or 0)
    for _, kind in ipairs(points.kinds) do sum[kind] = math.floor(sum[kind] * percent / 100) end
    return sum
end

local function intimacyOf(card)
    local total = card.data.points.power + card.data.points.speed + card.data.points.technique
    local intimacy = 0
    for _, step in ipairs(run.rules.intimacyCurve) do
        if total > 0 and step.totalPoint <= total then intimacy = math.max(intimacy, step.intimacy) end
    end
    return intimacy
end

local function please(chosen)
    local first = chosen[1].data.positive
    for _, partner in ipairs(state.partners) do
        local intimacy = 0
        for _, card in ipairs(chosen) do
            if card.data.groups[partner.group] then intimacy = intimacy + intimacyOf(card) end
        end
        if first.IntimacyDuplationByGroup == partner.group then intimacy = intimacy * 2 end
        practice.please(run, partner, intimacy + (first.IntimacyUp or 0))
        if first.DetainPartnerOneTurnByGroup == partner.group then partner.remainingTurnCount = partner.remainingTurnCount + 1 end
        if first.DetainPartnerTwoTurnsByGroup == partner.group then partner.remainingTurnCount = partner.remainingTurnCount + 2 end
    end
end

-- Moves played cards to the used ones, except for those that leave the game.
local function putAway(positions, chosen)
    local discard = chosen[1].data.positive.Discard
    local leaving
    if discard == 0 or discard == 1 then
        for i = 2, #chosen do
            if leaving == nil and chosen[i].data.positive.ProtectDiscard == nil then leaving = chosen[i] end
        end
    end
    for i, slot in ipairs(positions) do
        local card = chosen[i]
        state.hand[slot] = nil
        if card ~= leaving and not (i == 1 and (discard == 0 or discard == 2)) then state.used[#state.used + 1] = card end
    end
end

local function rearrange(first)
    if first.Shuffle == 0 or first.Shuffle == 1 then discardHand(state) end
    if first.Shuffle == 0 or first.Shuffle == 2 then
        for _, card in ipairs(state.used) do state.deck[#state.deck + 1] = card end
        state.used = {}
        dealer.mix(state, state.deck)
    end
    if first.SearchByIndex and first.SearchByIndex <= #state.deck then
        local wanted = table.remove(state.deck, #state.deck + 1 - first.SearchByIndex)
        state.deck[#state.deck + 1] = wanted
    end
end

-- Reduces the remaining days of homework and tasks in the hand.
local function ageHand()
    local late = {}
    local any = false
    for slot = 1, HAND_LIMIT do
        local card = state.hand[slot]
        if card and card.maxLifetime > 0 then
            card.currentLifetime = card.currentLifetime - 1
            if card.currentLifetime <= 0 then late[slot], any = card, true end
        end
    end
    if not any then return end
    elapsedState.bombExplosion = cards.copyHand(late)
    for slot = 1, HAND_LIMIT do
        local card = late[slot]
        if card then
            local harm = card.data.negative
            points.add(state.score, points.new(harm.GetPointPower, harm.GetPointSpeed, harm.GetPointTechnique))
            if harm.IntimacyUp then pleaseAll(harm.IntimacyUp) end
            if card.cardGroup == cards.BOMB then landmarks.hear(state.landmark, 'afterLateHomework', toLandmark) end
            state.hand[slot] = nil
            state.used[#state.used + 1] = card
        end
    end
    elapsedState.scoreAfterBomb = points.copy(state.score)
    elapsedState.practicesAfterBomb = practice.copyAll(state.partners)
end

-- Commands ------------------------------------------------------------------------------------------------------------

local function beginCommand()
    for key in pairs(elapsedState) do elapsedState[key] = nil end
    elapsedState.originHand = cards.copyHand(active().hand)
    elapsedState.originScore = points.copy(state.score)
    elapsedState.originPractices = practice.copyAll(state.partners)
    elapsedState.deckStates, elapsedState.landmarkStates = {}, {}
end

local function endCommand()
    if not elapsedState.scoreAfterUseHand then elapsedState.scoreAfterUseHand = points.copy(state.score) end
    if not elapsedState.practicesAfterUseHand then elapsedState.practicesAfterUseHand = practice.copyAll(state.partners) end
    deckState('AfterDealHand')
end

local function beginPractice()
    if not practice.begin(run, state) then return end
    elapsedState.specialPracticeStarted = true
    refill(state.special)
end

local function practise(positions)
    local chosen = chosenOf(positions)
    local pile = state.special
    if #chosen == 0 then discardHand(pile) end
    for i, slot in ipairs(positions) do
        pile.hand[slot] = nil
        pile.used[#pile.used + 1] = chosen[i]
    end
    local over, passed = practice.play(run, state, #chosen > 0 and gain(chosen) or points.new())
    elapsedState.specialPractice = state.mode
    if not over then
        refill(pile)
        return
    end
    elapsedState.specialPracticeFinished = true
    state.mode, state.special = nil, nil
    if passed then landmarks.hear(state.landmark, 'afterPractice', toLandmark) end
    beginPractice()
end

local function playDay(positions)
    local chosen = chosenOf(positions)
    state.paidDay = state.day
    local free = false
    if #chosen > 0 then
        local first = chosen[1].data.positive
        points.add(state.score, gain(chosen))
        for _, card in ipairs(chosen) do points.add(state.evidence, card.data.evidence) end
        please(chosen)
        putAway(positions, chosen)
        landmarks.hear(state.landmark, 'afterHand', toLandmark, chosen, cards.colorsOf(chosen))
        if first.LandmarkCounterManipulation then landmarks.hear(state.landmark, 'onward', toLandmark, first.LandmarkCounterManipulation) end
        rearrange(first)
        if #elapsedState.landmarkStates > 0 then deckState('AfterUseHand') end
        free = first.NoTurnElapsed ~= nil
    end
    elapsedState.scoreAfterUseHand, elapsedState.evidenceAfterUseHand = points.copy(state.score), points.copy(state.evidence)
    elapsedState.practicesAfterUseHand = practice.copyAll(state.partners)
    if not free then ageHand() end
    if #chosen == 0 then discardHand(state) end
    refill(state)
    if not free then nextDay() end
    beginPractice()
end

-- Takes the slots of the cards, the first card in front. Empty if no card is played this day.
function UseHand(positions)
    beginCommand()
    if state.mode then practise(positions) else playDay(positions) end
    endCommand()
end

function StartSection()
    beginCommand()
    state.section, state.month, state.turn, state.sectionOver = state.section + 1, 1, 1, false
    state.landmark = landmarks.new(section().landmark)
    beginDay()
    state.paidDay = state.day
    endCommand()
end

function StartGame(initial)
    local start = initial.start
    local rules = start.rules
    run = {
        version = initial.version, storyId = start.storyId, teamGradeScore = start.teamGradeScore, rules = rules,
        encounters = start.partnerCharacterEncounters, cards = rowsById(rules.cards), specialCards = specialCards(start.specialDeckCards),
    }
    state = {
        seed = rules.seed, history = initial.history, deals = 0, section = 0, month = 1, turn = 1, day = 0, paidDay = 0, sectionOver = true, over = false,
        score = points.new(), evidence = points.new(), deck = {}, used = {}, hand = {}, partners = {}, waiting = {}, levels = {}, passed = {},
        shop = shop.new(run, start.shopCards),
    }
    for i, row in ipairs(start.normalDeckCards) do state.deck[i] = cards.new(run.cards[row.id], row.category) end
    if rules.stacked then dealer.stack(state.deck) else dealer.mix(state, state.deck) end
    beginCommand()
    refill(state)
    StartSection()
end

function Buy(index)
    local card = not IsSectionFinish() and state.mode == nil and shop.buy(state.shop, index, state.score)
    if not card then return false end
    beginCommand()
    state.deck[#state.deck + 1] = card
    elapsedState.additionalCard = cards.copy(card)
    endCommand()
    return true
end

-- Meeting one of the conditions is enough to win.
function Match()
    for _, way in ipairs(section().match or {}) do
        local evidence = points.new(way.requireBondsEvidencePower, way.requireBondsEvidenceSpeed, way.requireBondsEvidenceTechnique)
        if run.teamGradeScore >= way.requireTeamGradeScore and points.enough(state.evidence, evidence) then return true end
    end
    return false
end

function GameFinish() state.over = true end
function AddScore(more) points.add(state.score, more) end
function AddBondsEvidence(more) points.add(state.evidence, more) end

-- The episode for a completed practice. Each is returned once.
function ReceiveClearedSpecialPractice() return table.remove(state.passed, 1) or 0 end

-- Questions -----------------------------------------------------------------------------------------------------------

function CheckSelectableCondition(positions) return cards.selectable(chosenOf(positions)) end
function CheckCondition(positions) return cards.playable(chosenOf(positions), ground()) end

function StoryId() return run.storyId end
function Month() return month().month end
function MonthId() return month().id end
function Turn() return state.turn end
function DeckRemainCount() return #active().deck end
function UsedCardCount() return #active().used end
function Section() return { id = section().id, landmark = state.landmark } end
function Score() return state.score end
function BondsEvidence() return state.evidence end
function CurrentMode() return state.mode end
function TrainingGround() return { currentPartners = state.partners } end
function Hand() return active().hand end
function ViewNextCard() return top(NEXT_CARD_LIMIT) end
function Shop() return state.shop end
function PublicShuffleHistory() return json.encode({ history = state.history }) end

function IsSpecialPracticeMode() return state.mode ~= nil end
function IsSectionFinish() return state.over or state.sectionOver and state.mode == nil end
function IsGameFinish() return state.over or IsSectionFinish() and state.section == #run.rules.sections end

-- The stories of this day have already been paid for.
function ExtraTurn() return state.day == state.paidDay end

function Buyable() return not state.shop.closed and state.mode == nil and not IsSectionFinish() end
function BuyableProductExsit() return Buyable() and shop.sells(state.shop, state.score) end

-- Thinking ahead ------------------------------------------------------------------------------------------------------

-- Of the cards, only those with a time limit are copied, because the others never change.
local function copy(value)
    if value.data and value.maxLifetime == 0 then return value end
    local copied = {}
    for name, item in pairs(value) do
        copied[name] = type(item) == 'table' and name ~= 'data' and name ~= 'price' and name ~= 'products' and copy(item) or item
    end
    return copied
end

-- Runs "play" on a copy of the game and returns its result.
function ThinkAhead(play)
    local game, told = state, elapsedState
    state, elapsedState = copy(game), {}
    for i, partner in ipairs(game.partners) do
        if game.mode and partner == game.mode.target then state.mode.target = state.partners[i] end
    end
    local result = play()
    state, elapsedState = game, told
    return result
end
