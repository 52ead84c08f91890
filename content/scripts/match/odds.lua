-- Arithmetic with chances. It leaves none below 0 or above 1.

local odds = {}

function odds.times(chance, factor)
    return chance * factor / (1 - chance + chance * factor)
end

-- A sum of percentages as a factor on the odds.
function odds.factor(percent)
    if not percent then return 1 end
    return percent > -95 and 1 + percent / 100 or 0.05
end

-- The more has been added up, the less more brings.
function odds.soften(sum, range)
    return sum / (1 + (sum < 0 and -sum or sum) / range)
end

return odds
