/*
 * Puts together the footprint guide, its button, the ticket counter and the lesson, all around one
 * FootstepsGuideManager. Add creates the manager first and fills in its references as the parts
 * are made. The normal button and the lesson's button share one call to showvideoAd. LessonGround
 * looks the manager up under the HUD, so Add must have run before it.
 */
using Content.Gags;
using Content.Levels;

namespace Content.Screens;

/// <summary>The footsteps button with its price and its lesson, and the footprints that it lays on the floor.</summary>
static class Footsteps
{
    public static void Add(SceneObject sheet, HUD hud)
    {
        // A sheet's own position is the origin, so its children, the footprints and the arrow, can be placed in the house's coordinates.
        var guide = sheet.Whole("Footsteps guide").With(new Adviser()).Add<FootstepsGuideManager>();
        guide.footstepsPrefab = Template("Guides/Step");
        guide.DistanceInSteps = 2;
        guide.adQuestion = sheet.AdQuestion("Then footprints lead you to what you need.");
        guide.upDistance = new(0, 0.02f, 0);
        guide.TargetArrowHandler_ = Arrow(guide.Object);
        // AheadOnTheTrail reads the OffscreenMarker of its own object, so it has to be on the part
        // that carries the mark.
        var ahead = guide.Object.Part("Ahead").Marked(HudStickers.Feet);
        ahead.Add<AheadOnTheTrail>();
        var glints = GagWords.Effect(Trace.Twinkles);
        glints.Under(guide.Object);
        // Twinkle is on the guide and not on the glints, because it switches them off and must
        // keep running to switch them on again.
        guide.Object.Add(new Twinkle { Glints = glints });

        var pressed = Call.To(guide, g => g.showvideoAd());
        var button = hud.extras[0]!.Helper("Footsteps", Signs.Of("feet", Tone.Sky), Tone.Sky, 1, Key.F, pressed).Object;
        button.Add<FadeGroup>();
        button.Add<PaleWhileUnusable>();
        button.Active = false;
        guide.footstepsButton = button.Get<Button>()!;
        // The three price marks lie on the same spot and start hidden, so showing more than one
        // would stack them.
        guide.ticketPrice = Mark(Stickers.Ticket);
        guide.WatchVideoImage = Mark(Stickers.Ad);
        guide.watchVideAd_2 = Mark(Stickers.Ad);

        guide.ticketText_Store = sheet.Counter("Tickets", Stickers.Ticket, -680, 378, 210);
        guide.ticketText_Store.Plus(Call.To(guide, g => g.OpenStore(true))).PressedBy(Key.T);
        hud.TicketBar = guide.ticketText_Store.Object.Parent!.Keeps(-1, 1);
        hud.TicketBar.Add<FadeGroup>();
        hud.TicketBar.Add(new SeenWith { Other = guide.ticketPrice });

        guide.coinCollectParticles = sheet.Show("Spent ticket", Stickers.Ticket, 698, -300, 150, 150).Object.Keeps(1, -1);
        // The flying ticket calls DecrementTicket when it arrives at the button, so the count
        // changes at the end of the flight, not at its start.
        guide.coinCollectParticles.Add(new FliesAway { To = button, Arrived = new(Call.To(guide, g => g.DecrementTicket())) });
        guide.coinCollectParticles.Active = false;
        AddLesson(hud, guide, pressed);

        SceneObject Mark(Picture price)
        {
            var mark = button.Show("Price", price, 50, 54, 68, 68).Object.Hidden();
            return mark;
        }
    }

    /// <summary>
    /// Adds a second button with the same key and call as the normal one, under the HUD's items.
    /// The objects in ObjectsList must exist by now, because they are read from the HUD here.
    /// </summary>
    static void AddLesson(HUD hud, FootstepsGuideManager guide, Call pressed)
    {
        guide.ObjectsList = [hud.HUDITems.Child(GameplayHud.Usual), hud.InventoryTray, hud.energyPanel];
        guide.FootstepstutorialPanel = Lessons.Card(hud.HUDITems, "Lost? Press F and follow the footprints.", 520, -150);
        guide.footstepsButtonTutorial = hud.HUDITems.Helper("Try the footsteps", Signs.Of("feet", Tone.Sky), Tone.Sky, 1, Key.F, pressed);
        guide.footstepsButtonTutorial.Object.Add<StopsTheClock>();
        Lessons.PointAt(guide.footstepsButtonTutorial.Object).Active = false;
    }

    /// <summary>The trigger volume that begins the footsteps lesson. It covers all her land, so it works wherever the player is.</summary>
    public static SceneObject LessonGround(HUD hud)
    {
        var ground = LevelWords.Volume("Footsteps lesson", new Vector3(7, -4, 15), new(60, 14, 70));
        ground.Add(new Body { IsFixed = true });
        // Finds the guide that Add made and gives it the trigger. Without a guide under the HUD
        // this line fails.
        hud.InChildren<FootstepsGuideManager>()!.footstepsTutorialEnabler_ = ground.Add<footstepsTutorialEnabler>();
        return ground;
    }

    /// <summary>
    /// The handler is on a hidden holder and the visible body is its child. AheadOnTheTrail takes
    /// the target's position from the handler only while this holder is active.
    /// </summary>
    static TargetArrowHandler Arrow(SceneObject parent)
    {
        var arrow = parent.Part("Arrow").Hidden();
        var body = LevelWords.Arrow();
        body.Under(arrow);
        return arrow.Add(new TargetArrowHandler { targetBody = body, offset = new(0, 0.14f, 0) });
    }
}
