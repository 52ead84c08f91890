using SkiaSharp;

namespace Quorvin.Scene.TacticsTree;

/// A tactic on the board: filled when it is unlocked, with a golden rim when it can be unlocked now, without one while only pages are
/// missing, and pale before that.
public sealed class TacticsIcon : Component
{
    public sealed class Argument
    {
        public TacticsDataBase.TacticsGraphNode nodeData = new();
        public Action<int>? onClick;

        /// Glows while the tactic is the suggested one.
        public SceneObject? flicker;
    }

    Argument? argument;
    bool learned, openable, affordable;

    /// One for each state.
    [Layout] readonly List<Image> iconImages = [];
    [Layout] readonly Image openableIcon = null!;
    [Layout] readonly Text price = null!;
    [Layout] readonly Shape learnedImage = null!, openableImage = null!;
    [Layout] readonly SceneObject lockedImage = null!, selectedImage = null!, linkedImage = null!, openableRim = null!;

    public int NodeId => argument?.nodeData.id ?? 0;

    protected override void OnCreated() => Get<Button>().OnOneClick(() => argument?.onClick?.Invoke(NodeId));

    public void Init(Argument? argument) => this.argument = argument ?? this.argument;

    public void SetIcon(Picture? icon) => iconImages.ForEach(image => image.Picture = icon);

    /// Sets the colors of the tactic's category.
    public void SetColors(SKColor light, SKColor dark)
    {
        learnedImage.Fill = openableImage.Fill = new([light, dark]);
        openableIcon.Color = dark;
    }

    public void SetSelected(bool selected) => selectedImage.Active = selected;
    public void SetLinked(bool linked) => linkedImage.Active = linked;

    public void SetLearned(bool learned)
    {
        this.learned = learned;
        ShowState();
    }

    /// <param name="pages">The price.</param>
    public void SetOpenable(bool openable, int pages, bool isNext)
    {
        (this.openable, affordable) = (openable, Player.User.User?.pieceOfWisdom >= pages);
        price.Value = $"{pages}";
        price.Color = Theme.Color(affordable ? "ink.text" : "ink.textSoft");
        argument?.flicker?.Active = isNext;
        ShowState();
    }

    void ShowState()
    {
        (learnedImage.Object.Active, lockedImage.Active) = (learned, !learned && !openable);
        openableImage.Object.Active = openable;
        openableRim.Active = openable && affordable;
    }
}
