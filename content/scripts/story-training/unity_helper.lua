-- What the game asks before any run exists.

-- Raise it when the same hands would end differently: runs of another version are not taken up again.
local VERSION = '4'

function GetLuaVersion()
    return VERSION
end

function SetUnityMode() end

function GetScoreModel(power, speed, technique)
    return { power = power, speed = speed, technique = technique }
end
