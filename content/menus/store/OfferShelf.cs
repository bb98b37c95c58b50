namespace Content.Menus;

/// <summary>The chapters on the offers tab. A chapter that the player already has is marked as his, and isn't offered again.</summary>
sealed class OfferShelf : Component
{
    public sealed class Good
    {
        public int Chapter;
        public VGP_Names Panel;
        public Button Button = null!;
        public Label Tag = null!;
        public Image Ad = null!;
    }

    [Required]
    public VGPs Panels = null!;

    /// <summary>What the card beside the shelf promises.</summary>
    [Required]
    public Label Promise = null!;

    public List<Good> Goods = [];

    protected override void OnEnabled()
    {
        ChapterLocks.Opened += MarkIfOwned;
        foreach (var good in Goods)
            MarkIfOwned(good.Chapter);
    }

    protected override void OnDisabled() => ChapterLocks.Opened -= MarkIfOwned;

    public void ShowFirst() => Panels.ShowVGP(Goods.Find(good => good.Button.IsUsable)?.Panel ?? VGP_Names.CrossPromotion);

    void MarkIfOwned(int chapter)
    {
        if (!PreferenceManager.getEPUnlocked(chapter) || Goods.Find(good => good.Chapter == chapter) is not { } owned)
            return;
        owned.Button.IsUsable = false;
        owned.Tag.Text = "Yours";
        owned.Ad.Picture = Stickers.Star;
        if (Goods.TrueForAll(good => !good.Button.IsUsable))
            Promise.Text = "These chapters are yours already. Here is what else we make.";
    }
}
