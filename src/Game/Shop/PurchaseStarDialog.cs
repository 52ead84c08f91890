namespace Quorvin.Dialog;

/// Where gems are bought.
public sealed class PurchaseStarDialog : DialogBase<PurchaseStarDialog, PurchaseStarDialog.Argument>
{
    public sealed class Argument
    {
        /// Shows only products that hold a certain reward.
        public sealed class GiftableFilter;

        public GiftableFilter? ContentForFilter;
        public int? InitialCategoryId;
        public Action? OnClose;
    }
}
