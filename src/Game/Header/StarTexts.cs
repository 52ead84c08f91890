namespace Quorvin.GUI;

/// The common code of all widgets that show gems.
static class StarTexts
{
    const int MostShown = 999_999;

    public static void Show(User? user, Text star, Text? starPiece)
    {
        if (user == null) return;
        star.Value = user.StarText;
        int rate = SharedConstants.I.user.starPieceExchaneRate;
        // This many pieces are about to be converted to gems.
        starPiece?.Value = user.starPiece < rate ? Localize.I.Format("StarPieceFormat", user.starPiece, rate)
            : Localize.I.Format("StarPieceBecomes", user.starPiece / rate);
    }

    /// Formats a number of gems. More than six digits are abbreviated.
    public static string Of(int stars) => stars > MostShown ? Localize.I.Format("ShopStarPlusCount", MostShown) : Localize.I.Format("ShopStarCount", stars);

    /// Gems aren't sold: the "+" leads to where the player can earn them.
    public static void Buy()
    {
        if (TutorialData.GetTutorialFinished()) DialogUtil.ShowPurchaseStarDialog();
    }
}
