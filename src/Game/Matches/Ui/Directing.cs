namespace Quorvin.Match.Game.Ui;

using R3;

/// Four radio buttons for the number of scenes in a match.
public sealed class Directing : Component
{
    public enum Frequently { Full, Middle, Light, SuperLight }

    static readonly PerWorld<int> Chosen = new(() => Preference.LoadDirecting);

    [Layout] readonly Toggle fullToggle = null!, middleToggle = null!, lightToggle = null!, superLightToggle = null!;

    public static int DirectingVolume { get => Chosen.Value; set => Chosen.Value = value; }

    /// The player's choice, with exceptions for the tutorial and for slow plays. At the highest speed only the highlights are
    /// shown.
    public static Frequently SelectedFrequently => Sequence.Sequence.IsTutorial || Speed.IsSlow ? Frequently.Full
        : (Frequently)(IsBrief ? Math.Max(DirectingVolume, (int)Frequently.Middle) : DirectingVolume);

    /// Scenes are kept short.
    public static bool IsBrief => DirectingVolume >= (int)Frequently.SuperLight || Speed.IsFastest && !Sequence.Sequence.IsTutorial;

    /// Players who watch fast already know what the banners mean.
    public static bool HasShortBanners => IsBrief || Speed.ScenePace > 1;

    protected override void OnCreated()
    {
        Toggle[] toggles = [fullToggle, middleToggle, lightToggle, superLightToggle];
        for (int i = 0; i < toggles.Length; i++)
        {
            int level = i;
            Own(toggles[i].Changes.Subscribe(on =>
            {
                if (on) DirectingVolume = level;
            }));
        }
        Watch(() => DirectingVolume, level => toggles[level].IsOn = true);
    }
}
