/*
 * Gives the house's toys, pictures, instruments and taps their sounds and motions. Wire goes
 * through the finished rooms and finds each thing by name. Answers usually attaches the behaviour
 * and a child called "Voice" that holds the sound; Stirs then looks up that child and adds a
 * Stirring, which moves a part and runs particles while the sound plays. The voice must therefore
 * exist before Stirs is called. Some things, such as the piano and the tap, set up their behaviour
 * directly because they need other fields.
 */
using Content.Pictures;
using Gloomhall_5;
using static Content.HouseParts.Parts;

namespace Content.HouseParts;

/// <summary>Everything in the house that answers a touch with a sound and a motion, and is good for nothing else.</summary>
static class Playthings
{
    /// <summary>
    /// Nothing here checks that a name was found: if a room or thing is renamed in the house, its
    /// lookup gives null and the wiring fails when that is used.
    /// </summary>
    public static void Wire(SceneObject house)
    {
        Hall(house.Child("Hall")!);
        LivingRoom(house.Child(Plan.Living.Name)!);
        Nursery(house.Child("FosterRoom")!);
        Plumbing(house);
        Doorstep(house.Child("FrontGarden")!);
        Tilts(house.Below("Landing/TiltingPicture")!, new(0.8f, 0.68f), 16);
    }

    static void Hall(SceneObject hall)
    {
        Answers(hall.Child("Gong")!, "Gong", "gong", new GongStrike(), ItemName.GONG);
        // Stirring follows a sine, so the leaf turns up to 14 degrees to each side and a full
        // swing takes 1 / 1.6 = 0.625 seconds.
        Stirs(
            hall.Child("Gong")!,
            hall.Below("Gong/Hook/Leaf")!,
            turn: new(14, 0, 0),
            pace: 1.6f,
            Gives(hall.Child("Gong")!, new(0, 0.5f, 0.25f))
        );

        // This component is given the pendulum itself. The Stirring for the clock therefore gets
        // no part to move and just starts and stops the notes; its turn and pace have no effect.
        var clock = new PendulumMovement
        {
            Pendulum = hall.Below("Clock/Pivot/Leaf")!,
            pendulumStartValue = new(0, 0, -7),
            pendulumMoveValue = new(0, 0, 7),
        };
        Answers(hall.Child("Clock")!, "Clock", "cuckoo", clock);
        // Notes rise beside the clock's case, too, because a player standing there sees neither its face nor its pendulum.
        Stirs(hall.Child("Clock")!, moves: null, turn: default, pace: 1, Gives(hall.Child("Clock")!, new(0, 0.8f, 0.4f), width: 0.75f));

        var phone = Touchable(hall.Child("Phone")!, new(0, 0.1f, 0), new(0.3f, 0.22f, 0.28f));
        Answers(phone, "Telephone", "phone_ring", new Sounding(), ItemName.MOBILE_PHONE);
        // The hop uses the size of the swing without its sign, so there are two hops to each
        // swing: at pace 9, eighteen small jumps a second.
        Stirs(phone, phone, turn: new(0, 0, 5), pace: 9, hop: 0.012f);

        Tilts(hall.Child("General")!, new(0.58f, 0.70f), -18);
        Tilts(hall.Child("HousePicture")!, new(0.96f, 0.74f), 13);
        hall.Child("HousePicture")!.Add<DisablePicture>();

        foreach (var side in BothSides)
        {
            // The socket stays active and carries the part that wakes the eyeball. On the eyeball
            // itself that part would be switched off along with it and could not wake it.
            var socket = hall.Child("Portrait")!.Part("Eye", new(side * 0.0594f, 0.018f, 0.012f));
            var ball = socket.Part("Eyeball");
            ball.Add(new Model { Mesh = eye, CastsShadow = false });
            // The portrait's eyes start to follow the player a moment later, because he is created after the house.
            socket.Part("Wakes").Add(new ManipulateObjectsOnEnable { ObjectsToEnable = [ball], timeToEnable = [0.2f] });
            ball.Active = false;
            ball.Add(new LootAtPlayer { ApplyInUpdate = true, FreezeX = true });
        }
    }

