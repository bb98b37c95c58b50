using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;

namespace Content.Levels;

static partial class PinkHair
{
    /// <summary>Foam fills the picture. When it clears, she is standing at the mirror in a towel, which she unwinds.
    /// Then she screams.</summary>
    static Reel TheMirrorCracks(SceneObject bottle)
    {
        // Made once and shared. A second copy would leave one figure walking and another one
        // screaming.
        var standIn = StandIn();
        var washed = Volume("Washed", inTheShower, new(3, 2, 3)).Hidden();
        // This component notices her in the shower, and starts the film at the mirror three and a half seconds later.
        washed.Add(new ChangeHairColorClass { camForHairChangeView = AtTheMirror(standIn) });
        // `washed` appears at 0.55 and the mirror film follows 3.5 seconds later, at 4.05, just
        // after these 4 seconds are over. The foam has to cover that change, which is why it
        // starts at 2.45. Shift these times together.
        return Film(
            4,
            At(0, Medium(bottle).From(-20, above: 4), Walks(shelf.Floor.Shifted(0.45, 0, 0.5), 0.55, "stroll"), Says("vorla_hum_2")),
            At(0.55, Plays("pink_takes"), Reaches(Bone.RightHand, bottle, 0.3, (0, 0.15, 0.1)), Show(washed)),
            At(0.9, Hear("pick_up")),
            At(1, LetsGo(Bone.RightHand, 0), Dress(People.Vorla.Bathing), Lathers(bottle, Effect(Trace.Foam, color: lather), pink)),
            At(2.45, Show(UnderFoam(standIn))),
            // By now `ChangeHairColorClass` has made her look alarmed, but she mustn't be until she sees herself in the mirror.
            At(2.68, Plays("pink_lathers"))
        );
    }

    static SceneObject StandIn()
    {
        // Hidden until the fade enables her. The spot is the same as "Out of the shower" in
        // `UnderFoam`, so keep the two equal.
        var standIn = Group("Her stand-in", On(2.2, 3.2, 14.6, 250), Copy("People/Vorla")).Hidden();
        // The capsule stands on her origin: centre 0.85 and height 1.7 span from the soles to 1.7.
        // As a trigger it notices contact without pushing anything.
        standIn.Add(
            new CapsuleCollider
            {
                Center = new(0, 0.85f, 0),
                Radius = 0.2f,
                Height = 1.7f,
                IsTrigger = true,
            }
        );
        standIn.Add(new Body { IsFixed = true });
        standIn.Add<Agent>();
        standIn.Add<CinematicWaypointMovement>();
        return standIn;
    }

    static SceneObject UnderFoam(SceneObject standIn)
    {
        // The stops are made last to first, because the one on the rug must point to this one.
        // This one also ends the level, after a wait of 6.65 set against the mirror film's length
        // of 6.85; weigh both when you change either.
        var atTheMirror = Stop("At the mirror", beforeTheMirror);
        atTheMirror.shouldLevelComplete = true;
        atTheMirror.waitToCompleteLevel = 6.65f;
        var onTheRug = Stop("On the rug", On(1.8, 3.2, 14.3, 255));
        onTheRug.nextPointToMove = atTheMirror;

        var sheet = Sheets.Sheet("Foam over the picture", SheetLayer.Overlay);
        // The foam starts fully transparent and lets the pointer through. Its alpha is what drives
        // the fade, for the words as well.
        var foam = sheet
            .Whole("Foam")
            .Add(
                new Image
                {
                    Picture = suds,
                    Color = Color.White.WithAlpha(0),
                    TakesPointer = false,
                }
            );
        var later = foam.Object.Heading("One rinse later ...", 130, 0, 0, 1700, 300, Tone.Plum).Object;
        // `FadesAlong` looks for this group on its own object in every frame, so it can't do
        // without it.
        later.Add<FadeGroup>();
        later.Add(new FadesAlong { with = foam });
        var fade = new SceneObject("Under foam").With(sheet).Hidden();
        // The sheet's canvas is switched on only when this object is shown, so the overlay isn't
        // drawn before its time.
        fade.Add(new EnableDisableInvoke { onEnable = new(Call.Set(sheet.Get<Canvas>()!, canvas => canvas.Enabled, true)) });
        fade.Add(
            new RuinHairEndCinematic
            {
                endCinematicEnemy = standIn,
                positionOnRedirectStart = Group("Out of the shower", On(2.2, 3.2, 14.6, 250)),
                fadingImage = foam,
                enableObjectsDuringFading = [standIn, WetFeet(standIn)],
                chainedPointsList = [onTheRug],
            }
        );
        return fade;

        static ChainedWayPoint Stop(string name, Spot at)
        {
            // Both stops share these settings: she walks at 1.6, looks into the mirror on arrival
            // and spends no time on a task there.
            var stop = Volume(name, at, new(0.1f, 1.6f, 0.1f)).Hidden();
            stop.Tag = Constant.TAG.WayPoint;
            return stop.Add(
                new ChainedWayPoint
                {
                    animationOnStartNavigation = Enemy_States.Walk,
                    navAgentSpeedToStartNavigation = 1.6f,
                    animationOnReachNavigationPoint = Enemy_States.LookIntoMirror,
                    timeForDoingTask = 0,
                }
            );
        }
    }

