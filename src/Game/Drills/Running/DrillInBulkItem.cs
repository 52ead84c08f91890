namespace Quorvin.Scene.Drill;

/// One field in the overview: its members, or girls who could practice there.
public sealed class DrillInBulkItem : Component
{
    [Layout] readonly Text fieldName = null!, drillTitle = null!, promise = null!, drillTime = null!;
    [Layout] readonly DrillCharacterRow members = null!;
    [Layout] readonly SceneObject inTerminatedLabel = null!, nobody = null!;
    [Layout] readonly DrillProgressBar drillProgressBar = null!;

    [Layout] public int DrillFieldId { get; private set; }

    public List<ICharacter> Characters { get; private set; } = [];

    /// Two of them who will practice as a pair, or empty.
    public List<int> BuddyProfileIdList { get; private set; } = [];

    public Model.Drill Drill => Player.Drill.Get(DrillFieldId)!.drill!;
    public bool IsStarted => Drill.Started;
    public bool IsFinished => Drill is { Started: true, Finished: true };
    public bool CanStart => !IsStarted && Characters.Count > 0;

    /// <param name="characters">The girls who could practice on a free field.</param>
    /// <param name="pair">Null pairs the first two girls of the school.</param>
    /// <param name="onFinishDrill">Runs when the drill may be ended.</param>
    public void Show(List<ICharacter> characters, List<int>? pair, Action onFinishDrill)
    {
        var drill = Drill;
        Characters = drill.Started ? [.. drill.DrillCharacters] : characters;
        BuddyProfileIdList = drill.Started ? drill.BuddyProfileIds : pair ?? FirstTwo(characters);
        fieldName.Value = Localize.I.Get($"DrillField{DrillFieldId}");
        drillTitle.Value = drill.DrillMaster?.title ?? "";
        promise.Value = drill.DrillMaster is { } practice ? DrillPromise.Of(practice, [.. Characters.OfType<Model.Character>()]) : "";
        drillTime.Value = Player.Drill.Get(DrillFieldId) is { firstDrill: > 0 and var seconds }
            ? Localize.I.Format("DrillTimeFirst", seconds / TimeSpan.SecondsPerMinute)
            : Localize.I.Format("DrillTimeMinimum", SharedConstants.I.drill.period.drill / TimeSpan.SecondsPerHour);
        (drillTime.Object.Active, drillProgressBar.Object.Active, nobody.Active) = (!drill.Started, drill.Started, Characters.Count == 0);
        members.Show(Characters, BuddyProfileIdList);
        SetLabel();
        drillProgressBar.SetDrill(DrillFieldId, drill.Started ? SetLabel + onFinishDrill : null);
    }

    void SetLabel() => inTerminatedLabel.Active = IsFinished;

    static List<int> FirstTwo(List<ICharacter> characters)
    {
        List<int> girls = [.. characters.Where(character => character.ProfileMaster is { constancy: true })
            .Select(character => character.CharacterProfileId).Take(2)];
        return Player.User.CanPlayBuddy && girls.Count == 2 ? girls : [];
    }
}
