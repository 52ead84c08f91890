-- The balls that a batter can hit, and the fielders who get them.

local dials = require('dials')
local constants = require('constants')

local directions = { 'Left', 'LeftCenter', 'Center', 'RightCenter', 'Right' }
local codes = { 'left', 'leftCenter', 'center', 'rightCenter', 'right' }
local angles, areas = constants.ballistic, constants.ground

-- How displays and records describe a ball, by its direction.
local function flights(angle, area)
    local list = {}
    for i = 1, 5 do
        local codes = { direction = constants.direction[codes[i]], angle = angles[angle], area = areas[area] }
        list[i] = { direction = directions[i], angle = codes.angle, area = codes.area, codes = codes }
    end
    return list
end

local balls = {
    -- The possible fielders for each direction. There are always two entries, so that chance decides between neighbors.
    infielders = { { 5, 5 }, { 6, 6 }, { 6, 4 }, { 4, 4 }, { 3, 3 } },
    outfielders = { { 7, 7 }, { 7, 8 }, { 8, 8 }, { 8, 9 }, { 9, 9 } },
}
for i, ball in ipairs(dials.balls) do
    balls[i] = {
        near = flights(ball.angle, 'infield'), far = flights(ball.angle, 'outfield'), share = ball.share, hit = ball.hit, double = ball.double,
        triple = ball.triple, homerun = ball.homerun, drop = ball.drop,
        isGrounder = ball.angle == 'grounder', isFly = ball.angle == 'fly', isInfield = ball.area == 'infield',
    }
end
balls.grounder, balls.liner, balls.popFly, balls.longFly = balls[1], balls[5], balls[6], balls[7]

return balls