    /// <summary>Fades the words on a picture in and out together with the picture.</summary>
    sealed class FadesAlong : Component
    {
        /// <summary>
        /// The foam, whose alpha sets that of the words: nothing up to 0.5, 0.3 at 0.6, and full
        /// from about 0.83.
        /// </summary>
        [Required]
        public Image with = null!;

        // "One rinse later ..." fades faster than the foam behind it; otherwise it would still cover her face when the foam is gone.
        protected override void OnFrame() => Get<FadeGroup>()!.Alpha = Math.Clamp(with.Color.A * 3 - 1.5f, 0, 1);
    }

    /// <summary>While the foam hides her, she can be heard padding to the mirror.</summary>
    static SceneObject WetFeet(SceneObject standIn)
    {
        // One clip serves for both feet; the pitches of 0.9 and 1.1 tell them apart. The four
        // steps are a quarter of a second apart, left and right in turn.
        var feet = standIn.Add(new global::Footsteps { footstep1 = Sole("Left sole", 0.9f), footstep2 = Sole("Right sole", 1.1f) });
        Cue Left() => Calls(Call.To(feet, f => f.playFootStepSound()));
        Cue Right() => Calls(Call.To(feet, f => f.FootStep02()));
        return Meanwhile(Film(1, At(0.05, Left()), At(0.3, Right()), At(0.55, Left()), At(0.8, Right())));

        AudioSource Sole(string name, float pitch) =>
            standIn.Part(name).Add(new AudioSource { Clip = Line("vorla_step_tiles"), Pitch = pitch });
    }

