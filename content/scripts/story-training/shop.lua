-- Sells cards for practice points: one a day, and each card only once.

local cards = require('cards')
local points = require('points')

local shop = {}

function shop.new(run, rows)
    local products = {}
    for i, row in ipairs(rows) do products[i] = cards.new(run.cards[row.id], row.category) end
    return { products = products, sold = {}, closed = false, LineupToSimpleTable = shop.lineup }
end

function shop.lineup(self)
    local list = {}
    for i, card in ipairs(self.products) do
        if not self.sold[i] then list[#list + 1] = { index = i, table = card } end
    end
    return list
end

-- Sells only one card a day. Returns the card, or nil.
function shop.buy(self, index, score)
    local card = self.products[index]
    if self.closed or card == nil or self.sold[index] or not points.enough(score, card.price) then return nil end
    self.sold[index], self.closed = true, true
    for _, kind in ipairs(points.kinds) do score[kind] = score[kind] - card.price[kind] end
    return cards.copy(card)
end

function shop.sells(self, score)
    for i, card in ipairs(self.products) do
        if not self.sold[i] and points.enough(score, card.price) then return true end
    end
    return false
end

return shop
