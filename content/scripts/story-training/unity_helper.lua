-- What the game needs before a run exists.

-- Increase VERSION if the same hands would give another result. A run continues with the version with which it began, so changed
-- rules have to check "run.version". Only runs older than OLDEST can't be continued.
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
