using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He digs a gold coin out of a grave, buys a tripwire from a goblin with it, and strings the wire across her stairs.</summary>
static partial class GoblinNight
{
    static readonly Spot grave = On(-2.4, 0, 4.2, 20),
        stall = On(6, 0, 3.4, -20),
        stairHead = On(9.28, 3.2, 17.68, 180),
        stairFoot = On(9.2, 0, 11.75, 180);

    /// <summary>The second chapter that contains this level. The goblin looks different there.</summary>
    const int Market = 18;

    [Template("Levels/Ep7Lvl1Goblin")]
    static SceneObject Build()
    {
        SceneObject coin = Item(GOLD_COIN, grave.Up(0.08)).Hidden(),
            coil = Item(TRIPPING_WIRE, stall.Shifted(0, 0.62, 0.42)),
            wire = Prop(Wire, stairHead),
            seller = Goblin(stall.Up(0.58));
        var paid = Target<LevelBasedItemPlacer>(
                "The goblin",
                stall.Shifted(0, 0.95, -0.05),
                size: (0.6, 0.6, 0.5),
                placer =>
                {
                    placer.useAnimator = true;
                    placer._placerAnimator = seller.Get<Animator>();
                    placer.animatorString = nameof(GoblinAnimation.TakingGoldMedalion);
                }
            )
            .Wants(GOLD_COIN)
            .Sounds("goblin_thanks")
            .Then(0.6, coil);
        var (graveside, dug) = Dig(coin, paid);
        var greeted = Reach("At the stall", stall, 5, 5).Sounds("goblin_gold").Then(Acting(seller, GoblinAnimation.AskingForGold));
        paid.Calls(Call.Set(seller.AllInChildren<StretchOnEnable>().Single(), grin => grin.Enabled, true));
        paid.Then(2.2, Acting(seller, GoblinAnimation.TellingNextStep)).Hides(greeted);

        var struts = SheComes(stairHead.Shifted(0.25, 0, -2.3), Enemy_States.CatWalking).SetsOutAfter(2.5).Wins(AllSixteenStairs(wire));
        var strung = Target("The head of the stairs", stairHead.Up(0.25), size: (1.3, 0.5, 0.3))
            .Wants(TRIPPING_WIRE, struts)
            .Then(wire, WalksInto(stairHead, (1.3, 0.5, 0.3), struts));
        return Level(
            "Ep7Lvl1Goblin",
            playerAt: Start.Path,
            herDay: [WatchPortrait1, LookIntoMirror1],
            glimpse: stall.Up(0.9).Around(0.4),
            comesLookingAfter: 600,
            steps:
            [
                new("Dig at the crooked grave", "the back garden, near the shed", dug),
                new("Take the gold coin", "the back garden, in the crooked grave", coin),
                new("Pay the goblin", "the back garden, near the pool", paid),
                new("Take his wire", "the back garden, on the goblin's counter near the pool", coil) { KnowsPlace = true },
                new("String the wire upstairs", "the landing, at the head of the stairs", strung.Sounds("boing_small")),
                TakesCover,
            ],
            parts: [graveside, paid, greeted, seller, Stall(seller), Webbed(Door.Front, 1.6), Webbed(Door.Back, 1)]
        );
    }

    static (SceneObject Whole, Deed Dug) Dig(SceneObject coin, Deed paid)
    {
        var mound = Prop(Mound, grave);
        var moans = Volume("Restless grave", grave, new(3.6f, 2, 3.6f));
        moans.Add<GraveSoundEffect>();
        var dug = Tap<Interactable>("Dig", grave, near: 2);
        dug.Then(Effect(Trace.Crumbs, grave.Up(0.2), 1.2), Spook(), Shovels());
        var hat = PumpkinHat();
        paid.Calls(Call.To(hat, h => h.ThrowObject()));
        var opened = dug.Object.Add(new Grave { key = coin, grave = mound });
        dug.It.interactionBtn!.Get<Button>()!.OnClick.Add(Call.To(opened, g => g.onDig()));
        var whole = Group(
            "Crooked grave",
            default,
            dug.Sounds("step_snow"),
            moans,
            hat.Object,
            Prop(Hole, grave),
            Prop(Pumpkin, grave.Shifted(0.75, 0.2, -0.5), 0.8),
            Prop(Stone, grave.Ahead(-0.8)).Tipped(0, 11)
        );
        return (whole, dug);
    }

