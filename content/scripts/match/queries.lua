-- What displays ask about a player, worked out only when they do. Nothing here changes the match.

local Character = require('character')
local Skills = require('skills')
local plate = require('plate')

-- Her part in the at-bat of the moment.
local function roleOf(member)
    local half = member.team.half
    if not half or not half.atBatInfo then return end
    local at, bases = half.atBatInfo, half.ground
    if member == at.hitter then return 'bat', half end
    if member == at.pitcher then return 'pitch', half end
    if member == bases.first or member == bases.second or member == bases.third then return 'run', half end
    if member.team == half.defenceTeam and member.position > 0 then return 'field', half end
end

local function effects(member)
    local role, half = roleOf(member)
    return role and half:effects(member, role) or { ids = {} }
end

local function firing(member)
    local ids, role = {}, roleOf(member)
    if not role then return ids end
    for _, id in ipairs(Skills.inForce(member.sets[role], member.team.situation).ids) do ids[#ids + 1] = id end
    if member.position > 0 then
        for _, id in ipairs(member.team.inForce.ids) do
            for _, skill in ipairs(member.skills) do
                if skill.id == id then ids[#ids + 1] = id end
            end
        end
    end
    return ids
end

local function skillsFiring(member)
    local list = {}
    for _, id in ipairs(firing(member)) do
        for _, skill in ipairs(member.skills) do
            if skill.id == id then list[#list + 1] = skill end
        end
    end
    return list
end

local function status(field, attribute)
    return function(member) return member[field] * Skills.status(effects(member)[attribute]) end
end

local answers = {
    triggeredSkill = firing,
    activeSkills = skillsFiring,
    passiveSkills = function() return {} end,
    skillStatusCorrection = function(member)
        local sums = effects(member)
        return { Get = function(_, attribute, default) return default + (sums[attribute] or 0) end }
    end,
    Meet = status('meet', 'Meet'), Power = status('power', 'Power'), Agility = status('agility', 'Agility'),
    Defence = status('defence', 'Defence'), Stamina = status('endurance', 'Stamina'), Control = status('control', 'Control'),
    BallSpeed = function(member) return plate.speed(member, effects(member)) end,
    PercentageOfStamina = function(member) return member:freshness() * 100 end,
    GetAllAffectedSkillInformations = function(member)
        local list = {}
        for _, other in ipairs(member.team.order.characters) do
            for _, skill in ipairs(skillsFiring(other)) do
                if other == member or member.team.forAll(skill.id) then list[#list + 1] = { sourceCharacter = other, ally = true, skill = skill } end
            end
        end
        return list
    end,
}
for name, answer in pairs(answers) do Character[name] = answer end
