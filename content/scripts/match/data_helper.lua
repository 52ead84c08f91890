-- What the game needs before a match exists: the version of these scripts and the meaning of their numbers.

local constants = require('constants')

Rand = require('random')

function GetVersion()
    return 'ASSET_VERSION'
end

function GetConstant()
    return constants
end

-- Also provides the values that only displays read.
function SetHostMode()
    require('queries')
end
