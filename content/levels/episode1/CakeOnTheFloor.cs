using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.People.Forms;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>While she is busy in the cellar, he puts a box and her own cake in her way.</summary>
static class CakeOnTheFloor
{
    static readonly Spot beforeTheDoor = On(9.25, 0, 19.2),
        tiles = On(12.7, 0, 22, 80);

    static readonly Color icing = "FFB3CE",
        cream = "FFF6E6";

    [Template("Levels/Ep1Lvl7Cake")]
    static SceneObject Build()
    {
        var carton = Item(BOXCARTON, On(22.2, 0, 20.6, 20));
        var box = Prop(BOXCARTON, beforeTheDoor);
        var blocked = Target("In front of the cellar door", beforeTheDoor.Shifted(0, 0.15, -0.3), size: (1.1, 0.3, 1.4)).Wants(BOXCARTON);
        var there = Pointer(beforeTheDoor.Up(0.4).At);
        Taken(carton).Then(there);
        blocked.Then(box, ShutsTheCellar()).Sounds("put_down").Hides(blocked.Object, Group("Arrow at the door", default, there));

        var here = Pointer(tiles.Up(0.25).At);
        var cake = Item<LevelBasedItemCollectionWithEvents>(
            CAKE,
            On("kitchen/fridge").Shifted(0, 0.405, -0.02),
            held =>
            {
                held.onSelect = new(Call.Switch(here, true));
                held.onSwitch = new(Call.Switch(here, false));
                held.onDrop = new(Call.Switch(here, false));
            }
        );
        var fallen = Prop(CAKE, tiles.Up(1), 1.6);
        var dropped = Target("The kitchen floor", tiles.Up(0.05), size: (1.8, 0.1, 1.8)).Wants(CAKE);
        dropped.Done.Add(new FootManagerCallings { onEnable = true, footStepTargetTransform = dropped.Guide });
        var floor = Volume("Kitchen tiles", (13, 0, 21.55), new(5.7f, 0.3f, 7.2f));
        floor.Add(new FallsOnTheFloor { item = CAKE, mark = dropped.Done });
        dropped.Then(fallen, Meanwhile(ItLands(fallen))).Hides(Group("Arrow on the floor", default, here), dropped.Object);

        var slips = SheComes(On(9.3, 0, 17.5), Enemy_States.OilSlip).Says(onHerWay: "vorla_alert");
        AllOf(blocked, dropped)
            .Then(
                LooseStep(),
                slips.Shows(HeelInTheCake(box, fallen, slips.It.Object.Add<VandalizeFloorReaction>())),
                WalksInto(beforeTheDoor, (0.6, 0.5, 0.6), slips),
                WalksInto(tiles, (0.8, 0.5, 0.8), slips)
            );

        return Level(
            "Ep1Lvl7Cake",
            playerAt: Start.Drive,
            // She has the same task four times. When a booster or a chase ends one, the next sends her back to the cellar.
            herDay: [.. Enumerable.Range(0, 4).Select(_ => Does(IdleForRatLevel).For(600))],
            glimpse: On(9.3, 1.1, 17.7).Around(0.8),
            locks: [Boarded(Window.Kitchen)],
            steps:
            [
                new("Find a big box in the carport", "the carport, in front of her car", carton),
                new("Put it in front of the cellar door", "the hall, under the stairs", blocked),
                new("Take her cake from the fridge", "the kitchen, by the door to the hall", cake),
                new("Throw it on the kitchen floor", "the kitchen, where the arrow points", dropped) { KnowsPlace = true },
                TakesCover,
            ],
            parts: [floor, Pictured(On(9.3, 1.1, 17.7), "The cellar door", 1.1f)]
        );
    }

    /// <summary>He pushes the cellar door shut with a big box, and can't open it any more.</summary>
    static SceneObject ShutsTheCellar()
    {
        var door = Opens(Door.Basement).Object;
        door.Add(new DoorTurnoffInteraction { DoorToClose = door });
        door.Add<DoorLock>();
        // The cellar door is put out of use only once he is in the hall, so that he never shuts himself in.
        var fromOutside = Group("From the hall", default, door).Hidden();
        var hall = Volume("Before the shut door", (8, 0, 20.5), new(4, 2, 3));
        hall.Add(new PlayerEnterEvents { OnTriggerEnterEvent = new(Call.Switch(fromOutside, true)) });
        return Meanwhile(Film(0.5, Event(nameof(DoorManual.CloseDoor), false).By(Door.Basement.InHouse()))).With(hall, fromOutside);
    }

    /// <summary>In her hurry she stumbles on the cellar stairs, which warns him and gives him a moment to get away.</summary>
    static SceneObject LooseStep()
    {
        var stumbles = Film(1.2, Plays("cake_trips"), Hear("creak_floor"), Hear("thud_body", 0.6), Says("vorla_gasp"));
        var step = Volume("Loose step", (9.3, -2.4, 14.2), new(1.4f, 1.6f, 0.3f));
        step.Add(new ActionOnEnemyTrigger { objectsToEnable = [stumbles.On(new Punchline { handsBack = true }, "She stumbles").Object] });
        step.Add(
            new ActionAtAHurdle
            {
                objCol = step.Get<Collider>(),
                navAgentSpeedOnHurdle = 0.25f,
                WaitForEnableNavMesh = stumbles.Seconds,
                ReachPointCameraRotation = new(0, 180, 0),
            }
        );
        return step;
    }

