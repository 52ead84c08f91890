using Quorvin.Model;
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene.CharacterPortalTop;

/// A row of girls that is pushed sideways. Whoever comes to stand in the middle is chosen. Only those in sight are there,
/// and whoever goes out at one end comes back as somebody else at the other.
public sealed class CharacterSelectList : Component, IPointerWheel
{
    const int CharacterMax = 13, LongestWithEnds = 12;

    // Pixels a second below which the row settles, and the time in which it mostly does.
    const float LeastSpeed = 240, SettlingTime = 0.06f;

    readonly List<CharacterSelectListItem> items = [];
    List<CharacterProfile> categorizedProfiles = [];
    PortalProfiles? portalProfiles;
    int first, chosen;              // whose place is 0; the place in the middle
    int? aim;                       // where the row has been asked to go
    float previousContentPosition;

    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly Rect content = null!;
    [Layout] readonly SceneObject girl = null!;
    [Layout] readonly Rect veil = null!;
    [Layout] readonly Text selectedCharacterFullName = null!, selectedCharacterAlphabetName = null!, selectedCharacterTrustRank = null!, selectedCharacterTrustLevel = null!;
    [Layout] readonly Button leftButton = null!, rightButton = null!, selectedCharacterFullNameButton = null!;
    [Layout] readonly int characterWidth = 160;
    [Layout] readonly float interactiveCenteringDuration = 0.32f;
    [Layout] readonly string scrollSe = "se_205";

    bool GoesRound => categorizedProfiles.Count > LongestWithEnds;

    CharacterProfile? Selected => At(chosen);

    protected override void OnCreated()
    {
        leftButton.OnClick(() => AutoSelecting(-1));
        rightButton.OnClick(() => AutoSelecting(1));
        selectedCharacterFullNameButton.OnOneClick(Enter);
        for (int i = 0; i < CharacterMax; i++)
        {
            var item = girl.Copy<CharacterSelectListItem>(content.Object);
            item.Clicked = () =>
            {
                if (item.Place == chosen) Enter();
                else AutoSelecting(item.Place - chosen);
            };
            items.Add(item);
        }
    }

    /// Begins anew with this girl in the middle, or the first of the list.
    public void Set(int profileId, List<CharacterProfile> categorizedProfiles, PortalProfiles portalProfiles)
    {
        (this.categorizedProfiles, this.portalProfiles) = (categorizedProfiles, portalProfiles);
        first = Math.Max(0, categorizedProfiles.FindIndex(profile => profile.id == profileId));
        scrollRect.StopMovement();
        content.Object.KillTweens();
        content.Position = content.Position with { X = previousContentPosition = 0 };
        aim = null;
        Gather(0);
        items.ForEach(item => item.StepForward(item.Place == 0 ? 1 : 0));
    }

    CharacterProfile? At(int place)
    {
        int index = first + place, count = categorizedProfiles.Count;
        return GoesRound ? categorizedProfiles[(index % count + count) % count] : categorizedProfiles.ElementAtOrDefault(index);
    }

    // Each place has its own item for as long as it is in sight.
    void Gather(int middle)
    {
        chosen = middle;
        for (int place = middle - CharacterMax / 2; place <= middle + CharacterMax / 2; place++)
            items[(place % CharacterMax + CharacterMax) % CharacterMax].Set(place, place * characterWidth, At(place));
        // The chosen one stands in front, and a veil between her and the others.
        veil.Object.SiblingIndex = int.MaxValue;
        items.Find(item => item.Place == middle)!.Object.SiblingIndex = int.MaxValue;
        UpdateSelectedObjects();
    }

    void UpdateSelectedObjects()
    {
        (leftButton.Object.Active, rightButton.Object.Active) = (At(chosen - 1) != null, At(chosen + 1) != null);
        if (Selected is not { } profile) return;
        selectedCharacterFullName.Value = profile.IsOg ? Localize.I.Format("CharacterProfileNameWithOgLabel", profile.FullName) : profile.FullName;
        selectedCharacterAlphabetName.Value = profile.AboveName();
        var trust = Player.CharacterProfiles.GetOrCreateByProfileId(profile.id);
        selectedCharacterTrustRank.Value = $"{trust.trustRank}";
        selectedCharacterTrustLevel.Value = $"{trust.trustLevel}";
    }

    protected override void OnFrame()
    {
        if (Selected == null) return;
        float x = HeldBetweenEnds(content.Position.X);
        bool scrolling = scrollRect.Dragging || Math.Abs(x - previousContentPosition) > LeastSpeed * World.Delta;
        if (scrolling && aim != null && scrollRect.Dragging) Stop();
        if (!scrolling && aim == null)
        {
            float wanted = -chosen * characterWidth;
            x = Math.Abs(wanted - x) < 0.5f ? wanted : x + (wanted - x) * (1 - MathF.Exp(-World.Delta / SettlingTime));
            scrollRect.StopMovement();
        }
        if (x != content.Position.X) content.Position = content.Position with { X = x };
        veil.Position = veil.Position with { X = -x };
        if (x == previousContentPosition) return;
        previousContentPosition = x;
        int middle = (int)MathF.Round(-x / characterWidth);
        if (middle != chosen)
        {
            Gather(middle);
            AudioManager.I.PlaySe(scrollSe);
        }
        foreach (var item in items) item.StepForward(Math.Max(0, 1 - Math.Abs(item.Place + x / characterWidth)));
    }

    float HeldBetweenEnds(float x)
    {
        if (GoesRound) return x;
        float held = Math.Clamp(x, -(categorizedProfiles.Count - 1 - first) * characterWidth, first * characterWidth);
        if (held != x) scrollRect.StopMovement();
        return held;
    }

    /// Goes on by so many places. Whoever asks again on the way gets further.
    public void AutoSelecting(int characterAmount)
    {
        int wanted = (aim ?? chosen) + characterAmount;
        if (scrollRect.Dragging || At(wanted) == null) return;
        scrollRect.StopMovement();
        content.Object.KillTweens();
        aim = wanted;
        content.MoveTo(content.Position with { X = -wanted * characterWidth }, interactiveCenteringDuration).Then(() => aim = null);
    }

    void Stop()
    {
        content.Object.KillTweens();
        aim = null;
    }

    public void OnWheel(PointerEvent e) => AutoSelecting(-Math.Sign(e.Wheel));

    void Enter()
    {
        if (Selected is not { } profile) return;
        AudioManager.I.PlaySe("se_006");
        CharacterPortalDetailScene.ChangeScene(new(profile.id) { ProfileList = categorizedProfiles, ValidateProfileList = portalProfiles });
    }
}
