using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene.CharacterPortalDetail;

/// Explains why there is no data about a girl yet, and leads to where the player can meet her.
public sealed class MissingGirl : Component
{
    const string Scouting = "gacha", JointPractice = "shop/exchange/2";

    [Layout] readonly Text label = null!;
    [Layout] readonly Button wayButton = null!;

    /// <param name="words">The text key for a girl of the player's own school.</param>
    public void Show(CharacterProfile girl, string words)
    {
        bool guest = girl.category != PortalProfiles.OwnSchool, joined = Player.CharacterStory.GetByProfileId(girl.id).characters.Count > 0;
        label.Value = Localize.I.Format(!guest ? words : joined ? "PortalStoryGuest" : "PortalGuestNotMet", girl.CardName);
        wayButton.Object.Active = !(guest && joined);
        wayButton.Get<Door>()!.Place = guest ? JointPractice : Scouting;
        wayButton.Object.Find<Text>("label").Value = Localize.I.Get(guest ? "PortalGoStore" : "PortalGoScout");
        wayButton.Object.Find<Image>("icon").Picture = Picture.Find(guest ? "ui/icons/shop" : "ui/icons/scout");
    }
}
