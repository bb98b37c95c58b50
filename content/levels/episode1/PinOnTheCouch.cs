using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static TaskName;

namespace Content.Levels;

/// <summary>She cooks, smells her meal and drops onto the couch, where a pin waits.</summary>
static class PinOnTheCouch
{
    const string WatchHer = "Step back, and watch her sit down";

    /// <summary>The ID that shows that the player has the pin. The couch asks for it.</summary>
    const int PinKey = 11;

    /// <summary>The yellow coat, and its breast, where the pin is found.</summary>
    static readonly Spot coat = On(6.9, 1.2, 22.3, 45),
        breast = On(6.8, 1.32, 22.265, 225),
        seat = "living/sofa",
        comesBy = On(4.3, 0, 20.65, 270);

    /// <summary>The version without lessons, for a player who knows his way about.</summary>
    [Template("Levels/Ep1Lvl1Free")]
    static SceneObject Free()
    {
        var inCoat = PinInCoat();
        var found = Tap<ToolCollection>("Search the coat", coat, tool => tool.mObject = inCoat, near: 1.7);
        found.Then(inCoat);
        var key = found.Object.Add(new Collectable { ObjectID = PinKey });
        found.It.interactionBtn!.Get<Button>()!.OnClick.Add(Call.To(key, k => k.onCollection()));

        // The pin slides in from the edge of the seat. Where it stops, he can cover it with a cushion.
        SceneObject pin = Prop(Pin, seat.Ahead(0.22)),
            cover = Prop(Cover, seat),
            middle = Volume("Middle of the seat", seat, new(0.2f, 0.3f, 0.2f));
        pin.Tag = "pinObject";
        pin.Add(new SphereCollider { IsTrigger = true, Radius = 0.05f });
        pin.Add(new Body { IsFixed = true });
        pin.Add(new MoveToObject { targetObject = middle });
        var placed = Tap<ChairWithPin>("Place the pin", seat, couch => couch.DependencyObjectId = PinKey, near: 2).After(found).Then(pin);
        var covered = new Deed(middle).Then(
            cover,
            SheComes(comesBy, Enemy_States.SitOnPinReaction).SetsOutAfter(2).Wins(Sting(pin, cover))
        );
        var button = middle.Add(new TestHud { interactionBtn = OwnButton(middle, "Cover it").Object });
        middle.Add(new DetectPinObject { HudObject = button, onPlaced = new(Call.Switch(covered.Done, true)) });
        return Base("Ep1Lvl1Free", TakesCover, found, placed, covered);
    }

    /// <summary>The version with lessons: the very first level that he plays teaches him everything.</summary>
    [Template("Levels/Ep1Lvl1Tutorial")]
    static SceneObject Guided()
    {
        SceneObject inCoat = PinInCoat(),
            pin = Prop(Pin, seat),
            cover = Prop(Cover, seat).Hidden();
        // He is stopped two steps in front of the coat, where he has a good view of it.
        var searched = Tap<TutorialCollect>("Search the coat", coat, search => search.mObject = inCoat, near: 1.7);
        var found = Tap<ToolCollectionTutorial>("Take the pin", coat, tool => tool.mObject = inCoat, near: 2.4);
        searched
            .Sounds("cloth")
            .Then(new SceneObject("He rummages").With(new StopPlayerMovementWithDelay { delayToStop = 0.03f, stopDuration = 0.5f }));
        searched.Then(0.6, found, inCoat);
        var placed = Placer("Place the pin", null).After(found).Then(pin);
        var way = WayToTheCouch();
        var turns = TurnsToTheHall(found.It, way);
        found.Then(turns.Object);
        placed.Hides(Group("Until he is there", default, way, turns.Object)).Calls(Call.To(turns, t => t.PerformAction()));
        var sits = Does(IdleForPinLevel).At(comesBy).Blindly().Wins(Sting(pin, cover));
        var covered = Placer("Cover the pin", cover).After(placed).Then(SheGoesOnTo(sits));
        var lessons = Teach.InTurn(
            Teach.Walking,
            Teach.Looking(until: "Open the door"),
            Teach.Following("Go up to her front door", from: new(8, 0, 31.6f), to: new(8, 0, 27), until: "Open the door"),
            Teach.Opening(door: new(8, 0, 25.3f), until: "Search the coat"),
            // The arrow points to a place in front of the coat, because right above the coat it would be hidden by her hat.
            Teach.Collecting("Get the pin from the yellow coat", new(7.05f, 1.3f, 22.6f), until: "Put the pin on the couch"),
            Teach.Placing("Put the pin on the couch in the living room", until: "Cover it and wait"),
            Teach.Covering("Now cover it, and get out of her way", at: seat.At, until: WatchHer)
        );
        var level = Base("Ep1Lvl1Tutorial", Watches(WatchHer, "the living room"), found, placed, covered, lessons, searched);
        level.Get<LevelData>()!.IsTutorialLevel = true;
        return level;
    }