    /// <summary>The player's view nods twice, once for each spadeful.</summary>
    static SceneObject Shovels()
    {
        const float Spadeful = 0.55f;
        var nods = new SceneObject("He digs").Hidden().With(new HeadBobbing { bobbingFreq = 1 / Spadeful, bobbingRatio = -0.2f });
        return Meanwhile(
            Film(
                2 * Spadeful,
                Show(nods),
                At(1.5 * Spadeful, Hear("step_snow"), Burst(Trace.Crumbs, grave.Up(0.2), 0.8, Palette.Bark)),
                At(2 * Spadeful, Hide(nods))
            )
        );
    }

    /// <summary>The ghost of the coin's owner rises from the grave, and drifts off to the place where the coin will be spent.</summary>
    static SceneObject Spook()
    {
        var spook = Prop(Sheet, grave.Ahead(-0.4).Up(0.1));
        spook.Get<Model>()!.CastsShadow = false;
        spook.Add(new ImageFader { fadeDuration = 1 });
        spook.Add<BillboardSprite>();
        var head = Volume("Head", default, new(0.4f, 0.7f, 0.4f)).With(Group("Crown", (0, 0.76, 0)));
        head.Tag = "Head";
        spook.With(head);
        spook.Add(new AutoDestroyDatatypeFloat { destroyTime = 40 });
        var drifts = spook.Add(
            new PositionTowardsObject
            {
                target = Group("Over the stall", stall.Up(1.7)),
                movementSpeed = 0.35f,
                offsetForMovement = 20,
            }
        );
        spook.Add(new DelayedEventCall { callTime = 2, eventToCall = new(Call.To(drifts, d => d.Movement())) });
        return spook;
    }

    /// <summary>
    /// The hat lies on the grave, so the ghost comes up wearing it. Once he has spent the ghost's coin, it tosses the hat away for joy.
    /// </summary>
    static PickObject PumpkinHat()
    {
        var hat = Group("Pumpkin hat", grave.Ahead(-0.4).Up(0.26).Turned(180), Prop(Pumpkin, On(0, 0, 0, 180), 0.5));
        hat.Add(new BoxCollider { IsTrigger = true, Size = new(0.3f) });
        hat.Add(new Body { IsFixed = true });
        hat.Add(new SteadyPush { Force = new(2, 13, 0), Enabled = false });
        return hat.Add<PickObject>();
    }

    /// <summary>Cobwebs hang across the door until he goes through.</summary>
    static SceneObject Webbed(Door door, double width)
    {
        var webs = Group(
            $"Webs on the {door} door",
            Doorway(door).Ahead(0.2).Up(2.3),
            Prop(HouseParts.Lumber.Cobweb.Mesh, On(-width / 2, 0, 0), width * 0.9),
            Prop(HouseParts.Lumber.Cobweb.Mesh, On(width / 2, 0, 0.01, 180), width * 0.9)
        );
        return webs.With(new MagicalSealController { isWindow = true, index_ = (int)door });
    }