    static void LivingRoom(SceneObject room)
    {
        var tube = room.Below("TV/Tube")!;
        Answers(room.Child("TV")!, "Television", "tv", new InteractWithTV { EnabledObject = tube, isTVEnabled = true });
        // As a child of the tube, the star appears and disappears with the picture when the tube
        // is switched on or off.
        var star = tube.Part("Star of the programme", new(-0.09f, 0.63f, 0.445f));
        // Squashes the duck to 8% of its depth, so that it looks like a flat picture on the
        // screen. The duck is turned on a child, so the flattening comes after the turn and stays
        // in line with the screen.
        star.LocalScale = new(1, 1, 0.08f);
        var duck = star.Part("Duck", yaw: 70);
        duck.Add(new Model { Mesh = Sanitary.Duck.Mesh, CastsShadow = false });
        // No sound is set, so the star drifts for as long as it is active: 0.16 to each side of
        // -0.09, from -0.25 to 0.07, once in about 3.3 seconds.
        star.Add(
            new Stirring
            {
                Moves = star,
                Aside = 0.16f,
                Turn = new(0, 0, 10),
                Pace = 0.3f,
            }
        );

        // The source must come from Voice, although Answers isn't used, because Stirs looks for a
        // child of that name. The metronome on its own sways and hops; the notes rise from the
        // piano.
        var piano = room.Child("Piano")!;
        piano.Add(
            new PianoPlay
            {
                toolTipTex = "Piano",
                _audioSource = Voice(piano, "piano_1"),
                PianoSounds = Numbered("piano", 5),
                TimeToDisableSoundRange = 8,
            }
        );
        Stirs(piano, room.Child("Metronome")!, turn: new(0, 0, 10), pace: 2, Gives(piano, new(0, 0.8f, 0.5f), width: 1.1f), hop: 0.02f);

        var radio = Touchable(room.Child("Radio")!, new(0, 0.2f, 0), new(0.44f, 0.4f, 0.24f));
        Answers(radio, "Radio", "radio_1", new RadioOperator { EnabledObjectSounds = Numbered("radio", 3) });
        Stirs(radio, radio, turn: new(0, 0, 4), pace: 2, Gives(radio, new(0, 0.3f, 0.14f)), hop: 0.02f);

        var chandelier = room.Below("ChandelierHook/Chain/Leaf")!;
        // With a layer of its own, the chandelier is also passed over when Openings moves solid
        // things from layer 0 to the walls.
        chandelier.Layer = Layers.IgnoresRays;
        chandelier.Add(new SphereCollider { Center = new(0, -0.45f, 0), Radius = 0.25f });
        chandelier.Add(new Body { IsFixed = true, HasGravity = false });
    }

    static void Nursery(SceneObject room)
    {
        var horse = room.Child("ToyHorse")!;
        // Just the X angle is replaced, so the horse rocks 13 degrees each way and keeps the
        // direction in which it was placed.
        var rocks = new ToyHorseMovement
        {
            HorseRotationValue = horse.LocalAngles with { X = 13 },
            HorseRotationValue2 = horse.LocalAngles with { X = -13 },
        };
        Answers(horse, "Rocking horse", "rocking_horse", rocks);

        var car = Touchable(room.Child("ToyCar")!, new(0, 0.12f, 0), new(0.3f, 0.26f, 0.42f));
        // The car's forward direction in its parent's space, the same space as its position. A car
        // turned by 90 degrees thus drives 1.4 metres along the X axis instead of Z.
        var ahead = Vector3.Transform(Vector3.UnitZ, car.LocalRotation);
        Answers(car, "Toy car", "toy_car", new DriveToyCar { CarMovementValue = car.LocalPosition + ahead * 1.4f });

        var ball = Touchable(room.Child("CrystalBall")!, new(0, 0.13f, 0), new(0.26f));
        ball.Add<MagicObjectScript>();
        Answers(ball, "Crystal ball", "hint", new Sounding());
        // These start out as musical notes and are turned into sparks here; whatever isn't set
        // again, such as life and size, stays as it is for notes.
        var sparks = Gives(ball, new(0, 0.14f, 0), width: 0.2f);
        sparks.Picture = twinkle;
        sparks.Rate = 16;
        sparks.Spread = 100;
        Stirs(ball, ball, turn: new(0, 25, 0), pace: 1.5f, sparks, hop: 0.06f);

        // Only the school bag of the child that the player has chosen is packed and ready.
        SceneObject jorys = room.Child("JorysBag")!,
            welnas = room.Child("WelnasBag")!;
        jorys.Active = false;
        welnas.Active = false;
        // The check sits on a part of its own because both bags are off, and a component on either
        // of them would be off too.
        room.Part("Bags").Add(new PlayerTypeCheck { ObjectsToEnableOnPlayer0 = [jorys], ObjectsToEnableOnPlayer1 = [welnas] });
    }

