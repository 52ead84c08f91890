namespace Quorvin.Tutorial;

/// The steps of the tutorial in order.
public enum TutorialProgress
{
    DownloadCompleted = 0,
    TermsOfService = 10,
    MatchPartAStart = 30,
    MatchPartACompleted = 40,
    OpeningAnimation_2 = 45,
    TutorialGatcha = 50,

    // Only used by schools from a version with a longer tutorial.
    MyPage = 60,
    MatchPartBStart_1 = 70,
    MatchPartBStart_2 = 80,
    MatchPartBCompleted = 90,
    Awakening = 100,

    TeamJoined = 110,
    CharacterGiftDone = 120,
    ProgressCompleted = 999,
}
