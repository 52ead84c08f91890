-- Plays a match step by step. Each at-bat takes two steps: one in which a runner may steal, and one for the batter.

local json = require('json')
local Team = require('team')
local Half = require('half')
local Scarecrow = require('scarecrow')
local bench = require('bench')
local book = require('book')
local constants = require('constants')
local dials = require('dials')
local plate = require('plate')
local repay = require('repay')
local running = require('running')
local tactics = require('tactics')

local dicePerStep = 1299709 -- a large distance, because neighboring seeds would give similar results
local lastHit, errored = constants.inningLog.homerun, constants.inningLog.errored

local Simulator = {}
Simulator.__index = Simulator

local Live = {}
Live.__index = Live

-- The records of the match, with an entry for each inning.
function Live:ToSimpleTable()
    local innings = {}
    for _, half in ipairs(self.halves) do
        local inning = innings[half.number]
        if not inning then
            inning = { top = {}, bottom = {} }
            innings[half.number] = inning
        end
        inning[half.top and 'top' or 'bottom'] = half.inningLogs
    end
    return innings
end

local ownNote = { autoSub = true, staminaBorder = 4000, pickUnregisteredPitcher = true, forceSafe = true, autoSteal = true, stealBorder = 0 }

local function instruct(team, data)
    local note = team.isPlayer and data.policyNote.autoSub ~= nil and data.policyNote or ownNote
    team.note, team.steals, team.stealBorder, team.arts = note, note.autoSteal, note.stealBorder or 0, data.arts
end

function Simulator.new(data)
    local self = setmetatable({
        batFirst = data.batFirst, processCount = 0, seed = data.seed, ownDice = data.ownDice == true,
        forced = next(data.forced) and data.forced, repays = data.repays == true,
        calledInning = data.calledInning > 0 and data.calledInning or dials.innings,
        weather = dials.weather[data.weather] or dials.weather.fair,
        batFirstTeam = Team.new(data.batFirstTeam, data, data.batFirst),
        fieldFirstTeam = Team.new(data.fieldFirstTeam, data, not data.batFirst),
        tactics = tactics.read(data), tideBreaks = #data.tideBreaks > 0 and data.tideBreaks or nil, tideBreakLog = {}, artLog = {}, orderLog = {}, spentByPlayers = 0,
        halves = {}, operations = {}, pending = {}, finished = false, walkedOff = false, relieved = false, moment = {}, scarecrow = false,
    }, Simulator)
    if data.scarecrow then self.scarecrow = Scarecrow.new(data.scarecrow, self:OpponentTeam()) end
    self.tacticOf, self.hasOrders = {}, #self.tactics > 2 -- in addition to those that don't have to be learned
    for _, tactic in ipairs(self.tactics) do self.tacticOf[tactic.groupId] = tactic end
    self.live = setmetatable({ halves = self.halves }, Live)
    self.batFirstTeam.tide:face(self.fieldFirstTeam.tide)
    instruct(self.batFirstTeam, data)
    instruct(self.fieldFirstTeam, data)
    return self
end

function Simulator:Playball()
    Rand.start(self.seed)
    self:open(1, true)
end

