namespace Quorvin.Manager;

/// All sound effects. The numbers appear in the file names and in dramas; `cues.json` describes each effect.
public enum Sound
{
    None = 0,

    // Buttons and dialogs
    Confirm = 1, Thump = 2, Cancel = 4, Refusal = 5, Press = 6, Detail = 14, ScrollStep = 205, PageStep = 214,
    Tab = 301, Open = 302, Close = 303, Switch = 304, SwitchOff = 305, Letter = 314, PageTurn = 315, Notice = 318,

    // Cards, skills and rewards
    CardDrawn = 8, CardTouched = 39, CardDealt = 308, CardTurned = 309, CardLaid = 310,
    BadSkill = 12, Skill = 16, RareSkill = 18, Reveal = 22, RareReveal = 23, BestReveal = 24,
    TrainingScore = 27, TeamScore = 30, LevelCount = 36, Gauge = 97, LevelUp = 307,
    Coins = 306, Stamp = 311, Star = 312, Present = 313,

    // Places and ways
    TournamentGate = 28, PairAlbum = 101, EmblemPlaced = 158, NewsReady = 174, PinStep = 258, GoalSquare = 259,
    CurtainCloses = 316, CurtainOpens = 317,

    // Short tunes
    MatchWon = 130, MatchLost = 131, JourneyLost = 261, JourneyEnding = 262, RareJourneyEnding = 263,

    // The batting center
    MachineHomeRun = 42, MachineSwing = 43, MachinePitch = 180, MachineHit = 181,

    // Bat and ball
    Bunt = 321, WeakHit = 322, Hit = 323, HomeRun = 324, Foul = 325, Swing = 326, Pitch = 327, FastBall = 328,
    Catch = 329, CatcherCatch = 330, Bounce = 331, Fence = 332, Throw = 333, Run = 334, Slide = 335, Fumble = 336,

    // What the umpire and the board say
    CallStrike = 341, CallBall = 342, CallOut = 343, CallSafe = 344, CallFoul = 345, CallStrikeOut = 346,
    PlayBall = 347, GameSet = 348, ChangeSides = 349, RunScored = 350, HomeRunFanfare = 351,

    // On the stand and around the field
    Crowd = 361, Cheer = 362, Roar = 363, Groan = 364, Applause = 365, Clapping = 366, ExcitedCrowd = 367,
    Whistle = 371, Siren = 372, SchoolChime = 373, Cicadas = 374, Rain = 375,
}