    static SceneObject AtTheMirror(SceneObject standIn)
    {
        // The props start hidden and wait for their cue. The cracks lie 0.03 in front of the
        // glass, so that the mirror's surface doesn't swallow them.
        SceneObject towel = Prop(Turban).Hidden(),
            nape = Prop(TowelOnHerNape).Hidden(),
            hair = Prop(Shock).Hidden(),
            cracks = Prop(Cracks, mirror.Ahead(0.03)).Hidden(),
            bird = Flamingo(),
            love = Prop(StockProps.Heart).Hidden();
        // The bird's perch is measured from the rug, so it moves along with it. The cues at 1.1
        // and 2.9 and the flying towel repeat the rug's numbers and have to be changed by hand.
        Spot rug = On(0.95, 3.2, 14.8, 112),
            perch = rug.Shifted(-0.66, 1.14, 0.1);
        var film = Film(
                6.85,
                At(0, Hangs(towel, Bone.Head), Hangs(nape, Bone.Head), Reflects(), Medium(mirror.Around(0.45)).From(78, above: 2)),
                At(0.45, Plays("pink_unwinds"), Says("vorla_hum_1")),
                At(1.1, Stands(On(0.95, 3.2, 14.8, 112)), Medium(mirror.Around(0.4)).From(-18, above: 0).Room(1.15)),
                At(1.1, Spins(towel, 0, 540, 0, 0.2), Hear("cloth")),
                At(
                    1.3,
                    Hide(towel, nape),
                    Dress(pinkHair),
                    Flies(Prop(Towel, On(0.95, 5.1, 15.1, 112)).Hidden(), On(1.3, 3.3, 16.4), 0.7, spin: 90),
                    Hangs(hair, Bone.Head, (0, 0.3, -0.04)),
                    Pops(hair, seconds: 0.3),
                    Hear("spring")
                ),
                At(
                    1.95,
                    Stands(beforeTheMirror),
                    Medium(mirror.Around(0.4)).From(108, above: 0).Room(1.15),
                    Wobbles(hair, 0.2, 1),
                    Says("vorla_gasp")
                ),
                At(
                    2.9,
                    Stands(On(0.95, 3.2, 14.8, 112)),
                    CloseUp(hair, mirror.Around(0.4)).From(-18, above: 0).Room(0.95),
                    Says("vorla_scream_long")
                ),
                At(
                    3.15,
                    Bang("glass_break", 6),
                    Pops(cracks, seconds: 0.1),
                    Burst(Trace.Sparks, mirror.Ahead(0.1), 0.9, "DFF4FF"),
                    Wobbles(hair, 0.16, 1.2, 7)
                ),
                At(3.95, Hear("glass_clink")),
                At(
                    4.25,
                    CloseUp(perch.Up(0.25).Around(0.2)).From(10, above: 0),
                    Turns(rug.Yaw + 90, 0).By(bird),
                    Flaps(bird),
                    Flies(bird, perch, 0.5, arc: 0.2, spin: 0),
                    Hear("whoosh"),
                    Plays("pink_perch"),
                    LooksAt(bird)
                ),
                At(4.4, Reaches(Bone.LeftHand, perch, 0.3, (0, -0.03, 0))),
                At(4.8, Reaches(Bone.LeftHand, bird, 0, (0, -0.03, 0)), Hear("boing_small"), Wobbles(bird, 0.1, 0.4)),
                // The flamingo has found the love of its life.
                At(
                    5.4,
                    CloseUp(perch.Up(0.25).Around(0.2)).From(0, above: 0).Room(0.94),
                    Moves(bird, perch.Shifted(0.09, 0, 0), 0.15),
                    Hear("squeak_toy")
                ),
                At(5.55, Plays("pink_kissed"), Stain("ffdcdc", Stained.Face, 0.3), Says("vorla_disgust")),
                At(5.6, Stands(perch.Shifted(-0.06, 0.64, 0.05)).By(love), Pops(love, 0.5), Hear("star")),
                At(6, LooksAtCamera())
            )
            .On(new Punchline { takesScreen = true, actor = standIn }, "At the mirror");
        // The viewfinder needs the finished film's object, so it comes last. Raising the order by
        // one ranks its camera above the order that `Make` gave it.
        film.camera = Viewfinder.Make(film.Object);
        film.camera.Get<Camera>()!.Order++;
        return film.Object;
    }

    /// <summary>Because of her pink hair, the flamingo takes her for one of its own.</summary>
    static SceneObject Flamingo() =>
        Group(
                "Flamingo",
                On(1.6, 5.4, 16.6, 112),
                Prop(FlamingoBody),
                Prop(FlamingoNeck),
                Prop(FlamingoWing, (0.13, 0.12, 0.08)).Named("Right"),
                Prop(FlamingoWing, (-0.13, 0.12, 0.08)).Named("Left")
            )
            .Hidden();

    /// <summary>
    /// The flight takes 0.5, and at 0.55 the bird is hung on the bone, so that from then on it
    /// moves with her. It aims 0.1 above the nest and settles down into it.
    /// </summary>
    static Cue Lands(SceneObject bird, Bone on, Spot nest) =>
        At(
            0,
            Flaps(bird),
            FliesOnto(bird, on, 0.5, arc: 0.2, above: nest.At.Y + 0.1),
            Hear("whoosh"),
            At(0.55, Hangs(bird, on, nest), Hear("boing_small"), Wobbles(bird, 0.12, 0.5))
        );

    /// <summary>
    /// Each step gives a time, a part and its turn. The parts must match the names in `Flamingo`.
    /// The left wing mirrors the right by reversing the last two angles, and both end at 0 0 0,
    /// folded again, at 0.9. That is later than a flight of 0.5, so the last slow stroke comes
    /// after landing.
    /// </summary>
    static Cue Flaps(SceneObject bird) =>
        Acts(
            bird,
            "0 Right turn 0 -80 30 | .2 Right turn 0 -80 -30 | .4 Right turn 0 -80 30 | .6 Right turn 0 -70 -10 | .9 Right turn 0 0 0"
                + " | 0 Left turn 0 80 -30 | .2 Left turn 0 80 30 | .4 Left turn 0 80 -30 | .6 Left turn 0 70 10 | .9 Left turn 0 0 0"
        );

    /// <summary>The mirror reflects whoever is in front of it. Its camera is set for a child's height, so it moves up for her.</summary>
    static Cue Reflects() => At(0, Show("Mirror/Reflection"), Moves("Mirror/Reflection/Eye", mirror.Shifted(0, 0.2, 0.06), 0));
}
