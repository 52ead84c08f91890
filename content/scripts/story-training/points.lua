-- Practice points and bond points, of the three kinds.

local points = { kinds = { 'power', 'speed', 'technique' } }

function points.new(power, speed, technique)
    return { power = power or 0, speed = speed or 0, technique = technique or 0 }
end

function points.copy(one)
    return { power = one.power, speed = one.speed, technique = one.technique }
end

-- No value falls below 0. Changes the table itself, because the game keeps a reference to it.
function points.add(to, more)
    for _, kind in ipairs(points.kinds) do
        to[kind] = to[kind] + more[kind]
        if to[kind] < 0 then to[kind] = 0 end
    end
end

function points.enough(one, other)
    return one.power >= other.power and one.speed >= other.speed and one.technique >= other.technique
end

return points
