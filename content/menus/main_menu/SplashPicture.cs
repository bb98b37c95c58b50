using Content.Pictures;

namespace Content.Menus;

/// <summary>Shown while the game starts: the logo in the dark hall, the children on tiptoe, and Dame Vorla behind them.</summary>
static class SplashPicture
{
    /// <returns>The strip with the game's motto.</returns>
    public static SceneObject Add(SceneObject sheet)
    {
        Scenes.Backdrop.Add(sheet, isNight: true);
        sheet.Show("She", Snapshots.Looming.Sticker(0.012f), -680, -130, 800, 800).Object.Add(new Sways { Degrees = 1.5f });
        sheet
            .Show("Welna", Snapshots.Sneaking[1].Sticker(0.018f), 500, -290, 420, 420)
            .Object.Add(new Bobs { By = 8, TimesASecond = 1.11f });
        sheet
            .Show("Jory", Snapshots.Sneaking[0].Sticker(0.018f), 770, -280, 440, 440)
            .Object.Add(new Bobs { By = 8, TimesASecond = 0.91f });
        sheet.Show("Logo", Logo.Picture, 110, 235, 1280, 610).Object.Add<Pops>();
        var motto = sheet.Strip("Motto", -30, -200, 720, 104).Turned(2);
        motto.Text("Sneak in. Prank her. Run!", 52, 0, 0, 680, 90);
        return motto;
    }
}