    static Reel ItLands(SceneObject cake)
    {
        var smear = Prop(Smear, tiles).Hidden();
        return Film(
            1,
            Slides(tiles, 0.2).By(cake).Eased(Ease.InQuad),
            At(0.2, Hear("splat"), Wobbles(cake, 0.3, 0.7), Pops(smear), Burst(Trace.Crumbs, tiles.Up(0.1), 0.7, icing))
        );
    }

    /// <summary>With one foot in the box, she windmills into the kitchen and slips on the cake, which flies up and lands on her.</summary>
    static Reel HeelInTheCake(SceneObject box, SceneObject cake, VandalizeFloorReaction end)
    {
        SceneObject mess = Prop(CreamOnHerFace).Hidden(),
            cherry = Prop(Cherry).Hidden(),
            dollop = Prop(Dollop).Hidden(),
            skid = Prop(Smear, tiles.Ahead(0.75).Turned(130), 0.9).Hidden(),
            slowly = new SceneObject("Slow motion").Hidden().With(new SlowMotion { slowmotion = 0.4f });
        Spot lies = tiles.Ahead(1.25),
            overHer = lies.Ahead(-0.85);
        return Film(
            8.4,
            At(
                0,
                Stands(On(9.3, 0, 17.6)),
                Wide(box).From(-50, above: 8),
                Walks(beforeTheDoor.Ahead(-0.45), 0.95, "stroll"),
                Says("vorla_hum_2")
            ),
            At(0.95, Plays("cake_trips"), Hear("cake_carton"), Shake(), Says("vorla_gasp"), Burst(Trace.Dust, beforeTheDoor.Up(0.3), 0.5)),
            At(1, Hangs(box, Bone.LeftFoot, (0, -0.1, 0.04)), Grows(box, 0.85, 0.1), Slides(On(9.3, 0, 19.9), 0.6)),
            // The shot is from the side, because a kitchen door left open into the hall would hide her from the front.
            At(1, Wide(box).From(-85, above: 4)),
            At(1.3, Hear("cake_carton"), Says("vorla_fear_2")),
            At(1.2, Event(nameof(DoorManual.OpenDoorManually)).By(Door.Kitchen.InHouse())),
            At(
                1.65,
                Stands(tiles.Ahead(-1.5)),
                Wide(cake).From(-24, above: 12).Room(0.88),
                Slides(tiles.Shifted(-0.12, 0, -0.55), 0.45),
                Hear("cake_carton")
            ),
            At(2.05, Plays("cake_in_it"), Reaches(Bone.RightFoot, tiles.Up(0.14), 0.1)),
            At(2.15, Bang("splat"), Grows(cake, new Vector3(2.1f, 0.75f, 2.1f), 0.12), Burst(Trace.Splash, tiles.Up(0.1), 0.8, icing)),
            At(2.8, LetsGo(Bone.RightFoot), Plays("cake_slips"), Hear("slip"), Grows(cake, new Vector3(1.7f, 0.7f, 1.7f), 0.3)),
            At(2.8, Slides(lies, 0.9).Eased(Ease.OutQuad), Pops(skid, seconds: 0.5)),
            At(
                2.95,
                Flies(cake, lies.Shifted(0.3, 2.4, 0.2), 0.45, arc: 0.2, spin: 360).Eased(Ease.OutQuad),
                Wide().From(62, above: 14).Room(1.05),
                Says("vorla_scream")
            ),
            At(2.75, Flies(box, tiles.Shifted(-0.7, 0, -1), 0.45, arc: 0.7)),
            At(3.2, Show(slowly)),
            At(3.5, Hide(slowly)),
            At(3.9, Hangs(dollop, Bone.Hips), Bang("thud_body", 6), Burst(Trace.Dust, lies.Up(0.1), 0.45)),
            // The cake hangs in the air just long enough for her to see it.
            At(3.97, Slides(overHer.Shifted(0.1, 1.5, 0.1), 0).By(cake), Spins(cake, 200, 0, 30, 0.9), Hear("fall_whistle")),
            At(3.97, Wide(cake).From(62, above: 14)),
            At(4.5, FliesOnto(cake, Bone.Head, 0.4, arc: 0, above: 0.35).Eased(Ease.InQuad)),
            At(4.9, Hide(cake), Hangs(mess, Bone.Head), Bang("splat", 5), Burst(Trace.Crumbs, overHer.Shifted(0, 0.2, -0.3), 1.5, icing)),
            At(4.9, Splashed(icing, 0.42, Stained.Clothes)),
            // She sits up in the remains of the cake, and its cherry drops onto her nose.
            At(
                5.5,
                Hide(dollop),
                // Moves her in front of the window.
                Stands(overHer.Ahead(0.6).Turned(92)),
                Plays("cake_sits"),
                Medium().From(-30, above: 10),
                Hear("glue", 0.5),
                Says("vorla_dizzy")
            ),
            At(5.85, Slides(overHer.Ahead(0.6).Up(2.2), 0).By(cherry), CloseUp().From(-18, above: 2), Hear("fall_whistle", 0.5)),
            At(5.9, FliesOnto(cherry, Bone.Head, 0.35, arc: 0, above: 0.3).Eased(Ease.InQuad)),
            At(6.3, Hangs(cherry, Bone.Head, (0, 0.125, 0.27), pitch: 88), Wobbles(cherry, 0.4, 0.8), Hear("boing_small")),
            // She eats the cherry, which mustn't go to waste.
            At(6.85, Hear("slide_whistle", 0.5), Wobbles(cherry, 0.15, 0.8, 5)),
            At(7.65, Hangs(cherry, Bone.Head, (0, 0.034, 0.145), pitch: 70, roll: 20), Hear("balloon_pop", 0.5), Says("vorla_yum")),
            At(8.3, Calls(Call.To(end, e => e.LevelComplete())))
        );
    }

