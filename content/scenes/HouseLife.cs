using Content.HouseParts;
using Content.Pictures;

namespace Content.Scenes;

/// <summary>What the house does by itself, whoever is at home: a fan turns, the freezer blinks, old boards creak.</summary>
static class HouseLife
{
    public static IEnumerable<SceneObject> Begin(SceneObject house, bool isHalloween)
    {
        Parts.Find(house, "FanMotor").Child("Axle")!.Child("Leaf")!.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 160 });

        var cellar = Parts.Find(house, "Cellar");
        Blinks(house.Below("Cellar/Freezer")!);
        var washing = cellar.Part("Washing", new(5, 0.5f, 12.6f));
        Source(washing, "washing", 0.35f).FarDistance = 9;
        // After a while the washing machine starts to spin.
        washing.Add(
            new SoundVolumeRate
            {
                soundLevelAtStart = 0.35f,
                soundLevelToAlterAfter = 1,
                timeToAlterSoundLevel = 60,
            }
        );

        Now("Old boards", new(8, 3.3f, 16), "creak_floor", "creak_floor", "mouse");
        var bird = isHalloween ? "owl" : "crow";
        Now("Tree", new(-6, 4, 6), bird, bird, isHalloween ? "wind" : "crow");
        if (!isHalloween)
            Day(house);
        ChangePlaces(house.Below("Living/Uncle")!, Paintings.Uncle, Paintings.Cat);
        return Doorstep(isHalloween);

        void Now(string name, Vector3 at, params string[] clips) =>
            house.Part(name, at).Add(new RandomSounds { duringPatroling = [.. clips.Select(Clip)] });
    }

    /// <summary>Makes the freezer's little lamp blink. The room's own light is steady, so that the player can search the room.</summary>
    static void Blinks(SceneObject freezer)
    {
        var lamp = freezer.Part("Lamp", new(0.33f, 0.65f, 0.715f));
        lamp.Add(
            new Model
            {
                CastsShadow = false,
                Mesh = MeshBuilder.Later(
                    "Freezer's lamp",
                    static m =>
                    {
                        m.Use(Surfaces.Glow, Palette.Tomato);
                        m.Ball(0, 0, 0, 0.014);
                    }
                ),
            }
        );
        freezer.Add(new LightBlinkEffect { Light = lamp });
    }

    /// <summary>Changes the person in a portrait whenever nobody is looking at it.</summary>
    static void ChangePlaces(SceneObject frame, params Vector4[] sitters)
    {
        var plates = sitters.Select(Plate).ToArray();
        foreach (var (i, plate) in plates.Index())
        {
            plate.Active = i == 0;
            var next = plates[(i + 1) % plates.Length];
            plate.Add(new MeshVisibilityEvents { onBecameInvisibleEvent = new(Call.Switch(plate, false), Call.Switch(next, true)) });
        }

        SceneObject Plate(Vector4 sitter)
        {
            var plate = frame.Part("Sitter");
            plate.Add(
                new Model
                {
                    CastsShadow = false,
                    Mesh = MeshBuilder.Later(
                        $"sitter {sitter}",
                        m =>
                        {
                            m.Use(Paintings.Material);
                            m.OvalPicture(0, 0, 0.0145, 0.42, 0.52, sitter);
                        }
                    ),
                }
            );
            return plate;
        }
    }

    static void Day(SceneObject house)
    {
        var clock = house.Below("Hall/Clock")!;
        var strikes = clock.Part("Strikes");
        strikes.Add(
            new AudioSource
            {
                InSpace = true,
                NearDistance = 3,
                Volume = 0.7f,
            }
        );
        var day = house.Part("Day");
        day.Add(
            new GoesWithTheDay
            {
                HourHand = clock.Child("Hours")!,
                MinuteHand = clock.Child("Minutes")!,
                Strikes = strikes.Add(new PropSoundEffects { propClips = [Clip("clock_quarter"), Clip("clock_strike")] }),
                Day = day.Add<DayNightCycle>(),
                Light = new() { colorStartValue = new(0.90f, 0.99f, 1.20f), colorPeakValue = new(1.18f, 1, 0.66f) },
                Sky = day.Add<Sky>(),
            }
        );
    }

    /// <summary>
    /// The outdoor sounds are loud until the player has come in by the front door, and again once he has left by it.
    /// The area "Way in" plays them until the player walks into it. In the same way, the area "Way out" plays a ticking clock indoors.
    /// </summary>
    static IEnumerable<SceneObject> Doorstep(bool isHalloween)
    {
        SceneObject inside = Levels.LevelWords.Volume("Way in", (8, 0, 24.2), new(2.4f, 2, 0.8f)),
            outside = Levels.LevelWords.Volume("Way out", (8, 0, 27), new(2.4f, 2, 0.8f));
        AudioSource night = Source(inside, isHalloween ? "night" : "outdoors", 0.7f),
            clock = Source(outside, "clock_tick", 0.5f);
        inside.Add(
            new SoundChange
            {
                nightSound = night,
                internalSound = Clip("creak_floor"),
                exitCollider = outside,
            }
        );
        outside.Add(
            new ExitCollider
            {
                internalSound = clock,
                exitSound = Clip(isHalloween ? "owl" : "crow"),
                entranceCollider = inside,
            }
        );
        outside.Active = false;
        return [inside, outside];
    }

    static AudioSource Source(SceneObject thing, string clip, float volume) =>
        thing.Add(
            new AudioSource
            {
                Clip = Clip(clip),
                Loop = true,
                PlaysOnWake = true,
                InSpace = true,
                Volume = volume,
            }
        );
}
