using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// The gain and the cost of a trust step. True when the player has taken it.
public sealed class TrustRankUpLevelUpDialog : DialogBase<TrustRankUpLevelUpDialog, TrustRankUpLevelUpDialog.Argument, bool>
{
    /// <param name="State">Whether the step is out of reach, available, or already taken.</param>
    public sealed record Argument(int ProfileId, (int Rank, int Level) GrowthFrom, (int Rank, int Level) GrowthTo, PanelState State)
    {
        /// The cost of all steps up to this one. If it is out of reach, only its own.
        public PanelOpenRequirements TotalRequirements { get; } = State == PanelState.Inactive
            ? PanelOpenRequirements.Of(Master.TrustGrowthCurve.GetBetween(ProfileId, GrowthFrom, GrowthTo))
            : PanelOpenRequirements.Of(Master.TrustGrowthCurve.GetTrustGrowthCurve(ProfileId, GrowthTo.Rank, GrowthTo.Level)!);

        /// If the step can only be looked at, it is shown alone. The first rank counts as one, too, although it is free.
        public bool IsRankUp => State == PanelState.Inactive ? GrowthTo.Rank > GrowthFrom.Rank : GrowthTo.Level == 1;

        /// Selects the texts: for levels, a rank, or both.
        public string RaiseType => !IsRankUp ? "LevelUp" : TotalRequirements.TrustPoint == 0 ? "RankUp" : "Both";
    }

    [Layout] readonly Text titleText = null!, descriptionText = null!;
    [Layout] readonly TrustRankUpLevelUpPotentialView potentialView = null!;
    [Layout] readonly TrustSpeaker speaker = null!;
    [Layout] readonly TrustPrice price = null!;
    [Layout] readonly Button okButton = null!, closeButton = null!;
    [Layout] readonly RoutesButton routesButton = null!;

    // The height with a price, and the smaller one without.
    [Layout] readonly float height = 640, heightAfter = 520;

    Argument argument = null!;

    public override void Load()
    {
        okButton.OnOneClick(Grow);
        closeButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument argument)
    {
        this.argument = argument;
        bool ahead = argument.State != PanelState.Active, offered = argument.State == PanelState.Inactive;
        speaker.Show(argument.ProfileId, AudioManager.ChatVoice);
        titleText.Value = Localize.I.Get($"TrustDetailTitle{argument.RaiseType}");
        descriptionText.Value = Localize.I.Get($"TrustDetailDescription{argument.RaiseType}{(ahead ? "Before" : "After")}");
        if (offered) potentialView.ShowBeforeAfter(argument.ProfileId, argument.GrowthFrom, argument.GrowthTo);
        else potentialView.Show(argument.ProfileId, argument.GrowthTo);
        Rect.Height = ahead ? height : heightAfter;
        price.Object.Active = ahead;
        if (ahead) price.Show(argument.TotalRequirements, offered ? Player.CharacterProfiles.GetOrCreateByProfileId(argument.ProfileId).trustPoint : null);
        okButton.Object.Active = routesButton.Object.Active = false;
        if (!offered) return;
        var needed = argument.TotalRequirements;
        routesButton.ShowUnlessEnough(okButton,
            (needed.MaterialRequirements ?? []).Select(thing => (thing.GiftableType, thing.itemTrustRankMaterialId, thing.amount)),
            wayToPlay: needed.IsValid(argument.ProfileId) ? null : "TrustEarnHearts");
    }

    void Grow()
    {
        var step = Master.TrustGrowthCurve.GetTrustGrowthCurve(argument.ProfileId, argument.GrowthTo.Rank, argument.GrowthTo.Level)!;
        NetworkManager.I.Connect(new(new TrustGrowTask(argument.ProfileId, step.id, argument.IsRankUp)) { OnSuccess = () => Close(true) });
    }
}