    /// <summary>
    /// She struts, nose up; the wire twangs; down she goes, and a pumpkin swallows her head.
    /// The goblin gives her a ten, and there is nothing she likes better than good marks.
    /// </summary>
    static Reel AllSixteenStairs(SceneObject wire)
    {
        // She sits facing along the hall, where there is room for the camera.
        Spot sits = On(8.1, 0, 10.5, 4),
            stands = sits.Shifted(-1.1, 0, -0.05);
        SceneObject pumpkin = Prop(Pumpkin, stairFoot.Up(0.26)).Hidden(),
            taut = Prop(TautWire, stairHead).Hidden(),
            hers = Prop(GreedyPumpkin).Hidden(),
            arm = Prop(Arm, (0.17, 0.22, 0.02)),
            ten = Prop(Ten, (0.39, 0.44, 0.08)).Hidden(),
            heckler = Group(
                "The heckler",
                stands,
                Prop(Barrel, size: 0.76),
                Group("Goblin", (0, 0.44, 0), Prop(Belly), arm, ten, Prop(LaughingHead, (0, 0.36, 0)))
            ),
            party = Group("Who sees it", default, heckler).Hidden(),
            stars = Effect(Trace.Stars, default, 1.4);
        // These lamps light up the dark stairwell, because nobody should miss her fall.
        var lamps = new SceneObject("Lamps")
            .Hidden()
            .Add(
                new Sky
                {
                    Material = HouseParts.Skies.Night,
                    Daylight = new(0.95f, 0.8f, 0.98f),
                    Sunshine = 0.8f,
                    Exposure = 1.25f,
                }
            );
        var fall = Group("Her fall", default)
            .Add(new CatWalkAnimationEvents { eventOnRolling = Shows(pumpkin), eventOnFalling = Shows(party) });
        return Film(
            8,
            At(0, Show(lamps.Object)),
            At(0, Wide(wire).From(-25, above: 4), Walks(stairHead.Ahead(-0.25), 1.1, "catwalk"), Says("vorla_hum_1")),
            At(1, Insert(wire).From(25, above: 14).Room(1.1)),
            At(1.1, Turns(180, 0), Plays("trips"), Hear("spring"), Says("vorla_gasp"), Hide(wire), Show(taut)),
            At(1.1, Reaches(Bone.RightFoot, stairHead.Shifted(0, 0.06, 0.26), 0.08)),
            // She tips over her caught foot like a felled tree.
            At(
                1.5,
                Wide(stairHead.Shifted(0, 0.8, 1).Around(0.5)).From(-10, above: 2),
                LooksAtCamera(),
                Spins(Actor, 50, 0, 0, 0.6),
                Slides(stairHead.Shifted(0, 0.1, 0.1), 0.5)
            ),
            At(2.75, LooksAway(), Hide(taut), Show(wire), Wobbles(wire, 0.5, 1, 9), Hear("boing_small"), LetsGo(Bone.RightFoot, 0)),
            At(2.75, Plays("bumps"), Stands(Step(0)), Calls(Call.To(fall, f => f.EventOnRolling()))),
            At(2.75, Wide(pumpkin).From(45, above: -4), Says("vorla_scream_long"), Bounce(1)),
            At(3.25, Bounce(2)),
            At(3.75, Plays("rolled_up"), Bounce(3)),
            At(4.25, Bang("splat", 7), Burst(Trace.Splash, stairFoot.Up(0.3), 1.1, Palette.Orange), Flies(Actor, sits, 0.35, 0.4, spin: 0)),
            At(4.25, Hide(pumpkin), Show(hers), Hangs(hers, Bone.Head), Plays("in_a_pumpkin"), Turns(sits.Yaw)),
            At(4.25, Calls(Call.To(fall, f => f.EventOnFalling()))),
            At(4.65, Hear("thud_body"), Wide(hers, heckler).From(0, above: 8), Wears(stars), Says("vorla_dizzy")),
            // The goblin finds her fall very funny.
            At(5.4, Hide(stars), CloseUp(hers, stands.Shifted(0.2, 1.1, 0).Around(0.46)).From(0, above: 4), Plays("heckled")),
            At(5.4, Wobbles(heckler, 0.07, 1, 5), Show(Light("6FE8E0", sits.Shifted(-0.4, 1.5, 1.3), 1.7, 3)), Hear("goblin_next")),
            // But the goblin knows good work when he sees it, and gives her a ten.
            At(6.1, Acts(arm, "0 . turn 0 0 0 | .2 . turn -80 0 0 back"), Pops(ten), Hear("star")),
            At(7, Plays("gets_a_ten"), LooksAtCamera(), Says("vorla_laugh"), Wobbles(ten, 0.12, 0.8, 3))
        );

        static List<UEventsClass> Shows(SceneObject thing) => [new() { eventToCall = new(Call.Switch(thing, true)) }];

        // There is no room for a camera on the upper flight, so the film cuts to her halfway down.
        static Spot Step(int third) =>
            new Spot(Vector3.Lerp(stairHead.At, stairFoot.At, 0.55f + third * 0.15f), 180).Up(third == 3 ? 1.1 : 0.9);

        static Cue Bounce(int third) => At(0, Hear("thud_body"), Shake(), Flies(Actor, Step(third), 0.47, 0.3, spin: third == 3 ? 520 : 0));
    }
}
