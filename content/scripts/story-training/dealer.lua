-- Shuffles decks. The order depends on the run's seed, the number of the deal and the names of its three shuffles. So a run that
-- is played again gets the same cards, and closing the game doesn't bring a new hand.

local Rand = require('match.random')

local dealer = {}

local NAMES = { 'Riffle', 'Hindu', 'Dealer' }
local SHUFFLES = 3
local WEIGHT = { Riffle = 7919, Hindu = 104729, Dealer = 1299709, Keep = 15485863 }

-- If there are no more known names, new ones are drawn.
local function shufflesOf(state, deal)
    local known = state.history[deal]
    if known then return known.args end
    Rand.start(state.seed + deal * 6151)
    local names = {}
    for i = 1, SHUFFLES do names[i] = NAMES[math.floor(Rand.next() * #NAMES) + 1] end
    state.history[deal] = { args = names }
    return names
end

-- The last card is on top of the deck.
function dealer.mix(state, deck)
    state.deals = state.deals + 1
    local start = state.seed + state.deals * 31
    for i, name in ipairs(shufflesOf(state, state.deals)) do start = start + (WEIGHT[name] or WEIGHT.Keep) * i end
    Rand.start(start)
    for last = #deck, 2, -1 do
        local other = math.floor(Rand.next() * last) + 1
        deck[last], deck[other] = deck[other], deck[last]
    end
end

-- Keeps the order of the list, with the first card on top.
function dealer.stack(deck)
    for i = 1, math.floor(#deck / 2) do deck[i], deck[#deck + 1 - i] = deck[#deck + 1 - i], deck[i] end
end

return dealer
