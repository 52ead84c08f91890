-- The balance of the game: every number that decides how often something happens. Players are compared by ratios, and every
-- chance changes through its odds, so that beginners and stars play the same kind of baseball.

return {
    condition = { 0.92, 0.96, 1, 1.04, 1.08 }, -- the text LineUpRecommendForm and the comparison of two players mention these values
    suitability = { [0] = 0.6, 0.8, 0.92, 1, 1.05 },
    orders = 3.6, -- a factor for the gains of orders in the table
    scouted = 1.8, -- for an order that the scouting notes recommend: the factor for its gain, and the discount on its price in the field
    seen = 0.5, -- the share of this advantage that remains each time the rivals have seen it
    again = 0.6, -- the share of an order's gain that remains each time it is repeated, because the rivals expect it
    -- How much the gain of an order depends on the players and the moment.
    -- - Exponents for: the batter's power compared with her contact, her power compared with the pitcher's stuff, the pitcher's
    -- control compared with her velocity, and her remaining stamina.
    -- - Factors for: each runner, a runner in scoring position, and from the ninth inning on (`last`).
    suits = {
        contact = { slugger = -1.5, scoring = 0.7 },
        power = { slugger = 3, drive = 0.5, least = 0.05, most = 2 }, -- batters without power gain nothing
        longLook = { touch = -2, freshness = -2, runner = 0.8, scoring = 0.6 },
        hitAndRun = { slugger = -1, scoring = 0.85 },
        pitchToContact = { slugger = 1.4, touch = 0.5, freshness = 1, scoring = 3 },
        overpower = { slugger = -1.8, touch = -0.5, freshness = 3, scoring = 1.15 },
        curve = { slugger = 1.8, freshness = -3, scoring = 0.75, most = 1.1 }, -- less useful for strong pitchers
        doublePlayDepth = { slugger = -1.5 },
        playDeep = { slugger = 1.8 },
        huddle = { last = 1.7 },
    },
    suitsLeast = 0.5, suitsMost = 1.4, suitsScouted = 1.2, -- the limits for all players, and the minimum for orders that the scouting notes recommend
    suitsClearly = 1.25, -- from this value on, the card explains why
    slugger = 0.87, -- the ratio of power to contact of a balanced batter
    durability = 0.01, -- additional stamina for each rank
    -- The gain for each rank of the other hidden abilities, at the moment in which they apply.
    potentials = {
        { 'willpower', 'bat.scoring', 'Meet', 1 }, { 'willpower', 'pitch.scoring', 'Control', 1 },
        { 'lucky', 'bat.always', 'LongHitProbability', 1 }, { 'intelligence', 'bat.always', 'FourballProbability', 1 },
        { 'throwing', 'field.runner', 'Defence', 1 }, { 'baseRunning', 'run.always', 'AdvanceBaseCount', 10 },
        { 'baseStealing', 'run.always', 'StealSuccess', 1 }, { 'quick', 'pitch.always', 'StealSuccess', -1 },
        { 'resiliency', 'pitch.tired', 'Control', 2 }, { 'stretch', 'pitch.always', 'BallSpeed', 0.2 },
        { 'sharpness', 'pitch.always', 'BreakingBallEffect', 20 },
        { 'leadership', 'team.behind', 'Meet', 0.5 }, -- only for the captain
    },

    speed = { least = 85, factor = 1.48 }, -- km/h compared with a batter's ability
    soften = { status = 60, speed = 12, breakingBall = 1000 }, -- skills of the same kind add less and less

    pitch = { breaking = 0.55, level = 0.1, base = 0.6, wide = 0.7 }, -- wide: how fast she throws past a batter whom she walks
    strikeout = { chance = 0.128, contact = -1.6 },
    walk = { chance = 0.097, control = 1, power = 0.4, loaded = 0.75 }, -- loaded: with full bases she throws more strikes

    -- For each kind of batted ball: how often it occurs, becomes a hit, a double or a triple among the hits, a home run, and is
    -- dropped by a fielder.
    balls = {
        { angle = 'grounder', area = 'infield', share = 0.445, hit = 0.234, double = 0.07, triple = 0.003, homerun = 0, drop = 0.04 },
        { angle = 'halfliner', area = 'infield', share = 0.03, hit = 0.16, double = 0.09, triple = 0, homerun = 0, drop = 0.02 },
        { angle = 'halfliner', area = 'outfield', share = 0.085, hit = 0.81, double = 0.25, triple = 0.02, homerun = 0, drop = 0.02 },
        { angle = 'liner', area = 'infield', share = 0.035, hit = 0.09, double = 0.09, triple = 0, homerun = 0, drop = 0.015 },
        { angle = 'liner', area = 'outfield', share = 0.125, hit = 0.665, double = 0.41, triple = 0.035, homerun = 0.08, drop = 0.015 },
        { angle = 'fly', area = 'infield', share = 0.06, hit = 0.015, double = 0, triple = 0, homerun = 0, drop = 0.011 },
        { angle = 'fly', area = 'outfield', share = 0.22, hit = 0.102, double = 0.66, triple = 0.07, homerun = 0.125, drop = 0.011 },
    },
    reach = 0.5, -- how much speed adds to a fielder's defense
    fly = { power = 0.4 },
    pull = { 0.24, 0.21, 0.2, 0.19, 0.16 }, -- a right-hander's directions from left to right
    infieldHit = 0.2, -- grounders that become infield hits
    reached = { catcher = 0.12, pitcher = 0.35 }, -- infield flies for the catcher, and balls up the middle for the pitcher

    homerun = { drive = 2 },
    hit = { contact = 0.5, glove = 0.47, legs = 0.25, streak = 0.03 },
    long = { drive = 0.6 },
    error = { legs = 0.8 },

    ease = { lead = 5, each = 0.1 }, -- The lead from which on a team plays with less strength, and by how much for each further run. This only shortens one-sided games.
    settle = { runs = 1, each = 0.3 }, -- the runs in a half after which a pitcher concentrates better, and by how much for each further run

    doublePlay = { chance = 0.42, legs = 0.7 },
    forceOut = 0.33,
    tagUp = { chance = 0.62, legs = 0.6 },
    advance = { secondOnSingle = 0.54, firstOnSingle = 0.24, firstOnDouble = 0.4, thirdOnGrounder = 0.5, secondOnGrounder = { 0.3, 0.5, 0.95, 0.95, 0.12, 0.25 }, secondOnFly = { [7] = 0.08, [8] = 0.3, [9] = 0.6 }, legs = 0.8, twoOut = 1.7 },

    bunt = { chance = 0.9, squeeze = 0.36, control = 0.4 },
    steal = { gap = 3, try = 0.16, legs = 1.5, most = 0.3, safe = 0.57, skill = 1.3, safest = 0.84, pitch = 0.35, usual = 0.85 },
    pickOff = 0.8, -- the maximum chance of a pick-off, whatever affects it

    stamina = {
        pitches = 3.4, strikeout = 4.9, walk = 5.7, spread = 0.4,
        anInning = 15, -- in pitches
        least = 115, each = 1 / 140, fresh = 0.7, tired = 0.5, control = 0.38, speed = 6, early = 0.7,
        allOut = 4, -- a factor for batters whom she overpowers; the card mentions it
    },
    surprise = { pitches = 30, stuff = 1.15 }, -- how much harder a reliever is to hit until she has thrown this many pitches

    tide = {
        -- Points of 100 that a good play takes from the other side.
        -- - A run brings more to a side that is behind: `comeback` for each run of the deficit, up to `mostBehind`. It brings
        -- less to one that is ahead.
        -- - If the difference is larger than `near`, a run changes little and only brings the share `far`.
        -- - An order brings `order` for each point of its strength.
        hit = 4, strikeout = 4, run = 5, comeback = 0.25, mostBehind = 2, near = 3, far = 0.4, homerun = 4, doublePlay = 5, escape = 4, steal = 3, order = 0.4,
        least = 5, -- the minimum for each side
        kept = 0.85, -- the share of the gain that remains after each half-inning
        tiers = { 0.51, 0.55, 0.69, 0.78 }, -- the help mentions the first two
        each = 0.04, homerunAtTop = 0.3,
    },

    weather = {
        [3] = { control = 0.95, error = 1.3, steal = 0.95, homerun = 1, catch = 1 }, -- rain
        [5] = { control = 1, error = 1, steal = 1, homerun = 1.15, catch = 0.96 },   -- storm
        fair = { control = 1, error = 1, steal = 1, homerun = 1, catch = 1 },
    },

    -- The decisions of a bench without a player.
    bench = {
        late = 7, decided = 4, -- the inning from which on everything counts, and the lead from which on nothing does
        closerTooEarly = 0.01, unregistered = 0.1, save = 3, -- factors that keep a closer from coming in too early, and pitchers without a role from coming in at all; and the lead that a closer defends
        shutOut = 0.6, hitHard = 5, -- the limit's share for a pitcher without runs allowed, and the runs after which she is replaced at once
        spent = 20, -- stamina in percent at which even the last reliever comes in
        pinchHitter = 1.15, batsHerself = 0.6, -- how much better a pinch hitter has to be, and how much stamina a rival's pitcher needs to bat herself
        worth = 6, worthAlone = 5, -- how important an at-bat has to be for an order: normally, and in a match that nobody watches
        leaves = 5, -- the energy left for a player who hasn't been asked yet
        canPlay = 2, -- how well a player has to know a position
        anInning = 0.1, -- the share of a pitcher's stamina
        reliever = 1.1, -- how much better a reliever has to be than the current pitcher
    },

    calledLead = 10,
    innings = 9, tieBreaks = 3, -- the maximum number of additional innings with a tied score
}