    /// <summary>The remains of the cake on the floor, thick and soft, with its cherries.</summary>
    static void Smear(MeshBuilder m)
    {
        var lies = new Clay(0.07).Ball(V(0, 0, 0), V(0.44, 0.05, 0.4));
        ReadOnlySpan<(double Turn, double Away, double Size, double High)> lobes =
        [
            (10, 0.42, 0.2, 0.1),
            (58, 0.46, 0.15, 0.05),
            (105, 0.38, 0.22, 0.12),
            (160, 0.5, 0.14, 0.06),
            (205, 0.4, 0.2, 0.11),
            (255, 0.46, 0.17, 0.05),
            (312, 0.42, 0.2, 0.12),
        ];
        foreach (var (turn, away, size, high) in lobes)
        {
            var (sin, cos) = Math.SinCos(turn * Math.PI / 180);
            lies.Ball(V(sin * away, 0, cos * away), V(size, high, size));
            if (high > 0.1)
                using (m.Tipped(sin * away, high + 0.02, cos * away, roll: turn))
                    Cherry(m);
        }
        m.Use(Surfaces.Satin, icing);
        m.Moulded(lies, 0.022);
    }

    /// <summary>Cake all over her head, except for her eyes, nose and mouth.</summary>
    static void CreamOnHerFace(MeshBuilder m)
    {
        // The rest of the cake sits on her brow. Its icing runs down in drops, and no two are alike.
        m.Use(Surfaces.Matt, "A8683C");
        m.Puff(0.01, 0.4, 0.01, 0.34, 0.15, 0.32, 4, 5);
        m.Use(Surfaces.Satin, cream);
        m.Puff(0.01, 0.4, 0.01, 0.35, 0.035, 0.33, 4, 4);
        m.Use(Surfaces.Satin, icing);
        var flows = new Clay(0.03).Ball(V(0.01, 0.475, 0.01), V(0.19, 0.046, 0.18));
        ReadOnlySpan<(double Turn, double Length)> drops =
        [
            (-105, 0.1),
            (-70, 0.2),
            (-38, 0.09),
            (-8, 0.13),
            (24, 0.07),
            (58, 0.24),
            (95, 0.12),
            (150, 0.16),
            (200, 0.1),
        ];
        foreach (var (turn, length) in drops)
        {
            var (sin, cos) = Math.SinCos(turn * Math.PI / 180);
            Vector3 from = V(0.01 + sin * 0.165, 0.475, 0.01 + cos * 0.165),
                to = V(0.01 + sin * 0.184, 0.475 - length, 0.01 + cos * 0.184);
            flows.Cone(from, to, 0.034, 0.018, 0.03).Ball(to, V(0.027, 0.034, 0.027), melt: 0.02);
        }
        m.Moulded(flows, 0.008);

        using var candle = m.Tipped(0.05, 0.5, 0.02, pitch: 10, roll: -16);
        m.Use(Surfaces.Gloss, Palette.SkyBlue);
        m.Bar((0, 0, 0), (0, 0.17, 0), 0.016);
        m.Use(Surfaces.Glow, Palette.Sun);
        m.Puff(0, 0.21, 0, 0.035, 0.075, 0.035, 2, 3);
    }

    /// <summary>A ring of icing round her waist, because she has slid through the cake.</summary>
    static void Dollop(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, icing);
        m.Lathe(
            0,
            0.05,
            0,
            [(0.1, -0.04), (0.16, -0.03), (0.175, 0.01), (0.15, 0.05), (0.1, 0.06)],
            40,
            a => 1 + 0.1 * Math.Sin(a * 6),
            exact: true
        );
    }

    static void Cherry(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "E0203A");
        m.Ball(0, 0, 0, 0.085, 4);
        m.Use(Surfaces.Satin, "4F8A34");
        m.Tube(Curve.Through(3, (0, 0.03, 0), (0.008, 0.08, 0), (0.04, 0.12, 0)), 0.005);
        m.Puff(0.065, 0.115, 0, 0.06, 0.025, 0.012, 2, 2);
    }
}
