/*
 * Answers questions about the tutorial from two sources: the progress in Player.TutorialProgress,
 * and the flags and names that are saved on this device. The two are linked in both directions,
 * because the controller falls back on the local finished flag as long as it has no data. Flags
 * are saved as 1 or 0, and a missing one counts as not set. The names from the form have their own
 * keys and are deleted separately from the flags.
 */
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The player's state in the tutorial, including what is saved on this device.
public static class TutorialData
{
    /// <summary>
    /// One string holds the keys of all explanations already told, separated by spaces.
    /// </summary>
    public const string ToldKey = "Tutorial.Told";

    /// <summary>
    /// Progress on the device is found by these strings, so changing one loses what was saved under
    /// it.
    /// </summary>
    const string
        FinishedKey = "Tutorial.Finished",
        ProgressKey = "Tutorial.Progress",
        AgreeTermsKey = "Tutorial.AgreeTerms",
        StoryNotPlayedKey = "Tutorial.OrivelleStory.NotPlay",
        GuideShownKey = "Tutorial.OrivelleStory.GuideShown",
        TirednessKey = "Tutorial.CompetitionTiredness",
        UserNameKey = "TutorialUserNameInputKey",
        SchoolNameKey = "TutorialSchoolNameKey",
        SchoolSuffixKey = "TutorialSchoolSuffixIndexKey",
        LocalKey = "TutorialLocalIndexKey";

    /// <summary>
    /// Without data this is DownloadCompleted, the step with the number 0.
    /// </summary>
    public static TutorialProgress GetTutorialProgressEnum() => Player.TutorialProgress.GetTutorialProgressEnum();
    /// <summary>
    /// False once the tutorial is finished, even if the step is the same.
    /// </summary>
    public static bool IsTutorialProgress(TutorialProgress progress) => Player.TutorialProgress.IsSameTutorialProgress(progress);
    public static bool GetTutorialFinished() => Player.TutorialProgress.IsTutorialFinished();

    /// The tutorial has changed since this player started it.
    public static bool IsOldTutorialResetTarget() => Player.TutorialProgress.Data is { isOldTutorialUser: true, finished: false };

    /// The value that is saved on this device.
    public static bool GetTutorialFinishedInLocal() => Preferences.GetInt(FinishedKey) == 1;
    /// <summary>
    /// Has no effect on GetTutorialFinished while the controller has data, because that comes
    /// first.
    /// </summary>
    public static void SetTutorialFinishedInLocal(bool finished) => Store(FinishedKey, finished);

    /// The first story hasn't been played yet.
    public static void Init() => Preferences.SetInt(StoryNotPlayedKey, 1);
    /// <summary>
    /// The saved value is reversed: 1 means not played and 0 played. The default of -1 keeps a
    /// missing key from counting as played.
    /// </summary>
    public static bool IsOrivelleStoryPlayed() => Preferences.GetInt(StoryNotPlayedKey, -1) == 0;
    public static void SetOrivelleStoryPlayed() => Preferences.SetInt(StoryNotPlayedKey, 0);

    public static bool IsFirstMyPageVisitedAfterTutorialCompletedGuideShown() => Preferences.GetInt(GuideShownKey) == 1;
    public static void SetFirstMyPageVisitedAfterTutorialCompletedGuideShown() => Preferences.SetInt(GuideShownKey, 1);

    public static bool CompetitionTirednessRead
    {
        get => Preferences.GetInt(TirednessKey) == 1;
        set => Preferences.SetInt(TirednessKey, value ? 1 : 0);
    }

    public static bool GetTipsDisplayed(TutorialTipsType type) => Preferences.GetInt(KeyOf(type)) == 1;
    public static void SetTipsDisplayed(TutorialTipsType type, bool shown) => SetTipsDisplayed([type], shown);

    /// <summary>
    /// Saves once after the loop instead of once for each type.
    /// </summary>
    public static void SetTipsDisplayed(List<TutorialTipsType> types, bool shown)
    {
        foreach (var type in types) Preferences.SetInt(KeyOf(type), shown ? 1 : 0);
        Preferences.Save();
    }

    /// Explanations are identified by the key of their last text.
    public static bool IsTold(string words) => Preferences.GetString(ToldKey).Split(' ').Contains(words);
    /// <summary>
    /// Adds to the end, so a string ending in "A" ends in "A B" after "B" is told. The words must
    /// not contain a space, or IsTold would split them and never find them.
    /// </summary>
    public static void SetTold(string words)
    {
        Preferences.SetString(ToldKey, $"{Preferences.GetString(ToldKey)} {words}");
        Preferences.Save();
    }

    public static void SetAgreeTerms() => Store(AgreeTermsKey, true);
    public static bool GetAgreeTerms() => Preferences.GetInt(AgreeTermsKey) == 1;

    /// The names from the form are saved here until the end of the tutorial, because until then the player's data is predefined.
    public static void SetUserInformationInput(string userName, string schoolName, int schoolSuffixIndex, int localIndex)
    {
        // This key also tells IsAskedForNames that the form was reached, so it has to be written
        // along with the others.
        Preferences.SetString(UserNameKey, userName);
        Preferences.SetString(SchoolNameKey, schoolName);
        Preferences.SetInt(SchoolSuffixKey, schoolSuffixIndex);
        Preferences.SetInt(LocalKey, localIndex);
        Preferences.Save();
    }

    /// The player has reached the form for the names.
    public static bool IsAskedForNames() => Preferences.HasKey(UserNameKey);

    public static string GetUserName() => Preferences.GetString(UserNameKey);
    public static string GetSchoolName() => Preferences.GetString(SchoolNameKey);
    public static int GetSchoolSuffixIndex() => Preferences.GetInt(SchoolSuffixKey);
    public static int GetLocalIndex() => Preferences.GetInt(LocalKey);

    /// <summary>
    /// Afterwards IsAskedForNames is false again. ClearTutorialFlags leaves these four keys alone.
    /// </summary>
    public static void DeleteUserInformationInput() => Delete([UserNameKey, SchoolNameKey, SchoolSuffixKey, LocalKey]);

    /// Restarts the tutorial, including the terms.
    public static void ClearTutorialFlags() =>
        Delete([FinishedKey, ProgressKey, StoryNotPlayedKey, AgreeTermsKey, GuideShownKey, ToldKey, .. Enum.GetValues<TutorialTipsType>().Select(KeyOf)]);

    /// <summary>
    /// Contains the name of the enum member, so renaming a member makes its tip count as not shown.
    /// </summary>
    static string KeyOf(TutorialTipsType type) => $"Tutorial.Tips.{type}";

    static void Store(string key, bool value)
    {
        Preferences.SetInt(key, value ? 1 : 0);
        Preferences.Save();
    }

    /// <summary>
    /// Also used for resetting flags, since a deleted flag reads as not set.
    /// </summary>
    static void Delete(IEnumerable<string> keys)
    {
        foreach (string key in keys) Preferences.DeleteKey(key);
        Preferences.Save();
    }
}
