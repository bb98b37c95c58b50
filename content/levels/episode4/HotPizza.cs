/*
 * Builds the level in which he picks a chilli, grinds it in the mortar and puts it on her pizza.
 * Build makes the objects and then chains them: the chilli lets him grind, the grinding lets him
 * spice, and the spiced pizza brings her to the plate and plays FireBreath. Ants lays a trap near
 * the plant; three seconds in it change his state, and Build ties that state to the CarriedOff
 * reel. The static spots are shared, so moving one moves the props, people and cameras that are
 * placed by it.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static TaskName;

namespace Content.Levels;

/// <summary>He grinds a chilli from her own garden, and spices up her pizza with it.</summary>
static partial class HotPizza
{
    const int Chilli = 49;

    /// <summary>Her outburst ends the level after this many seconds.</summary>
    const double AngerLasts = 5;

    /// <summary>
    /// Static fields are set from top to bottom, so cook must stay above toasts, which is measured
    /// from it. For the last shots of FireBreath, pants and cook lie on one line at z 23.2, 14.32 -
    /// 12.8 = 1.52 apart, with opposite headings of 90 and 270.
    /// </summary>
    static readonly Spot plant = On(-5.9, 0, 13.95, 60),
        antHeap = On(-4.95, 0, 13.5),
        mortar = On("kitchen/table").Shifted(-0.45, 0.01, 0.15),
        plate = On("kitchen/tap").Shifted(-0.92, 0.03, 0.3),
        bites = On(13.4, 0, 23.2, 180),
        basin = On("kitchen/tap").Shifted(0, 0.02, 0.3),
        dives = On(13, 0, 24.1),
        pants = On(12.8, 0, 23.2, 90),
        cook = On(14.32, 0, 23.2, 270),
        toasts = cook.Shifted(0.1, 0.86, 0.3);

    /// <summary>
    /// The dye strings below spell out the same red as f2401e. Change both together, or the crumbs
    /// and the smoke no longer match her clothes.
    /// </summary>
    static readonly Color hot = "F2401E";

    /// <summary>The heat rises in her, first up to her belt, then up to her collar.</summary>
    static readonly Material hotSkirt = People.Vorla.Dyes.With("Hot skirt", "boot: f2401e", "stocking: f2401e", "skirt: f2401e").Cloth,
        hotAllOver =
            People
                .Vorla.Dyes.With("Hot all over", "boot: f2401e", "stocking: f2401e", "skirt: f2401e", "wool: ff5a24", "edge: f2401e")
                .Cloth;

    [Template("Levels/Ep4Lvl5Chilli")]
    static SceneObject Build()
    {
        var chilli = Tool("Pick the chilli", Prop(Pod, plant.Shifted(0, 0.95, 0.2), 1.3), Chilli, inHand: ItemName.CHILLISAUCE);

        var pestle = Prop(Pestle, mortar.Up(0.08)).Tipped(20);
        // The lambda gives the mixing its hidden pod. The film below reads that pod through
        // leftBottle, so it has to be built after this line.
        var ground = Tap<BottleMixing>("Grind the chilli", mortar, mixing => mixing.leftBottle = Prop(Pod, mortar.Up(0.42)).Hidden());
        // InQuad starts slowly: after 0.75 of the 1.5 seconds, only a quarter of the shrinking is
        // done. The pestle makes 1080 / 360 = 3 turns in the same time, so the two stop together.
        var grinds = Film(
            3,
            At(0, Show(ground.It.leftBottle!), Grows(ground.It.leftBottle!, 0.05, 1.5).Eased(Ease.InQuad), Spins(pestle, 0, 1080, 0, 1.5)),
            At(0.3, Burst(Trace.Crumbs, mortar.Up(0.2), 0.4, hot), Pops(Prop(Powder, mortar.Up(0.14)).Hidden(), 1, 1), Hear("eat"))
        );
        // Hiding InHand takes the chilli out of his hand, because from here on the pod in the
        // mortar stands for it.
        ground.After(chilli).Then(Meanwhile(grinds)).Hides(ground.It.interactionBtn!, chilli.InHand!);
        // The mortar stays, because `AngryAnimation` looks for it, but no longer shows its button.
        ground.Done.Add(new ManipulateComponentsOnEnable { componentsToDisable = [ground.It.objCol] });

        var pizza = Prop(Pizza, plate);
        // Kept in a variable because her outburst is timed by the length of this film.
        var film = FireBreath(pizza);
        var anger = Volume("Her anger", bites, new(3, 2, 4));
        anger.Add<AngryAnimation>();
        // The film lasts 9.4 seconds, so the anger starts 9.4 - 5 = 4.4 seconds after she arrives,
        // just after the flames at 4.2, and runs out with the film. A new film length shifts this
        // by itself, but a new moment for the flames doesn't.
        var eats = SheComes(plate.Before(0.85), Enemy_States.ReactionOnChowmin)
            .SetsOutAfter(3)
            .Shows(film)
            .OnArrival(film.Seconds - AngerLasts, anger);
        // Naming chilli as the tool puts this spot among the things that chilli.Done enables. The
        // removal below undoes that, so it has to come after this line.
        var spiced = PaperSpot(chilli, "Spice the pizza", plate, Effect(Trace.Smoke, plate, 0.8, hot).Shown());
        // A whole chilli won't do: the pizza can't be spiced until it is ground.
        chilli.Done.Get<ManipulateObjectsOnEnable>()!.ObjectsToEnable.Remove(spiced);
        // This link takes the place of the one just removed: the ground chilli now opens the spot.
        // Spicing then puts the chillies on the plate and sends for her in one go.
        spiced.After(ground).Then(Prop(Chillies, plate), eats).Sounds("spray_puff");

        // The steps only tell the player what to do. The order is kept by the After links above,
        // so a change of order must be made in both places. ANTBITTEN has to be the same state
        // that Ants sets, or the bite won't lead to its reel.
        return Level(
            "Ep4Lvl5Chilli",
            playerAt: Start.WestGarden,
            herDay: [Does(SmellMeal).At(plate.Before(0.7)), Does(Cooking).For(10), Does(HappyToWatchTv).For(40), LookIntoMirror1],
            comesLookingAfter: 110,
            opening: Film(4.4, At(0, Medium(pizza).From(-75, above: 12)), At(2.8, Insert(plant.Up(0.8).Around(0.45)).From(20, above: 8))),
            steps:
            [
                new("Pick a chilli in the garden", "the side garden, by the vegetable bed", chilli),
                new("Grind it", "the kitchen, in the mortar on the table", ground),
                new("Put it on the pizza", "the kitchen, beside the sink", spiced),
                TakesCover,
            ],
            parts:
            [
                Pictured(plate, "Her pizza", 0.4f),
                Prop(Plant, plant),
                Prop(Mortar, mortar),
                pestle,
                pizza,
                Effect(Trace.Steam, plate, 0.6).Shown(),
                Ants(),
                Fells(PlayerState.ANTBITTEN, CarriedOff(), "Ants!", "Stand on their roof, and you're invited to dinner. Walk round!"),
            ]
        );
    }

    /// <summary>He has stood on the ants' roof, so they carry him home like anything else that can be eaten.</summary>
    static Reel CarriedOff()
    {
        // The porters hang on the child, who is carried 0.3 above the floor. A Low of -0.3 cancels
        // that and puts them on the ground.
        const double Low = -0.3,
            Hop = 0.04;
        var heap = antHeap.Floor;
        var child = TheChild(heap.Up(0.3).Turned(60));
        var grains = Specks.Puffs(Color.White, rate: 60, speed: 0.5f, spread: 35, life: 0.5f, 0.04f, 0.04f);
        grains.Gravity = 8;
        // In this method, cook is the ant with the salt and hides the static spot of the same
        // name.
        SceneObject porters = new("Porters"),
            climbers = Prop(Climbers).Hidden(),
            cook = Prop(AntFolk.Cook).Hidden(),
            salt = new SceneObject("Salt").With(grains).Hidden();
        // The first number picks the beat. With 0 a porter goes from -0.3 up to -0.26, with 1 from
        // -0.26 down to -0.3, so one diagonal pair is up while the other is down.
        foreach (
            var (i, x, z) in (ReadOnlySpan<(int, double, double)>)[(0, 0.23, 0.14), (1, -0.23, 0.1), (1, 0.2, -0.42), (0, -0.2, -0.46)]
        )
            porters.With(Prop(AntFolk.Porter, (x, Low, z), 2.3).Moving(Steps(x, Low + i * Hop, Low + (1 - i) * Hop, z)));
        var carried = heap.Shifted(1.5, 0.3, -0.9).Facing(60);
        // The reel cuts at second 1 from the heap to the march. As the porters and the cook hang
        // on the child, one slide moves them all, and it ends at 1 + 2.4 = 3.4, exactly with the
        // reel.
        return Film(
            3.4,
            At(0, Show(child), Plays("chilli_bitten").By(child), Hangs(climbers, BoneOf(child, Bone.Hips))),
            At(0, Medium(heap.Up(0.2).Around(0.3)).From(30, above: 4).By(child), Hear("scratch"), HearChild("ouch")),
            At(
                1,
                Hide(climbers, "WestGarden/Mower"),
                Stands(carried).By(child),
                Hangs(porters.Hidden(), child),
                Plays("chilli_carried").By(child),
                Shake(2)
            ),
            At(1, Slides(carried.Ahead(0.28), 2.4).By(child).Eased(Ease.Linear), HearChild("scream")),
            At(1, Medium(BoneOf(child, Bone.Hips), carried.Shifted(0, 0.2, 0.3).Around(0.5)).From(-36, above: 2).Room(0.8).By(child)),
            At(1.9, Hangs(cook, child, On(0.68, Low, 0.02, -14)), Pops(cook, 2.45), Hear("desk_bell")),
            At(1.9, CloseUp(carried.Shifted(0.6, 0.28, 0.2).Around(0.64)).From(-10, above: 2).Room(0.85).By(child)),
            At(2.2, LooksAtCamera().By(child), Wobbles(cook, 0.1, 1.2)),
            // The cook adds a pinch of salt.
            At(2.6, Spins(cook, 0, 0, 7, 0.2), Hangs(salt, cook, (-0.155, 0.315, 0.07)), Show(salt), Hear("scratch"))
        );

        // Invariant formatting keeps the decimal point where the system's language would write a
        // comma. The last key repeats the first, so the loop of 0.2 seconds closes without a jump.
        static string Steps(double x, double from, double to, double z) =>
            FormattableString.Invariant($"loop | 0 . at {x} {from} {z} | .1 . at {x} {to} {z} | .2 . at {x} {from} {z}");
    }

    /// <summary>The ants need three seconds to climb his legs.</summary>
    static SceneObject Ants()
    {
        var bitten = new SceneObject("Bitten").With(new PlayerStateChange { state = PlayerState.ANTBITTEN });
        var climbing = new Deed(new("Ants climb")).Sounds("scratch").Then(3, bitten).Done;
        climbing.Add(new Remark { says = "Ants are climbing up your legs! Step aside!", goesWithThis = true });
        var heap = Volume("Ant heap", antHeap, new(0.7f, 1, 0.7f)).With(new Shunned());
        // Stepping off switches climbing off again, so he gets away unbitten if he leaves before
        // the three seconds are up. The trap then works again the next time he steps in.
        heap.Add(
            new EnableObjectOnPlayerTrigger
            {
                objectsToEnable = [climbing],
                IsRepititive = true,
                disableOnExit = true,
            }
        );
        var ants = Prop(Procession);
        // The whole procession turns about its upright axis, which leads the ants round the heap.
        // The heap is a prop of its own and stays still.
        ants.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 25 });
        return heap.With(Prop(Heap), ants);
    }

    /// <summary>
    /// One bite: she turns red from the boots up, breathes fire, and drowns it in the sink.
    /// One little flame is left, and the child fries an egg on it.
    /// </summary>
    static Reel FireBreath(SceneObject pizza)
    {
        var slice = Prop(Slice, plate.Up(0.06).Turned(180)).Hidden();
        var column = Prop(Mercury);
        // The mercury starts at a tenth of its height and rises evenly from 2.4 to 3.9 seconds.
        // Her skirt turns red at 2.6, with the column at about 0.1 + 0.9 * 0.2 / 1.5 = 0.22, and
        // the rest at 3.2, at about 0.58.
        column.LocalScale = new(1, 0.1f, 1);
        var gauge = Group("Thermometer", bites.Shifted(-0.75, 0.75, 0), Prop(Thermometer), column).Hidden();
        // The last little flame is the same effect as the big one at a fifth of the size: 0.34
        // against 1.7.
        SceneObject fire = Effect(Trace.FireBreath, default, 1.7),
            pilotLight = Effect(Trace.FireBreath, default, 0.34),
            earSteam = Effect(Trace.EarSteam),
            steam = Effect(Trace.Steam, basin, 2),
            tongue = Prop(Tongue).Hidden(),
            jet = Group("Jet", basin, Gush(-1), Gush(1)).Hidden();
        // Degrees by which the pan is tipped towards the camera.
        const double Tip = 42;
        // He starts 0.8 behind his place. At 7.7 he moves 0.64 forward while the pan moves 0.5,
        // both in 0.4 seconds, so they come into the shot together.
        var child = TheChild(cook.Ahead(-0.8));
        var pan = Prop(EggInAPan, toasts.Shifted(0, 0.16, -0.8), 1.4).Tipped(-14, Tip).Hidden();
        // A fixed point measured from bites, not tied to her head. It fits only while she stands
        // there, so move the two together.
        var mouth = bites.Shifted(0, 1.55, 0.33);
        // Keeps the glow of the small flames from turning the room red.
        pilotLight.Get<Gleam>()!.Strength = 0.25f;
        fire.Get<Gleam>()!.Strength = 0.45f;
        // She bites until 2.4, heats up until 4.2, breathes fire until 5.4, and is in the sink
        // until 6.8; then come the panting and the egg. Cues go by their second, not by their
        // place in the list: one for 5.4 stands after one for 5.5. What a stage shows must be
        // hidden again when the next begins, as the jet and steam are at 6.8.
        return Film(
            9.4,
            At(
                0,
                Plays("chilli_bites"),
                Medium(pizza).From(-80, above: 14),
                Show(slice),
                Reaches(Bone.RightHand, slice, 0.4),
                Says("vorla_yum")
            ),
            At(0.55, Moves(slice, plate.Shifted(0, 0.5, 0.35), 0.5)),
            At(1.2, Stands(bites), Stands(mouth.Shifted(0, -0.1, 0.2).Turned(180)).By(slice), Medium(slice).From(-35, above: 8)),
            At(1.2, Reaches(Bone.RightHand, slice, 0, beside: (0, -0.03, -0.16)), Moves(slice, mouth.Up(0.06), 0.35)),
            At(1.65, Hear("eat"), Burst(Trace.Crumbs, mouth, 0.4, Palette.Honey)),
            At(2.1, Moves(slice, bites.Shifted(0.45, 1.15, 0.45), 0.3)),
            At(
                2.4,
                Pops(gauge),
                Wide(gauge).From(0, above: 2).Room(0.92),
                Grows(column, Vector3.One, 1.5).Eased(Ease.Linear),
                Hear("slide_whistle")
            ),
            At(2.6, Dress(hotSkirt), Hear("boil")),
            At(3.2, Dress(hotAllOver)),
            At(3.6, Wears(earSteam), Stain("ff8a70", Stained.Face, 0.3), Wobbles(gauge, 0.15, 0.6, 8)),
            At(4.2, Hide(gauge, slice), Burst(Trace.Sparks, bites.Shifted(-0.75, 1.9, 0)), Hear("glass_break"), LetsGo(Bone.RightHand)),
            At(4.2, Wears(fire), Bang("rocket"), Says("vorla_scream_long")),
            At(4.2, Wide(bites.Shifted(0, 1.6, 1.1).Around(0.3)).From(58, above: 2), Shuts(Door.Side)),
            At(5.4, Hide(fire, earSteam), Stands(dives), Plays("chilli_dives"), Wide(basin.Around(0.4)).From(-100, above: 4)),
            At(5.4, Dress(People.Vorla.Dyes.Cloth)),
            At(5.5, Bang("splash_big"), Burst(Trace.Splash, basin, 0.8), Show(jet), Event("EnableWater")),
            At(
                5.4,
                Reaches(Bone.RightHand, basin.Shifted(-0.45, 0.04, 0.12), 0),
                Reaches(Bone.LeftHand, basin.Shifted(0.45, 0.04, 0.12), 0)
            ),
            At(5.8, Show(steam), Hear("pin_quench"), Stain(Color.White, Stained.Face)),
            At(6.8, LetsGo(Bone.RightHand, 0), LetsGo(Bone.LeftHand, 0)),
            At(6.8, Hide(jet, steam), Stands(pants), Plays("chilli_pants"), Hangs(tongue, Bone.Head, (0, 0.035, 0.12))),
            At(6.8, Medium().From(50, above: 2), Says("vorla_dizzy"), Wears(Trace.Sweat)),
            At(7.3, Hide(tongue), Wears(pilotLight), Hear("poof"), Shake(2)),
            At(7.7, CloseUp(BoneOf(child, Bone.Hair), BoneOf(child, Bone.Head), pan).From(102, above: 2)),
            At(7.7, Show(child, pan), Plays("chilli_toasts").By(child), Reaches(Bone.RightHand, pan, 0).By(child)),
            At(7.7, Hide(pizza), Moves(child, cook.Ahead(-0.16), 0.4), Moves(pan, toasts.Shifted(0, 0.16, -0.3), 0.4), HearChild("giggle")),
            At(8.2, Hangs(Effect(Trace.Smoke, default, 0.5), pan, (0, 0.05, 0.6)), Hear("pin_quench", 0.5)),
            At(8.3, LooksAtCamera().By(child)),
            At(8.5, Plays("chilli_minds"), Says("vorla_hm"), Wobbles(pan, 0.1, 0.8, 4))
        );

        // The side, -1 or 1, mirrors both the place and the tilt: Gush(1) sits at x 0.3 with -14
        // degrees, Gush(-1) at -0.3 with 14.
        static SceneObject Gush(int side) => Effect(Trace.Spray, (side * 0.3, 0, 0), 0.75).Tipped(-70, side * -14).Shown();
    }
}
