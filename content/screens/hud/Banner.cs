namespace Content.Screens;

/// <summary>A large sticker with a few words and a sound, over the house: something good begins to work.</summary>
static class Banner
{
    public static SceneObject Of(Picture picture, string says, string sound)
    {
        var sheet = Sheets.Sheet(says, SheetLayer.Overlay);
        var thing = sheet.Show("Picture", picture, 0, 55, 300, 300).Object;
        thing.Add<Pops>();
        thing.Add(new Bobs { By = 16, TimesASecond = 3 });
        sheet.Heading(says, 104, 0, -160, 1200, 150, Tone.Mint).Object.Add(new Pops { After = 0.15f });
        sheet.Add(new AudioSource { Clip = Clip(sound), PlaysOnWake = true });
        return sheet;
    }
}