function Simulator:open(number, top)
    local half = Half.new(self, number, top)
    self.currentInning, self.batFirstTeam.half, self.fieldFirstTeam.half = half, half, half
    self.halves[#self.halves + 1] = half
    bench.arrange(half.defenceTeam)
    self:relieve()
    if number > dials.innings then half:placeRunners() end
    half:meet() -- displays read it while the sides change
end

function Simulator:OnTop() return self.currentInning.top end
function Simulator:InningNumber() return self.currentInning.number end
function Simulator:OffenceTeam() return self.currentInning.offenceTeam end
function Simulator:DefenceTeam() return self.currentInning.defenceTeam end
function Simulator:PlayerTeam() return self.batFirst and self.batFirstTeam or self.fieldFirstTeam end
function Simulator:OpponentTeam() return self.batFirst and self.fieldFirstTeam or self.batFirstTeam end
function Simulator:IsPlayerTurn() return self.currentInning.offenceTeam.isPlayer end

function Simulator:Change() return self.currentInning.change end
function Simulator:CurrentInningScore() return self.currentInning.inningScore end
function Simulator:PlayerWin() return self:PlayerTeam().score > self:OpponentTeam().score end
function Simulator:Draw() return self.batFirstTeam.score == self.fieldFirstTeam.score end
function Simulator:IsWalkOffGame() return self.walkedOff end
function Simulator:IsCalledGame() return self:CheckGameSet() and self.currentInning.number < dials.innings end
function Simulator:IsGameSet() return self:CheckGameSet() end
function Simulator:IsMoveingGame() return self.currentInning ~= nil and not self:CheckGameSet() end

-- The ids of the runners, 0 for an empty base.
function Simulator:AfterBase()
    local bases = self.currentInning.ground
    local function idOf(runner) return runner and runner.id or 0 end
    return { idOf(bases.first), idOf(bases.second), idOf(bases.third) }
end

function Simulator:CheckGameSet()
    return self.finished or self.walkedOff
end

-- Between two at-bats, the bench decides about its pitcher. This happens only once, at the first call.
function Simulator:relieve()
    if self.relieved then return end
    self.relieved = true
    bench.relieve(self.currentInning)
end

-- A player turns the game after a play that has improved her side's momentum. It isn't enough that her side has always been
-- stronger.
function Simulator:breakTides(half)
    for _, team in ipairs({ half.offenceTeam, half.defenceTeam }) do
        if team.tideBreaker and team.tide.tier < 3 then team.tideBreaker = false end
        if team.tideBreaker == nil and team.tide.risen and team.tide.tier >= 3 then
            for place = 1, 9 do
                local id = team.order.batters[place].characterId
                for _, row in ipairs(self.tideBreaks) do
                    if row.characterId == id and not team.tideBreaker then
                        team.tideBreaker = id
                        self.tideBreakLog[#self.tideBreakLog + 1] = { characterId = id, isPlayer = team.isPlayer }
                    end
                end
            end
        end
        team.tide.risen = false
        if team.tideBreaker then
            for _, row in ipairs(self.tideBreaks) do
                if row.characterId == team.tideBreaker then tactics.bring(team, row.target, row.attribute, row.value) end
            end
        end
    end
    half:weigh()
end

-- Records orders that the player's team has given by itself, and the girls who added their arts.
function Simulator:logOrder(tactic, artistIds, cost)
    self.spentByPlayers = self.spentByPlayers + cost
    self.orderLog[#self.orderLog + 1] = tactic.id
    for _, id in ipairs(artistIds) do self.artLog[#self.artLog + 1] = id end
end

local function close(self, half)
    local team = half.offenceTeam
    team.innings[half.number], team.order.position.pinchHitter = half, nil
    team.order.current = (team.order.next + 7) % 9 + 1 -- the batter whose turn was interrupted bats again
    self.batFirstTeam.tide:forget()
    self.batFirstTeam.tide:fade()
    self.fieldFirstTeam.tide:fade()
end

-- From the ninth inning on, the match ends with the first inning after which a side leads. In matches that can end early, a large
-- lead ends it sooner.
local function isDecided(self, half)
    if self.walkedOff then return true end
    local lead = self.fieldFirstTeam.score - self.batFirstTeam.score -- of the home side
    if half.number >= dials.innings then return lead > 0 or not half.top and (lead < 0 or half:isLast()) end
    if half.number < self.calledInning then return false end
    return lead >= dials.calledLead or not half.top and -lead >= dials.calledLead
end

-- Ends the half if it is over. Otherwise it prepares the field for the next batter.
function Simulator:FinishInning()
    local half = self.currentInning
    if self.finished then return end
    if half.change then
        close(self, half)
        if isDecided(self, half) then
            self.finished = true
            if self.scarecrow then self.scarecrow:finish(self) end
            return
        end
        self:open(half.top and half.number or half.number + 1, not half.top)
        if not half.top then
            for _, team in ipairs({ self.batFirstTeam, self.fieldFirstTeam }) do team:rest(self.currentInning.number) end
        end
    end
    if not self.currentInning.atBatLoaded then self:relieve() end
    local lesson, team = self.forced and self.forced[self.processCount + 1], self:PlayerTeam()
    if lesson then team.cost = math.max(team.cost, lesson.energy or 0) end
end

local function batterStep(self, half, lesson)
    local at, offence = half.atBatInfo, half.offenceTeam
    at.result = 0
    local payer = half.sim.repays and half.sim:PlayerTeam()
    local play = payer and next(payer.paid) and repay.before(half)
    plate.bat(half, lesson)
    if play then repay.settle(half, payer, play) end
    if at.result <= lastHit then
        offence.streak = offence.streak + 1
        if offence.streak > offence.longestStreak then offence.longestStreak = offence.streak end
    else
        offence.streak = 0
    end
    offence.order.next = offence.order.next % 9 + 1
    half.batters, half.atBatLoaded, half.batterNext = half.batters + 1, false, false
    if half.sim.scarecrow and offence.isPlayer then half.sim.scarecrow:meetBatter() end
    return book.record(half, at.hitter)
end

function Simulator:ProcessInning()
    local half = self.currentInning
    if self.finished or half.change then error('The half inning is over') end
    half.offenceTeam.tide:forget()
    if not half.atBatLoaded then half:BeforeAtBat() end
    if self.ownDice then Rand.start(self.seed + dicePerStep * ((#self.halves * 32 + half.batters) * 2 + (half.batterNext and 1 or 0))) end
    bench.fillMound(half)
    local bases, lesson, record = half.ground, self.forced and self.forced[self.processCount + 1], nil
    local score = half.inningScore
    if half.batterNext then
        if self.hasOrders then bench.order(half, true) end
        record = batterStep(self, half, lesson)
        if bases.second or bases.third then half.threatened = true end
    else
        half.batterNext = true
        if bases.first then record = running.step(half, lesson) end
    end
    self.lastRecord = record
    self.processCount = self.processCount + 1
    Rand.keep()
    if record then
        local isError = record.result == errored
        if isError or half.hasErrors then book.judge(half, isError) end
        if half.mayEnd and not half.change and half:runsToWin() <= 0 then half.change, self.walkedOff = true, true end
        if self.scarecrow then self.scarecrow:watch(half, record, half.inningScore - score) end
        if half.batterNext and not half.change then -- a runner has moved, so the batter's situation is different
            half:look()
            half:weigh()
        end
    end
    if self.pending[1] then self:applyPending() end
end

function Simulator:findTactic(id)
    for _, tactic in ipairs(self.tactics) do
        if tactic.id == id then return tactic end
    end
end

-- In a lesson, an order always has the result that it is meant for, so the next at-bats may have to change. Each at-bat has two
-- steps.
local function follow(self, tactic)
    if not self.forced then return end
    local before = self.processCount - self.processCount % 2
    local lesson, due = self.forced[before + 1], self.forced[before + 2]
    if due and due.isFate then return end
    for i, id in ipairs(lesson and lesson.tactics or {}) do
        for batter, play in ipairs(id == tactic.id and lesson.plays[i] or {}) do
            local step = before + 2 * batter
            play.tactics = self.forced[step] and self.forced[step].tactics or play.tactics -- the player can still choose there
            self.forced[step] = play
        end
    end
end

local function operate(self, entry)
    local team = self:PlayerTeam()
    if entry.isAsked ~= nil then
        local isAlone = entry.isAlone == true
        if team.isAsked == entry.isAsked and team.isAlone == isAlone then return end
        team.isAsked, team.isAlone, self.operations[#self.operations + 1] = entry.isAsked, isAlone, entry
        return
    end
    if entry.waits then
        team.waitsIn, team.waitsFor, self.operations[#self.operations + 1] = self.currentInning, self.currentInning.ground.first, entry
        return
    end
    local tactic = self:findTactic(entry.id)
    if not tactic then return end
    local price = entry.tidal and tactic.tidalCost or tactic.cost
    if not tactics.give(self.currentInning, team, tactic, entry.tidal, entry.members) then
        -- The runner that the order was about is no longer there, so it costs nothing.
        if team.given[tactics.targetOf(tactic)] ~= tactic then team.idle[tactic.groupId] = price end
        return
    end
    if price > 0 and not tactic.substitution then team.paid[tactic.groupId] = price end
    team.idle[tactic.groupId] = nil
    follow(self, tactic)
    team.commanded = team.commanded or tactic.cost > 0
    self.operations[#self.operations + 1] = entry
end

-- Gives earlier orders that were waiting for their time, each once.
function Simulator:applyPending()
    if not self.currentInning.atBatLoaded or self.currentInning.change then return end
    while self.pending[1] and self.pending[1].step <= self.processCount do
        operate(self, table.remove(self.pending, 1))
    end
end

local function enter(self, entry)
    if self:CheckGameSet() then return end
    entry.step = self.processCount
    self.pending[#self.pending + 1] = entry
    self.currentInning:BeforeAtBat()
    self:applyPending()
end

-- An order of the player. Between two at-bats it waits for the next batter.
function Simulator.OperateTactics(self, id, tidal, ...)
    enter(self, { id = id, tidal = tidal == true, members = { ... } })
end

-- The team replaces its pitcher by itself. This is stored like an order, but doesn't count as one.
function Simulator:SendReliever(id, coming)
    enter(self, { id = id, tidal = false, members = { coming }, isByTeam = true })
end

-- Whether a player can be asked before a tired pitcher is replaced, or nobody will ever be able to choose the next one.
function Simulator:AskAboutRelief(isAsked, isAlone)
    enter(self, { isAsked = isAsked, isAlone = isAlone == true })
end

-- Until the next batter, the runner on first only steals on an order.
function Simulator:HoldRunners()
    enter(self, { waits = true })
end

function Simulator:history()
    local all = {}
    for _, entry in ipairs(self.operations) do all[#all + 1] = entry end
    for _, entry in ipairs(self.pending) do all[#all + 1] = entry end
    return json.encode(all)
end

function Simulator:resume(text)
    self.pending = json.decode(text)
    for _, entry in ipairs(self.pending) do
        -- Matches from the first versions store this as an order with a number.
        if entry.id == 1 and entry.members[1] then entry.isAsked = entry.members[1] == 1 end
    end
    self:applyPending()
end

-- Plays the match to its end without anybody watching.
function Simulator:play()
    while not self:CheckGameSet() do
        while not self.currentInning.change do self:ProcessInning() end
        self:FinishInning()
    end
end

return Simulator
