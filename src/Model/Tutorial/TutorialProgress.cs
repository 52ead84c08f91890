namespace Quorvin.Tutorial;

/// The steps of the first start, in their order.
public enum TutorialProgress
{
    DownloadCompleted = 0,
    TermsOfService = 10,
    MatchPartAStart = 30,
    MatchPartACompleted = 40,
    OpeningAnimation_2 = 45,
    TutorialGatcha = 50,

    // Only schools stand here that began when the evening was longer.
    MyPage = 60,
    MatchPartBStart_1 = 70,
    MatchPartBStart_2 = 80,
    MatchPartBCompleted = 90,
    Awakening = 100,

    TeamJoined = 110,
    CharacterGiftDone = 120,
    ProgressCompleted = 999,
}
