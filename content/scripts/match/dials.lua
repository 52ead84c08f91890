-- The balance: every number that decides how often something happens. Statuses are compared as ratios, and every
-- chance moves through its odds, so that beginners and stars play the same baseball.

return {
    condition = { 0.92, 0.96, 1, 1.04, 1.08 }, -- the text LineUpRecommendForm and the comparison of two players tell it
    suitability = { [0] = 0.6, 0.8, 0.92, 1, 1.05 },
    orders = 3, -- of what the table says that an order gains
    scouted = 1.8, -- so many times as much, and so much less of what it costs on the field, where the scouting notes name the order
    seen = 0.5, -- what is left of that advantage each time they have seen it
    -- By whom it gains more: the powers of the batter's strength to her contact, of that strength to what the pitcher throws, the pitcher's control to her velocity, and what tiredness has left of her.
    -- And when: by what it changes with each runner, with somebody on second or third, and from the ninth inning on (`last`).
    suits = {
        contact = { slugger = -0.6, scoring = 0.7 },
        power = { slugger = 1, drive = 1.2, least = 0.3, scoring = 2.3 }, -- who can't hit far gains nothing
        longLook = { touch = -1, freshness = -2, runner = 0.8, scoring = 0.5 },
        hitAndRun = { slugger = -1, scoring = 0.85 },
        pitchToContact = { slugger = 1.4, touch = 0.5, freshness = 1 },
        overpower = { slugger = -1.8, touch = -0.5, freshness = 3, scoring = 1.15 },
        curve = { slugger = 1.8, freshness = -3, scoring = 0.75, most = 1.1, again = 0.85 }, -- strong enough without it; again: what is left each time they have seen it
        doublePlayDepth = { slugger = -1.5, again = 0.75 },
        playDeep = { slugger = 1.8, again = 0.75 },
        huddle = { last = 1.7 },
    },
    suitsLeast = 0.5, suitsMost = 1.4, suitsScouted = 1.2, -- whoever they are; and at least where the scouting notes name the order
    suitsClearly = 1.25, -- from here on its card says why
    slugger = 0.87, -- power to contact of a batter who has both
    durability = 0.01, -- more stamina for each rank
    -- What each rank of the other hidden abilities brings, in its moment.
    potentials = {
        { 'willpower', 'bat.scoring', 'Meet', 1 }, { 'willpower', 'pitch.scoring', 'Control', 1 },
        { 'lucky', 'bat.always', 'LongHitProbability', 1 }, { 'intelligence', 'bat.always', 'FourballProbability', 1 },
        { 'throwing', 'field.runner', 'Defence', 1 }, { 'baseRunning', 'run.always', 'AdvanceBaseCount', 10 },
        { 'baseStealing', 'run.always', 'StealSuccess', 1 }, { 'quick', 'pitch.always', 'StealSuccess', -1 },
        { 'resiliency', 'pitch.tired', 'Control', 2 }, { 'stretch', 'pitch.always', 'BallSpeed', 0.2 },
        { 'sharpness', 'pitch.always', 'BreakingBallEffect', 20 },
        { 'leadership', 'team.behind', 'Meet', 0.5 }, -- only the captain's
    },

    speed = { least = 85, factor = 1.48 }, -- km/h against a batter's ability
    soften = { status = 60, speed = 12, breakingBall = 1000 }, -- skills that add up bring less and less

    pitch = { breaking = 0.55, level = 0.1, base = 0.6, wide = 0.7 }, -- wide: how fast she throws past a batter whom she walks
    strikeout = { chance = 0.128, contact = -1.6 },
    walk = { chance = 0.097, control = 1, power = 0.4, loaded = 0.75 }, -- loaded: with full bases she comes in with strikes

    -- A batted ball: how often, falls in, of these doubles and triples, home run, dropped by a fielder.
    balls = {
        { angle = 'grounder', area = 'infield', share = 0.445, hit = 0.234, double = 0.07, triple = 0.003, homerun = 0, drop = 0.04 },
        { angle = 'halfliner', area = 'infield', share = 0.03, hit = 0.16, double = 0.09, triple = 0, homerun = 0, drop = 0.02 },
        { angle = 'halfliner', area = 'outfield', share = 0.085, hit = 0.81, double = 0.25, triple = 0.02, homerun = 0, drop = 0.02 },
        { angle = 'liner', area = 'infield', share = 0.035, hit = 0.09, double = 0.09, triple = 0, homerun = 0, drop = 0.015 },
        { angle = 'liner', area = 'outfield', share = 0.125, hit = 0.665, double = 0.41, triple = 0.035, homerun = 0.08, drop = 0.015 },
        { angle = 'fly', area = 'infield', share = 0.06, hit = 0.015, double = 0, triple = 0, homerun = 0, drop = 0.011 },
        { angle = 'fly', area = 'outfield', share = 0.22, hit = 0.102, double = 0.66, triple = 0.07, homerun = 0.125, drop = 0.011 },
    },
    reach = 0.5, -- what a fielder's legs add to her glove
    fly = { power = 0.4 },
    pull = { 0.24, 0.21, 0.2, 0.19, 0.16 }, -- a right-hander's directions from left to right
    infieldHit = 0.2, -- grounders that are hits without leaving the infield
    reached = { catcher = 0.12, pitcher = 0.35 }, -- infield flies that are the catcher's, balls up the middle that the pitcher gets

    homerun = { drive = 2 },
    hit = { contact = 0.5, glove = 0.47, legs = 0.25, streak = 0.03 },
    long = { drive = 0.6 },
    error = { legs = 0.8 },

    ease = { lead = 5, each = 0.1 }, -- the runs ahead from which on a side takes it easier, and by how much for each more: only routs end sooner
    settle = { runs = 1, each = 0.3 }, -- those in a half after which a pitcher collects herself, and how much steadier she gets with each more

    doublePlay = { chance = 0.42, legs = 0.7 },
    forceOut = 0.33,
    tagUp = { chance = 0.62, legs = 0.6 },
    advance = { secondOnSingle = 0.54, firstOnSingle = 0.24, firstOnDouble = 0.4, thirdOnGrounder = 0.5, secondOnGrounder = { 0.3, 0.5, 0.95, 0.95, 0.12, 0.25 }, secondOnFly = { [7] = 0.08, [8] = 0.3, [9] = 0.6 }, legs = 0.8, twoOut = 1.7 },

    bunt = { chance = 0.9, squeeze = 0.36, control = 0.4 },
    steal = { gap = 3, try = 0.16, legs = 1.5, most = 0.3, safe = 0.61, skill = 1.3, safest = 0.9, pitch = 0.35, usual = 0.85 },
    pickOff = 0.8, -- no throw to first gets her more often, whatever is behind it

    stamina = {
        pitches = 3.4, strikeout = 4.9, walk = 5.7, spread = 0.4,
        anInning = 15, -- pitches
        least = 115, each = 1 / 140, tired = 0.5, control = 0.38, speed = 7,
        allOut = 4, -- so many times as much for a batter whom she overpowers; the card says it
    },
    surprise = { pitches = 30, stuff = 1.15 }, -- how much harder to hit a reliever is until she has thrown so many

    tide = {
        -- Points of 100, which a good play takes from the other side. A run lifts a side that is behind more, by so much for each run it is behind up to a few,
        -- and one that is ahead less. Where they are no longer near each other a run turns nothing, and brings either side only that part of it.
        -- An order brings so much for each point of its force.
        hit = 4, strikeout = 4, run = 5, comeback = 0.25, mostBehind = 2, near = 3, far = 0.4, homerun = 4, doublePlay = 5, escape = 4, steal = 3, order = 0.4,
        least = 5, -- that a side always keeps
        kept = 0.85, -- of the gain after each half inning
        tiers = { 0.51, 0.55, 0.69, 0.78 }, -- the first two stand in the help
        each = 0.04, homerunAtTop = 0.3,
    },

    weather = {
        [3] = { control = 0.95, error = 1.3, steal = 0.95, homerun = 1, catch = 1 }, -- rain
        [5] = { control = 1, error = 1, steal = 1, homerun = 1.15, catch = 0.96 },   -- storm
        fair = { control = 1, error = 1, steal = 1, homerun = 1, catch = 1 },
    },

    -- How a bench thinks that decides for itself.
    bench = {
        late = 7, decided = 4, -- the inning from which everything counts, and the lead from which nothing does
        closerTooEarly = 0.01, unregistered = 0.1, save = 3, -- whom it brings as a reliever, and the lead that a closer defends
        shutOut = 0.6, hitHard = 5, -- share of the border for somebody who has allowed nothing, and the runs after which she goes at once
        spent = 20, -- percent at which even the last reliever comes
        pinchHitter = 1.15, batsHerself = 0.6, -- so much better than the batter; what a rival's pitcher must have left
        worth = 6, worthAlone = 5, -- what has to hang on an at-bat for an order, and where she only wants the result
        leaves = 5, -- energy for a skipper who hasn't been asked yet
        canPlay = 2, -- how well somebody has to know a position
        anInning = 0.1, -- of a pitcher's stamina
        reliever = 1.1, -- so much better than who pitches
    },

    calledLead = 10,
    innings = 9, tieBreaks = 3, -- how many more there are at most while the score is level
}
