using Quorvin.Model.Master;
using Quorvin.TownMap.Data;

namespace Quorvin.TownMap;

/// The pin of a place on the map.
public sealed class Spot : Component
{
    /// The face of a girl who waits for the player, and those of the others.
    const int Glad = 2, Calm = 1;
    const float AwayFromStory = 0.6f;

    [Layout] readonly int spotId;
    [Layout] readonly Text spotTitle = null!;
    [Layout] readonly QuestMark questIcon = null!;
    [Layout] readonly SceneObject limitedBalloon = null!;
    [Layout] readonly Image visitor = null!, face = null!;
    [Layout] readonly Picture pin = null!, specialPin = null!;
    [Layout] readonly List<SceneObject> whileEmpty = [], whileVisited = [];

    public Action<TownMapSpotData>? SelectAction { get; set; }

    TownMapSpotData? SpaceData => TownMapSpotLibrary.GetById(spotId);

    protected override void OnCreated() => Get<Button>().OnOneClick(() => SelectAction?.Invoke(SpaceData!));

    /// Hidden while the place can't be entered.
    public void Refresh()
    {
        bool limited = LimitedRelationshipLibrary.LimitedSpotAccessible(spotId);
        Object.Active = SpaceData != null && (limited || SpaceData.Accessible);
        if (!Object.Active) return;
        spotTitle.Value = SpaceData!.Title;
        limitedBalloon.Active = limited;
        questIcon.Show(spotId);
        Get<Hint>()!.Words = TownManager.GetErrands(spotId).FirstOrDefault(step => step.Valid) is { } errand ? WordsAbout(errand) : "";
        ShowVisitor(TownManager.GetVisitor(spotId));
        // A started errand continues at a single place.
        Get<Group>()!.Alpha = Player.Quest.InProgressQuest == null || TownManager.GetErrands(spotId).Any() ? 1 : AwayFromStory;
    }

    // Names the girl, with one line for each of her rewards.
    static string WordsAbout(QuestStep errand) => string.Join('\n', [ErrandNote.Describe(errand), .. errand.Rewards.Select(gift =>
        GiftItem.NameWithAmount(gift.giftableType, gift.giftableId, gift.quantity))]);

    void ShowVisitor(CharacterAllocator.SpotCharacterData? somebody)
    {
        whileEmpty.ForEach(part => part.Active = somebody == null);
        whileVisited.ForEach(part => part.Active = somebody != null);
        if (somebody == null) return;
        visitor.Picture = somebody.QuestStep is { HighlightStep: true } ? specialPin : pin;
        RoundSdFace.SetImage(face, somebody.ProfileId, somebody.QuestStep == null ? Calm : Glad);
    }
}
