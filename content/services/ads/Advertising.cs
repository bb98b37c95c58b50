/*
 * Creates the ad manager objects that a scene needs, chosen by an AdsOf value. Managers picks the
 * set, With makes a plain manager, Waiting adds a screen to one for rewarded ads, and Facade adds
 * the promotion panels as well. WaitingScreen and Spinner also serve callers that bring their own
 * owner or parent.
 */
namespace Content.Services;

/// <summary>The ad managers of a scene, with the screens that they show.</summary>
static class Advertising
{
    /// <summary>
    /// Each call makes new objects. MainGame has no arm of its own and takes the last one, as would
    /// a new AdsOf value that was given no arm.
    /// </summary>
    public static SceneObject[] Managers(AdsOf mode) =>
        mode switch
        {
            AdsOf.Menu =>
            [
                Facade(),
                With<AdmobAppOpenAdHandler>(),
                With<AdmobAdsManagerForSecondInter>(),
                With<AdmobSmartSegmentationManager>(),
            ],
            AdsOf.LevelSelection => [Facade(), With<AdmobAppOpenAdHandler>(), With<AdmobAdsManagerForSecondInter>()],
            AdsOf.CatSplash => [Facade(), With<AdmobAdsManagerForSecondInter>()],
            AdsOf.Cat => [Waiting<Whiskrun.AdmobAdsManagerCat>().Object, With<Whiskrun.AdmobAppOpenAdHandler>()],
            AdsOf.School => [Waiting<AdmobAdmanagerForDivAdizedi>().Object],
            AdsOf.Pin => [Waiting<AdmobAdsManagerForRaveZedAve>().Object],
            _ => [Facade(), With<AdmobAppOpenAdHandler>()],
        };

    static SceneObject Facade()
    {
        var facade = Waiting<AdmobAdsManager>();
        Promotion.AddPanels(facade);
        return facade.Object;
    }

    static SceneObject With<T>()
        where T : AdManager, new()
    {
        // The name leaves out the namespace, so the two AdmobAppOpenAdHandler types give objects
        // of the same name.
        var manager = new SceneObject(typeof(T).Name);
        manager.Add<T>();
        manager.Add<EnginePaidEvent>();
        return manager;
    }

    /// <summary>A manager with a waiting screen, for when the player has to wait for a rewarded ad.</summary>
    public static T Waiting<T>()
        where T : RewardedAdManager, new()
    {
        // With has just added the component, so Get can't return null here.
        var manager = With<T>().Get<T>()!;
        manager.waitingScreen = WaitingScreen(manager.Object, "Looking for an ad ...");
        return manager;
    }

    /// <summary>Dims the screen, blocks all clicks and shows a spinning ring; hidden until it is needed.</summary>
    public static SceneObject WaitingScreen(SceneObject owner, string says, SheetLayer layer = SheetLayer.Curtain)
    {
        var cover = owner.Shade("Waiting", layer);
        cover.Show("Track", Round.Track, 0, 60, 170, 170);
        // The spinner has the same centre and size as the track, so the arc runs along it.
        Spinner(cover, 0, 60, 170);
        cover.Heading(says, 56, 0, -100, 900, 90, Tone.Plum);
        return cover;
    }

    public static SceneObject Spinner(SceneObject parent, float x, float y, float size)
    {
        var spinner = parent.Show("Spinner", arc, x, y, size, size).Object;
        spinner.Add(new RotateUnscale { rotateAngle = -Vector3.UnitZ, speed = 300 });
        return spinner;
    }

    static readonly Picture arc = new(
        "spinner",
        100,
        100,
        static canvas =>
        {
            // The line is 11 wide and centred 8 from the edge, so it reaches to 2.5 from the edge
            // and isn't cut off.
            using var line = Brush.Line(Tone.Honey.Face, 11);
            canvas.DrawArc(new(8, 8, 92, 92), 0, 200, useCenter: false, line);
        }
    );
}
