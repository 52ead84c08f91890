using Quorvin.Model;

namespace Quorvin.GUI;

/// Who leads another school, and when she was there last.
public sealed class FriendshipDisplayItems : Component
{
    const int MaxDay = 99, FewDays = 3;

    [Layout] readonly Text schoolName = null!, schoolArea = null!, name = null!, lastLoggedInAt = null!;
    [Layout] readonly Image crest = null!;
    [Layout] readonly CharacterListItem characterIcon = null!;
    [Layout] readonly EpithetDisplay? epithet;

    public void Set(Friendship friendship)
    {
        schoolName.Value = friendship.SchoolNameWithSuffix;
        schoolArea.Value = Master.Local.Get(friendship.localId)?.title ?? "";
        name.Value = friendship.name;
        lastLoggedInAt.Value = Ago(TimeManager.Now - friendship.LastLoggedInAt);
        crest.Picture = Crests.Of(friendship.schoolName);
        characterIcon.SetCharacter(friendship.leaderCharacter, true);
        epithet?.SetEpithet(friendship.epithetId);
        epithet?.Object.Active = friendship.epithetId != 0;
    }

    static string Ago(TimeSpan time) => time switch
    {
        { Days: > MaxDay } => Localize.I.Get("Login99AndAfterday"),
        { Days: >= FewDays } => Localize.I.Format("LoginDay", time.Days),
        { TotalHours: > 1 } => Localize.I.Format("LoginHour", (int)time.TotalHours),
        _ => Localize.I.Format("LoginMinute", Math.Max(0, time.Minutes)),
    };
}
