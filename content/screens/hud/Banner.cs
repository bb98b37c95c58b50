namespace Content.Screens;

/// <summary>A large sticker with a few words and a sound, over the house, for something good that has just taken effect.</summary>
static class Banner
{
    /// <param name="isAside">
    /// True to leave the centre of the view free, because the player keeps walking while the banner is shown.
    /// The icons at the left edge stay free, too.
    /// </param>
    public static SceneObject Of(Picture picture, string says, string sound, bool isAside = false)
    {
        var sheet = Sheets.Sheet(says, SheetLayer.Overlay);
        var place = isAside ? sheet.Area("Aside", -530, 60, 0, 0).Keeps(-1, 0) : sheet;
        var thing = place.Show("Picture", picture, 0, 55, isAside ? 150 : 300, isAside ? 150 : 300).Object;
        thing.Add<Pops>();
        thing.Add(new Bobs { By = isAside ? 8 : 16, TimesASecond = 3 });
        place
            .Heading(says, isAside ? 52 : 104, 0, isAside ? -60 : -160, isAside ? 480 : 1200, isAside ? 80 : 150, Tone.Mint)
            .Object.Add(new Pops { After = 0.15f });
        sheet.Add(new AudioSource { Clip = Clip(sound), PlaysOnWake = true });
        return sheet;
    }
}