    static SceneObject Base(string name, Step last, Deed found, Deed placed, Deed covered, params SceneObject[] parts)
    {
        var inHand = InHand(ItemName.NEEDLE);
        found.ThenHolds(inHand);
        placed.Hides(Group("Until it is placed", default, inHand));
        return Level(
            name,
            playerAt: Start.Path,
            herDay: [Does(Cooking).For(50), SmellMeal, Does(SitDrinkTeaAndPlaceCup1).For(60)],
            comesLookingAfter: 150,
            glimpse: seat.Around(0.6),
            steps:
            [
                new("Walk to the house", "the front garden, at the end of the path", Reach("Porch", (8, 0, 27.5))) { IsOnTheWay = true },
                new("Open the door", "the porch", ReachIndoors()) { IsOnTheWay = true },
                new("Search the coat", "the hall, on the coat stand", found),
                new("Put the pin on the couch", "the living room, opposite the TV", placed),
                new("Cover it and wait", "the living room", covered),
                last,
            ],
            parts: parts
        );
    }

    /// <summary>
    /// After taking the pin out of the coat he still faces the coat, and is asked to turn.
    /// Once he sees the arrow in front of the living room's door, the footprints appear, with an arrow of their own.
    /// </summary>
    static ActionAfterRotateTutorial TurnsToTheHall(ToolCollectionTutorial pin, SceneObject way)
    {
        var arrow = Doorway(Door.Living).Ahead(0.75).Up(1.55).Put(Arrow().Marked(Screens.HudStickers.Arrow));
        arrow.LocalScale = new(2);
        pin.target = arrow.Get<Model>()!;
        pin.target.Enabled = false;
        way.Add(new ManipulateObjectsOnEnable { ObjectsToDisable = [arrow], timeToDisable = [0] });
        return arrow.Add(new ActionAfterRotateTutorial { shouldEnableTarget = true, target = way.Hidden() });
    }

    /// <summary>Footprints lead down the hall. Once he is at the living room's door, more footprints lead on from there.</summary>
    static SceneObject WayToTheCouch()
    {
        SceneObject inTheHall = Trail(new(7.3f, 0, 22.8f), new(6.9f, 0, 20.2f)),
            inTheRoom = Trail(new(6, 0, 20), new(3.8f, 0, 20.6f)).Hidden(),
            door = Volume("At the living room's door", Doorway(Door.Living), new(2, 2, 2));
        door.Add(new DisableObjectOnPlayerTrigger { objectsToDisable = [door] });
        inTheHall.Add(new FootprintsDisable { relatedObject = door, nextFootprints = inTheRoom });
        return Group("Way to the couch", default, [inTheHall.Shown(), inTheRoom, door, Pointer(seat.Up(0.55).At).Shown(), .. WalksOn()]);
    }

    /// <summary>If he has learnt to turn but is still standing at the coat stand, he is told to walk on, in any direction.</summary>
    static SceneObject[] WalksOn()
    {
        SceneObject coatStand = Volume("At the coat stand", On(8, 0, 23.55, 180), new(3.6f, 2, 3.1f)),
            hall = Volume("Down the hall", (8, 0, 20.4), new(3.6f, 2, 3)),
            porch = Volume("Out again", (8, 0, 26.6), new(3.6f, 2, 2));
        coatStand.Tag = PlayerController.LearnsToWalk;
        coatStand.Add<LetsHimLook>();
        hall.Tag = porch.Tag = PlayerController.HasLearntToWalk;
        hall.Add(new WalksOnAlone { Lesson = coatStand.Hidden() });
        return [coatStand, hall, porch];
    }

