using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He steals her biscuits, so she drives to the shop, but only gets as far as his spike strip.</summary>
static partial class SpikeStrip
{
    static readonly Spot parked = On(20, 0, 18),
        spikes = On(20, 0.02, 25.5),
        wreck = On(20, 0, 28.2),
        road = wreck.Ahead(3.2),
        carDoor = On(18.6, 0, 20.9, 110);

    [Template("Levels/Ep3Lvl10Car")]
    static SceneObject Build()
    {
        var strip = Item<FixedPointItem>(NAILS, On("fosterroom/jorysbed").Turned(90), thing => thing.defaultEulerAngle = default);
        var across = Prop(NAILS, spikes, 2.6);
        var snow = Group("Snow on the drive", spikes, Prop(TyreMarks), Prop(SnowBanks));
        var laid = Target("In front of her car", spikes.Up(0.1), size: (2.4, 0.3, 1.2)).Wants(NAILS).Then(across).Sounds("put_down");

        // Which film plays depends on what is lying on the drive.
        SceneObject withSpikes = Group(
                "With spikes",
                default,
                FourBangs(across).On(new LevelFilm { takesScreen = true }, "Film").Object.Shown()
            ),
            without = Group(
                "Without spikes",
                default,
                Lost(OffToTheShop(snow), "Served!", "She made it to the shop. Lay the spikes first, then take the biscuits").Shown()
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
        AllOf(laid, stolen).Then(WalksInto(spikes, (2.4, 0.5, 0.4), drives));

        return Level(
            "Ep3Lvl10Car",
            playerAt: Start.Drive,
            herDay: [Does(SitDrinkTeaAndPlaceCup1).For(45), Does(SitOnSofa1).For(60)],
            glimpse: parked.Shifted(0, 0.7, 1.2).Around(1),
            season: GameSeasonType.Snowy,
            comesLookingAfter: 140,
            steps:
            [
                new("Find the spike strip upstairs", "the foster room, on a bed", strip),
                new("Lay it in front of her car", "the drive, across the tyre marks", laid) { KnowsPlace = true },
                new("Steal the biscuits", "the kitchen, on the dresser", stolen),
                TakesCover,
            ],
            parts: [snow, Prop(SweptDrive, spikes)]
        );
    }

    /// <summary>A car that replaces the parked one. As soon as it is shown, it drives off with her inside.</summary>
    static (SceneObject Car, SceneObject Body, SceneObject Coach, SceneObject Wheel, SceneObject Seat, CarScript Engine) HerCar()
    {
        // `CarScript` drives the car along its own downward axis, so the car is tipped over and its body is tipped back.
        var car = parked.Put(new("Car")).Tipped(-90).Hidden();
        SceneObject body = new("Body"),
            coach = Prop(HouseParts.HerCar.WithoutWheel),
            wheel = Prop(HouseParts.HerCar.SteeringWheel, (0, HouseParts.HerCar.Wheel.Y, HouseParts.HerCar.Wheel.Z)),
            seat = Group("Her seat", (0, 0.02, -0.08));
        car.With(body.Tipped(90)).Add(new Body { IsFixed = true });
        // The collider sets the car off when it touches her. It only covers the front, so that it doesn't touch her again in her seat.
        car.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, -1.8f, 0.8f),
                Size = new(1.7f, 0.6f, 1.2f),
            }
        );
        body.With(coach, wheel, seat);
        return (car, body, coach, wheel, seat, car.Add(new CarScript { carSound = car.Add(new AudioSource { Clip = Line("car_start") }) }));
    }

    static Cue GetsIn(SceneObject car) => At(0, Hear("door_slam"), Hide("Drive/Car"), Stands(parked.Ahead(1.8)), Show(car));

    static Cue Steers(SceneObject wheel) =>
        At(0, Reaches(Bone.RightHand, wheel, 0, (0.19, 0.03, -0.02)), Reaches(Bone.LeftHand, wheel, 0, (-0.19, 0.03, -0.02)));

    /// <summary>
    /// Her tyres burst with four bangs, and she sighs with relief: that went well.
    /// Then a hubcap drops, and the whole car falls apart. She drives on, on foot, and a cat overtakes her.
    /// </summary>
    static Reel FourBangs(SceneObject strip)
    {
        const double FirstBang = 2.3,
            FallsApart = FirstBang + 5.5,
            OnFoot = FirstBang + 6.9,
            Overtakes = OnFoot + 1.4;
        var (car, body, coach, wheel, seat, engine) = HerCar();
        SceneObject frame = Prop(Frame).Hidden(),
            bench = Prop(HouseParts.HerCar.Bench).Hidden(),
            onFoot = road.Put(new("On foot")),
            cat = Copy("People/Cat", road.Shifted(-0.85, 0, -1.1), 1.65).Hidden(),
            nose = Prop(Nose).Hidden(),
            windscreen = Part(Prop(HouseParts.HerCar.Windscreen), (0, 1.08, 0.5)),
            tail = Part(Prop(Tail), (0, 0, -1.5)),
            left = Part(Prop(LeftDoor), (-0.82, 0.27, -0.2)),
            right = Part(Prop(RightDoor), (0.82, 0.27, -0.2)),
            spare = Prop(HouseParts.HerCar.Tyre, wreck.Shifted(0, 0.5, -1.6)).Tipped(0, roll: 90).Hidden(),
            hubcap = Prop(Hubcap, wreck.Shifted(-0.95, 0.24, 1.3)).Hidden();
        body.With(frame, bench, nose, windscreen, tail, left, right);
        var onTheSpikes = Volume("On the spikes", spikes.Ahead(0.6), new(2, 1, 0.2f));
        onTheSpikes.Add(new RespawnEnemy { Position = seat });
        onTheSpikes.Hidden();
        Spot[] tyres = [(-0.8, 0, 1.3), (0.8, 0, 1.3), (-0.8, 0, -1.28), (0.8, 0, -1.28)];
        return Film(
            FirstBang + 11,
            At(
                0,
                Stands(carDoor.Facing(20)),
                Plays("idle+face:m_happy"),
                Show(Scenes.Seasons.FineDay()),
                Wide(parked.Shifted(0, 0.7, 1.5).Around(0.7)).From(-25, above: 2),
                Says("vorla_hum_2"),
                Hear("keys_jingle")
            ),
            At(1.2, GetsIn(car), Show(onTheSpikes)),
            At(1.3, Show(Actor), Hangs(Actor, seat), Plays("car_hums"), Steers(wheel)),
            At(1.3, Medium(spikes.Up(0.1).Around(0.6)).From(-14, above: 12)),
            At(FirstBang + 0.1, Calls(Call.Set(engine, e => e.move, false)), Moves(car, wreck.Up(-0.16), 2).Eased(Ease.OutQuad)),
            At(
                FirstBang + 0.15,
                Hangs(Actor, seat),
                Plays("car_jolts"),
                Says("vorla_scream_long"),
                Medium(body, strip).From(-50, above: 10).Travels()
            ),
            At(FirstBang + 0.1, [.. tyres.Select((tyre, i) => Bursts(body, tyre).After(i * 0.45))]),
            At(4.5, Medium(wheel).From(-24, above: 6), Plays("car_stops"), Says("vorla_hm")),
            // She thinks that the worst is over. It isn't.
            At(5.4, Plays("car_relief"), Says("vorla_yawn")),
            At(
                6.3,
                Medium(hubcap).From(-30, above: 8),
                Hear("glass_clink"),
                Flies(hubcap, wreck.Shifted(-1.9, 0.22, 2.4), 0.9, arc: 0.1, spin: 1080)
            ),
            At(6.4, LooksAt(hubcap)),
            At(
                FallsApart,
                LooksAway(),
                Hide(coach, hubcap),
                Show(frame, bench, nose, windscreen, tail, left, right),
                Wide(nose, wreck.Up(1.3).Around(1.3)).From(-38, above: 11),
                Bang("crash_dishes", 7),
                Plays("car_undressed"),
                Says("vorla_gasp"),
                Burst(Trace.Dust, wreck.Shifted(0.5, 0.3, -1.5), 2.2),
                Burst(Trace.Pow, wreck.Shifted(0, 0.9, -1.3), 2.5).After(0.3)
            ),
            Thrown(windscreen, wreck.Shifted(1.7, 0.2, 1.6), 1.2, 50, -390, 0).After(FallsApart),
            Thrown(tail, wreck.Shifted(0.3, 0, -2.6), 0.7, -12, 20, 0).After(FallsApart),
            Thrown(left, wreck.Shifted(-1.5, 0.06, -0.2), 1.3, 0, 0, 444).After(FallsApart),
            Thrown(right, wreck.Shifted(1.5, 0.06, -0.4), 1.5, 0, 0, -444).After(FallsApart),
            Thrown(spare, wreck.Shifted(-2.3, 0.34, -0.8), 1.7, 0, 720, 0).After(FallsApart),
            // She hopes that nobody saw her crash.
            At(
                OnFoot,
                Hangs(Actor, onFoot),
                Hangs(bench, onFoot, (0, 0.21, 0.3)),
                Grows(bench, new Vector3(0.62f, 1, 1), 0),
                Hangs(wheel, onFoot, (0, 1.24, 0.44)),
                Moves(onFoot, road.Ahead(0.9), 4.1),
                Plays("car_on_foot"),
                Wide(wheel, bench).From(-34, above: 2),
                Says("vorla_hum_2"),
                Hear("car_horn", 0.6)
            ),
            At(OnFoot, [.. Enumerable.Range(0, 9).Select(i => Burst(Trace.Dust, road.Ahead(i * 0.1 - 0.7), 0.8).After(i * 0.45))]),
            At(
                Overtakes,
                Hide(tail),
                Show(cat),
                Walks(road.Shifted(-0.85, 0, 2.9), 2.6, "cat_walk").By(cat),
                Wide(wheel, bench, cat).From(-56, above: 2),
                Hear("car_horn", 0.6)
            ),
            At(
                Overtakes + 1.6,
                // The wreck is hidden, because only an edge of it would be in the picture.
                Hide(body),
                Stands(road.Shifted(0.25, 0, 1.75)).By(cat),
                Walks(road.Shifted(-0.4, 0, 2.3), 1.2, "cat_walk").By(cat),
                LooksAtCamera().By(cat),
                LooksAt(cat),
                Plays("car_overtaken"),
                Wide(wheel, cat).From(-52, above: 2).Room(0.9),
                Hear("cat_meow")
            )
        );
    }

    /// <summary>A part of her car flies off, lands hard and bounces on.</summary>
    static Cue Thrown(SceneObject part, Spot lands, double high, double pitch, double yaw, double roll) =>
        At(
            0,
            Flies(part, lands, 0.95, high, spin: 0),
            Spins(part, pitch, yaw, roll, 0.95),
            Flies(part, lands.Shifted(0, 0, -0.2), 0.3, 0.2, spin: 0).After(0.95)
        );

    /// <summary>A part of the car that can come off. It turns about the hinge.</summary>
    static SceneObject Part(SceneObject part, Spot hinge)
    {
        part.LocalPosition = -hinge.At;
        return Group(part.Name, hinge, part).Hidden();
    }

    static Cue Bursts(SceneObject body, Spot tyre) =>
        At(
            0,
            Bang("balloon_pop", 5),
            Hangs(Prop(FlatTyre).Hidden(), body, tyre.Up(0.2)),
            Hangs(Effect(Trace.Pow, default, 1.6), body, tyre.Up(0.4)),
            Hangs(Effect(Trace.Crumbs, default, 1.6, Palette.Soot), body, tyre.Up(0.3)),
            Wobbles(body, 0.1, 0.4, 5)
        );

    /// <summary>
    /// One jar of biscuits is gone, so she comes back with a doughnut as big as a wheel.
    /// She brakes, and the doughnut flies on and ends up round the child. She takes a bite of it there.
    /// </summary>
    static Reel OffToTheShop(SceneObject snow)
    {
        const double Brakes = 2,
            Lands = Brakes + 0.7,
            Bites = Lands + 2;
        // He has his back to the road, so that a shot of his face also shows what comes along it.
        var waits = On(18.1, 0, 30.2, 270);
        var (car, body, _, wheel, seat, engine) = HerCar();
        SceneObject child = TheChild(waits),
            jar = Prop(BrownCookies_Winter, size: 1.3).Hidden(),
            doughnut = Prop(Doughnut, (0, 1.3, -1.15)).Tipped(62),
            bitten = Prop(BittenDoughnut).Hidden();
        body.With(doughnut);
        Role chest = BoneOf(child, Bone.Chest);
        return Film(
            6.6,
            At(
                0,
                Hide(snow),
                GetsIn(car),
                Calls(Call.Set(engine, e => e.move, false)),
                Slides(On(19.95, 0, 22.8), 0).By(car),
                Hangs(Actor, seat),
                Plays("car_hums"),
                Steers(wheel),
                Show(child),
                Plays("car_thieves").By(child),
                Hangs(jar, chest, (0, -0.16, 0.24)),
                Reaches(Bone.LeftHand, jar, 0, (-0.13, 0.1, 0)).By(child),
                Reaches(Bone.RightHand, jar, 0, (0.13, 0.1, 0)).By(child),
                CloseUp(jar).From(12, above: 4).By(child),
                HearChild("giggle")
            ),
            At(0.8, Slides(On(19.95, 0, 27.9), Brakes - 0.8).By(car), Medium(doughnut).From(-62, above: 6).Travels(), Says("vorla_hum_2")),
            At(Brakes - 0.2, CloseUp(Bone.Head, doughnut).From(0, above: 3).By(child), Plays("car_sees").By(child), Hear("car_horn")),
            At(
                Brakes + 0.25,
                LetsGo(Bone.LeftHand, 0.1).By(child),
                LetsGo(Bone.RightHand, 0.1).By(child),
                Falls(jar, waits.Shifted(-0.5, 0, 0.5))
            ),
            At(Brakes, FliesOnto(doughnut, chest, Lands - Brakes, arc: 0.7, spin: 298, above: -0.1), Hear("slide_whistle")),
            At(
                Lands,
                Hangs(doughnut, chest, (0, -0.1, 0.02)),
                Plays("car_ringed").By(child),
                CloseUp(doughnut).From(6, above: 10).By(child),
                Bang("thud_body", 5),
                Wobbles(doughnut, 0.2, 0.8)
            ),
            At(
                Bites - 0.8,
                // The child stands a little above the ground, which is out of shot, so that she needn't bend down far for a bite.
                Stands(waits.Up(0.14)).By(child),
                Stands(waits.Shifted(1.02, 0, 0.1).Turned(-62)),
                Plays("car_bites"),
                CloseUp(doughnut, waits.Shifted(0.55, 1.42, 0.1).Around(0.1)).From(0, above: 8).By(child),
                Says("vorla_yum")
            ),
            At(Bites - 0.8, Reaches(Bone.RightHand, chest, 0, (0.5, -0.24, 0.05)), Reaches(Bone.LeftHand, chest, 0, (0.36, -0.2, -0.36))),
            At(Bites, Hide(doughnut), Hangs(bitten, chest, (0, -0.1, 0.02)), Hear("eat"), Wobbles(bitten, 0.1, 0.5)),
            At(Bites, Burst(Trace.Crumbs, waits.Shifted(0.45, 0.75, 0.3), 1.2, "FF79B0")),
            At(Bites + 0.9, LooksAtCamera().By(child), Hear("eat"))
        );
    }
}