    static void Plumbing(SceneObject house)
    {
        var tap = Touchable(house.Below("Kitchen/Tap")!, new(0, 0.14f, 0.08f), new(0.36f, 0.32f, 0.26f));
        // The water is found by its position among the tap's children, not by name. Putting
        // another child before it would make the tap switch the wrong part.
        var water = tap.Child(1);
        tap.Add(
            new FixedItemsInteractable
            {
                toolTipTex = "Tap",
                EnabledObject = water,
                Sound = Voice(tap, "dial"),
            }
        );
        // Sound and splashes belong to the water and start when it is switched on, so they need no
        // Stirring to follow them.
        var runs = Voice(water, "tap");
        runs.Loop = true;
        runs.PlaysOnWake = true;
        Splashes(water.Part("Splashes", new(0, -0.04f, 0))).PlaysOnWake = true;

        var commode = house.Below("Bathroom/Commode")!;
        commode.Add(new CommodeInteraction { toolTipTex = "Flush", Sound = Voice(commode, "toilet_flush") });
        var gush = Splashes(commode.Part("Gush", new(0, 0.38f, 0.37f)));
        gush.Speed = 2.1f;
        gush.Spread = 12;
        gush.Size = 0.06f;
        // With nothing to move, pace and turn don't matter: the Stirring is here to let the gush
        // run for as long as the flush is heard.
        Stirs(commode, null, default, 0, gush);
    }

    static void Doorstep(SceneObject garden)
    {
        var mat = Touchable(garden.Child("DoorMat")!, new(0, 0.03f, 0), new(0.92f, 0.06f, 0.52f));
        mat.Add<DisableDoorMat>();
        // Both positions are taken from where the mat lies now, so it must already be in place.
        // The shift of 0.45 and 0.6, which is 0.75 metres in all, follows the garden's axes, not
        // the mat's own.
        Answers(
            mat,
            "Doormat",
            "mat",
            new DoorMatInteraction
            {
                PreviousPositionOfMatt = mat.LocalPosition,
                MattMovementValue = mat.LocalPosition + new Vector3(0.45f, 0, 0.6f),
            }
        );

        // The bell's box is above a child's head; otherwise the player would get caught on it as he slips along the wall.
        var bell = Touchable(garden.Child("DoorBell")!, new(0, 0.165f, 0.1f), new(0.26f, 0.47f, 0.24f));
        Answers(
            bell,
            "Doorbell",
            "doorbell",
            new DoorBellRang { BellButton = bell.Child("Bracket")!, BellRotationValue = new(0, 0, 28) },
            ItemName.DOORBELL
        );
        // The Stirring turns the leaf inside the bracket, while DoorBellRang is given the bracket
        // itself. On one and the same object, the two would overwrite each other's rotation.
        Stirs(bell, bell.Below("Bracket/Leaf")!, turn: new(0, 0, 18), pace: 4, Gives(bell, new(0, 0.25f, 0.2f)));

        var knocker = Touchable(garden.Child("Knocker")!, new(0, 0, 0.04f), new(0.26f, 0.36f, 0.1f));
        // Names the same item as the doorbell, so to her a knock counts as a ring.
        Answers(knocker, "Knocker", "knock", new Sounding(), ItemName.DOORBELL);
        var ring = knocker.Below("Pin/Leaf")!;
        // Stirring swings around the pose it finds when it starts, so this must be set now. With
        // 22 degrees to each side, the ring moves between -44 and 0 and never beyond its hanging
        // position.
        ring.LocalAngles = new(-22, 0, 0);
        Stirs(knocker, ring, turn: new(22, 0, 0), pace: 4.5f);
    }

    // -- shorthand