    /// <summary>
    /// A place on the couch for a tool.
    /// A `ToolPlacer` doesn't show its button by itself, so this method shows it while the player is near.
    /// </summary>
    static Deed Placer(string says, SceneObject? shows)
    {
        var placer = Tap<ToolPlacer>(says, seat, tool => tool.mObject = shows, near: 1.5);
        var button = placer.It.interactionBtn!;
        button.Get<Button>()!.OnClick.Add(Call.To(placer.It, p => p.OnInteraction()));
        placer.Object.Add(
            new PlayerEnterEvents
            {
                OnTriggerEnterEvent = new(Call.Switch(button, true)),
                OnTriggerExitEvent = new(Call.Switch(button, false)),
            }
        );
        return placer;
    }

    /// <summary>
    /// She drops onto the couch, and a moment later the pin sends her up to the chandelier, with the cushion stuck to her behind.
    /// The cushion has a bullseye on it, so the child shoots arrows at it.
    /// </summary>
    static Reel Sting(SceneObject pin, SceneObject cover)
    {
        const string Chandelier = "ChandelierHook/Chain/Leaf";
        Spot under = On(3, 0, 19.15),
            lands = On(2.6, 0, 18.2),
            archer = On(4.15, 0, 18.8, 250),
            judge = On(3.42, 0.43, 19.6, 350);
        var glint = Effect(Trace.Glints, seat.Up(0.19), 1.3);
        var point = Volume("The pin's point", seat, new(0.3f, 0.12f, 0.3f)).Hidden();
        point.Add<PinReaction>();
        point.Add(new Pricks { glint = glint });
        SceneObject child = TheChild(archer),
            bow = Prop(Bow).Hidden(),
            ten = Prop(TenPoints, judge.Shifted(-0.2, 0, 0.04), 0.72).Hidden(),
            cat = Copy("People/Cat", judge).Hidden();
        return Film(
            9.6,
            At(0, Show(glint, point), Insert(cover).From(-25, above: 14).Room(1.2), Hear("hint_blink"), Says("vorla_hum_1")),
            At(0, Grows(pin, 1.5, 0)),
            At(0.8, Wide(cover).From(-70), Walks(seat.Seat, 0.9, "stroll")),
            At(1.7, Medium(cover).From(-40, above: 6), Turns(180, 0.35), Plays("pin_sits"), Says("vorla_yawn")),
            At(2.6, Grows(cover, new Vector3(1.1f, 0.2f, 1.1f), 0.12), Grows(pin, 1, 0.1)),
            At(2.75, Hear("thud_body", 0.6)),
            At(3.3, CloseUp().From(12, above: 2)),
            At(3.6, Hear("boing_small")),
            At(4.2, Wide(Chandelier, seat).From(65, above: 0), Slides(under.Up(0.3), 0.35, arc: 0.2), Bang("spring"), Says("vorla_pin")),
            At(4.2, Hangs(cover, Bone.Hips, (0, -0.1, -0.15), pitch: -80), Hangs(pin, cover, (0, 0.2, 0), pitch: 180)),
            At(4.2, Grows(pin, 1.3, 0), Grows(cover, 1, 0)),
            At(4.2, Burst(Trace.Pow, seat.Up(0.2))),
            At(4.55, Bang("crash_dishes", 5), Burst(Trace.Sparks, under.Up(2.4)), Burst(Trace.Dust, under.Up(2.8), 0.7)),
            At(4.6, Medium(Chandelier).From(68, above: -12)),
            At(
                4.55,
                Acts(
                    Chandelier,
                    "0 . turn 0 0 0 | .2 . turn 38 0 12 out | .9 . turn -30 0 -10 | 1.6 . turn 24 0 8 | 2.3 . turn -17 0 -6 | 3 . turn 12 0 4"
                )
            ),
            At(5.3, Wide(cover).From(110, above: 2), Slides(lands, 0.3).Eased(Ease.InQuad), Turns(250)),
            At(5.6, Hear("thud_body"), Shake(), Says("vorla_pain")),
            At(6, Show(child), Plays("pin_archer").By(child), Hangs(bow, child, (-0.02, 0.66, 0.42))),
            At(6, Reaches(Bone.LeftHand, bow, 0, (0, 0, 0.06)).By(child), Reaches(Bone.RightHand, bow, 0, (0, 0, -0.2)).By(child)),
            At(6, Plays("pin_stoops"), Medium(cover, child).From(95, above: 3).Room(0.95)),
            Shot(BlueArrow, 6.15, (-0.15, 0.13, 0.08)),
            Shot(RedArrow, 6.5, (0.14, 0.13, 0.12)),
            At(6.9, Says("vorla_anger")),
            // This arrow hits the pin.
            Shot(YellowArrow, 7.1, (0, 0.2, 0)),
            At(7.5, Plays("child_laugh").By(child), LetsGo(Bone.LeftHand).By(child), LetsGo(Bone.RightHand).By(child), Hide(bow)),
            At(7.5, Hear("kid_laugh"), Says("vorla_pain")),
            // The cat is the judge, and gives the archer a ten.
            At(8, Show(cat, ten), Pops(ten, 0.72, 0.25), Plays("cat_idle").By(cat), Hear("desk_bell")),
            At(8, Reaches(Bone.LeftHand, judge.Shifted(-0.2, 0.3, 0.06), 0.15).By(cat)),
            // The coffee table is cleared, because it is the judge's bench.
            At(8, Hide("Living/TeaSet", "Living/Newspaper"), Stands(On(4.28, 0, 18.7, 322)).By(child)),
            At(8, CloseUp(cover, BoneOf(child, Bone.Hair), judge.Up(0.42).Around(0.3)).From(95, above: 3).Room(0.9)),
            At(8.5, Plays("pin_beaten"), LooksAtCamera(), Says("vorla_sob"), Wobbles(ten, 0.08, 0.9, 3))
        );

        // A toy arrow from the child's bow.
        Cue Shot(Action<MeshBuilder> shape, double at, Spot hit)
        {
            var arrow = Prop(shape, archer.Shifted(0, 0.66, 0.5).Facing(70)).Tipped(90).Hidden();
            return At(
                at,
                Hear("throw"),
                FliesOnto(arrow, cover, 0.2, arc: 0.1),
                At(0.25, Hangs(arrow, cover, hit, pitch: hit.At.Z * 90, roll: hit.At.X * -90), Wobbles(arrow, 0.12, 0.7, 9)),
                At(0.2, Plays("pin_hit"), Bang("bonk", 3), Hear("boing_small"), Says("vorla_gasp"))
            );
        }
    }

