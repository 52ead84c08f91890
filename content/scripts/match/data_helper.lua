-- What the game asks before any match exists: the version of these scripts and the meaning of their numbers.

local constants = require('constants')

Rand = require('random')

function GetVersion()
    return 'ASSET_VERSION'
end

function GetConstant()
    return constants
end

-- Displays read more than a match needs to be played. With this on they find it.
function SetHostMode()
    require('queries')
end
