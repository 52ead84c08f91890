-- The functions that the game calls during a match. Without a simulator as an argument, they use the latest one.

require('data_helper')

local Match = require('simulator')
local start = require('start')
local tactics = require('tactics')
local bench = require('bench')
local running = require('running')
local book = require('book')
local Team = require('team')

local current

Simulator = {
    new = function(data)
        current = Match.new(data)
        return current
    end,
}

function LatestMatch()
    return current
end

function CreatInitialDataByJson(text)
    return start.read(text)
end

function Team:ToMatchDetailData()
    return book.detail(self, self.half.sim.halves)
end

function ProcessInningToGameSet(sim)
    sim:play()
end

-- The runs of the finished halves.
function GetInningScore(sim)
    local score = { top = {}, bottom = {} }
    for number, half in ipairs(sim.batFirstTeam.innings) do score.top[number] = half.inningScore end
    for number, half in ipairs(sim.fieldFirstTeam.innings) do score.bottom[number] = half.inningScore end
    return score
end

function GetLastInningLog(sim)
    return sim.lastRecord
end

function GetActiveTactics(sim)
    local half, team, list = sim.currentInning, sim:PlayerTeam(), {}
    if sim:CheckGameSet() then return list end
    local lesson = sim.forced and sim.forced[sim.processCount + 1]
    for _, tactic in ipairs(sim.tactics) do
        if tactics.isOffered(half, team, tactic) and tactics.isPartOf(lesson, tactic) then
            tactic.availableArtsCharacterIds = tactics.artistIds(half, team, tactic)
            tactic.timesSeen = tactics.timesSeen(team, tactic)
            tactic.reason = tactic.groupId == tactics.groups.steal and running.reasonFor(half) or tactics.reasonFor(half, tactic)
            tactic.tidalGain = math.ceil(tactics.lift(tactic))
            list[#list + 1] = tactic
        end
    end
    return list
end

function GetOperationCost()
    return current and current:PlayerTeam().cost or 0
end

function GetRawOperationCost()
    return current and current:PlayerTeam().mostEnergy or GetConstant().strategy.cost.max
end

function GetOperationHistory(sim)
    return sim:history()
end

function SetRestoreGame(text)
    current:resume(text)
end

function CheckRestoreGame(sim)
    sim:applyPending()
end

function GetPitcherStamina(sim)
    return sim:DefenceTeam().order:Pitcher():freshness() * 100
end

-- Whether the player's pitcher should leave and another one is available.
function IsReliefDue(sim)
    local team = sim:DefenceTeam()
    return team.isPlayer and team.relief ~= nil
end

local function nextPitcher(sim)
    local team, other = sim:DefenceTeam(), sim:OffenceTeam()
    if not team.isPlayer then team, other = other, team end
    return team.relief or bench.reliever(team, sim.currentInning, team.score - other.score, true)
end

-- The reliever whom the bench would send in for the player.
function GetReliever(sim)
    local coming = nextPitcher(sim)
    return coming and coming.id or 0
end

-- Whether that reliever would do better than the current pitcher.
function IsRelieverBetter(sim)
    local coming = nextPitcher(sim)
    return coming ~= nil and bench.isBetter(sim:DefenceTeam().order:Pitcher(), coming)
end

function GetCurrentTide()
    return { current.batFirstTeam.tide, current.fieldFirstTeam.tide }
end

function GetTacticsInOrientation()
    return {}
end

function GetTideBreakLog()
    return current and current.tideBreakLog or {}
end

function GetAutoTacticsArtLog()
    return current and current.artLog or {}
end

function GetAutoTacticsLog()
    return current and current.orderLog or {}
end

function ClearTideBreakLog()
    current.tideBreakLog = {}
end

function ClearAutoTacticsLog()
    current.orderLog, current.artLog = {}, {}
end

function PlayerActiveBenchCount()
    return current and current:PlayerTeam().activeBench or 0
end

function OpponentActiveBenchCount()
    return current and current:OpponentTeam().activeBench or 0
end

function PlayerActiveBenchSkill()
    return PlayerActiveBenchCount() > 0
end

function OpponentActiveBenchSkill()
    return OpponentActiveBenchCount() > 0
end

function GetScarecrow()
    return current and current.scarecrow or nil
end

function GetScarecrowScore()
    return current and current.scarecrow and current.scarecrow.score or 0
end

function GetScarecrowScoreLogs()
    return current and current.scarecrow and current.scarecrow.logs or {}
end
