/*
 * Switches the parts of a header on or off by the flags from the layout, and gives screens access
 * to them. The first enabling runs Apply, which sets the activity of each flagged part and then
 * the title; the widgets themselves come from the HeaderGadgetList on the same object. Living
 * headers register in a list, so that other code can reach the newest through CurrentHeader.
 */
namespace Quorvin.GUI;

/// The strip at the top of most screens. A layout enables the parts that its screen needs: starCoin="true".
public sealed class CommonHeader : Component
{
    /// <summary>
    /// In order of creation, so the last entry is the newest; when that is destroyed, the one
    /// before it becomes current again.
    /// </summary>
    static readonly PerWorld<List<CommonHeader>> Living = new(() => []);

    /// <summary>
    /// Enabling the header again must not undo what a screen has changed in its parts since; to
    /// evaluate the flags and the tutorial again, call Apply.
    /// </summary>
    bool initialized;

    /// <summary>
    /// On unless the layout turns it off; the other flags start as false.
    /// </summary>
    [Layout] readonly bool globalMenuButton = true;
    [Layout] readonly bool commonBackButton, titleOnly, rankActLeft, rankActRight, starCoin, starCoinWithCharacterCapacity, actInfo;
    [Layout] readonly bool filteringButton, filteringOnlyButton, sortButton, teamEffectButton, thumbnailAttentionButton, switchButton;
    [Layout] readonly bool captainChangebutton, starWithCharacterCapacity, buddyColumnChangeButton;
    [Layout] string? titleKey;

    /// The header of the newest screen.
    public static CommonHeader? CurrentHeader => Living.Value.LastOrDefault();

    /// <summary>
    /// Looked up at the first use and then kept.
    /// </summary>
    HeaderGadgetList Gadgets => field ??= Get<HeaderGadgetList>()!;

    public string? TitleKey => titleKey;
    public GlobalMenuButton GlobalMenuButton => Gadgets.globalMenuButton;
    public CommonBackButton CommonBackButton => Gadgets.commonBackButton;
    public SceneTitle TitleOnly => Gadgets.titleOnly;
    public ActHeader RankActLeft => Gadgets.rankActLeft;
    public ActHeader RankActRight => Gadgets.rankActRight;
    public StarCoinHeader StarCoin => Gadgets.starCoin;
    public ShopHeader StarCoinWithCharacterCapacity => Gadgets.starCoinWithCharacterCapacity;
    public ActInformation ActInfo => Gadgets.actInfo;
    public FilteringButton FilteringButton => Gadgets.filteringButton;
    public Button FilteringOnlyButton => Gadgets.filteringOnlyButton;
    /// <summary>
    /// Has no flag of its own: Apply sets only SortButton.
    /// </summary>
    public DropDown SortDropDown => Gadgets.sortDropDown;
    public Button SortButton => Gadgets.sortButton;
    public Button TeamEffectButton => Gadgets.teamEffectButton;
    public CharacterThumbnailAttentionButton ThumbnailAttentionButton => Gadgets.thumbnailAttentionButton;
    public Button SwitchButton => Gadgets.switchButton;
    public Button CaptainChangebutton => Gadgets.captainChangebutton;
    public StarWithCharacterCapacity StarAndCharacterCapacity => Gadgets.starWithCharacterCapacity;
    public Button BuddyColumnChangeButton => Gadgets.buddyColumnChangeButton;

    protected override void OnCreated() => Living.Value.Add(this);
    protected override void OnDestroyed() => Living.Value.Remove(this);

    protected override void OnEnabled()
    {
        if (!initialized) Apply();
        initialized = true;
    }

    public void Apply()
    {
        // Nothing in it can be used during the tutorial, and gems would look like something to buy.
        Gadgets.gadgets.Active = TutorialData.GetTutorialFinished();
        Show(GlobalMenuButton, globalMenuButton);
        Show(CommonBackButton, commonBackButton);
        Show(TitleOnly, titleOnly);
        Show(RankActLeft, rankActLeft);
        Show(RankActRight, rankActRight);
        Show(StarCoin, starCoin);
        Show(StarCoinWithCharacterCapacity, starCoinWithCharacterCapacity);
        Show(ActInfo, actInfo);
        Show(FilteringButton, filteringButton);
        Show(FilteringOnlyButton, filteringOnlyButton);
        Show(SortButton, sortButton);
        Show(TeamEffectButton, teamEffectButton);
        Show(ThumbnailAttentionButton, thumbnailAttentionButton);
        Show(SwitchButton, switchButton);
        Show(CaptainChangebutton, captainChangebutton);
        Show(StarAndCharacterCapacity, starWithCharacterCapacity);
        Show(BuddyColumnChangeButton, buddyColumnChangeButton);
        // Passes no values, so a title that needs some has to be set again with SetTitle after
        // Apply.
        if (titleKey != null) SetTitle(titleKey);
    }

    static void Show(Component gadget, bool shown) => gadget.Object.Active = shown;

    public void SetTitle(string? titleKey, params object?[] values)
    {
        // CommonHeaderHelp polls this key through TitleKey to find the matching page. A null key
        // is stored too, but SceneTitle.Show then leaves the old text in place.
        this.titleKey = titleKey;
        // Both titles are set, whichever is visible, so the flags needn't be checked here.
        CommonBackButton.SetTitle(titleKey, values);
        TitleOnly.SetTitle(titleKey, values);
    }
}