    /// <summary>The glint on the pin goes out, with a squeak, just as she sits on it.</summary>
    sealed class Pricks : Component
    {
        [Required]
        public SceneObject glint = null!;

        protected override void OnEnabled() => PinReaction.OnPinPinchReaction += Prick;

        protected override void OnDisabled() => PinReaction.OnPinPinchReaction -= Prick;

        void Prick()
        {
            glint.Active = Object.Active = false;
            Sound.Play(Line("squeak_toy")!);
        }
    }

    // -- props

    static SceneObject PinInCoat() => Prop(Pin, breast, 0.7).Tipped(128).With(Effect(Trace.Glints, (0, 0.03, 0)).Shown());

    /// <summary>A pin large enough for everybody but her to see. It stands on its head.</summary>
    public static void Pin(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Tomato);
        // The head is finely rounded, because it comes right up to his eye when he takes the pin.
        m.Lathe(
            0,
            0,
            0,
            [
                (0, 0),
                (0.054, 0),
                (0.06, 0.004),
                (0.06, 0.014),
                (0.054, 0.018),
                (0.03, 0.025),
                (0.022, 0.04),
                (0.024, 0.056),
                (0.042, 0.068),
                (0.036, 0.075),
                (0, 0.078),
            ],
            28,
            exact: true
        );
        m.Use(Surfaces.Gloss, Palette.Steel);
        m.Lathe(0, 0.07, 0, [(0.009, 0), (0.008, 0.08), (0, 0.125)], 14, exact: true);
    }

    /// <summary>A plump round cushion with a bullseye on both sides. The pin pokes up through the dimple in the middle.</summary>
    static void Cover(MeshBuilder m)
    {
        const double Reach = 0.27;
        ReadOnlySpan<Color> colors = [Palette.Tomato, Palette.Ivory, Palette.Tomato, Palette.Ivory, Palette.Tomato];
        for (var ring = 0; ring < colors.Length; ring++)
        {
            var inner = ring;
            m.Use(Surfaces.Fabric, colors[ring]);
            m.Lathe(0, 0.05, 0, [.. Enumerable.Range(0, 7).Select(i => Outline((inner + 1 - i / 6.0) / 5, 0.1))], 48, exact: true);
            m.Lathe(0, 0.05, 0, [.. Enumerable.Range(0, 7).Select(i => Outline((inner + i / 6.0) / 5, -0.06))], 48, exact: true);
        }
        m.Use(Surfaces.Fabric, Palette.Mustard);
        m.Tube(Curve.Ring(0, 0.05, 0, Reach, 48), 0.016, closed: true);

        static (double, double) Outline(double away, double height) =>
            (away * Reach, height * (Math.Sqrt(1 - Math.Pow(away, 4)) - 0.35 * Math.Exp(-away * away * 30)));
    }

    static void Bow(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Teal);
        m.Tube(Curve.Through(5, (0, -0.4, -0.08), (0, -0.24, 0.03), (0, 0, 0.07), (0, 0.24, 0.03), (0, 0.4, -0.08)), 0.02, 10);
        m.Use(Surfaces.Satin, Palette.Sun);
        m.Tube(Curve.Line((0, -0.05, 0.07), (0, 0.05, 0.07)), 0.03, 10);
        m.Use(Surfaces.Matt, Palette.Ivory);
        m.Tube(Curve.Line((0, -0.4, -0.08), (0, 0, -0.2), (0, 0.4, -0.08)), 0.006, 5);
    }

    static readonly Material ten = Lettered("10", Palette.Tomato);

    /// <summary>A ten on a stick, like the scores that judges hold up.</summary>
    static void TenPoints(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Oak);
        m.Bar((0, 0, -0.015), (0, 0.7, -0.015), 0.014);
        m.Use(Surfaces.Matt, Palette.Ivory);
        m.Box(0, 0.6, 0, 0.34, 0.3, 0.016, 0.006);
        m.Use(ten, Color.White);
        m.Picture(0, 0.75, 0.011, 0.78, 0.26, new(0, 0, 1, 1));
    }

    static void RedArrow(MeshBuilder m) => ToyArrow(m, Palette.Tomato);

    static void BlueArrow(MeshBuilder m) => ToyArrow(m, Palette.SkyBlue);

    static void YellowArrow(MeshBuilder m) => ToyArrow(m, Palette.Sun);

    /// <summary>A toy arrow that stands on its sucker.</summary>
    static void ToyArrow(MeshBuilder m, Color feathers)
    {
        m.Use(Surfaces.Gloss, Palette.Teal);
        m.Lathe(0, 0, 0, [(0, 0), (0.055, 0), (0.05, 0.012), (0.022, 0.035), (0.018, 0.06), (0, 0.06)]);
        m.Use(Surfaces.Satin, Palette.Pine);
        m.Bar((0, 0.05, 0), (0, 0.46, 0), 0.012);
        m.Use(Surfaces.Satin, feathers);
        for (var i = 0; i < 3; i++)
            using (m.At(0, 0, 0, yaw: i * 120))
                m.Plate([(0.008, 0.32), (0.065, 0.37), (0.065, 0.49), (0.008, 0.45)], -0.004, 0.004, 0.001, hasBack: true);
    }
}
