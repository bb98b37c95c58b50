using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>No biscuits in the house: she drives to the shop, as far as the spikes.</summary>
static class SpikeStrip
{
    static readonly Spot parked = On(20, 0, 18),
        spikes = On(20, 0.02, 25.5),
        wreck = On(20, 0, 28.2),
        carDoor = On(18.6, 0, 20.9, 110);

    static readonly Mesh carShape = Art.Mesh(HouseParts.Drive.CarWithoutWheel);

    [Template("Levels/Ep3Lvl10Car")]
    static SceneObject Build()
    {
        var strip = Item<FixedPointItem>(NAILS, On("fosterroom/jorysbed").Turned(90), thing => thing.defaultEulerAngle = default);
        var across = Prop(NAILS, spikes, 2.6);
        var marks = Prop(TyreMarks, spikes);
        var laid = Target("Before her car", spikes.Up(0.1), size: (2.4, 0.3, 1.2)).Wants(NAILS).Then(across).Sounds("put_down");

        // What she finds on the drive decides.
        SceneObject withSpikes = Group(
                "With spikes",
                default,
                FourBangs(across).On(new LevelFilm { takesScreen = true }, "Film").Object.Shown()
            ),
            without = Group(
                "Without spikes",
                default,
                Lost(OffToTheShop(marks), "Bon voyage!", "First the spikes on the drive, then the biscuits").Shown()
            );
        laid.Then(withSpikes).Hides(without);
        var drives = SheComes(carDoor, Enemy_States.Idle)
            .Blindly()
            .Says(onHerWay: "vorla_anger")
            .OnArrival(0, Group("At the car", default, withSpikes, without));
        var searches = SheComes(On("kitchen/dresser").Before(0.75), Enemy_States.OpenDrawer_CollectItem)
            .SetsOutAfter(3)
            .Says("vorla_mutter")
            .Stays(5)
            .Then(drives);
        searches.It.longestWalk = drives.It.longestWalk = 6;
        var stolen = Taken(Item(BrownCookies_Winter, On("kitchen/dresser").Shifted(0.35, 0, 0.08))).Then(searches);

        return Level(
            "Ep3Lvl10Car",
            playerAt: Start.Drive,
            herDay: [Does(SitDrinkTeaAndPlaceCup1).For(45), Does(SitOnSofa1).For(60)],
            glimpse: parked.Up(0.7).Around(1.4),
            season: GameSeasonType.Snowy,
            comesLookingAfter: 140,
            steps:
            [
                new("Find the spike strip upstairs", "the children's room, on a bed", strip),
                new("Lay it before her car", "the drive, across the tyre marks", laid),
                new("Steal the biscuits", "the kitchen, on the dresser", stolen)
                {
                    Hint = "Not before the strip lies: she drives off at once",
                },
                Watches("Watch her drive off"),
            ],
            parts: [marks]
        );
    }

