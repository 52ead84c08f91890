-- Calculations with chances. The results always stay between 0 and 1.

local odds = {}

function odds.times(chance, factor)
    return chance * factor / (1 - chance + chance * factor)
end

-- Converts a sum of percentages to a factor for the odds.
function odds.factor(percent)
    if not percent then return 1 end
    return percent > -95 and 1 + percent / 100 or 0.05
end

-- The larger the sum, the less each further point adds.
function odds.soften(sum, range)
    return sum / (1 + (sum < 0 and -sum or sum) / range)
end

return odds
