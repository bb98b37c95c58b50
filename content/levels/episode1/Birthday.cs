/*
 * Builds the level in which he finds a prank present in one of three upstairs chests and puts it
 * on her party table. Build makes the props, the chests and the film first, since the steps and
 * the target are given those very objects. Putting the box down brings on the laid-out present and
 * her visit to the table, which ends in the film that Surprise cuts. That film plays with the same
 * present and glass that stand on the table. Apart from this chain, Gifts strews parcels about
 * that hold a booster or a raw egg, and Wrapped gives them all one way to open.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Pictures;
using Content.Puzzles;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static Content.Levels.ShoppingArt;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He puts a prank present on the table at her birthday party, to which she has invited nobody.</summary>
static class Birthday
{
    /// <summary>
    /// The present, the glass, the target and the tart are placed from this spot, so they move with
    /// it. The two spots where she stands are fixed coordinates, as are the banner and the splats
    /// on the wall, and have to be moved by hand to match.
    /// </summary>
    static readonly Spot table = On("dining/table").Ahead(0.9),
        atTheTable = On(13, 0, 16.62, 180),
        afterwards = On(12.65, 0, 16.95, 190);

    /// <summary>
    /// The last part of this path is also the name passed to Level below, so change both together.
    /// </summary>
    [Template("Levels/Ep1Lvl12Party")]
    static SceneObject Build()
    {
        var box = Item(GIFTBOX, (0, 0.14, 0));
        // Only this chest's deed is kept, and it goes to the first step. The other two chests give
        // just their objects, so opening them plays their gag and reports nothing to the steps.
        var (right, found) = Chest(12.1, box);
        var chests = Scatter.Shuffled(
            right,
            Chest(13.3, Prop(BirthdayArt.Glove, (0, 0.1, 0)), "spring").Whole,
            Chest(14.5, Effect(Trace.Stink, (0, 0.3, 0), 0.6), "whoopee").Whole
        );

        // This isn't the box that he carries but a separate copy in two pieces, because the film
        // needs a loose lid. Surprise fetches the lid as child 1, so the box must stay first and
        // the lid second.
        var present = Group("Present", table, Prop(BirthdayArt.Box), Prop(BirthdayArt.Lid, (0, 0.3, 0)));
        var glass = Prop(Goblet, table.Shifted(-0.32, 0, 0.1));
        var comes = SheComes(On(11.6, 0, 17, 100), Enemy_States.ReactionOnChocolateTartBlast).Blindly().Wins(Surprise(present, glass));
        // The present isn't among the level's parts below; it comes into the level here, as a
        // result of the box being put down.
        var given = Target("The party table", table.Up(0.15), size: (1, 0.3, 0.6)).Wants(GIFTBOX, comes).Then(present).Sounds("put_down");

        return Level(
            "Ep1Lvl12Party",
            playerAt: Start.Path,
            herDay: [Does(CallingOnCellPhone).At(On(4.5, 0, 23, 180)).For(8), Does(SitOnSofa1).For(150)],
            comesLookingAfter: 150,
            glimpse: table.Shifted(0, 0.7, 0.4).Facing(205).Around(0.9),
            steps:
            [
                new("Open the three chests", "the guest room, opposite the bed", found),
                new("Find your prank present in the guest room", "the guest room, in an open chest", box) { KnowsPlace = true },
                new("Put it on the party table", "the dining room, under the banner", given),
                Watches("Watch her party", "the dining room"),
            ],
            parts:
            [
                chests,
                glass,
                Pictured(table.Up(0.1).Facing(205), "The party table", 1.2f),
                Prop(BirthdayArt.Party),
                Prop(BirthdayArt.Banner, On(13.7, 2.5, 17.62, 180)),
                Gifts(),
                Scatter.Extra(CAKE, "kitchen/lowcounter"),
                Scatter.Copies(
                    Prop(BirthdayArt.Balloons),
                    3,
                    "hall/console",
                    "hall/chair",
                    "living/coffeetable",
                    "kitchen/table",
                    "landing/console"
                ),
            ]
        );
    }

    /// <summary>One of the three chests that may hold his present. They all rattle alike until they are opened.</summary>
    static (SceneObject Whole, Deed Opened) Chest(double x, SceneObject holds, string sound = "gift_fanfare")
    {
        var lid = Prop(BirthdayArt.ChestLid, (0, 0.4, -0.3));
        // The shaking is put on the look alone, with the lid as its child. What the chest holds
        // and the spot that he searches are siblings of it in the group, so they don't rattle
        // along.
        var look = Prop(BirthdayArt.Chest).With(lid);
        look.Add(
            new ShakeTween
            {
                shakeType = ShakeType.rotation,
                shakeMagnitude = new(0, 3, 3),
                time = 0.8f,
                waitForNextLoop = 1,
                loopType = LoopKind.Loop,
            }
        );
        var opened = Searched<EnvironmentInteractable>("A chest", default, (0.85, 0.75, 0.7));
        // The lid swings back in 0.3 seconds while the contents pop up in 0.4. They pop to the
        // scale they have now, read from X only, so whatever is put in must be scaled evenly.
        var springs = Film(1, Spins(lid, -105, 0, 0, 0.3), Pops(holds, holds.LocalScale.X, 0.4), Hear(sound));
        opened.Then(Meanwhile(springs), holds);
        var whole = Group("Chest", On(x, Plan.StoreyHeight, 23.2, 180), look, opened, opened.Done, holds);
        return (whole, opened);
    }

    // -- the gifts that lie about

    static SceneObject Gifts() =>
        Scatter.Gifts(
            real:
            [
                Gift<RefillEnergyBooster>(ENERGY_DRINK),
                Gift<UnlimitedEnergyBooster>(ENERGY_DRINK),
                Gift<DoubleHintsBooster>(BOOK),
                Gift<SpeedIncreaseBooster>(COFFECUP),
                Gift<GoldenKeyBooster>(GOLDENKEY),
            ],
            pranks: [EggGift()],
            On(9.5, 0, 19.6),
            On(6.6, 3.2, 16.9),
            On(15.3, 0, 17.1),
            On(10.5, 0, 31),
            On(11, 3.2, 19.8)
        );

    /// <param name="token">The item that stands for the booster and flies to him.</param>
    static SceneObject Gift<T>(ItemName token)
        where T : Booster, new()
    {
        // The booster sits on the gift itself and not on the prize, which is switched off again
        // after its flight.
        var gift = new SceneObject("Gift");
        var prize = Prop(token).Named("Prize");
        // The prize lies in the hidden "Opened" group, so its delays belong to the opening: it
        // sets off for him after 0.05 seconds and is gone at 1.2.
        var flight = prize.Add<ItemTweeningMovingToPlayer>();
        prize.Add(new DelayedEventCall { callTime = 0.05f, eventToCall = new(Call.To(flight, f => f.TweeningMovingTowardsPlayer())) });
        prize.Add(new DisableMeWithDelay { delayBeforeDisable = 1.2f });
        return Wrapped(gift, "gift_fanfare", Call.To(gift.Add<T>(), booster => booster.EnableBooster()), prize);
    }

    /// <summary>
    /// The egg's sheet hangs on the gift, outside the parcel, and stays hidden until the opening
    /// switches it on.
    /// </summary>
    static SceneObject EggGift()
    {
        var sheet = Sheets.Sheet("Egg in his face", SheetLayer.Effects).Hidden();
        var egg = sheet.Show("Egg", BirthdayArt.Egg, 0, 0, 1100, 1100);
        // The egg first sags by 120 in 0.7 seconds, then drops the other 1030 in 1.2, about five
        // times as fast. Its animator starts disabled and is handed to EggOnFaceHandler, so that
        // it doesn't slide before its time.
        var slides = AnimatorRules.Of(PartsClip.Read("Egg slides off", "0 . at 0 0 0 | .7 . at 0 -120 0 | 1.9 . at 0 -1150 0"));
        egg.Object.Add(new EggOnFaceHandler { tween = egg.Object.Add(new Animator { Rules = slides, Enabled = false }) });
        return Wrapped(new SceneObject("Gift").With(sheet), "spring", Call.Switch(sheet, true));
    }

    /// <summary>A gift that opens when he walks into it or picks it up.</summary>
    static SceneObject Wrapped(SceneObject gift, string sound, Call inside, params SceneObject[] comesOut)
    {
        var paper = Prop(GreenGift, default, 0.4);
        // Making this group active is what opens a gift, whichever way he does it. Sparks, sound
        // and contents are shown already inside it, so they appear together with it.
        var opened = Group("Opened", default, [Effect(Trace.Sparks, (0, 0.3, 0)).Shown(), Heard(sound).Shown(), .. comesOut]).Hidden();
        var parcel = Group("Parcel", default, paper, opened);
        parcel.Layer = Layers.Number(Constant.LAYER.ITEMS);
        var shape = parcel.Add(new BoxCollider { Center = new(0, 0.18f, 0), Size = new(0.36f) });
        var lifted = parcel.Add(
            new Parcel
            {
                itemName = NONE,
                toolTipTex = "A gift",
                objectCollider = shape,
                opened = opened,
            }
        );
        // This volume, for walking into, is on the gift and reaches from the floor to 0.6. The
        // parcel's own box, for picking up, reaches only to 0.36 and is 0.02 narrower on each
        // side.
        Parts.Volume(gift.With(parcel), new(0, 0.3f, 0), new(0.4f, 0.6f, 0.4f));
        // All consequences hang on the group becoming active, so both ways of opening share them.
        // The paper goes, the parcel can't be picked up any more, and then the booster or egg is
        // set off.
        opened.Add(
            new EnableDisableInvoke
            {
                onEnable = new(
                    Call.Switch(paper, false),
                    Call.Set(shape, s => s.Enabled, false),
                    Call.To(lifted, p => p.DisableUsability()),
                    inside
                ),
            }
        );
        // Only the player's tag counts, so she can walk through a gift without opening it. This
        // way has no delay, unlike picking it up.
        gift.Add(
            new ObjectEnterEventTrigger
            {
                expectedTag = ExpectedTagsEnumeration.Player,
                eventsOnEntering = [new() { uEvent = new(Call.Switch(opened, true)) }],
            }
        );
        return gift;
    }

    /// <summary>A gift that bursts open in front of his eyes when he picks it up.</summary>
    sealed class Parcel : GiftCollection
    {
        [Required]
        public SceneObject opened = null!;

        /// <summary>
        /// Usability goes first, so that he can't pick the parcel up again during the 1.1 seconds
        /// before it bursts. If he also walks into the gift meanwhile, Open finds the group already
        /// active.
        /// </summary>
        public override void OnInteraction()
        {
            DisableUsability();
            base.OnInteraction();
            Later(nameof(Open), 1.1f);
        }

        public void Open() => opened.Active = true;
    }

    // -- the party

    /// <summary>
    /// She pulls the ribbon, nothing happens, and she looks closer to see why.
    /// Then a tart on a spring hits her. Her glass flies up, and takes its time coming down.
    /// </summary>
    static Reel Surprise(SceneObject present, SceneObject glass)
    {
        var lid = present.Child(1);
        var hat = Prop(BirthdayArt.Hat).Hidden();
        var tart = Prop(BirthdayArt.TartOnSpring, table.Up(0.05)).Hidden();
        var mask = Prop(BirthdayArt.Icing).Hidden();
        var bib = Prop(BirthdayArt.Drips).Hidden();
        var wall = Prop(BirthdayArt.Splats, On(13.75, 1.6, 17.62, 180)).Hidden();
        // Only the candle is hidden. The flame is its child, so it appears and travels with the
        // candle, yet can be put out alone at the end.
        SceneObject flame = Prop(BirthdayArt.Flame, (0, 0.2, 0)),
            candle = Prop(BirthdayArt.Candle).With(flame).Hidden();
        Color chocolate = "7A4420";
        // The calls that break the glass go to this listener on the glass itself. At that moment
        // the glass is shrunk to nothing instead of hidden, so the listener stays on an active
        // object.
        var hit = glass.With(new AudioSource()).Add<AnimationEventsListener>();
        // Times are seconds from the start, and the glass ties several of them together. It leaves
        // at 2.87, is 3.4 above her later place by 3.22, falls from 5.2 to 5.55 and breaks at
        // 5.57. She slides to that place from 3.1 to 3.45, so she is under it in time. Likewise
        // the lid lands at 2.1, which leaves 0.75 seconds of silence before the tart at 2.85. The
        // banner is made in Build, so the film hides it by its name.
        return Film(
            9,
            At(
                0,
                Hangs(hat, Bone.Head, (0.02, 0.54, -0.06), roll: -10),
                Wide(present).From(35, above: 8),
                Walks(atTheTable, 0.8, "stroll"),
                Says("vorla_hum_3")
            ),
            At(0.8, Turns(180, 0.25), Plays("birthday_opens"), Says("vorla_yum")),
            At(0.9, Medium(present, hat).From(55, above: 6), Reaches(Bone.RightHand, table.Shifted(-0.1, 0.42, 0.08), 0.35)),
            At(1.5, LetsGo(Bone.RightHand), Hear("zip"), Flies(lid, table.Shifted(0.9, -0.45, 0.5), 0.6, arc: 0.9)),
            At(2.1, Hear("clock_tick"), Says("vorla_hm")),
            At(
                2.85,
                Pops(tart, 1, 0.12),
                Hear("splat"),
                Shake(6),
                Hear("spring"),
                Burst(Trace.Splash, table.Shifted(0, 0.6, 0.2), 1, Palette.Ivory),
                Burst(Trace.Crumbs, table.Up(0.8), 1.2, chocolate)
            ),
            At(2.87, Burst(Trace.Splat, table.Shifted(0, 0.75, 0.3), 1.1, Palette.Pink), Medium(tart).From(75, above: 2)),
            At(
                2.95,
                Hangs(mask, Bone.Head),
                Hangs(bib, Bone.Chest),
                Pops(wall),
                Wobbles(tart, 0.15, 1.6, 4).After(0.7),
                Says("vorla_scream")
            ),
            At(2.87, Flies(glass, afterwards.Up(3.4), 0.35, arc: 0)),
            At(3.1, Slides(afterwards, 0.35), Hear("glue")),
            At(4, Turns(190, 0.3), Turns(200, 0.4).By(tart), Medium(tart, hat).From(20, above: 4)),
            At(4.6, Hear("drip")),
            At(5.2, FliesOnto(glass, Bone.Head, 0.35, arc: 0, spin: 180, above: 0.45).Eased(Ease.InQuad), Hear("fall_whistle", 0.5)),
            At(
                5.57,
                Calls(Call.To(hit, it => it.PlayGlassBreakSound()), Call.To(hit, it => it.PlayTeacherGlassHitAnimation())),
                Grows(glass, 0, 0),
                Burst(Trace.Crumbs, afterwards.Up(2.2), 0.7, "C6ECFF")
            ),
            At(
                6.3,
                // With a candle on her head, she is the birthday cake now.
                Hide(tart, hat, wall, "Banner"),
                Hangs(candle, Bone.Head, (0, 0.56, -0.04)),
                Pops(candle, 1.5),
                Show(Prop(StockProps.Balloons, afterwards.Shifted(-0.85, 1, -0.6), 1).Hidden()),
                Show(Prop(StockProps.Balloons, afterwards.Shifted(0.9, 0.95, -0.6).Turned(130), 1).Hidden()),
                Plays("birthday_wishes"),
                CloseUp(candle).From(2, above: 0).Room(0.86)
            ),
            At(6.9, Says("vorla_hm"), Hear("star", 0.5)),
            // She blows out the candle, and makes a wish.
            At(7.6, Hear("spray_puff"), Wobbles(flame, 0.4, 0.5, 7)),
            At(8.25, Hide(flame), Hangs(Effect(Trace.Smoke, size: 0.7), candle, (0, 0.2, 0)), LooksAtCamera(), Says("vorla_sob"))
        );
    }

    static void Goblet(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "C6ECFF");
        // Each pair is a radius and a height: a foot, a thin stem up to 0.1, and a bowl that
        // widens to 0.06 at the rim. The last two points turn inwards and down to 0.12, which
        // makes the bowl hollow but leaves its bottom closed above the stem.
        m.Lathe(0, 0, 0, [(0.05, 0), (0.008, 0.012), (0.008, 0.1), (0.05, 0.14), (0.06, 0.23), (0.054, 0.23), (0, 0.12)], 14);
    }
}