    /// <summary>In place of the one that is parked. It drives off as soon as it is shown, with her inside.</summary>
    static (SceneObject Car, SceneObject Body, SceneObject Wheel, SceneObject Seat, CarScript Engine) HerCar()
    {
        // It drives along its own downward axis.
        var car = parked.Put(new("Car")).Tipped(-90).Hidden();
        var body = new SceneObject("Body").Tipped(90).Add(new Model { Mesh = carShape }).Object;
        car.With(body).Add(new Body { IsFixed = true });
        // Only its nose, or it would swallow her again when she sits in it.
        car.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, -1.8f, 0.8f),
                Size = new(1.7f, 0.6f, 1.2f),
            }
        );
        SceneObject wheel = Prop(HouseParts.Drive.SteeringWheel, (0, HouseParts.Drive.Wheel.Y, HouseParts.Drive.Wheel.Z)),
            seat = Group("Her seat", (0, 0.03, -0.25));
        body.With(wheel, seat, Effect(Trace.Smoke, (0.5, 0.3, -2.1), 2, "9A96A4").Shown());
        return (car, body, wheel, seat, car.Add(new CarScript { carSound = car.Add(new AudioSource { Clip = Line("car_start") }) }));
    }

    static Cue GetsIn(SceneObject car) => At(0, Hear("door_slam"), Hide("Drive/Car"), Stands(parked.Ahead(1.8)), Show(car));

    /// <summary>Four bangs. The car sinks, a hubcap leaves, and the airbag thinks it over, lifts her out, and drops her through her own steering wheel.</summary>
    static Reel FourBangs(SceneObject strip)
    {
        const double FirstBang = 2.3;
        var (car, body, wheel, seat, engine) = HerCar();
        SceneObject airbag = Prop(Airbag, (0, 1.24, 0.28)).Hidden(),
            collar = Prop(Collar).Hidden(),
            hubcap = Prop(Hubcap, wreck.Shifted(-0.95, 0.24, 1.3)).Hidden();
        body.With(airbag);
        var onTheSpikes = Volume("On the spikes", spikes.Ahead(0.6), new(2, 1, 0.2f));
        onTheSpikes.Add(new RespawnEnemy { Position = seat });
        onTheSpikes.Hidden();
        Spot[] tyres = [(-0.85, 0, 1.3), (0.85, 0, 1.3), (-0.85, 0, -1.28), (0.85, 0, -1.28)];
        return Film(
            FirstBang + 11,
            At(
                0,
                Stands(carDoor.Facing(20)),
                Plays("idle+face:m_happy"),
                Wide(parked.Shifted(0, 0.7, 1.5).Around(0.7)).From(-25, above: 2),
                Says("vorla_hum_2"),
                Hear("keys_jingle")
            ),
            At(1.2, GetsIn(car), Show(onTheSpikes), Insert(spikes.Up(0.5).Around(1.3)).From(-35, above: 10)),
            At(1.4, Show(Actor), Hangs(Actor, seat), Plays("car_hums")),
            At(FirstBang + 0.1, Calls(Call.Set(engine, e => e.move, false)), Moves(car, wreck.Up(-0.2), 2).Eased(Ease.OutQuad)),
            At(
                FirstBang + 0.15,
                Hangs(Actor, seat),
                Plays("car_jolts"),
                Says("vorla_scream_long"),
                Wide(body, strip).From(-40, above: 10).Travels()
            ),
            At(FirstBang + 0.1, [.. tyres.Select((tyre, i) => Bursts(body, tyre).After(i * 0.45))]),
            At(4.6, Medium(wheel).From(-20, above: 4)),
            At(
                5.4,
                Wide(body).From(-50, above: 6),
                Plays("car_sinks"),
                Hear("whoopee"),
                Moves(car, wreck.Up(-0.27), 0.9),
                Wobbles(body, 0.08, 1.2, 2),
                Show(Effect(Trace.Smoke, wreck.Shifted(0, 0.6, 1.5), 2.2))
            ),
            At(6.2, Hear("glass_clink"), Flies(hubcap, wreck.Shifted(-1.9, 0.22, 2.4), 1.4, arc: 0.1, spin: 1080), LooksAt(hubcap)),
            At(7.6, Spins(hubcap, 0, 0, 90, 0.25), Moves(hubcap, wreck.Shifted(-2, 0.04, 2.4), 0.25), Hear("coin")),
            At(7.7, LooksAway(), Medium(wheel).From(-35, above: 6), Plays("car_relief"), Says("vorla_yawn")),
            At(
                8.9,
                Pops(airbag, seconds: 0.15),
                Bang("balloon_pop", 7),
                Plays("car_bagged"),
                Says("vorla_hit_2"),
                Medium(airbag).From(-72, above: 12)
            ),
            At(9.1, Wobbles(airbag, 0.15, 1.4)),
            // It isn't done yet.
            At(10, Grows(airbag, 1.5, 0.7), Hear("boil"), Wobbles(airbag, 0.06, 0.7, 9), Wears(Trace.Stars)),
            At(
                10.7,
                Moves(airbag, wreck.Shifted(0, 2.75, 0), 0.35),
                Wide(body, airbag).From(-70, above: 8).Travels(),
                Hear("slide_whistle")
            ),
            At(11.05, Hangs(Actor, airbag, (0, -1.72, 0)), Plays("car_floats"), Says("vorla_fear_1")),
            At(11.05, Moves(airbag, wreck.Shifted(-0.4, 4.2, 0.4), 1.6), Wobbles(airbag, 0.04, 2, 1)),
            At(11.4, CloseUp(airbag).From(-30, above: -6).Travels().Room(0.95)),
            // A car's air is not what it used to be.
            At(12.1, Hide(airbag, wheel), Bang("balloon_pop", 6), Stands(wreck), Hangs(Actor, seat)),
            At(12.1, Hangs(collar, Bone.Head, (0, -0.09, 0.01), pitch: 8), Plays("car_sits")),
            At(12.1, CloseUp(collar).From(-16, above: 3), Wobbles(body, 0.1, 0.7, 4), Hear("thud_body")),
            At(12.6, Hear("car_horn", 0.6), Wobbles(collar, 0.1, 0.5, 6), LooksAtCamera())
        );
    }

    static Cue Bursts(SceneObject body, Spot tyre) =>
        At(
            0,
            Bang("balloon_pop", 5),
            Hangs(Prop(FlatTyre).Hidden(), body, tyre.Up(0.26)),
            Hangs(Effect(Trace.Pow, default, 1.6), body, tyre.Up(0.4)),
            Hangs(Effect(Trace.Crumbs, default, 1.6, Palette.Soot), body, tyre.Up(0.3)),
            Wobbles(body, 0.1, 0.4, 5)
        );

    /// <summary>He still has the spikes in his hands when she drives past, through a puddle. And back she is, with her biscuits.</summary>
    static Reel OffToTheShop(SceneObject marks)
    {
        const string Mud = "80614A";
        // The road runs behind him.
        var waits = On(18.1, 0, 30.4, 270);
        var (car, _, _, seat, engine) = HerCar();
        SceneObject child = TheChild(waits),
            strip = Prop(NAILS, size: 0.75).Hidden(),
            biscuit = Prop(Biscuit).Hidden();
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        return Film(
            6,
            At(
                0,
                Hide(marks),
                GetsIn(car),
                Calls(Call.Set(engine, e => e.move, false)),
                Slides(On(19.95, 0, 20), 0).By(car),
                Hangs(Actor, seat),
                Plays("car_waves"),
                Show(child, Prop(MudHole, On(19.1, 0, 30.4)).Hidden()),
                Hangs(strip, BoneOf(child, Bone.Chest), (0, -0.04, 0.24)),
                Reaches(Bone.LeftHand, strip, 0, (-0.24, 0, -0.02)).By(child),
                Reaches(Bone.RightHand, strip, 0, (0.24, 0, -0.02)).By(child),
                Plays("car_forgot").By(child),
                CloseUp(strip).From(12, above: 4).Room(1.1).By(child)
            ),
            At(0.8, Wide(waits.Shifted(-0.3, 1.1, -1.7).Around(1)).From(8, above: 3).Room(0.92).By(child)),
            At(0.8, Hear("car_horn"), Plays("car_turns").By(child), Slides(On(19.95, 0, 40), 1.6).By(car)),
            At(1.5, Bang("splash_big", 5), Burst(Trace.Splash, waits.Ahead(-0.7), 1.7, Mud), Splashed(Mud, 0.9).By(child)),
            At(1.5, Plays("car_hit").By(child), Hear("kid_ouch")),
            At(2, CloseUp(strip).From(-8, above: 2).Room(1.1).By(child)),
            At(2.7, Stands(waits.Shifted(0.55, 0, -0.2).Turned(-12)), Plays("car_munches")),
            At(2.7, Slides(waits.Shifted(-0.6, 0, -2).At, 0).By(car), Hangs(biscuit, Bone.RightHand, (0, 0, 0.12))),
            At(2.7, CloseUp(head, hair, strip, waits.Up(0.5).Around(0.12)).From(4, above: 2)),
            At(2.7, Plays("car_shivers").By(child), Hear("door_slam"), Says("vorla_laugh_mean")),
            At(3.4, Hear("eat"), At(0.8, Hear("eat"))),
            At(4.6, LooksAtCamera().By(child))
        );
    }

    /// <summary>Thaw and gravel: a wet hole with a churned rim.</summary>
    static void MudHole(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "5E4534");
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 26);
            m.Puff(sin * 0.82, 0.01, cos * 1.02, m.Between(0.2, 0.36), m.Between(0.06, 0.13), m.Between(0.2, 0.34), 2, 4);
        }
        m.Use(Surfaces.Gloss, "7A5C46");
        m.Lathe(0, 0.025, 0, [(0.92, 0), (0, 0.002)], 32);
        m.Use(Surfaces.Gloss, "A08468");
        foreach (var ring in (ReadOnlySpan<double>)[0.22, 0.42, 0.62])
            m.Tube(Curve.Ring(0.1, 0.028, 0, ring, 36), 0.009, 5, closed: true);
        m.Use(Surfaces.Matt, "8A7466");
        for (var i = 0; i < 9; i++)
            m.Puff(Math.Sin(i * 2.4) * 0.98, 0.03, Math.Cos(i * 2.4) * 1.18, 0.1, 0.07, 0.12, 2.4, 3);
    }

    /// <summary>She has had the first bite.</summary>
    static void Biscuit(MeshBuilder m)
    {
        using var upright = m.Tipped(0, 0, 0, pitch: 90);
        m.Use(Surfaces.Matt, "C98A48");
        m.Lathe(0, -0.015, 0, [(0.1, 0), (0.115, 0.012), (0.1, 0.03), (0, 0.034)], 24, angle => angle is > 0.9 and < 1.7 ? 0.62 : 1);
        m.Use(Surfaces.Satin, "5A3220");
        for (var i = 0; i < 9; i++)
            m.Ball(Math.Sin(i * 2.4) * (0.02 + i * 0.007), 0.016, Math.Cos(i * 2.4) * (0.02 + i * 0.007), 0.022, 2);
    }

    static void TyreMarks(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "8E8CA0");
        for (var i = -14; i <= 14; i++)
        {
            m.Box(-0.78, 0, i * 0.24, 0.2, 0.004, 0.13, 0);
            m.Box(0.78, 0, i * 0.24, 0.2, 0.004, 0.13, 0);
        }
    }

    /// <summary>The steering wheel, once she has gone through it.</summary>
    static void Collar(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "F6E2C4");
        m.Tube(Curve.Ring(0, 0, 0, 0.25, 32), 0.03, 12, closed: true);
        m.Use(HouseParts.Drive.Chrome, "B4BAC8");
        foreach (var yaw in (ReadOnlySpan<double>)[90, 180, 270])
            using (m.At(0, 0, 0, yaw))
                m.Bar((0, 0, 0.25), (0, -0.02, 0.12), 0.017);
    }

    static readonly Material airbagPrint = Lettered("AIRBAG", Palette.Ink);

    static void Airbag(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Color.White);
        m.Puff(0, 0.1, 0.1, 1, 0.92, 1.05, 2.5, 18);
        // Its seam.
        m.Use(Surfaces.Satin, Palette.SkyBlue);
        using (m.Tipped(0, 0.1, 0.1, roll: 90))
            m.Tube(
                [.. Curve.Oval(0, 0, 0.93, 1.06, 48, 0.8).Select(at => new Vector3((float)at.Item1, 0, (float)at.Item2))],
                0.014,
                closed: true
            );
        m.Use(airbagPrint, Color.White);
        using (m.At(-0.505, 0.1, 0.1, yaw: 270))
            m.Picture(0, 0, 0, 0.72, 0.24, new(0, 0, 1, 1));
    }

    static void Hubcap(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Iron);
        m.Puff(0, 0, 0, 0.06, 0.46, 0.46, 2, 5);
        m.Use(Surfaces.Metal, Palette.Brass);
        m.Puff(0, 0, 0, 0.12, 0.24, 0.24, 2, 4);
    }

    static void FlatTyre(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Soot);
        m.Puff(0, 0.03, 0, 0.5, 0.2, 1.05, 2.4, 4, static p => p with { Y = p.Y + 0.025f * MathF.Sin(p.Z * 22) });
    }
}
