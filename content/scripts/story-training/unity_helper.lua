-- What the game asks before any run exists.

-- Raise it when the same hands would end differently. A run goes on by the version with which it began, so what has changed asks
-- for "run.version"; only runs before the oldest one are not taken up again.
local VERSION, OLDEST = 5, 2

function GetLuaVersion()
    return tostring(VERSION)
end

function KnowsVersion(version)
    local number = tonumber(version)
    return number ~= nil and number >= OLDEST and number <= VERSION
end

function SetUnityMode() end

function GetScoreModel(power, speed, technique)
    return { power = power, speed = speed, technique = technique }
end