    /// <param name="calls">The item that she thinks she hears, and comes to look for; null if the sound doesn't bring her.</param>
    static void Answers(SceneObject thing, string says, string clip, Plaything plaything, ItemName? calls = null)
    {
        plaything.toolTipTex = says;
        plaything.Sound = Voice(thing, clip);
        thing.Add(plaything);
        // Without an item the sound is for the player alone: the plaything isn't registered among
        // the things she may hear.
        if (calls is { } name)
            Items.ForHer.MayBeHeard(plaything, name);
    }

    static void Tilts(SceneObject picture, Vector2 size, float degrees)
    {
        // The box is 0.06 deep and centred 0.03 forward, so it begins at the picture's own plane
        // and lies wholly in front of it.
        Touchable(picture, new(0, 0, 0.03f), new(size, 0.06f));
        // The angle is where the picture ends up, not an amount added to its present tilt; its
        // other two angles are kept.
        Answers(picture, "Picture", "frame", new InteractWithPictures { PictureRotationValue = picture.LocalAngles with { Z = degrees } });
    }

    /// <summary>Makes a part sway, and notes or drops fly out, for as long as the thing can be heard.</summary>
    static void Stirs(SceneObject thing, SceneObject? moves, Vector3 turn, float pace, Particles? gives = null, float hop = 0) =>
        thing.Add(
            new Stirring
            {
                While = thing.Child("Voice")!.Get<AudioSource>(),
                Moves = moves,
                Turn = turn,
                Hop = hop,
                Pace = pace,
                Gives = gives,
            }
        );

    /// <summary>
    /// Counts from 1: "radio" and 3 give radio_1, radio_2 and radio_3. A clip must exist under each
    /// of these names.
    /// </summary>
    static AudioClip[] Numbered(string clip, int count) => [.. Enumerable.Range(1, count).Select(i => Clip($"{clip}_{i}"))];

    /// <summary>Musical notes that float up.</summary>
    static Particles Gives(SceneObject thing, Vector3 at, float width = 0.1f) =>
        thing
            .Part("Notes", at)
            .Add(
                new Particles
                {
                    PlaysOnWake = false,
                    Picture = note,
                    Area = new(width, 0.05f, 0.05f),
                    Rate = 5,
                    Life = 1.6f,
                    Size = 0.10f,
                    EndSize = 0.20f,
                    Speed = 0.4f,
                    Spread = 35,
                    EndColor = new(1, 1, 1, 0.2f),
                    Upright = 1,
                }
            );

    /// <summary>
    /// The drops wait until they are told to play. A Stirring does that for the commode; the tap
    /// switches them to start on waking instead.
    /// </summary>
    static Particles Splashes(SceneObject at)
    {
        var drops = Gags.Specks.Drops("A8DCF5", 20, 1.5f, 30, 0.5f, 0.035f);
        drops.PlaysOnWake = false;
        return at.Add(drops);
    }

    static readonly Picture note = Strokes.Centred(
            "note",
            96,
            static canvas =>
            {
                const string Quaver = "M0-36Q4-20 22-14Q32-4 22 10Q22-8 8-10V22A16 13 0 1 1 0 11z";
                // The outline is drawn first, and the fill then covers its inner half. In the
                // other order the dark line would eat into the small note.
                canvas.Svg(Brush.Line(Tone.Plum.Deep, 10), Quaver);
                canvas.Svg(Brush.Fill(Tone.Honey.Light), Quaver);
            }
        ),
        twinkle = Strokes.Centred(
            "twinkle",
            96,
            static canvas => canvas.Svg(Brush.Fill("FFF3B0"), "M0-44Q5-5 44 0Q5 5 0 44Q-5 5-44 0Q-5-5 0-44z")
        );

    /// <summary>
    /// The dark ball sits off centre, towards positive Z. Without it the eye would look the same
    /// from all sides and nobody could see it turn.
    /// </summary>
    static readonly Mesh eye = MeshBuilder.Later(
        "Watching eye",
        static m =>
        {
            m.Use(Surfaces.Gloss, Palette.Ivory);
            m.Ball(0, 0, 0, 0.066, 7);
            m.Use(Surfaces.Gloss, Palette.Soot);
            m.Ball(0, -0.004, 0.023, 0.03, 6);
        }
    );
}
